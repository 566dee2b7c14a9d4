/*
 * Divides the ground into square tiles, bakes each on its own and joins them into one mesh. Sort
 * tells each tile which pieces concern it, and the tiles are then baked in parallel. Linking, the
 * removal of small islands, numbering and landmarks follow in that order, each on the finished
 * result of the step before. The order of threads doesn't matter, because each tile is written to
 * its own slot.
 */
using System.Runtime.InteropServices;
using Engine.Navigation.Ground;

namespace Engine.Navigation.Baking;

/// <summary>Turns geometry into a walkable mesh, tile by tile on all processors. Equal input gives equal meshes.</summary>
internal static class MeshBaker
{
    /// <summary>Tiles are numbered in fifteen bits.</summary>
    const int FurthestTile = 89;

    public static WalkMesh Bake(NavigationGeometry geometry, NavigationSettings settings)
    {
        var tileSize = TileFrame.TileSize(settings.CellSize);
        // Tile numbers run from -89 to 89, at most 179 by 179 = 32041 tiles, which fits the 32768
        // of fifteen bits.
        var bounds = Reach(geometry, tileSize * FurthestTile);
        var (firstX, firstZ) = (Tile(bounds.Min.X, tileSize), Tile(bounds.Min.Z, tileSize));
        var (width, depth) = (Tile(bounds.Max.X, tileSize) - firstX + 1, Tile(bounds.Max.Z, tileSize) - firstZ + 1);
        var pieces = Sort(geometry, settings, firstX, firstZ, width, depth);
        var tiles = new WalkTile?[width * depth];
        // Each worker gets a TileBaker of its own, so no two threads use one at the same time.
        Parallel.For(0, tiles.Length, () => new TileBaker(settings, geometry), (i, _, baker) =>
        {
            // Tiles lie row by row: with a width of 6, i = 8 is column 2 of row 1. A tile without
            // pieces stays null.
            if (pieces[i] is { } own)
                tiles[i] = baker.Bake(new TileFrame(firstX + i % width, firstZ + i / width, settings.CellSize), own);
            return baker;
        }, _ => { });

        var mesh = new WalkMesh(settings, firstX, firstZ, width, depth, tiles);
        Link(mesh);
        RemoveSmallIslands(mesh);
        // The removal replaced tiles and renumbered their polygons, so the earlier links no longer
        // fit.
        Link(mesh);
        Islands.Number(mesh);
        Landmarks.Measure(mesh);
        return mesh;
    }

    /// <summary>Anything further out is scenery.</summary>
    static Bounds Reach(NavigationGeometry geometry, float furthest)
    {
        // Bounds of no points are infinite and give no tile numbers; the zero box gives a single
        // tile.
        if (geometry.Corners.Count == 0)
            return default;
        var bounds = Bounds.Of(CollectionsMarshal.AsSpan(geometry.Corners));
        var limit = new Vector3(furthest);
        if (Vector3.Clamp(bounds.Min, -limit, limit) == bounds.Min && Vector3.Clamp(bounds.Max, -limit, limit) == bounds.Max)
            return bounds;
        Log.Warning($"Colliders reach from {bounds.Min} to {bounds.Max}; people walk only within {furthest:0} m of the origin.");
        return new(Vector3.Clamp(bounds.Min, -limit, limit), Vector3.Clamp(bounds.Max, -limit, limit));
    }

    /// <summary>
    /// Floor keeps tiles equal in size across the origin: -0.5 belongs to tile -1, where a plain
    /// cast would give 0.
    /// </summary>
    static int Tile(float position, float tileSize) => (int)MathF.Floor(position / tileSize);

    /// <summary>For each tile the pieces that reach into it or its rim, in their own order.</summary>
    static List<int>?[] Sort(
        NavigationGeometry geometry, NavigationSettings settings, int firstX, int firstZ, int width, int depth)
    {
        var tiles = new List<int>?[width * depth];
        var (tileSize, rim) = (TileFrame.TileSize(settings.CellSize), TileFrame.Rim * settings.CellSize);
        var corners = CollectionsMarshal.AsSpan(geometry.Corners);
        for (var i = 0; i < geometry.Pieces.Count; i++)
        {
            var bounds = Bounds.Of(corners.Slice(geometry.Pieces[i].First, geometry.Pieces[i].Count)).Grown(rim);
            var (left, right) = (Tile(bounds.Min.X, tileSize) - firstX, Tile(bounds.Max.X, tileSize) - firstX);
            var (near, far) = (Tile(bounds.Min.Z, tileSize) - firstZ, Tile(bounds.Max.Z, tileSize) - firstZ);
            // A piece can reach past the grid through its rim or the distance limit; only tiles
            // that exist get it.
            for (var row = Math.Max(0, near); row <= Math.Min(depth - 1, far); row++)
                for (var column = Math.Max(0, left); column <= Math.Min(width - 1, right); column++)
                    (tiles[row * width + column] ??= []).Add(i);
        }
        return tiles;
    }

    static void Link(WalkMesh mesh) => Parallel.For(0, mesh.Tiles.Length, i =>
    {
        if (mesh.Tiles[i] is { } tile)
            tile.Links = Linker.Link(mesh, i);
    });

    static void RemoveSmallIslands(WalkMesh mesh)
    {
        var sizes = Islands.Number(mesh);
        for (var i = 0; i < mesh.Tiles.Length; i++)
        {
            if (mesh.Tiles[i] is not { } tile)
                continue;
            var kept = Enumerable.Range(0, tile.Baked.Length)
                .Where(place => sizes[tile.Baked[place].Island] >= mesh.Settings.SmallestIsland).ToArray();
            // Surface follows the new place, so that polygon and patch keep the same index: if 0
            // and 2 stay, 2 becomes 1. Heights stays whole, because the patches still point to
            // their old starts in it.
            mesh.Tiles[i] = kept.Length == 0 ? null : new WalkTile(
                [.. kept.Select((place, index) => tile.Baked[place] with { Surface = index })],
                [.. kept.Select(place => tile.Patches[place])],
                tile.Heights);
        }
    }
}
