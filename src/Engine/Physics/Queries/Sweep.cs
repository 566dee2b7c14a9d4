/*
 * Casts a convex shape through the simulation's tree and turns what it meets into RayHits. Nearest
 * returns the first hit that is not an overlap at the start, while Collect adds every hit to
 * HitList from inside the sweep. Both park the cast in static fields first, because the filters
 * receive only the hit and HitOf needs the rest. QueryFilter must be set before either runs, and
 * HitList emptied before Collect.
 */
using Jitter2.Collision;
using Jitter2.LinearMath;

namespace Engine.Physics;

/// <summary>One shape on its way through the world.</summary>
internal static class Sweep<T> where T : struct, ISupportMappable
{
    static readonly DynamicTree.SweepCastFilterPre wanted = QueryFilter.Wants;
    /// <summary>
    /// Lambda is 0 for what the shape overlaps at the start; refusing it lets the sweep go on to
    /// the next thing.
    /// </summary>
    static readonly DynamicTree.SweepCastFilterPost startsApart = static hit => hit.Lambda > 0;
    /// <summary>
    /// Refuses each hit after noting it, so no hit ends or shortens the sweep and those farther
    /// away are still reported.
    /// </summary>
    static readonly DynamicTree.SweepCastFilterPost note = static hit =>
    {
        HitList.Add(HitOf(hit));
        return false;
    };

    static T shape;
    static Quaternion turn;
    static Vector3 from;
    static Vector3 along;

    public static bool Nearest(T moving, Quaternion rotation, Vector3 position, Vector3 direction, float distance, out RayHit hit)
    {
        (shape, turn, from, along) = (moving, rotation, position, direction);
        var found = PhysicsWorld.Simulation.DynamicTree.SweepCast(
            moving, rotation, position, direction, distance, wanted, startsApart,
            out var proxy, out var own, out var other, out var normal, out var way);
        // Packed like a filter's result, so that both kinds of cast share HitOf.
        hit = found ? HitOf(new() { Entity = proxy!, PointA = own, PointB = other, Normal = normal, Lambda = way }) : default;
        return found;
    }

    /// <summary>Puts everything on the way into the <see cref="HitList"/>.</summary>
    public static void Collect(T moving, Quaternion rotation, Vector3 position, Vector3 direction, float distance)
    {
        (shape, turn, from, along) = (moving, rotation, position, direction);
        PhysicsWorld.Simulation.DynamicTree.SweepCast(
            moving, rotation, position, direction, distance, wanted, note, out _, out _, out _, out _, out _);
    }

    /// <summary>
    /// The simulation's normal points from the moving shape into what it hit, so it is turned
    /// round. An overlap at the start has no useful contact: it gets the starting position, a
    /// normal against the motion and distance 0.
    /// </summary>
    static RayHit HitOf(in DynamicTree.SweepCastResult hit)
    {
        var collider = ((IColliderShape)hit.Entity!).Collider;
        return hit.Lambda > 0
            ? new(collider, PointOf(hit), -(Vector3)hit.Normal, hit.Lambda)
            : new(collider, from, -along, 0);
    }

    /// <summary>The simulation's point is good on small things only; on a wide floor it can lie metres away.</summary>
    static Vector3 PointOf(in DynamicTree.SweepCastResult hit)
    {
        var toShape = Quaternion.Conjugate(turn);
        var ahead = Vector3.Transform(hit.Normal, toShape);
        // Crossing with an axis almost parallel to ahead would give a vector near zero, so X
        // replaces Y from 0.9 on. The length of 0.01 tilts the four directions only slightly: for
        // a box moving straight down they find the four bottom corners, whose mean is the middle
        // of that face.
        var side = Vector3.Normalize(Vector3.Cross(ahead, MathF.Abs(ahead.Y) < 0.9f ? Vector3.UnitY : Vector3.UnitX)) * 0.01f;
        var other = Vector3.Cross(ahead, side);
        // The middle of the corner, edge or face that touches first.
        var foremost = (Support(ahead + side + other) + Support(ahead + side - other)
            + Support(ahead - side + other) + Support(ahead - side - other)) / 4;
        var target = hit.Entity!.WorldBoundingBox;
        // Compares the target's diagonal with twice the reach of the foremost point. For a sphere
        // of radius 0.5, targets with a diagonal below about 1 keep the simulation's point; for
        // larger ones it is worked out from where the shape stops.
        return (target.Max - target.Min).LengthSquared() < foremost.LengthSquared() * 4
            ? hit.PointB
            : from + along * hit.Lambda + Vector3.Transform(foremost, turn);
    }

    static Vector3 Support(JVector direction)
    {
        shape.SupportMap(direction, out var point);
        return point;
    }
}
