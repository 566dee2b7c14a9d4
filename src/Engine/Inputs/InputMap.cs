namespace Engine.Inputs;

/// <summary>The keys behind named buttons, and what named axes read. The game adds its own names.</summary>
public static class InputMap
{
    /// <summary>What a pixel of mouse movement is worth on the mouse axes.</summary>
    const float MouseSpeed = 0.1f;

    /// <summary>Any of its keys holds a button.</summary>
    public static Dictionary<string, Key[]> Buttons { get; } = [];

    public static Dictionary<string, Func<float>> Axes { get; } = new()
    {
        ["Horizontal"] = () => Between([Key.A, Key.Left], [Key.D, Key.Right]),
        ["Vertical"] = () => Between([Key.S, Key.Down], [Key.W, Key.Up]),
        ["Mouse X"] = () => Input.MouseMovement.X * MouseSpeed,
        ["Mouse Y"] = () => Input.MouseMovement.Y * MouseSpeed,
        ["Mouse ScrollWheel"] = () => Input.Scroll,
        ["Camera Zoom"] = () => Input.Scroll,
    };

    /// <summary>-1, 0 or 1: which of two groups of keys is held.</summary>
    public static float Between(ReadOnlySpan<Key> negative, ReadOnlySpan<Key> positive) =>
        (Input.AnyHeld(positive) ? 1 : 0) - (Input.AnyHeld(negative) ? 1 : 0);
}
