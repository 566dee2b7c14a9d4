namespace Engine.Navigation.Ground;

/// <summary>A square of the mesh. What was baked stays; obstacles only replace the polygons in use.</summary>
internal sealed class WalkTile(WalkPolygon[] baked, HeightPatch[] patches, float[] heights)
{
    public WalkPolygon[] Baked { get; } = baked;

    public HeightPatch[] Patches { get; } = patches;

    public float[] Heights { get; } = heights;

    /// <summary>The links of the baked polygons; their landmark distances stay true enough while obstacles come and go.</summary>
    public WalkLink[] BakedLinks { get; set; } = [];

    public WalkPolygon[] Polygons { get; set; } = baked;

    public WalkLink[] Links { get; set; } = [];

    /// <summary>The mesh's version when this tile was last cut or mended.</summary>
    public int ChangedIn { get; set; }

    public float Height(in WalkPolygon polygon, Vector2 point) =>
        Patches[polygon.Surface].At(Heights, Baked[polygon.Surface].Share(point));

    public ReadOnlySpan<WalkLink> LinksOf(in WalkPolygon polygon) => Links.AsSpan(polygon.FirstLink, polygon.LinkCount);
}
