namespace Engine.Ui;

/// <summary>The tint of a control in each state.</summary>
public sealed record ColorBlock
{
    public Color Normal { get; init; } = Color.White;
    public Color Selected { get; init; } = Color.White;
    public Color Highlighted { get; init; } = new(1.12f, 1.12f, 1.12f);
    public Color Pressed { get; init; } = new(0.8f, 0.8f, 0.84f);
    public Color Disabled { get; init; } = new(0.7f, 0.7f, 0.75f, 0.45f);

    /// <summary>Makes all of them stronger or weaker.</summary>
    public float Multiplier { get; init; } = 1;

    /// <summary>Real seconds from one state to the next.</summary>
    public float FadeSeconds { get; init; } = 0.08f;

    public Color For(ControlState state) => state switch
    {
        ControlState.Selected => Selected,
        ControlState.Highlighted => Highlighted,
        ControlState.Pressed => Pressed,
        ControlState.Disabled => Disabled,
        _ => Normal,
    } * Multiplier;
}
