/*
 * Places children in equal cells, row by row. NaturalSize measures and Arrange places; both first
 * refill the shared items list, then derive rows from the column count. Spacing lies only between
 * cells, padding around them.
 */
namespace Engine.Ui;

/// <summary>Cells of one size in rows from the top left.</summary>
public sealed class GridLayout : LayoutGroup
{
    [Authored] public Vector2 cellSize { get; set => Set(ref field, value); } = new(100);

    /// <summary>0: as many as fit.</summary>
    [Authored] public int columns { get; set => Set(ref field, value); }

    internal override Vector2 NaturalSize(float width)
    {
        CollectItems();
        // With neither width nor column count, everything stands in one row; at least 1 avoids
        // dividing by zero below.
        var across = width > 0 || columns > 0 ? ColumnsIn(width) : Math.Max(1, items.Count);
        var down = (items.Count + across - 1) / across;
        return padding.Size + new Vector2(Length(across, cellSize.X), Length(down, cellSize.Y));
    }

    internal override void Arrange()
    {
        CollectItems();
        var across = ColumnsIn(Rect.Size.X);
        var used = new Vector2(
            Length(Math.Min(across, items.Count), cellSize.X),
            Length((items.Count + across - 1) / across, cellSize.Y));
        // Distances run downwards but alignment upwards, hence 1 - Y.
        var start = new Vector2(padding.Left, padding.Top)
            + (Rect.Size - padding.Size - used) * new Vector2(alignment.X, 1 - alignment.Y);
        for (var i = 0; i < items.Count; i++)
            Put(items[i], start + new Vector2(i % across, i / across) * (cellSize + new Vector2(spacing)), cellSize);
    }

    /// <summary>
    /// One extra spacing offsets the last cell's missing gap: 320 wide, cells 100, spacing 10 gives
    /// 330 / 110 = 3.
    /// </summary>
    int ColumnsIn(float width) => columns > 0
        ? columns
        : Math.Max(1, (int)((width - padding.Size.X + spacing + 0.01f) / Math.Max(1, cellSize.X + spacing)));

    float Length(int cells, float cell) => cells * cell + Math.Max(0, cells - 1) * spacing;
}
