/*
 * Checks how Input turns what a device does into keys, buttons, axes and touches. ScriptedInput
 * stands for the device: a test tells it what the hands do, then runs frames, because Input takes
 * up changes only when a frame passes. Input and InputMap are static, so each test starts with a
 * new TestWorld and its own source, and Dispose ends that world.
 */
namespace Engine.Tests.Inputs;

public sealed class InputTests : IDisposable
{
    readonly TestWorld world = new();
    readonly ScriptedInput hands = new();

    public InputTests() => Input.Source = hands;

    public void Dispose() => world.Dispose();

    [Fact]
    public void A_key_is_pressed_once_held_while_down_and_released_once()
    {
        hands.Hold(Key.Space);
        // The key is down already, but no frame has passed, so nothing shows yet.
        Assert.Equal((false, false, false), Space());
        world.Frames();
        Assert.Equal((true, true, false), Space());
        world.Frames();
        Assert.Equal((true, false, false), Space());
        hands.Release(Key.Space);
        world.Frames();
        Assert.Equal((false, false, true), Space());
        world.Frames();
        Assert.Equal((false, false, false), Space());

        static (bool, bool, bool) Space() => (Input.Held(Key.Space), Input.Pressed(Key.Space), Input.Released(Key.Space));
    }

    [Fact]
    public void Nobody_finds_the_mouse_where_the_last_game_left_it()
    {
        hands.MoveMouse(new(300, 200));
        world.Frames();
        Assert.Equal(new(300, 200), Input.MousePosition);
        World.Reset();
        // Reset alone clears both values; no frame is needed.
        Assert.Equal((default, default), (Input.MousePosition, Input.MouseMovement));
    }

    [Fact]
    public void Every_press_counts_however_short()
    {
        var seen = 0;
        // Down and up again before a frame looks. The press must still be seen, and in one frame
        // only.
        hands.Tap(Key.MouseLeft);
        Watch(3);
        Assert.Equal(1, seen);

        hands.Tap(Key.MouseLeft);
        hands.Tap(Key.MouseLeft);
        // Two taps between frames cannot share a frame, so they are spread over the following
        // ones: 1 + 2 = 3.
        Watch(5);
        Assert.Equal(3, seen);

        // Let go and pressed again between two frames.
        hands.Hold(Key.MouseLeft);
        Watch(2);
        hands.Tap(Key.MouseLeft);
        Watch(3);
        // Hold made the fourth press and the tap during it the fifth; the button ends up down.
        Assert.Equal(5, seen);
        Assert.True(Input.Held(Key.MouseLeft));

        void Watch(int frames)
        {
            for (var i = 0; i < frames; i++)
            {
                world.Frames();
                seen += Input.Pressed(Key.MouseLeft) ? 1 : 0;
                // The mouse acts as touch 0, which has to begin in exactly the frames that count
                // as a press.
                Assert.Equal(Input.Pressed(Key.MouseLeft),
                    Input.Touches.ToArray().Any(touch => touch is { Id: 0, Phase: TouchPhase.Began }));
            }
        }
    }

    [Fact]
    public void A_named_button_stays_one_press_while_keys_change()
    {
        InputMap.Buttons["Test"] = [Key.Q, Key.MouseRight];
        hands.Hold(Key.Q);
        world.Frames();
        Assert.True(Input.Pressed("Test"));

        // One key goes up as the other goes down within the same frame. The button is held without
        // a break, so it is neither pressed nor released.
        hands.Release(Key.Q);
        hands.Hold(Key.MouseRight);
        world.Frames();

        Assert.Equal((true, false, false), (Input.Held("Test"), Input.Pressed("Test"), Input.Released("Test")));
        Assert.False(Input.Held("Nothing of this name"));
    }

    /// <summary>
    /// Opposite keys cancel out, 1 - 1 = 0, and two keys for the same direction still give -1, not
    /// -2. "Mouse Y" is a tenth of the movement, 30 to 3. Wheel and mouse move in all rows, so the
    /// key axes also show that they ignore them.
    /// </summary>
    [Theory]
    [InlineData("Horizontal", 1, Key.D)]
    [InlineData("Horizontal", 0, Key.D, Key.Left)]
    [InlineData("Vertical", -1, Key.Down, Key.S)]
    [InlineData("Camera Zoom", -2)]
    [InlineData("Mouse Y", 3)]
    [InlineData("Nothing of this name", 0)]
    public void Axes_read_keys_and_mouse(string axis, float value, params Key[] keys)
    {
        foreach (var key in keys)
            hands.Hold(key);
        hands.Scroll(-2);
        hands.MoveMouse(new(10, 30));

        world.Frames();

        Assert.Equal(value, Input.Axis(axis), tolerance: 0.001f);
    }

    [Fact]
    public void Fingers_and_the_mouse_are_followed_side_by_side()
    {
        hands.MoveMouse(new(5, 5));
        hands.Hold(Key.MouseLeft);
        hands.Touch(1, new(10, 20));
        world.Frames();
        hands.Touch(1, new(11, 20));
        hands.Touch(2, new(50, 50));
        hands.Release(Key.MouseLeft);
        world.Frames();

        // Fingers come first and the mouse last, under Id 0. Movement counts from the frame
        // before, 11 - 10 = 1.
        Assert.Equal(
            [
                new(1, new(11, 20), TouchPhase.Moved) { Movement = new(1, 0) }, new(2, new(50, 50), TouchPhase.Began),
                new(0, new(5, 5), TouchPhase.Ended),
            ],
            Input.Touches.ToArray());

        hands.Lift(1);
        hands.Lift(2);
        world.Frames();
        // A lifted finger is reported as ended for one frame and is gone in the next.
        Assert.All(Input.Touches.ToArray(), touch => Assert.Equal(TouchPhase.Ended, touch.Phase));
        world.Frames();
        Assert.Equal(0, Input.Touches.Length);
    }

    [Fact]
    public void Capturing_the_cursor_ends_the_touch_of_the_mouse()
    {
        hands.Hold(Key.MouseLeft);
        world.Frames();
        Input.CursorCaptured = true;
        world.Frames();

        // Only the touch ends; the button itself is still down and goes on counting as held.
        Assert.Equal(TouchPhase.Ended, Input.Touches[0].Phase);
        Assert.True(Input.Held(Key.MouseLeft));
    }
}
