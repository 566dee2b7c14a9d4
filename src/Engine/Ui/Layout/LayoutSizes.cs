namespace Engine.Ui;

/// <summary>
/// How large an object likes to be: its layout item decides, else its layout, else its graphic, else it stays as it is.
/// </summary>
internal static class LayoutSizes
{
    public static float Width(UiRect rect) => Width(rect, rect.Size.X);

    /// <param name="otherwise">For what has no size of its own.</param>
    public static float Width(UiRect rect, float otherwise)
    {
        if (rect.Find<LayoutItem>().OrNull() is { width: >= 0 } item)
            return item.width;
        var natural = Natural(rect, 0).X;
        return natural > 0 ? natural : otherwise;
    }

    public static float Height(UiRect rect, float width)
    {
        if (rect.Find<LayoutItem>().OrNull() is { height: >= 0 } item)
            return Screen.IsUpright ? item.uprightHeight ?? item.height : item.height;
        var natural = Natural(rect, width).Y;
        return natural > 0 ? natural : rect.Size.Y;
    }

    /// <summary>Width 0 asks for the size without any limit.</summary>
    static Vector2 Natural(UiRect rect, float width)
    {
        if (rect.Find<LayoutGroup>().OrNull() is { Enabled: true } group)
            return group.NaturalSize(width);
        return rect.Find<Graphic>().OrNull()?.NaturalSize(width) ?? Vector2.Zero;
    }
}
