namespace Engine.Navigation.Ground;

/// <summary>Moves a point over the mesh, from polygon to polygon, never off it.</summary>
internal static class Footstep
{
    /// <summary>A way that grazes the edge by no more than this is free.</summary>
    const float Graze = 0.005f;

    const float Tolerance = 3 * Graze;

    /// <summary>Enough for any way a frame or a look along the ground can take.</summary>
    const int MostPolygons = 512;

    /// <summary>Goes towards a point and slides along walls.</summary>
    public static Vector2 Move(WalkMesh mesh, ref int polygon, Vector2 from, Vector2 to, int areaMask)
    {
        for (var slides = 0; slides < 3; slides++)
        {
            if (!IsBlocked(mesh, ref polygon, from, to, areaMask, out var end, out var wall))
                return end;
            from = end;
            to = end + wall * Vector2.Dot(to - end, wall);
        }
        return mesh.Polygon(polygon).Closest(from);
    }

    /// <summary>Goes straight on until there is no more ground; tells where that is and how the edge runs there.</summary>
    public static bool IsBlocked(
        WalkMesh mesh, ref int polygon, Vector2 from, Vector2 to, int areaMask, out Vector2 end, out Vector2 wall)
    {
        wall = default;
        var previous = WalkMesh.None;
        for (var i = 0; i < MostPolygons; i++)
        {
            ref readonly var here = ref mesh.Polygon(polygon);
            var share = Exit(here, from, to - from, ref wall);
            int next;
            if (share >= 1)
            {
                // A step so small that it only grazes the edge still leads on where there is more ground.
                end = here.Closest(to);
                if (end == to || !TryCross(mesh, here, polygon, previous, end, to - from, areaMask, out next))
                    return false;
                (previous, polygon, from) = (polygon, next, end);
                continue;
            }
            // From a corner the way can lead past the edge first and across the border after.
            var edge = from + (to - from) * share;
            if (TryCross(mesh, here, polygon, previous, edge, to - from, areaMask, out next))
                from = edge;
            else if (!TryCross(mesh, here, polygon, previous, from, to - from, areaMask, out next))
            {
                from = edge;
                break;
            }
            (previous, polygon) = (polygon, next);
        }
        end = mesh.Polygon(polygon).Closest(from);
        return true;
    }

    /// <summary>How much of a way lies inside a polygon, and the direction of the edge it leaves by.</summary>
    static float Exit(in WalkPolygon polygon, Vector2 from, Vector2 way, ref Vector2 wall)
    {
        var share = 1f;
        Leave(from, way, new(polygon.NearLeft, polygon.Near), Vector2.UnitX, ref share, ref wall);
        Leave(from, way, new(polygon.FarRight, polygon.Far), -Vector2.UnitX, ref share, ref wall);
        var depth = polygon.Far - polygon.Near;
        var left = Vector2.Normalize(new(polygon.FarLeft - polygon.NearLeft, depth));
        var right = Vector2.Normalize(new(polygon.FarRight - polygon.NearRight, depth));
        Leave(from, way, new(polygon.NearLeft, polygon.Near), -left, ref share, ref wall);
        Leave(from, way, new(polygon.NearRight, polygon.Near), right, ref share, ref wall);
        return share;
    }

    /// <summary>The polygon lies to the left of its edge.</summary>
    static void Leave(Vector2 from, Vector2 way, Vector2 corner, Vector2 edge, ref float share, ref Vector2 wall)
    {
        var inwards = new Vector2(-edge.Y, edge.X);
        var speed = Vector2.Dot(way, inwards);
        if (speed > -1e-6f)
            return;
        var reached = MathF.Max(0, Vector2.Dot(from - corner, inwards) + Graze) / -speed;
        if (reached < share)
            (share, wall) = (reached, edge);
    }

    static bool TryCross(
        WalkMesh mesh, in WalkPolygon polygon, int id, int previous, Vector2 point, Vector2 way, int areaMask, out int next)
    {
        foreach (ref readonly var link in mesh.Tile(id).LinksOf(polygon))
        {
            next = link.Target;
            var border = link.Right - link.Left;
            if (way.Y * border.X - way.X * border.Y < 0 || next == previous || (areaMask >> link.TargetArea & 1) == 0)
                continue;
            if (Vector2.DistanceSquared(link.Closest(point), point) < Tolerance * Tolerance)
                return true;
        }
        next = WalkMesh.None;
        return false;
    }
}
