namespace Engine.Navigation.Ground;

/// <summary>All walkable ground of a scene. One number names a polygon or a link: its tile, then its place in there.</summary>
internal sealed class WalkMesh(NavigationSettings settings, int firstX, int firstZ, int width, int depth, WalkTile?[] tiles)
{
    public const int None = -1;
    const int TileShift = 16;
    const int PlaceMask = (1 << TileShift) - 1;

    public NavigationSettings Settings { get; } = settings;

    /// <summary>Number of the leftmost and nearest tile, counted from the world's origin.</summary>
    public int FirstX { get; } = firstX;

    public int FirstZ { get; } = firstZ;

    /// <summary>Tiles from left to right and from near to far.</summary>
    public int Width { get; } = width;

    public int Depth { get; } = depth;

    public WalkTile?[] Tiles { get; } = tiles;

    public float TileSize { get; } = Baking.TileFrame.TileSize(settings.CellSize);

    /// <summary>Cuts out what stands on it.</summary>
    public Carving.Carver Carver => field ??= new(this);

    /// <summary>Rises whenever obstacles change the ground.</summary>
    public int Version { get; set; }

    public static int Id(int tile, int place) => tile << TileShift | place;

    public static int TileOf(int id) => id >> TileShift;

    public static int PlaceOf(int id) => id & PlaceMask;

    public WalkTile Tile(int id) => Tiles[id >> TileShift]!;

    public ref readonly WalkPolygon Polygon(int id) => ref Tiles[id >> TileShift]!.Polygons[id & PlaceMask];

    public ref readonly WalkLink Link(int id) => ref Tiles[id >> TileShift]!.Links[id & PlaceMask];

    public ReadOnlySpan<WalkLink> LinksOf(int polygon) => Tile(polygon).LinksOf(Polygon(polygon));

    public Vector3 OnGround(int polygon, Vector2 point) =>
        new(point.X, Tile(polygon).Height(Polygon(polygon), point), point.Y);

    /// <summary>The tile at a place in the grid, or -1 beyond its border.</summary>
    public int TileAt(int column, int row) =>
        column < 0 || row < 0 || column >= Width || row >= Depth ? None : row * Width + column;

    public (int Column, int Row) Place(Vector2 point) =>
        ((int)MathF.Floor(point.X / TileSize) - FirstX, (int)MathF.Floor(point.Y / TileSize) - FirstZ);
}
