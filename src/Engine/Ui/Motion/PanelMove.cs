namespace Engine.Ui;

/// <summary>
/// One movement of a panel, told by how it looks when it is away. All of it is added to the panel's usual state.
/// </summary>
public sealed record PanelMove
{
    public float Seconds { get; init; } = 0.3f;
    public float Delay { get; init; }

    /// <summary>Canvas units from its place.</summary>
    public Vector2 Slide { get; init; }
    public float Scale { get; init; } = 1;
    public float Alpha { get; init; } = 1;
    public Easing Easing { get; init; } = Easing.Out;
}
