/*
 * TryFind searches the tiles around a point ring by ring, and SearchTile narrows best, at first
 * the radius, with each nearer polygon. The final distance is measured in space, height included,
 * while rings and early tests use the plan alone. On failure polygon is None and position the
 * point itself.
 */
namespace Engine.Navigation.Ground;

/// <summary>Looks for the ground nearest to a point, tile by tile in growing rings.</summary>
internal static class NearestGround
{
    /// <summary>
    /// Islands are numbered from 0, so -1 clashes with none.
    /// </summary>
    const int AnyIsland = -1;

    public static bool TryFind(
        WalkMesh mesh, Vector3 point, float radius, int areaMask, out int polygon, out Vector3 position, int island = AnyIsland)
    {
        (polygon, position) = (WalkMesh.None, point);
        var best = radius;
        var (column, row) = mesh.Place(new(point.X, point.Z));
        var rings = Math.Max(Math.Max(column, mesh.Width - 1 - column), Math.Max(row, mesh.Depth - 1 - row));
        // The point can lie at the very edge of its tile, so ring 3 may be just 2 tiles away.
        // Beside a mesh 10 wide, column 14 starts at ring 5, which touches column 9.
        for (var ring = FirstRing(mesh, column, row); ring <= rings && (ring - 1) * mesh.TileSize <= best; ring++)
            for (var z = Math.Max(0, row - ring); z <= Math.Min(mesh.Depth - 1, row + ring); z++)
            {
                // Between the ring's near and far row only its two ends are new.
                var step = Math.Abs(z - row) == ring ? 1 : 2 * ring;
                // Ring 0 is a single row at distance 0, so its step is 1 and not 0, which would
                // loop for ever.
                for (var x = column - ring; x <= column + ring; x += step)
                    if (x >= 0 && x < mesh.Width && mesh.Tiles[z * mesh.Width + x] is { } tile)
                        SearchTile(tile, z * mesh.Width + x, point, areaMask, island, ref best, ref polygon, ref position);
            }
        return polygon != WalkMesh.None;
    }

    /// <summary>A point far beside the mesh has nothing near it to look at.</summary>
    static int FirstRing(WalkMesh mesh, int column, int row) => Math.Max(
        Math.Max(-column, column - mesh.Width + 1),
        Math.Max(0, Math.Max(-row, row - mesh.Depth + 1)));

    static void SearchTile(
        WalkTile tile, int index, Vector3 point, int areaMask, int island, ref float best, ref int polygon, ref Vector3 position)
    {
        var ground = new Vector2(point.X, point.Z);
        for (var i = 0; i < tile.Polygons.Length; i++)
        {
            ref readonly var candidate = ref tile.Polygons[i];
            if ((areaMask >> candidate.Area & 1) == 0 || (island != AnyIsland && candidate.Island != island)
                || candidate.Near - ground.Y > best || ground.Y - candidate.Far > best)
                continue;
            var closest = candidate.Closest(ground);
            // The distance in plan never exceeds that in space, so this spares a height lookup.
            if (Vector2.DistanceSquared(closest, ground) > best * best)
                continue;
            var onGround = new Vector3(closest.X, tile.Height(candidate, closest), closest.Y);
            var distance = Vector3.Distance(onGround, point);
            // Ground exactly at the radius still counts, but among equals the first found stays.
            if (distance > best || (distance == best && polygon != WalkMesh.None))
                continue;
            (best, polygon, position) = (distance, WalkMesh.Id(index, i), onGround);
        }
    }
}
