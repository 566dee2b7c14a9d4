namespace Content.Ui;

/// <summary>Where a piece of a screen stands; to be written behind it: <c>Button("Back").At(0, 1, 20, -20)</c>.</summary>
static class Placement
{
    /// <summary>
    /// Holds on to a point of the parent, (0, 0) bottom left to (1, 1) top right, with the same point of its own.
    /// </summary>
    public static SceneObject At(this SceneObject piece, float x, float y, float right = 0, float up = 0)
    {
        var rect = piece.Find<UiRect>()!;
        rect.anchorMin = rect.anchorMax = rect.pivot = new(x, y);
        rect.anchoredPosition = new(right, up);
        return piece;
    }

    /// <summary>Fills the parent but for the margins.</summary>
    public static SceneObject Filling(this SceneObject piece, UiEdges margins = default)
    {
        piece.Find<UiRect>()!.Stretch(margins.Left, margins.Bottom, margins.Right, margins.Top);
        return piece;
    }

    /// <summary>
    /// Another place for screens that are higher than wide: <c>Button("Back").At(0, 1).Upright(back => back.At(0.5f, 0))</c>.
    /// </summary>
    public static SceneObject Upright(this SceneObject piece, Action<SceneObject> place)
    {
        var rect = piece.Find<UiRect>()!;
        var wide = UiPlace.Of(rect);
        place(piece);
        rect.OtherPlace = UiPlace.Of(rect);
        wide.Give(rect);
        return piece;
    }

    /// <summary>In canvas units; what is left out stays as large as the content likes to be.</summary>
    public static SceneObject Sized(this SceneObject piece, float width = -1, float height = -1)
    {
        var rect = piece.Find<UiRect>()!;
        rect.sizeDelta = new(width >= 0 ? width : rect.sizeDelta.X, height >= 0 ? height : rect.sizeDelta.Y);
        var item = Item(piece);
        (item.width, item.height) = (width >= 0 ? width : item.width, height >= 0 ? height : item.height);
        return piece;
    }

    /// <summary>Takes the room that is left over in its row or column.</summary>
    public static SceneObject Growing(this SceneObject piece, float share = 1)
    {
        Item(piece).grow = share;
        return piece;
    }

    /// <summary>A control that cannot be used yet.</summary>
    public static SceneObject Disabled(this SceneObject piece, bool isDisabled = true)
    {
        piece.Find<Control>()!.interactable = !isDisabled;
        return piece;
    }

    static LayoutItem Item(SceneObject piece) => piece.TryFind(out LayoutItem? item) ? item : piece.Add<LayoutItem>();
}
