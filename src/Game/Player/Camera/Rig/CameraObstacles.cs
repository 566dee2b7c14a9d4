namespace App.Player;

/// <summary>
/// What a camera must not be in: walls, and vehicles other than the one in which its hero sits. Those may pass between it and him; a
/// boss may not, or his body would fill the picture.
/// Posts and trunks are no walls: the picture goes through them, and they open before the hero. Nor is
/// anything broken, which may lie or lean anywhere.
/// </summary>
sealed class CameraObstacles
{
    /// <summary>Keeps the corners of the near plane out of walls, in metres.</summary>
    public const float Radius = 0.17f;

    /// <summary>A little thicker, so that the next way does not begin inside the wall that stops this one.</summary>
    public const float Touching = Radius + 0.04f;

    /// <summary>People and things in flight pass through the picture; they do not push the camera.</summary>
    public const int Walls = Layers.Seen & ~(1 << Layers.Player | 1 << Layers.Enemy | Vehicles);

    const int Vehicles = 1 << Layers.Impact;

    /// <summary>
    /// Metres beside a façade within which the picture moves over. Pillars, sills and signs stand out from it; they stop nobody, but
    /// would hide whoever walks along there.
    /// </summary>
    public const float Berth = 0.9f;

    /// <summary>Up to so much the side of a wall looks up or down, as a share.</summary>
    const float Upright = 0.5f;

    /// <summary>Metres from the middle of the thickest post, and of the thickest column in the street: that opens like one.</summary>
    const float PostRadius = 0.35f, ColumnRadius = 0.6f;

    /// <summary>Metres above the water from which on the lens is dry: nearer, the picture is that of a diver.</summary>
    const float Dry = 0.2f;

    static readonly RayHit[] hits = new RayHit[16];

    readonly Collider[] touched = new Collider[8];

    /// <summary>The vehicle in which the hero sits, or whose door he is at.</summary>
    public Body? Own { get; set; }

    /// <summary>As far as walls allow.</summary>
    public static float Room(Vector3 from, Vector3 direction, float distance, float radius = Radius)
    {
        if (distance <= 0)
            return 0;
        distance = ToWall(PhysicsQuery.SphereCastAll(from, radius, direction, hits, distance, Walls, Triggers.Ignore)) ?? distance;
        // A sweep leaves out walls that it touches from the start; a ray does not.
        return ToWall(PhysicsQuery.RayAll(from, direction, hits, distance + radius, Walls, Triggers.Ignore)) is { } way
            ? MathF.Max(0, way - radius) : distance;
    }

    /// <summary>No wall stands between.</summary>
    public static bool IsFree(Vector3 from, Vector3 to) =>
        Vector3.Distance(from, to) is var distance && Room(from, Maths.SafeNormalize(to - from), distance) >= distance;

    /// <summary>To the first floor, slope or ceiling, past all walls.</summary>
    public static float ToFloor(Vector3 from, Vector3 direction, float distance) =>
        TryFind(from, direction, distance, false, out var floor) ? floor.Distance : distance;

    /// <summary>Metres up to the lowest ceiling over a level way, or as many as are asked for. It ends before the first wall.</summary>
    public static float Headroom(Vector3 from, Vector3 way, float height)
    {
        // No bridge is as narrow.
        const float step = 3;
        var (length, direction) = (way.Length(), Vector3.Normalize(way));
        length = Room(from, direction, length);
        for (var at = 0f; at < length; at += step)
            height = ToFloor(from + direction * at, Vector3.UnitY, height);
        return height;
    }

    /// <summary>The first thing that stands upright.</summary>
    public static bool TryFindWall(Vector3 from, Vector3 direction, float distance, out RayHit wall) =>
        TryFind(from, direction, distance, true, out wall);

    /// <summary>As far as walls allow.</summary>
    /// <param name="radius">Of what has to get there, in metres.</param>
    public static Vector3 Toward(Vector3 from, Vector3 to, float radius = Touching)
    {
        var way = to - from;
        var distance = way.Length();
        return distance < 0.001f ? to : from + way / distance * Room(from, way / distance, distance, radius);
    }

    /// <summary>Nobody can see through the surface: with a diver it stays below, with a swimmer above.</summary>
    public static float ThisSideOfWater(Vector3 from, Vector3 direction, float distance)
    {
        var end = from + direction * distance;
        var isDiver = WaterManager.IsInsideWater(from);
        // Just above the surface counts as well. The end comes first: a little below it there may be no pond any more.
        var water = WaterManager.At(isDiver ? from : end).OrNull() ?? WaterManager.At(end - Vector3.UnitY * Dry);
        if (!water.Exists() || isDiver && water.IsInsideWater(end) || WaterManager.IsInsideUnderwaterBlocker(from))
            return distance;
        var height = isDiver ? MathF.Max(from.Y, water.WaterSurfaceYpos - Radius) : MathF.Min(from.Y, water.WaterSurfaceYpos + Dry);
        return (isDiver ? end.Y > height : end.Y < height) ? (height - from.Y) / direction.Y : distance;
    }

