namespace Engine.Inputs;

public enum TouchPhase
{
    Began,

    /// <summary>Still down, whether it moved or not.</summary>
    Moved,

    /// <summary>Reported once, at the last position.</summary>
    Ended,
}

/// <summary>A finger on the screen, or the mouse with its left button held. Pixels, origin bottom left.</summary>
public readonly record struct Touch(int Id, Vector2 Position, TouchPhase Phase)
{
    public const int Mouse = 0;

    /// <summary>Pixels since the last frame.</summary>
    public Vector2 Movement { get; init; }
}
