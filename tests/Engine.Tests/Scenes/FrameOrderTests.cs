/*
 * Pins down the order of the phases within one frame. Diary and Sensor add a word to the shared
 * static list from their hooks, and the test compares the list after a single frame with a touch
 * in it.
 */
using System.Collections;

namespace Engine.Tests.Scenes;

public sealed class FrameOrderTests : IDisposable
{
    static readonly List<string> calls = [];
    readonly TestWorld world = new();

    public void Dispose() => world.Dispose();

    [Fact]
    public void One_frame_keeps_the_order_on_which_the_rules_rely()
    {
        var finger = new ScriptedInput();
        Input.Source = finger;
        World.Place(new SceneObject("poster") { Components = { new Canvas(), new Image(), new Animator(), new Diary() } });
        World.Place(new SceneObject("zone") { Components = { new BoxCollider { isTrigger = true }, new Sensor() } });
        World.Place(new SceneObject("visitor") { Components = { new BoxCollider(), new Body { isKinematic = true } } });
        // Lets first frames pass, so that the routine is running and the two colliders already
        // touch; what these frames logged is then cleared.
        world.Frames(2);
        calls.Clear();

        // The middle of the screen hits the poster's image, whose handler destroys the poster. The
        // later hooks must still run in that frame, with the destruction last.
        finger.Touch(1, Screen.Size / 2);
        world.Frames();

        Assert.Equal(["step", "contact", "pointer", "frame", "routine", "animator", "late", "end", "destroyed"], calls);
    }

    sealed class Diary : Component, IPointerDown
    {
        public void OnPointerDown(PointerEvent pointer)
        {
            calls.Add("pointer");
            Object.Destroy();
        }

        protected override void OnFirstFrame() => StartRoutine(Work());
        protected override void OnPhysicsStep() => calls.Add("step");
        protected override void OnFrame() => calls.Add("frame");
        protected override void OnAnimatorMove() => calls.Add("animator");
        protected override void OnLateFrame() => calls.Add("late");
        protected override void OnEndOfFrame() => calls.Add("end");
        protected override void OnDestroyed() => calls.Add("destroyed");

        static IEnumerator Work()
        {
            while (true)
            {
                // Waits before it logs, so a frame that resumes the routine adds exactly one
                // entry.
                yield return null;
                calls.Add("routine");
            }
        }
    }

    sealed class Sensor : Component
    {
        protected override void OnTriggerStay(Contact contact) => calls.Add("contact");
    }
}