    /// <summary>Metres to the right, away from a façade at the side, or to the middle between two.</summary>
    public static float BesideFacades(Vector3 eye, Vector3 right) => (Gap(eye, right) - Gap(eye, -right)) / 2;

    /// <summary>
    /// The same for whatever stands upright beside the way from the hero to the eye: past the corner of a house its wall is not yet beside
    /// the eye, but would soon fill the picture.
    /// </summary>
    public static float BesideWalls(Vector3 hero, Vector3 eye, Vector3 right) => (Gap(hero, eye, right) - Gap(hero, eye, -right)) / 2;

    /// <summary>Before the vehicle in which its end lies, and behind those before that one if there is room between.</summary>
    public float BeforeVehicles(Vector3 from, Vector3 direction, float distance)
    {
        var count = PhysicsQuery.SphereCastAll(
            from, Radius, direction, hits, distance, Vehicles | 1 << Layers.Enemy, Triggers.Ignore);
        // The farthest first: before it, the end may lie in a nearer one.
        for (var i = count - 1; i >= 0; i--)
            if (hits[i].Distance > 0 && Stops(hits[i].Collider, from + direction * distance))
                distance = hits[i].Distance;
        return distance;
    }

    /// <summary>The same for a way that may begin in one: then there is none.</summary>
    public float RoomBesideVehicles(Vector3 from, Vector3 direction, float distance) =>
        IsIn(from, Radius, Vehicles) ? 0 : BeforeVehicles(from, direction, distance);

    public bool IsIn(Vector3 eye, float radius = Radius / 2, int things = Walls | Vehicles)
    {
        var count = PhysicsQuery.OverlapSphere(eye, radius, touched, things, Triggers.Ignore);
        for (var i = 0; i < count; i++)
            if (!IsOwn(touched[i]) && !IsPassed(touched[i]))
                return true;
        return false;
    }

    static bool TryFind(Vector3 from, Vector3 direction, float distance, bool isUpright, out RayHit thing)
    {
        var count = PhysicsQuery.RayAll(from, direction, hits, distance, Walls, Triggers.Ignore);
        for (var i = 0; i < count; i++)
            if (!IsPassed(hits[i].Collider) && MathF.Abs(hits[i].Normal.Y) < Upright == isUpright)
            {
                thing = hits[i];
                return true;
            }
        thing = default;
        return false;
    }

    /// <summary>To the nearest of the hits that is one.</summary>
    static float? ToWall(int count)
    {
        for (var i = 0; i < count; i++)
            if (hits[i].Distance > 0 && !IsPassed(hits[i].Collider))
                return hits[i].Distance;
        return null;
    }

    /// <summary>People are as slim, and are none.</summary>
    public static bool IsPost(Collider thing) =>
        thing is CapsuleCollider post && post.radius <= (thing.Object.Tag == Tags.Breakable ? ColumnRadius : PostRadius)
        && thing.Object.Layer is not (Layers.Enemy or Layers.Silhouette);

    /// <summary>Street furniture becomes a body when it breaks.</summary>
    public static bool IsPassed(Collider thing) =>
        IsPost(thing) || thing.Object.Tag == Tags.Overhead || thing.Body.OrNull()?.Object.Tag is Tags.Breakable or Tags.FragmentableObject;

    static float Gap(Vector3 eye, Vector3 side) =>
        PhysicsQuery.Ray(eye, side, out var wall, Berth, 1 << Layers.Climbable, Triggers.Ignore) ? wall.Distance : Berth;

    static float Gap(Vector3 hero, Vector3 eye, Vector3 side)
    {
        var gap = Berth;
        // Half a metre apart, or pillars would slip through between two.
        for (var part = 0f; part <= 1; part += 0.125f)
            if (TryFindWall(Vector3.Lerp(hero, eye, part), side, gap, out var wall))
                gap = wall.Distance;
        return gap;
    }

    /// <summary>Vehicles that are only on the way are seen through; a boss never is.</summary>
    bool Stops(Collider thing, Vector3 eye)
    {
        if (thing.Object.Layer == Layers.Enemy)
            return thing.Object.Tag == Tags.Boss;
        if (IsOwn(thing) || IsPassed(thing))
            return false;
        var count = PhysicsQuery.OverlapSphere(eye, Radius + 0.02f, touched, Vehicles, Triggers.Ignore);
        return touched.AsSpan(0, count).Contains(thing);
    }

    bool IsOwn(Collider thing) => Own.Exists() && thing.Body == Own;
}
