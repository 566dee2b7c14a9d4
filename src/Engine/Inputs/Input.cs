namespace Engine.Inputs;

/// <summary>
/// Keyboard, mouse and fingers, the same all through one frame. "Pressed" and "released" mean in this frame.
/// An unknown button name reads as released, an unknown axis as 0.
/// </summary>
public static class Input
{
    static readonly TouchTracker touches = new();
    static readonly PressQueue presses = new();
    static InputState now = new(), before = new();

    /// <summary>Where the input comes from. Nothing is held while there is none.</summary>
    public static IInputSource? Source { get; set; }

    /// <summary>Holds the cursor inside the window, unseen. The mouse is no touch then, only movement and buttons.</summary>
    public static bool CursorCaptured { get; set; }

    public static bool CursorVisible { get; set; } = true;

    public static Vector2 MousePosition => now.MousePosition;

    public static Vector2 MouseMovement => now.MouseMovement;

    public static float Scroll => now.Scroll;

    public static ReadOnlySpan<Touch> Touches => touches.All;

    /// <summary>Characters typed in this frame, repeats included; '\b' takes one back.</summary>
    public static IReadOnlyList<char> Typed => now.Typed;

    public static bool Held(Key key) => now[key];

    public static bool Pressed(Key key) => now[key] && !before[key];

    public static bool Released(Key key) => before[key] && !now[key];

    public static bool Held(string button) => AnyHeld(now, KeysOf(button));

    public static bool Pressed(string button) => AnyHeld(now, KeysOf(button)) && !AnyHeld(before, KeysOf(button));

    public static bool Released(string button) => AnyHeld(before, KeysOf(button)) && !AnyHeld(now, KeysOf(button));

    public static bool AnyHeld(ReadOnlySpan<Key> keys) => AnyHeld(now, keys);

    public static float Axis(string name) => InputMap.Axes.TryGetValue(name, out var axis) ? axis() : 0;

    internal static void Update()
    {
        (now, before) = (before, now);
        now.Clear();
        now.MousePosition = before.MousePosition;
        Source?.Read(now);
        presses.Apply(now, before);
        touches.Follow(now, mouseTouches: !CursorCaptured);
    }

    internal static void Reset()
    {
        Source = null;
        presses.Clear();
        CursorCaptured = false;
        CursorVisible = true;
        (now.MousePosition, before.MousePosition) = (default, default);
        // Twice, so that neither this frame nor the one before holds anything.
        Update();
        Update();
    }

    static ReadOnlySpan<Key> KeysOf(string button) => InputMap.Buttons.GetValueOrDefault(button);

    static bool AnyHeld(InputState state, ReadOnlySpan<Key> keys)
    {
        foreach (var key in keys)
            if (state[key])
                return true;
        return false;
    }
}
