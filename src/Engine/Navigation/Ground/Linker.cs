/*
 * Link compares each polygon of a tile with those of the same tile and its four side neighbours.
 * TryMeet finds the shared stretch in plan, then AddLinks checks the heights. The links of one
 * polygon lie together, and the FirstLink and LinkCount written into the polygons fit only the
 * returned array, so the caller must make it the tile's Links.
 */
namespace Engine.Navigation.Ground;

/// <summary>Finds where polygons border on each other, within a tile and across its border.</summary>
internal static class Linker
{
    /// <summary>Ground that touches along less than this is not connected.</summary>
    const float Narrowest = 0.02f;

    /// <summary>Answers the links of a tile and notes in its polygons which are theirs.</summary>
    /// <param name="cut">By tile: polygons that will replace those of the mesh.</param>
    public static WalkLink[] Link(WalkMesh mesh, int tileIndex, ReadOnlySpan<WalkPolygon[]?> cut = default)
    {
        var tile = mesh.Tiles[tileIndex]!;
        var polygons = PolygonsOf(mesh, tileIndex, cut);
        var (column, row) = (tileIndex % mesh.Width, tileIndex / mesh.Width);
        ReadOnlySpan<int> near =
        [
            tileIndex,
            mesh.TileAt(column + 1, row), mesh.TileAt(column, row + 1), mesh.TileAt(column - 1, row),
            mesh.TileAt(column, row - 1),
        ];
        var links = new List<WalkLink>(polygons.Length * 6);
        for (var i = 0; i < polygons.Length; i++)
        {
            ref var polygon = ref polygons[i];
            polygon.FirstLink = links.Count;
            foreach (var other in near)
                if (other >= 0 && mesh.Tiles[other] is { } neighbour)
                    AddLinks(mesh, tile, polygon, neighbour, PolygonsOf(mesh, other, cut), other, links);
            polygon.LinkCount = links.Count - polygon.FirstLink;
        }
        return [.. links];
    }

    /// <summary>
    /// A tile beyond the span's length, or with a null entry, keeps its mesh polygons; the default
    /// empty span thus means no replacements.
    /// </summary>
    static WalkPolygon[] PolygonsOf(WalkMesh mesh, int tile, ReadOnlySpan<WalkPolygon[]?> cut) =>
        (tile < cut.Length ? cut[tile] : null) ?? mesh.Tiles[tile]!.Polygons;

    static void AddLinks(
        WalkMesh mesh, WalkTile tile, in WalkPolygon from, WalkTile neighbour, WalkPolygon[] polygons, int neighbourIndex,
        List<WalkLink> links)
    {
        for (var i = 0; i < polygons.Length; i++)
        {
            ref readonly var to = ref polygons[i];
            if (!TryMeet(from, to, out var left, out var right))
                continue;
            var middle = (left + right) / 2;
            // Floors above one another overlap in plan, so the heights at the middle must agree:
            // with a StepHeight of 0.4, a difference of 0.5 links and 0.7 does not.
            if (MathF.Abs(tile.Height(from, middle) - neighbour.Height(to, middle)) > mesh.Settings.StepHeight + 0.2f)
                continue;
            links.Add(new WalkLink { Left = left, Right = right, Target = WalkMesh.Id(neighbourIndex, i), TargetArea = to.Area });
        }
    }

    static bool TryMeet(in WalkPolygon from, in WalkPolygon to, out Vector2 left, out Vector2 right)
    {
        (left, right) = (default, default);
        // Edges meet only at exactly equal coordinates, without tolerance.
        if (from.Far == to.Near)
        {
            // Walking to the far side, left is the smaller x: edges 0 to 4 and 3 to 7 share 3 to
            // 4. Where edges lie apart, right minus left is negative and fails.
            left = new(MathF.Max(from.FarLeft, to.NearLeft), from.Far);
            right = new(MathF.Min(from.FarRight, to.NearRight), from.Far);
            return right.X - left.X > Narrowest;
        }
        if (from.Near == to.Far)
        {
            // Walking the other way, left is the larger x, so minimum and maximum change places.
            left = new(MathF.Min(from.NearRight, to.FarRight), from.Near);
            right = new(MathF.Max(from.NearLeft, to.FarLeft), from.Near);
            return left.X - right.X > Narrowest;
        }
        var (near, far) = (MathF.Max(from.Near, to.Near), MathF.Min(from.Far, to.Far));
        if (far - near <= Narrowest)
            return false;
        // Open sides run along z, so their near corner gives the x of the whole side.
        if (from.RightIsOpen && to.LeftIsOpen && from.NearRight == to.NearLeft)
        {
            (left, right) = (new(from.NearRight, far), new(from.NearRight, near));
            return true;
        }
        if (from.LeftIsOpen && to.RightIsOpen && from.NearLeft == to.NearRight)
        {
            (left, right) = (new(from.NearLeft, near), new(from.NearLeft, far));
            return true;
        }
        return false;
    }
}
