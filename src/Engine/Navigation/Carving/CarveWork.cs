/*
 * Recuts the polygons and links of some tiles around standing shapes while the mesh stays
 * readable. Start stores the tiles and shapes and hands the work over, Execute fills polygons and
 * links by tile, and TakeOver waits for the end and swaps the results into the mesh. Each Start
 * needs its TakeOver before the next, because that empties touched and the result arrays. The end
 * is signalled through isDone under the lock on shapes.
 */
using Engine.Navigation.Baking;
using Engine.Navigation.Ground;

namespace Engine.Navigation.Carving;

/// <summary>
/// Cuts some tiles anew on another thread. Until its results are taken over, it only reads the mesh, and nobody writes to that.
/// </summary>
internal sealed class CarveWork(WalkMesh mesh) : IThreadPoolWorkItem
{
    readonly List<CarveShape> shapes = new(512), near = new(64);
    readonly PolygonCutter cutter = new();

    /// <summary>The tiles whose links change: those that are cut and their neighbours.</summary>
    readonly List<int> touched = new(64);

    /// <summary>By tile.</summary>
    readonly WalkPolygon[]?[] polygons = new WalkPolygon[mesh.Tiles.Length][];
    readonly WalkLink[]?[] links = new WalkLink[mesh.Tiles.Length][];

    readonly List<int> tiles = new(64);
    bool isDone;

    public void Start(ReadOnlySpan<int> dirtyTiles, List<CarveShape> standing)
    {
        tiles.Clear();
        tiles.AddRange(dirtyTiles);
        shapes.Clear();
        shapes.AddRange(standing);
        isDone = false;
        SideThread.Do(this);
    }

    /// <summary>Makes the results the ground on which everybody walks.</summary>
    public void TakeOver()
    {
        // Wait gives up the lock while it sleeps, so the worker can enter and set isDone.
        lock (shapes)
            while (!isDone)
                Monitor.Wait(shapes);
        mesh.Version++;
        foreach (var index in touched)
        {
            var tile = mesh.Tiles[index]!;
            (tile.Polygons, tile.Links) = (polygons[index]!, links[index]!);
            (polygons[index], links[index]) = (null, null);
        }
        foreach (var index in tiles)
            mesh.Tiles[index]!.ChangedIn = mesh.Version;
        touched.Clear();
    }

    void IThreadPoolWorkItem.Execute()
    {
        try
        {
            Cut();
        }
        catch
        {
            // Then the ground stays as it was.
            touched.Clear();
            Array.Clear(polygons);
            Array.Clear(links);
            throw;
        }
        finally
        {
            // This must happen after a failure too, or TakeOver would wait forever.
            lock (shapes)
            {
                isDone = true;
                Monitor.Pulse(shapes);
            }
        }
    }

    void Cut()
    {
        foreach (var index in tiles)
            polygons[index] = Cut(index);
        foreach (var index in tiles)
            foreach (var (x, z) in (ReadOnlySpan<(int, int)>)[(0, 0), (1, 0), (0, 1), (-1, 0), (0, -1)])
                if (mesh.TileAt(index % mesh.Width + x, index / mesh.Width + z) is var other and >= 0
                    && mesh.Tiles[other] is not null && !touched.Contains(other))
                    touched.Add(other);
        // Uncut neighbours get a copy, so the mesh's own array stays untouched while links are
        // made. These polygons must be in place before the first Link, which hands the whole array
        // to the linker.
        foreach (var index in touched)
            polygons[index] ??= [.. mesh.Tiles[index]!.Polygons];
        foreach (var index in touched)
            links[index] = Link(index);
    }

    WalkPolygon[] Cut(int index)
    {
        // Cutting starts from the baked polygons, not the current ones, so ground comes back where
        // a shape has gone.
        var tile = mesh.Tiles[index]!;
        var frame = new TileFrame(mesh.FirstX + index % mesh.Width, mesh.FirstZ + index / mesh.Width, mesh.Settings.CellSize);
        var left = new List<WalkPolygon>(tile.Baked.Length + 8);
        foreach (ref readonly var polygon in tile.Baked.AsSpan())
        {
            FindNear(polygon);
            if (near.Count == 0)
                left.Add(polygon);
            else
                cutter.Cut(tile, polygon, near, frame, mesh.Settings.AgentHeight, left);
        }
        return [.. left];
    }

    /// <summary>
    /// Compares bounding boxes only; the Y of a shape's corners is Z in the world. Boxes that
    /// merely touch don't count.
    /// </summary>
    void FindNear(in WalkPolygon polygon)
    {
        near.Clear();
        foreach (var shape in shapes)
            if (shape.Least.Y < polygon.Far && shape.Most.Y > polygon.Near
                && shape.Least.X < MathF.Max(polygon.NearRight, polygon.FarRight)
                && shape.Most.X > MathF.Min(polygon.NearLeft, polygon.FarLeft))
                near.Add(shape);
    }

    WalkLink[] Link(int index)
    {
        var (tile, found) = (mesh.Tiles[index]!, Linker.Link(mesh, index, polygons));
        // Landmarks go by Surface, since a polygon's place in the array can shift when others are
        // cut.
        foreach (ref readonly var polygon in polygons[index].AsSpan())
            foreach (ref var link in found.AsSpan(polygon.FirstLink, polygon.LinkCount))
                link.Landmarks = Landmarks.From(tile, polygon.Surface, link.Middle);
        return found;
    }
}
