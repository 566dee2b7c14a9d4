namespace Engine.Ui;

/// <summary>Keeps the object's own rectangle as large as what it shows.</summary>
public sealed class FitToContent : LayoutRule
{
    [Authored] public bool width { get; set => Set(ref field, value); }

    [Authored] public bool height { get; set => Set(ref field, value); } = true;

    internal override void Arrange()
    {
        if (width)
            Rect.Size = Rect.Size with { X = LayoutSizes.Width(Rect) };
        if (height)
            Rect.Size = Rect.Size with { Y = LayoutSizes.Height(Rect, Rect.Size.X) };
    }
}
