using Engine.Navigation.Baking;
using Engine.Navigation.Ground;

namespace Engine.Navigation.Carving;

/// <summary>Keeps the mesh open around everything that stands on it, a few tiles a frame.</summary>
internal sealed class Carver(WalkMesh mesh)
{
    const int TilesPerFrame = 2;

    readonly List<CarveShape> shapes = [];
    readonly List<CarveShape> near = [];
    readonly List<int> dirty = [];
    readonly PolygonCutter cutter = new();

    public void Add(CarveShape shape)
    {
        shapes.Add(shape);
        MarkDirty(shape);
    }

    public void Remove(CarveShape shape)
    {
        shapes.Remove(shape);
        MarkDirty(shape);
    }

    public void Update()
    {
        for (var i = 0; i < TilesPerFrame && dirty.Count > 0; i++)
        {
            Recut(dirty[0]);
            dirty.RemoveAt(0);
        }
    }

    void MarkDirty(CarveShape shape)
    {
        var (left, near) = mesh.Place(shape.Least);
        var (right, far) = mesh.Place(shape.Most);
        for (var row = near; row <= far; row++)
            for (var column = left; column <= right; column++)
                if (mesh.TileAt(column, row) is var tile and >= 0 && mesh.Tiles[tile] is not null && !dirty.Contains(tile))
                    dirty.Add(tile);
    }

    void Recut(int index)
    {
        var tile = mesh.Tiles[index]!;
        var (column, row) = (index % mesh.Width, index / mesh.Width);
        var frame = new TileFrame(mesh.FirstX + column, mesh.FirstZ + row, mesh.Settings.CellSize);
        var polygons = new List<WalkPolygon>(tile.Baked.Length + 8);
        foreach (ref readonly var polygon in tile.Baked.AsSpan())
        {
            FindNear(polygon);
            if (near.Count == 0)
                polygons.Add(polygon);
            else
                cutter.Cut(tile, polygon, near, frame, mesh.Settings.AgentHeight, polygons);
        }
        tile.Polygons = [.. polygons];
        tile.ChangedIn = ++mesh.Version;
        foreach (var (x, z) in ((int, int)[])[(0, 0), (1, 0), (0, 1), (-1, 0), (0, -1)])
            if (mesh.TileAt(column + x, row + z) is var linked and >= 0 && mesh.Tiles[linked] is { } neighbour)
                Relink(neighbour, linked);
    }

    void FindNear(in WalkPolygon polygon)
    {
        near.Clear();
        foreach (var shape in shapes)
            if (shape.Least.Y < polygon.Far && shape.Most.Y > polygon.Near
                && shape.Least.X < MathF.Max(polygon.NearRight, polygon.FarRight)
                && shape.Most.X > MathF.Min(polygon.NearLeft, polygon.FarLeft))
                near.Add(shape);
    }

    void Relink(WalkTile tile, int index)
    {
        // The baked polygons keep their baked links.
        if (tile.Polygons == tile.Baked)
            tile.Polygons = [.. tile.Baked];
        Linker.Link(mesh, index);
        for (var i = 0; i < tile.Polygons.Length; i++)
            for (var link = tile.Polygons[i].FirstLink; link < tile.Polygons[i].FirstLink + tile.Polygons[i].LinkCount; link++)
                tile.Links[link].Landmarks = Landmarks.From(tile, tile.Polygons[i].Surface, tile.Links[link].Middle);
    }
}
