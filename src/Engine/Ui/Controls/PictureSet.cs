namespace Engine.Ui;

/// <summary>Pictures that replace a control's own in some states; where there is none, its own stays.</summary>
public sealed record PictureSet
{
    public Picture? Selected { get; init; }
    public Picture? Highlighted { get; init; }
    public Picture? Pressed { get; init; }
    public Picture? Disabled { get; init; }

    public Picture? For(ControlState state) => state switch
    {
        ControlState.Selected => Selected,
        ControlState.Highlighted => Highlighted,
        ControlState.Pressed => Pressed,
        ControlState.Disabled => Disabled,
        _ => null,
    };
}
