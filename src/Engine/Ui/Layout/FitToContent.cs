namespace Engine.Ui;

/// <summary>Keeps the object's own rectangle as large as what it shows.</summary>
public sealed class FitToContent : LayoutRule
{
    [Authored] public bool width { get; set => Set(ref field, value); }

    [Authored] public bool height { get; set => Set(ref field, value); } = true;

    /// <summary>It gives way on canvases that are too narrow for it, and leaves so much room free at both sides.</summary>
    [Authored] public float? margin { get; set => Set(ref field, value); }

    internal override void Arrange()
    {
        if (width)
            Rect.Size = Rect.Size with { X = Math.Min(LayoutSizes.Width(Rect), Most) };
        if (height)
            Rect.Size = Rect.Size with { Y = LayoutSizes.Height(Rect, Rect.Size.X) };
    }

    float Most => margin is { } free ? Rect.Root!.Size.X - 2 * free : float.PositiveInfinity;
}
