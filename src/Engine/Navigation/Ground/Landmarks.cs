/*
 * Measure picks eight far links with Choose, runs a shortest-way search from each with Spread, and
 * stores the eight distances in the links. From turns them into the distances of a point, and
 * Between takes the largest difference of two such sets as its estimate in metres. Measure needs
 * the links and Island numbers beforehand, and hands the tiles' current links over as BakedLinks,
 * which From reads.
 */
using System.Runtime.Intrinsics;

namespace Engine.Navigation.Ground;

/// <summary>
/// Walking distances from every link to a few far places. The difference between two such distances tells how far apart two
/// points are at least, around all the houses, which leads a search through a city almost straight to its goal.
/// </summary>
internal static class Landmarks
{
    /// <summary>
    /// Eight ushorts fill one Vector128; Measure lists the eight by hand and must change along with
    /// this.
    /// </summary>
    public const int Count = 8;

    /// <summary>Distances are kept in quarters of a metre, up to 16 km.</summary>
    public const float Unit = 0.25f;

    /// <summary>
    /// Also the cap: 65535 quarters are 16383.75 m, and the saturating sum in From stops here
    /// instead of wrapping round to a short distance.
    /// </summary>
    const ushort Unreached = ushort.MaxValue;

    public static void Measure(WalkMesh mesh)
    {
        var distances = new ushort[Count][];
        var starts = Choose(mesh);
        var offsets = new int[mesh.Tiles.Length + 1];
        // Running totals give each link one flat index: tiles with 3, no and 5 links yield 0, 3,
        // 3, 8, the last being the length of Spread's arrays.
        for (var i = 0; i < mesh.Tiles.Length; i++)
            offsets[i + 1] = offsets[i] + (mesh.Tiles[i]?.Links.Length ?? 0);
        // Without links there is no place to start: Spread would index empty arrays.
        if (offsets[^1] == 0)
            return;
        // Each run fills only its own slot and just reads the mesh, whose links are written after
        // all runs have ended.
        Parallel.For(0, Count, i => distances[i] = Spread(mesh, offsets, starts[i]));
        for (var tile = 0; tile < mesh.Tiles.Length; tile++)
            for (var i = 0; i < mesh.Tiles[tile]?.Links.Length; i++)
            {
                var link = offsets[tile] + i;
                mesh.Tiles[tile]!.Links[i].Landmarks = Vector128.Create(
                    distances[0][link], distances[1][link], distances[2][link], distances[3][link],
                    distances[4][link], distances[5][link], distances[6][link], distances[7][link]);
            }
        foreach (var tile in mesh.Tiles)
            if (tile is not null)
                tile.BakedLinks = tile.Links;
    }

    /// <summary>The distances of any point on a baked polygon.</summary>
    public static Vector128<ushort> From(WalkTile tile, int baked, Vector2 point)
    {
        var nearest = Vector128.Create(Unreached);
        ref readonly var polygon = ref tile.Baked[baked];
        foreach (ref readonly var link in tile.BakedLinks.AsSpan(polygon.FirstLink, polygon.LinkCount))
        {
            var way = Vector128.Create((ushort)(Vector2.Distance(point, link.Middle) / Unit));
            nearest = Vector128.Min(nearest, Vector128.AddSaturate(link.Landmarks, way));
        }
        return nearest;
    }

    /// <summary>The least distance in metres between two places of which these are the landmark distances.</summary>
    public static float Between(Vector128<ushort> a, Vector128<ushort> b)
    {
        // At least one of the two saturated differences is zero, so the OR is the absolute
        // difference: 40 and 52 give 0 | 12 = 12, or 3 m. Two Unreached lanes give 0 and add
        // nothing.
        var most = Vector128.SubtractSaturate(a, b) | Vector128.SubtractSaturate(b, a);
        // Swapping halves, then pairs, gathers the greatest of the eight lanes in lanes 0 and 1.
        most = Vector128.Max(most, Vector128.Shuffle(most.AsUInt64(), Vector128.Create(1ul, 0ul)).AsUInt16());
        most = Vector128.Max(most, Vector128.Shuffle(most.AsUInt32(), Vector128.Create(1u, 0u, 3u, 2u)).AsUInt16());
        return Math.Max(most[0], most[1]) * Unit;
    }

