namespace Engine.Ui;

/// <summary>
/// One finger, or the mouse, as the objects under it are told of it. The same instance serves the finger all along.
/// </summary>
public sealed class PointerEvent
{
    /// <summary>The id of the touch; the mouse is <see cref="Inputs.Touch.Mouse"/>.</summary>
    public int Id { get; internal init; }

    /// <summary>Pixels, origin bottom left.</summary>
    public Vector2 Position { get; internal set; }

    /// <summary>Since the last frame.</summary>
    public Vector2 Movement { get; internal set; }

    public Vector2 PressPosition { get; internal set; }

    public bool IsDragging { get; internal set; }

    /// <summary>Notches of the mouse wheel.</summary>
    public float Scroll { get; internal set; }
}
