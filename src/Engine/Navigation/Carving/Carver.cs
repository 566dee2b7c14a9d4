using Engine.Navigation.Ground;

namespace Engine.Navigation.Carving;

/// <summary>
/// Keeps the mesh open around everything that stands on it. The cutting is done beside the game and taken over some frames later,
/// always after as many, so that the same script leads to the same ways.
/// </summary>
internal sealed class Carver(WalkMesh mesh)
{
    const int FramesForWork = 3;

    /// <summary>As many as are done in that time even by a slow machine.</summary>
    const int MostTiles = 12;

    readonly List<CarveShape> shapes = [];
    readonly List<int> dirty = [];
    readonly CarveWork work = new(mesh);
    int framesLeft;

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
        if (framesLeft > 0 && --framesLeft == 0)
            work.TakeOver();
        if (framesLeft > 0 || dirty.Count == 0)
            return;
        var count = Math.Min(dirty.Count, MostTiles);
        work.Start(dirty.GetRange(0, count), shapes);
        dirty.RemoveRange(0, count);
        framesLeft = FramesForWork;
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
}
