namespace Engine.Ui;

/// <summary>Children in one line, each as large as it likes to be; what is left over goes to those that grow.</summary>
public abstract class LineLayout : LayoutGroup
{
    readonly List<Vector2> sizes = [];

    /// <summary>Every child takes the full room across the line.</summary>
    [Authored] public bool stretches { get; set => Set(ref field, value); } = true;

    private protected abstract bool IsVertical { get; }

    internal override Vector2 NaturalSize(float width)
    {
        CollectItems();
        var room = width > 0 ? width - padding.Size.X : 0;
        MeasureItems(new(room, 0));
        float along = Math.Max(0, items.Count - 1) * spacing, across = 0;
        foreach (var size in sizes)
        {
            along += Along(size);
            across = Math.Max(across, Across(size));
        }
        return padding.Size + (IsVertical ? new(across, along) : new(along, across));
    }

    internal override void Arrange()
    {
        CollectItems();
        var room = Rect.Size - padding.Size;
        MeasureItems(room);
        if (stretches)
            for (var i = 0; i < sizes.Count; i++)
                sizes[i] = IsVertical ? new(room.X, sizes[i].Y) : new(sizes[i].X, room.Y);

        var left = Along(room) - Math.Max(0, items.Count - 1) * spacing;
        foreach (var size in sizes)
            left -= Along(size);
        var at = new Vector2(padding.Left, padding.Top);
        if (!ShareOut(left))
            at += IsVertical ? new Vector2(0, left * (1 - alignment.Y)) : new Vector2(left * alignment.X, 0);

        for (var i = 0; i < items.Count; i++)
        {
            var size = sizes[i];
            var shift = IsVertical
                ? new Vector2((room.X - size.X) * alignment.X, 0) : new(0, (room.Y - size.Y) * (1 - alignment.Y));
            Put(items[i], at + shift, size);
            at += IsVertical ? new Vector2(0, size.Y + spacing) : new(size.X + spacing, 0);
        }
    }

    /// <summary>A room of 0 sets no limit. Widths come first, since a text's height depends on its width.</summary>
    void MeasureItems(Vector2 room)
    {
        sizes.Clear();
        foreach (var item in items)
        {
            // What has grown before doesn't want to stay as large once somebody joins it.
            var width = IsVertical && stretches && room.X > 0 ? room.X
                : LayoutSizes.Width(item, !IsVertical && Grow(item) > 0 ? 0 : item.Size.X);
            if (room.X > 0)
                width = Math.Min(width, room.X);
            sizes.Add(new(width, 0));
        }
        if (!IsVertical && room.X > 0)
        {
            var left = room.X - Math.Max(0, items.Count - 1) * spacing;
            foreach (var size in sizes)
                left -= size.X;
            ShareOut(left);
        }
        for (var i = 0; i < sizes.Count; i++)
            sizes[i] = sizes[i] with { Y = LayoutSizes.Height(items[i], sizes[i].X) };
    }

    /// <summary>False when nobody wants it.</summary>
    bool ShareOut(float left)
    {
        float shares = 0;
        foreach (var item in items)
            shares += Grow(item);
        if (shares <= 0)
            return false;
        for (var i = 0; i < items.Count; i++)
        {
            var more = left * Grow(items[i]) / shares;
            sizes[i] = Vector2.Max(Vector2.Zero, sizes[i] + (IsVertical ? new(0, more) : new(more, 0)));
        }
        return true;
    }

    static float Grow(UiRect item) => item.Find<LayoutItem>().OrNull()?.grow ?? 0;

    float Along(Vector2 size) => IsVertical ? size.Y : size.X;

    float Across(Vector2 size) => IsVertical ? size.X : size.Y;
}
