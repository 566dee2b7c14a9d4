/*
 * Checks how the jump button, worked by finger or by key, is read through InputUtils.Jump. IsDown
 * marks the beginning of a press and IsPressed lasts as long as it is held. The screen, the button
 * and the binding to the space key come from TouchScreen, and each test steps the loop after an
 * input before it reads the result. Watcher counts beginnings of presses in frames and in physics
 * steps separately.
 */
using EasyButton = App.GUI.InputHandling.EasyButton;

namespace Game.Tests.Touch;

public sealed class ButtonTests : TouchScreen
{
    static readonly Vector2 left = new(100, 100), right = new(400, 100);

    [Theory]
    [InlineData(true, 0.02f)]
    [InlineData(false, 0.02f)]
    [InlineData(true, 0.05f)] // two and a half physics steps a frame
    [InlineData(false, 0.005f)] // a physics step every fourth frame
    [InlineData(true, 0.02f, 5)]
    [InlineData(false, 0.005f, 120)]
    public void Frames_and_physics_steps_see_each_press_once(bool byFinger, float frame, float hoursPlayed = 0)
    {
        // After 120 hours a float clock stands at 432000 s, where neighbouring values are about
        // 0.03 s apart, more than six frames of 0.005 s. Presses must still be told apart then.
        Time.Skip(hoursPlayed * 3600);
        JumpButton(left);
        var watcher = Place(new Watcher());
        Loop.Frame(frame);

        for (var press = 0; press < 3; press++)
        {
            if (byFinger)
                Hands.Touch(1, left);
            else
                Hands.Hold(Key.Space);
            // Holding for about 0.2 s covers several frames and several physics steps at each of
            // the tested rates, so a press reported twice would show up.
            for (var time = 0f; time < 0.2f; time += frame)
                Loop.Frame(frame);
            Assert.True(InputUtils.Jump.IsPressed);
            // Both are let go, so the same lines end a press by finger and one by key.
            Hands.Lift(1);
            Hands.Release(Key.Space);
            for (var time = 0f; time < 0.2f; time += frame)
                Loop.Frame(frame);
            Assert.False(InputUtils.Jump.IsPressed);
        }

        // Three presses must give three beginnings on each side. A press missed between two steps
        // or seen in two of them changes the count.
        Assert.Equal((3, 3), (watcher.InFrames, watcher.InSteps));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_key_does_nothing_while_its_button_is_hidden(bool takesHeldKey)
    {
        var button = JumpButton(left);
        button.Find<EasyButton>()!.takesHeldKey = takesHeldKey;
        Hands.Hold(Key.Space);
        Frame();
        Assert.True(InputUtils.Jump.IsPressed);

        button.Active = false;
        // The space key is still held here, so it is the hidden button alone that ends the press.
        Frame();
        Assert.False(InputUtils.Jump.IsPressed);

        // The key that is still down was meant for something else, unless it means the same everywhere.
        button.Active = true;
        Frame();
        Assert.Equal(takesHeldKey, InputUtils.Jump.IsPressed);
    }

    [Fact]
    public void Two_buttons_of_one_name_are_one_button()
    {
        JumpButton(left);
        JumpButton(right);
        Hands.Touch(1, left);
        Frame();
        Assert.True(InputUtils.Jump.IsDown);

        Hands.Touch(2, right);
        Frame();
        // The shared button was already down, so the second finger does not begin a new press.
        Assert.Equal((false, true), (InputUtils.Jump.IsDown, InputUtils.Jump.IsPressed));

        // The finger on the other button still holds the shared one.
        Hands.Lift(1);
        Frame();
        Assert.True(InputUtils.Jump.IsPressed);
    }

    [Fact]
    public void After_a_change_of_scene_the_new_buttons_count()
    {
        JumpButton(left);
        // The key has not been touched yet, and the old button is gone with its scene. A new
        // screen with its own container has to take over the name.
        ChangeScene();
        Assert.False(InputUtils.Jump.IsPressed);

        World.Place(new SceneObject("Screen")
        {
            Components = { new Canvas(), new InputContainer(), new EasyButton { axisName = "Jump" } },
        });
        Frame();
        Hands.Hold(Key.Space);
        Frame();
        Assert.True(InputUtils.Jump.IsPressed);
        Assert.Empty(Log.Errors);
    }

    [Theory]
    [InlineData(VehicleType.Helicopter, "MiniGun", true)]
    [InlineData(VehicleType.Tank, "MiniGun", false)]
    [InlineData(VehicleType.Car, "MiniGun", false)]
    public void Each_armed_vehicle_has_its_own_triggers(VehicleType vehicle, string button, bool exists) =>
        Assert.Equal(exists, InputUtils.GetVehicleInputButton(vehicle, button) is not null);

    /// <summary>
    /// Frames and physics steps run at different rates, so each callback keeps its own count of the
    /// beginnings it sees.
    /// </summary>
    sealed class Watcher : Component
    {
        public int InFrames, InSteps;

        protected override void OnFrame() => InFrames += InputUtils.Jump.IsDown ? 1 : 0;

        protected override void OnPhysicsStep() => InSteps += InputUtils.Jump.IsDown ? 1 : 0;
    }
}
