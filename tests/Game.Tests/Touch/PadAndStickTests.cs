/*
 * Checks the look pad and the joystick by placing them at known pixels, moving fingers, mouse or
 * keys, and reading the values through InputUtils. The pad reports movement since the last frame,
 * while the stick reports how far the finger is from where it came down. A frame therefore has to
 * pass between two positions of a finger, or there would be no movement to read. Stick builds the
 * touch zone with its joystick and knob.
 */
using EasyButton = App.GUI.InputHandling.EasyButton;

namespace Game.Tests.Touch;

public sealed class PadAndStickTests : TouchScreen
{
    static readonly Vector2 middle = new(600, 300);

    [Fact]
    public void The_pad_tells_how_far_the_finger_went_in_this_frame()
    {
        var pad = Control(middle, new ScreenPad());
        Hands.Touch(1, middle);
        Frame();
        Hands.Touch(1, middle + new Vector2(12, -3));
        Frame();
        Assert.Equal(new Vector2(12, -3), InputUtils.ScreenPad.GetAxes());

        // The finger rests in this frame, so the movement is zero although the pad is still
        // touched.
        Frame();
        Assert.Equal((Vector2.Zero, true), (InputUtils.ScreenPad.GetAxes(), InputUtils.ScreenPad.Touched()));

        // A hidden pad hears no release, yet another finger can use it afterwards.
        pad.Active = false;
        pad.Active = true;
        Hands.Touch(2, middle);
        Frame();
        Hands.Touch(2, middle + new Vector2(5, 0));
        Frame();
        Assert.Equal(new Vector2(5, 0), InputUtils.ScreenPad.GetAxes());
    }

    /// <summary>
    /// The 20 pixels of mouse movement count when the cursor is captured or the look button is
    /// held, and are ignored otherwise.
    /// </summary>
    [Theory]
    [InlineData(false, false, 0)]
    [InlineData(true, false, 20)]
    [InlineData(false, true, 20)]
    public void The_mouse_drags_the_pad_while_it_looks_around(bool isCaptured, bool holdsLookButton, float seen)
    {
        Control(middle, new ScreenPad(), new MouseLook());
        Input.CursorCaptured = isCaptured;
        if (holdsLookButton)
            Hands.Hold(Key.MouseRight);
        // Lets the pad take in the mouse position and the look button first, so that the next
        // frame holds the movement alone.
        Frame();
        Hands.MoveMouse(Input.MousePosition + new Vector2(20, 0));
        Frame();
        Assert.Equal(seen, InputUtils.ScreenPad.GetAxes().X, 0.01f);
    }

    [Fact]
    public void The_finger_on_a_button_can_look_around_and_takes_the_button_along()
    {
        // The pad covers X 150 to 250 and the button 550 to 650, so the finger never touches the
        // pad itself. Its movement gets there through the button's pad field.
        var pad = Control(new(200, 300), new ScreenPad()).Find<ScreenPad>()!;
        var button = new SceneObject("Button")
        {
            Components = { new UiRect { sizeDelta = new(100) }, new Image(), new EasyButton { axisName = "Jump", pad = pad } },
        };
        Control(middle).Children.Add(button);
        Frame();
        Hands.Touch(1, middle);
        Frame();
        Hands.Touch(1, middle + new Vector2(80, 0));
        Frame();
        // At X 680 the finger has left the button's original square, yet the press holds and the
        // pad gets the full 80 pixels.
        Assert.Equal((new Vector2(80, 0), true), (InputUtils.ScreenPad.GetAxes(), InputUtils.Jump.IsPressed));
        // The button follows the finger for 50 pixels at most, though the finger went 80.
        Assert.Equal(50, button.Transform.LocalPosition.X, 0.01f);

        // A second finger on the button does not look; the first one lets go of everything.
        Hands.Touch(2, middle + new Vector2(50, 0));
        Frame();
        Hands.Lift(1);
        Frame();
        Assert.False(InputUtils.ScreenPad.Touched());
        // The second finger is still down, but the button returns to its place as soon as the one
        // that dragged it is lifted.
        Assert.Equal(Vector3.Zero, button.Transform.LocalPosition);
    }

    /// <summary>
    /// Full deflection lies 72 pixels from the start: 36 give 0.5, and 200 are cut to 1. The
    /// diagonal is cut by length and not by axis, which leaves 0.7071 on each.
    /// </summary>
    [Theory]
    [InlineData(36, 0, 0.5f, 0)]
    [InlineData(200, 0, 1, 0)]
    [InlineData(-300, 300, -0.7071f, 0.7071f)]
    public void The_stick_begins_under_the_finger_and_ends_at_its_rim(float right, float up, float x, float y)
    {
        var zone = Stick();
        // The finger comes down 10 pixels off the middle both ways and must still read zero,
        // because that point becomes the centre. The second position adds the same 10 again.
        Hands.Touch(1, middle + new Vector2(10, 10));
        Frame();
        Assert.Equal((Vector2.Zero, true), (InputUtils.Joystick.GetAxes(), InputUtils.Joystick.Touched()));

        Hands.Touch(1, middle + new Vector2(10 + right, 10 + up));
        Frame();
        var axes = InputUtils.Joystick.GetAxes();
        Assert.Equal(x, axes.X, 0.01f);
        Assert.Equal(y, axes.Y, 0.01f);

        zone.Active = false;
        // No frame is run after hiding the zone, so the stick has to let go at once.
        Assert.Equal((Vector2.Zero, false), (InputUtils.Joystick.GetAxes(), InputUtils.Joystick.Touched()));
    }

    [Fact]
    public void Keys_steer_while_nobody_touches_the_stick()
    {
        Stick();
        Hands.Hold(Key.D);
        Frame();
        Assert.Equal(new Vector2(1, 0), InputUtils.Joystick.GetAxes());
    }

    /// <summary>
    /// The knob's rectangle is made first because the joystick refers to it, and the activity
    /// script is added once the stick hangs below the zone. The frame at the end lets them start
    /// before a test touches anything.
    /// </summary>
    SceneObject Stick()
    {
        var knob = new UiRect { sizeDelta = new(72) };
        var stick = new SceneObject("Stick")
        {
            Components = { new UiRect(), new JoystickScript { padRectTransform = knob } },
            Children = { new SceneObject("Knob") { Components = { knob } } },
        };
        var zone = Control(middle, new TouchZoneScript());
        zone.Children.Add(stick);
        zone.Components.Add(new JoystickActivityControlScript());
        Frame();
        return zone;
    }
}
