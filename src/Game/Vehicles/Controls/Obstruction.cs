namespace App.Vehicles;

/// <summary>
/// Something built that holds a vehicle, and where there is a way past: beside a post, round the corner of a house, or along a wall at
/// which it didn't drive straight. Or something much heavier, which it gets past on the nearer side.
/// </summary>
sealed class Obstruction
{
    /// <summary>How much a touch pushes along the vehicle at least that holds it, and doesn't scrape its side.</summary>
    const float Holding = 0.25f;

    /// <summary>Seconds for which a touch counts: then the vehicle is past, and drives straight on.</summary>
    const float Lasting = 0.1f;

    /// <summary>Metres that have to be free behind what holds it, or it is a wall.</summary>
    const float Behind = 0.3f;

    /// <summary>Metres: whatever is no broader is a post. So far apart it looks for the sides.</summary>
    const float Post = 2.6f, Look = 0.25f;

    /// <summary>The share of the vehicle's breadth that a corner catches at most; more, and it has run into a wall.</summary>
    const float Corner = 0.9f;

    /// <summary>Metres to a side that are no detour: a motorbike gets round a corner also where all of it has run into the wall.</summary>
    const float Short = 1.3f;

    /// <summary>Metres to a side up to which something heavy is before its middle, and its driver chooses where he gets past.</summary>
    const float Middle = 0.5f;

    /// <summary>Metres from a wheel to the vehicle's side.</summary>
    const float Wing = 0.2f;

    /// <summary>
    /// How much a wall pushes aside at least along which it gets on where its driver steers, and where he doesn't; and for how many seconds
    /// that counts: a crash turns it square to it.
    /// </summary>
    const float Slanting = 0.12f, Slipping = 0.33f, Crash = 1;

    /// <summary>Metres by which the ground rises at most where a vehicle gets over it.</summary>
    const float Kerb = 0.4f;

    static readonly int walls = Layers.Mask(Layers.Default, Layers.Climbable, Layers.Ground);

    readonly List<RayHit> hits = new(8);

    /// <summary>Seen from the vehicle.</summary>
    Vector3 place;

    /// <summary>Points at the vehicle, in the world: the crash turns that.</summary>
    Vector3 face;

    /// <summary>How much it was pushed to the right at most, -1 to 1.</summary>
    float slant;

    /// <summary>What holds it can be moved, though not by this vehicle, and its middle lies so many metres to the right.</summary>
    float? heavyAside;

    float feltAt = float.MinValue;

    /// <summary>It is no wall, but would be a long push.</summary>
    internal bool IsHeavy => IsFelt && heavyAside is not null;

    internal bool IsFelt => Time.PhysicsNow <= feltAt + Lasting;

    /// <summary>Walls, posts, and whatever else stands there for good. Of the ground that is a skip, and no kerb.</summary>
    /// <param name="height">At which the vehicle meets it.</param>
    internal static bool IsBuilt(Collider thing, float height) =>
        thing.Object.Layer == Layers.Ground ? thing is BoxCollider && thing.Bounds.Max.Y > height + Kerb
            : (walls & 1 << thing.Object.Layer) != 0;

    /// <summary>Call it for what touches the vehicle and can't be pushed.</summary>
    internal void Feel(Transform vehicle, in Collision touch)
    {
        var isFirm = touch.OtherBody.Exists() || IsBuilt(touch.Other, touch.Points[0].Y);
        if (!isFirm || MathF.Abs(Vector3.Dot(touch.Normal, vehicle.Forward)) <= Holding)
            return;
        var push = Vector3.Dot(touch.Normal, vehicle.Right);
        if (Time.PhysicsNow > feltAt + Crash || MathF.Abs(push) > MathF.Abs(slant))
            slant = push;
        (feltAt, place, face) = (Time.PhysicsNow, vehicle.InverseTransformPoint(touch.Points[0]), touch.Normal);
        heavyAside = touch.OtherBody.Exists() ? vehicle.InverseTransformPoint(touch.OtherBody.WorldCenterOfMass).X : null;
    }

