namespace Engine.Ui;

/// <summary>Places the active children of its object.</summary>
public abstract class LayoutGroup : LayoutRule
{
    private protected readonly List<UiRect> items = [];

    [Authored] public UiEdges padding { get; set => Set(ref field, value); }

    [Authored] public float spacing { get; set => Set(ref field, value); }

    /// <summary>Where the children stand when they do not fill the room: (0, 0) is bottom left, (1, 1) top right.</summary>
    [Authored] public Vector2 alignment { get; set => Set(ref field, value); } = new(0, 1);

    internal abstract Vector2 NaturalSize(float width);

    private protected void CollectItems()
    {
        items.Clear();
        foreach (var child in Object.Children)
            if (child.Active && child.TryFind(out UiRect? rect) && !(rect.Find<LayoutItem>().OrNull()?.isIgnored ?? false))
                items.Add(rect);
    }

    /// <summary>The distance runs from the group's top left corner, right and down.</summary>
    private protected static void Put(UiRect item, Vector2 distance, Vector2 size)
    {
        item.anchorMin = item.anchorMax = new(0, 1);
        item.sizeDelta = size;
        item.anchoredPosition = new(distance.X + size.X * item.pivot.X, -distance.Y - size.Y * (1 - item.pivot.Y));
    }
}
