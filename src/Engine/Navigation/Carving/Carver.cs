using System.Runtime.InteropServices;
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

    /// <summary>What stands there, and whose shape each is.</summary>
    readonly List<CarveShape> shapes = new(512);
    readonly List<object> owners = new(512);
    readonly List<int> dirty = new(64);
    readonly CarveWork work = new(mesh);
    int framesLeft;

    /// <param name="owner">Has one shape at a time.</param>
    public void Add(object owner, in CarveShape shape)
    {
        owners.Add(owner);
        shapes.Add(shape);
        MarkDirty(shape);
    }

    public void Remove(object owner)
    {
        var place = owners.IndexOf(owner);
        MarkDirty(shapes[place]);
        owners.RemoveAt(place);
        shapes.RemoveAt(place);
    }

    public void Update()
    {
        if (framesLeft > 0 && --framesLeft == 0)
            work.TakeOver();
        if (framesLeft > 0 || dirty.Count == 0)
            return;
        var count = Math.Min(dirty.Count, MostTiles);
        work.Start(CollectionsMarshal.AsSpan(dirty)[..count], shapes);
        dirty.RemoveRange(0, count);
        framesLeft = FramesForWork;
    }

    void MarkDirty(in CarveShape shape)
    {
        var (left, near) = mesh.Place(shape.Least);
        var (right, far) = mesh.Place(shape.Most);
        for (var row = near; row <= far; row++)
            for (var column = left; column <= right; column++)
                if (mesh.TileAt(column, row) is var tile and >= 0 && mesh.Tiles[tile] is not null && !dirty.Contains(tile))
                    dirty.Add(tile);
    }
}
