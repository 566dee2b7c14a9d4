namespace Engine.Ui;

/// <summary>How the shown part of an image grows with its amount.</summary>
public enum FillKind
{
    Whole,
    Horizontal,
    Vertical,

    /// <summary>Clockwise from the top, like a clock.</summary>
    Radial,
}
