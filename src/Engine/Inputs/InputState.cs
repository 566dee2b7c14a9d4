namespace Engine.Inputs;

/// <summary>What the devices say in one frame. Positions are pixels with the origin bottom left.</summary>
public sealed class InputState
{
    readonly bool[] held = new bool[(int)Key.RightSuper + 1];

    public Vector2 MousePosition { get; set; }

    /// <summary>Counts on while the cursor is captured and its position stands still.</summary>
    public Vector2 MouseMovement { get; set; }

    /// <summary>Notches of the wheel, positive away from the player.</summary>
    public float Scroll { get; set; }

    /// <summary>Fingers that are down now. The mouse is not among them.</summary>
    public List<(int Id, Vector2 Position)> Fingers { get; } = [];

    /// <summary>
    /// Keys that went down since the last frame, once for each press, even if they are up again. A source that cannot tell leaves
    /// it empty.
    /// </summary>
    public List<Key> Presses { get; } = [];

    /// <summary>Characters typed since the last frame, repeats included; '\b' takes one back.</summary>
    public List<char> Typed { get; } = [];

    public bool this[Key key]
    {
        get => held[(int)key];
        set => held[(int)key] = value;
    }

    internal void Clear()
    {
        Array.Clear(held);
        MouseMovement = Vector2.Zero;
        Scroll = 0;
        Fingers.Clear();
        Typed.Clear();
        Presses.Clear();
    }
}
