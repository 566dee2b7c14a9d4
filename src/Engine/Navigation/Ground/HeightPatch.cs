namespace Engine.Navigation.Ground;

/// <summary>The heights of one polygon: a small grid stretched over it, from the near left to the far right corner.</summary>
internal readonly record struct HeightPatch(int First, int Columns, int Rows)
{
    public float At(ReadOnlySpan<float> heights, Vector2 share)
    {
        var (x, z) = (share.X * (Columns - 1), share.Y * (Rows - 1));
        var (column, row) = (Math.Min((int)x, Columns - 2), Math.Min((int)z, Rows - 2));
        var corner = heights.Slice(First + row * Columns + column, Columns + 2);
        (x, z) = (x - column, z - row);
        var near = corner[0] + (corner[1] - corner[0]) * x;
        var far = corner[Columns] + (corner[Columns + 1] - corner[Columns]) * x;
        return near + (far - near) * z;
    }
}
