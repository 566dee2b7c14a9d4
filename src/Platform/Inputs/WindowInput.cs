using Raylib_cs;

namespace Platform.Inputs;

/// <summary>Keyboard and mouse of the window. The picture's origin is bottom left, so the mouse is turned over here, once.</summary>
public sealed class WindowInput : IInputSource
{
    static readonly Key[] Keyboard = Enum.GetValues<Key>().Where(key => key >= Key.Space).ToArray();
    static readonly Key[] MouseButtons = [Key.MouseLeft, Key.MouseRight, Key.MouseMiddle, Key.MouseBack, Key.MouseForward];

    /// <summary>While the window changes its size, or comes back, the system moves the pointer: nobody has looked around.</summary>
    const double SettlingSeconds = 0.3;

    readonly MousePresses mousePresses = new();
    bool captured, visible = true, isComingBack;
    (int Width, int Height, bool HasFocus) window;
    double settled;

    public void Read(InputState state)
    {
        ReadKeys(state);
        UpdateCursor();
        ReadMouse(state);
        ReadTyped(state);
    }

    static void ReadKeys(InputState state)
    {
        foreach (var key in Keyboard)
            state[key] = Raylib.IsKeyDown((KeyboardKey)key);
        while (Raylib.GetKeyPressed() is var pressed and not 0)
            if (Array.IndexOf(Keyboard, (Key)pressed) >= 0)
                state.Presses.Add((Key)pressed);
    }

    void ReadMouse(InputState state)
    {
        foreach (var button in MouseButtons)
            state[button] = Raylib.IsMouseButtonDown((MouseButton)(button - Key.MouseLeft));
        mousePresses.AddTo(state.Presses);

        // A window that is put away may have no height.
        var pixels = Screen.Size / Vector2.Max(Vector2.One, new(Raylib.GetScreenWidth(), Raylib.GetScreenHeight()));
        var movement = Raylib.GetMouseDelta() * pixels;
        state.MouseMovement = IsSettled() ? movement with { Y = -movement.Y } : Vector2.Zero;
        state.Scroll = Raylib.GetMouseWheelMove();
        if (captured)
            return;
        var position = Raylib.GetMousePosition() * pixels;
        state.MousePosition = position with { Y = Screen.Height - position.Y };
    }

    bool IsSettled()
    {
        var present = (Raylib.GetScreenWidth(), Raylib.GetScreenHeight(), (bool)Raylib.IsWindowFocused());
        if (present != window)
            (window, settled) = (present, Raylib.GetTime() + SettlingSeconds);
        // Nor has anybody when it passes through on its way between other windows.
        return Raylib.GetTime() >= settled && (window.HasFocus || !captured);
    }

    static void ReadTyped(InputState state)
    {
        foreach (var pressed in state.Presses)
            if (pressed == Key.Backspace)
                state.Typed.Add('\b');
        if (Raylib.IsKeyPressedRepeat(KeyboardKey.Backspace))
            state.Typed.Add('\b');
        while (Raylib.GetCharPressed() is var typed and not 0)
            foreach (var letter in char.ConvertFromUtf32(typed))
                state.Typed.Add(letter);
    }

    void UpdateCursor()
    {
        // It is shown in the middle, but the system's last word is where it was caught, and a jump back there would go untold.
        // Hidden and shown again, it is looked for anew.
        if (isComingBack)
        {
            Raylib.SetMousePosition(Raylib.GetScreenWidth() / 2, Raylib.GetScreenHeight() / 2);
            Raylib.HideCursor();
            if (visible)
                Raylib.ShowCursor();
        }
        isComingBack = captured && !Input.CursorCaptured;
        if (captured != Input.CursorCaptured || visible != Input.CursorVisible)
        {
            (captured, visible) = (Input.CursorCaptured, Input.CursorVisible);
            if (captured)
                Raylib.DisableCursor();
            else
                Raylib.EnableCursor();
            if (!captured && !visible)
                Raylib.HideCursor();
        }
    }
}
