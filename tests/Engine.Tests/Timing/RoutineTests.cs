/*
 * Checks how long routines wait and what ends them, and the same for delayed calls. A small Worker
 * component in a fresh world runs both. Routines count their progress in steps, delayed calls in
 * the worker's counted, and the tests compare these after a given number of frames.
 */
using System.Collections;

namespace Engine.Tests.Timing;

public sealed class RoutineTests : IDisposable
{
    readonly TestWorld world = new();
    readonly Worker worker = World.Place(new SceneObject { Components = { new Worker() } }).Find<Worker>()!;
    int steps;

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData("frame", 1f, 1)]
    [InlineData("seconds", 0.5f, 50)]  // half speed: twice as many frames
    [InlineData("real", 0.5f, 25)]
    [InlineData("nested", 0.5f, 51)]
    public void Waits_last_as_long_as_they_say(string kind, float seconds, int frames)
    {
        // At half speed a frame of 0.02 seconds adds only 0.01 to game time, so 0.5 seconds take
        // 50 frames, but 25 in real time. The nested routine waits one frame more before its 50.
        Time.Scale = 0.5f;
        worker.StartRoutine(Steps(kind switch
        {
            "seconds" => new WaitSeconds(seconds),
            "real" => new WaitRealSeconds(seconds),
            "nested" => Nested(seconds),
            _ => null,
        }));
        // StartRoutine runs at once up to the first yield.
        Assert.Equal(1, steps);

        world.Frames(frames - 1);
        Assert.Equal(1, steps);
        // One frame more than stated is allowed.
        world.Frames(2);
        Assert.Equal(2, steps);
    }

    [Fact]
    public void Routines_end_with_the_objects_activity_but_not_with_the_components()
    {
        var routine = worker.StartRoutine(Endless());
        worker.Enabled = false;
        world.Frames(3);
        // One step at the start and one in each of the three frames.
        Assert.Equal(4, steps);

        worker.Object.Active = false;
        worker.Object.Active = true;
        world.Frames(3);
        Assert.Equal(4, steps);
        Assert.True(routine.IsDone);
    }

    [Fact]
    public void Delayed_calls_survive_deactivation_can_repeat_and_be_cancelled()
    {
        worker.Invoke(worker.Count, 0.1f, every: 0.1f);
        worker.Object.Active = false;
        world.Seconds(0.35f);
        // Calls fall at 0.1, 0.2 and 0.3 seconds.
        Assert.Equal(3, worker.counted);
        Assert.True(worker.IsInvoking(worker.Count));

        worker.CancelInvoke(worker.Count);
        Assert.False(worker.IsInvoking(worker.Count));
        worker.Invoke(worker.Count, 0.1f);
        // Unlike deactivation, destroying the object drops the call that is still waiting.
        worker.Object.Destroy();
        world.Seconds(0.5f);
        Assert.Equal(3, worker.counted);
    }

    IEnumerator Steps(object? wait)
    {
        steps++;
        yield return wait;
        steps++;
    }

    static IEnumerator Nested(float seconds)
    {
        yield return null;
        yield return new WaitSeconds(seconds);
    }

    IEnumerator Endless()
    {
        while (true)
        {
            steps++;
            yield return null;
        }
    }

    sealed class Worker : Component
    {
        internal int counted;

        internal void Count() => counted++;
    }
}
