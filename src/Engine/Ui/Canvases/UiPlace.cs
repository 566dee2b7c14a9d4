namespace Engine.Ui;

/// <summary>How a rectangle hangs on its parent's, and how large it is.</summary>
public sealed record UiPlace(Vector2 AnchorMin, Vector2 AnchorMax, Vector2 Pivot, Vector2 SizeDelta, Vector2 Position)
{
    public static UiPlace Of(UiRect rect) =>
        new(rect.anchorMin, rect.anchorMax, rect.pivot, rect.sizeDelta, rect.anchoredPosition);

    public void Give(UiRect rect) =>
        (rect.anchorMin, rect.anchorMax, rect.pivot, rect.sizeDelta, rect.anchoredPosition) =
        (AnchorMin, AnchorMax, Pivot, SizeDelta, Position);
}