    /// <summary>-1 is to the left, 1 to the right. 0 is neither: it is driven away from there, or there is a wall.</summary>
    /// <param name="wheel">Any of the outer ones.</param>
    /// <param name="steering">
    /// Where its driver wants to get past, and along a wall that it hit nearly square it gets only so.
    /// </param>
    internal int FindWay(Body vehicle, float throttle, Wheel wheel, float steering)
    {
        if (!IsFelt || place.Z * throttle <= 0)
            return 0;
        if (heavyAside is { } aside)
            return steering != 0 && MathF.Abs(aside) < Middle ? MathF.Sign(steering) : aside > 0 ? -1 : 1;
        if (FindWayRound(vehicle, wheel, MathF.Sign(steering)) is var way and not 0)
            return way;
        return MathF.Abs(slant) > (steering * slant > 0 ? Slanting : Slipping) ? MathF.Sign(slant) : 0;
    }

    /// <summary>The same for a post or the corner of a house only. Any wall is 0.</summary>
    /// <param name="wanted">The side that it takes if it can, and else the nearer one.</param>
    internal int FindWayRound(Body vehicle, Wheel wheel, int wanted = 0)
    {
        // The bodies of lorries are broader than their tracks.
        var wheelAside = vehicle.Transform.InverseTransformPoint(wheel.Transform.Position).X;
        var breadth = 2 * (MathF.Max(MathF.Abs(wheelAside), MathF.Abs(place.X)) + Wing);
        var (left, right) = (WayAside(vehicle, -1, breadth, out var leftEnd), WayAside(vehicle, 1, breadth, out var rightEnd));
        var way = MathF.Min(left, right);
        if (way >= MathF.Max(Corner * breadth, Short) && (leftEnd + rightEnd >= Post || way == float.PositiveInfinity))
            return 0;
        return wanted != 0 && MathF.Max(left, right) < float.PositiveInfinity ? wanted : left < right ? -1 : 1;
    }

    /// <summary>Metres that it has to go to that side until the way ahead is free in its whole breadth; endless if it never is.</summary>
    /// <param name="end">Metres from its middle to that end of what holds it.</param>
    float WayAside(Body vehicle, int side, float breadth, out float end)
    {
        // No higher than what holds it, or every low wall would be a corner.
        var middle = vehicle.Transform.InverseTransformPoint(vehicle.WorldCenterOfMass);
        middle.Y = MathF.Min(middle.Y, place.Y);
        var (aside, ahead) = (vehicle.Transform.Right * side, vehicle.Transform.Forward * MathF.Sign(place.Z));
        // Beside the place that holds the vehicle, a wall at a slant is farther ahead, and no less a wall.
        var receding = Vector3.Dot(face, vehicle.Transform.Right) / MathF.Abs(Vector3.Dot(face, ahead));
        var farthest = Post + breadth * 1.5f;
        if (IsWall(vehicle, vehicle.Transform.TransformPoint(middle), aside, farthest, out var beside))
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
            free = isHeldHere || IsWall(vehicle, from, ahead, distance, out _) ? 0 : free + Look;
            if (free > 0 && isBeyond)
                end = MathF.Min(end, at);
            if (free >= breadth)
                return MathF.Max(0, at + Look - breadth / 2);
        }
        return float.PositiveInfinity;
    }

    /// <summary>What lies about before a post is none.</summary>
    bool IsWall(Body vehicle, Vector3 from, Vector3 way, float distance, out RayHit wall)
    {
        PhysicsQuery.RayAll(from, way, hits, distance, walls, Triggers.Ignore);
        foreach (var hit in hits)
            if (!LooseThings.IsLoose(vehicle, hit.Body) && IsBuilt(hit.Collider, from.Y))
            {
                wall = hit;
                return true;
            }
        wall = default;
        return false;
    }
}
