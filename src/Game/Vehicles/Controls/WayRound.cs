namespace App.Vehicles;

/// <summary>Where a vehicle gets past a post or the corner of a house that holds it. Round a wall there is none.</summary>
/// <param name="place">Where it is held, seen from the vehicle.</param>
/// <param name="face">Points from there at the vehicle, in the world: the crash turns that.</param>
readonly struct WayRound(Body vehicle, Vector3 place, Vector3 face)
{
    /// <summary>Metres that have to be free behind what holds it, or it is a wall.</summary>
    const float Behind = 0.3f;

    /// <summary>Metres: whatever is no broader is a post. So far apart it looks for the sides.</summary>
    const float Post = 2.6f, Look = 0.25f;

    /// <summary>The share of the vehicle's breadth that a corner catches at most; more, and it has run into a wall.</summary>
    const float Corner = 0.9f;

    /// <summary>Metres to a side that are no detour: a motorbike gets round a corner also where all of it has run into the wall.</summary>
    const float Short = 1.3f;

    /// <summary>Metres from a wheel to the vehicle's side.</summary>
    const float Wing = 0.2f;

    static readonly List<RayHit> hits = new(8);

    /// <summary>-1 is to the left, 1 to the right, and 0 is neither.</summary>
    /// <param name="wheel">Any of the outer ones.</param>
    /// <param name="wanted">The side that it takes if it can, and else the nearer one.</param>
    /// <param name="nearerEnd">The same for the side at which a wall ends soon.</param>
    internal int Find(Wheel wheel, int wanted, out int nearerEnd)
    {
        // The bodies of lorries are broader than their tracks.
        var wheelAside = vehicle.Transform.InverseTransformPoint(wheel.Transform.Position).X;
        var breadth = 2 * (MathF.Max(MathF.Abs(wheelAside), MathF.Abs(place.X)) + Wing);
        var (left, right) = (WayAside(-1, breadth, out var leftEnd), WayAside(1, breadth, out var rightEnd));
        var way = MathF.Min(left, right);
        nearerEnd = left.CompareTo(right);
        if (way >= MathF.Max(Corner * breadth, Short) && (leftEnd + rightEnd >= Post || way == float.PositiveInfinity))
            return 0;
        return wanted != 0 && MathF.Max(left, right) < float.PositiveInfinity ? wanted : left < right ? -1 : 1;
    }

    /// <summary>Metres that it has to go to that side until the way ahead is free in its whole breadth; endless if it never is.</summary>
    /// <param name="end">Metres from its middle to that end of what holds it.</param>
    float WayAside(int side, float breadth, out float end)
    {
        // No higher than what holds it, or every low wall would be a corner.
        var middle = vehicle.Transform.InverseTransformPoint(vehicle.WorldCenterOfMass);
        middle.Y = MathF.Min(middle.Y, place.Y);
        var (aside, ahead) = (vehicle.Transform.Right * side, vehicle.Transform.Forward * MathF.Sign(place.Z));
        // Beside the place that holds the vehicle, a wall at a slant is farther ahead, and no less a wall.
        var receding = Vector3.Dot(face, vehicle.Transform.Right) / MathF.Abs(Vector3.Dot(face, ahead));
        var farthest = Post + breadth * 1.5f;
        if (IsWall(vehicle.Transform.TransformPoint(middle), aside, farthest, out var beside))
            farthest = beside.Distance;
        end = float.PositiveInfinity;
        var free = 0f;
        for (var at = -breadth / 2; at < farthest; at += Look)
        {
            var from = vehicle.Transform.TransformPoint(middle) + aside * at;
            var beyond = middle.X + side * at - place.X;
            var isHeldHere = MathF.Abs(beyond) <= Look / 2;
            var isBeyond = side * (place.X - middle.X) < at;
            var distance = MathF.Abs(place.Z) + MathF.Max(0, beyond * receding) + Behind;
            free = isHeldHere || IsWall(from, ahead, distance, out _) ? 0 : free + Look;
            if (free > 0 && isBeyond)
                end = MathF.Min(end, at);
            if (free >= breadth)
                return MathF.Max(0, at + Look - breadth / 2);
        }
        return float.PositiveInfinity;
    }

    /// <summary>What lies about before a post is none.</summary>
    bool IsWall(Vector3 from, Vector3 way, float distance, out RayHit wall)
    {
        PhysicsQuery.RayAll(from, way, hits, distance, Obstruction.Walls, Triggers.Ignore);
        foreach (var hit in hits)
            if (!LooseThings.IsLoose(vehicle, hit.Body) && Obstruction.IsBuilt(hit.Collider, from.Y))
            {
                wall = hit;
                return true;
            }
        wall = default;
        return false;
    }
}