    /// <summary>The outermost links of the largest island in eight directions.</summary>
    static int[] Choose(WalkMesh mesh)
    {
        var chosen = new int[Count];
        var best = new float[Count];
        Array.Fill(best, float.MinValue);
        var sizes = new Dictionary<int, float>();
        foreach (var tile in mesh.Tiles)
            foreach (var polygon in tile?.Polygons ?? [])
                sizes[polygon.Island] = sizes.GetValueOrDefault(polygon.Island) + polygon.Size;
        var largest = sizes.Count == 0 ? 0 : sizes.MaxBy(island => island.Value).Key;
        for (var tile = 0; tile < mesh.Tiles.Length; tile++)
            foreach (var polygon in mesh.Tiles[tile]?.Polygons ?? [])
                for (var link = polygon.FirstLink; polygon.Island == largest && link < polygon.FirstLink + polygon.LinkCount; link++)
                    for (var i = 0; i < Count; i++)
                    {
                        // A little askew to the streets: along them, many links lie equally far out.
                        var (sin, cos) = MathF.SinCos(i * MathF.Tau / Count + 0.1f);
                        var reach = Vector2.Dot(mesh.Tiles[tile]!.Links[link].Middle, new(sin, cos));
                        if (reach > best[i])
                            (best[i], chosen[i]) = (reach, WalkMesh.Id(tile, link));
                    }
        return chosen;
    }

    /// <summary>
    /// Dijkstra's search over links: from a link it goes on to the links of its Target polygon, and
    /// points remembers where the way crosses each link.
    /// </summary>
    static ushort[] Spread(WalkMesh mesh, int[] offsets, int start)
    {
        var distances = new float[offsets[^1]];
        var points = new Vector2[offsets[^1]];
        Array.Fill(distances, float.MaxValue);
        var open = new PriorityQueue<int, float>();
        open.Enqueue(start, 0);
        distances[offsets[WalkMesh.TileOf(start)] + WalkMesh.PlaceOf(start)] = 0;
        points[offsets[WalkMesh.TileOf(start)] + WalkMesh.PlaceOf(start)] = mesh.Link(start).Middle;
        while (open.TryDequeue(out var id, out var distance))
        {
            ref readonly var link = ref mesh.Link(id);
            // A link is queued again whenever a shorter way to it turns up; its older, longer
            // entries are dropped here.
            if (distance > distances[offsets[WalkMesh.TileOf(id)] + WalkMesh.PlaceOf(id)])
                continue;
            var point = points[offsets[WalkMesh.TileOf(id)] + WalkMesh.PlaceOf(id)];
            ref readonly var polygon = ref mesh.Polygon(link.Target);
            for (var i = polygon.FirstLink; i < polygon.FirstLink + polygon.LinkCount; i++)
            {
                var next = WalkMesh.Id(WalkMesh.TileOf(link.Target), i);
                ref readonly var border = ref mesh.Link(next);
                // Polygons are convex, so the straight line between two crossings stays inside.
                var crossing = border.Closest(point);
                var further = distance + Vector2.Distance(point, crossing);
                ref var known = ref distances[offsets[WalkMesh.TileOf(next)] + WalkMesh.PlaceOf(next)];
                if (further >= known)
                    continue;
                known = further;
                points[offsets[WalkMesh.TileOf(next)] + WalkMesh.PlaceOf(next)] = crossing;
                open.Enqueue(next, further);
            }
        }
        // Links never reached still hold float.MaxValue and end as Unreached; 10.1 m becomes 40.
        return [.. distances.Select(distance => (ushort)MathF.Min(distance / Unit, Unreached))];
    }
}
