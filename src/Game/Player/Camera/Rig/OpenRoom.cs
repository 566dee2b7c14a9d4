namespace App.Player;

/// <summary>
/// A room that is too small for the camera. While the hero is inside, it stays behind him also where there is no room, and the wall
/// between them is left out. Its object is in the middle of the floor.
/// </summary>
public sealed class OpenRoom : Component
{
    /// <summary>Metres beyond the walls to where it still counts: on the way through a door the picture doesn't flicker.</summary>
    const float Threshold = 0.35f;

    /// <summary>Metres that the eye stays behind him on stairs, and from their steps up to it.</summary>
    const float NearestOnStairs = 1.5f, OverSteps = 0.9f;

    /// <summary>Metres from a wall within which things hang on it.</summary>
    const float WallDepth = 0.2f;

    /// <summary>Metres that it keeps from a wall that it looks along.</summary>
    const float Margin = 0.1f;

    /// <summary>
    /// While the view turns past the diagonal, the eye glides from one wall to the other: the higher, the sooner it is there.
    /// </summary>
    const float Turning = 3;

    /// <summary>Metres from over the middle of a pit.</summary>
    const float Aside = 0.6f;

    static readonly Kept<List<OpenRoom>> all = new(() => []);

    /// <summary>Between the walls, from the floor to the ceiling.</summary>
    public Vector3 size = new(6, 3, 6);

    /// <summary>It has no ceiling, and one looks down into it.</summary>
    public bool isPit;

    public Bounds Bounds => new Bounds(new(-size.X / 2, 0, -size.Z / 2), new(size.X / 2, size.Y, size.Z / 2))
        .Transformed(Transform.LocalToWorld);

    /// <summary>Without the curtains before the windows.</summary>
    public Bounds Seen
    {
        get
        {
            var (bounds, wall) = (Bounds, new Vector3(WallDepth, 0, WallDepth));
            return new(bounds.Min + wall, bounds.Max - wall);
        }
    }

    /// <param name="last">In which he was before.</param>
    public static OpenRoom? Around(Vector3 point, OpenRoom? last)
    {
        foreach (var room in all.Value)
            if (room.Bounds.Contains(point))
                return room;
        return last.Exists() && last.Bounds.Grown(Threshold).Contains(point) ? last : null;
    }

    /// <summary>Whoever stands there is in one.</summary>
    public static bool Covers(Vector3 feet) => Around(feet + Vector3.UnitY, last: null).Exists();

    /// <summary>How far the eye can go back before it is in the floor, on stairs or in the ceiling, or too far outside.</summary>
    public float Reach(Vector3 from, Vector3 back, float distance)
    {
        var seen = Seen;
        distance = MathF.Min(distance, MathF.Max(WallBehind.Nearest, MathF.Min(
            WayOut(from.X, back.X, seen.Min.X, seen.Max.X), WayOut(from.Z, back.Z, seen.Min.Z, seen.Max.Z))));
        var height = back.Y > 0 ? Bounds.Max.Y - WallBehind.Clearance - from.Y : Bounds.Min.Y + WallBehind.Clearance - from.Y;
        if (back.Y != 0)
            distance = Math.Clamp(height / back.Y, 0, distance);
        return PhysicsQuery.Ray(from, back, out var floor, distance + WallBehind.Clearance, 1 << Layers.Ground, Triggers.Ignore)
            ? MathF.Max(0, floor.Distance - WallBehind.Clearance) : distance;
    }

    /// <summary>How far it should go back: from farther up the stairs behind him it would see their steps in place of him.</summary>
    public float ReachOverSteps(Vector3 from, Vector3 back, float reach) =>
        back.Y > 0 && PhysicsQuery.Ray(from - Vector3.UnitY * OverSteps, back, out var step, reach, 1 << Layers.Ground, Triggers.Ignore)
            ? MathF.Min(reach, MathF.Max(NearestOnStairs, step.Distance)) : reach;

    /// <summary>
    /// The eye goes out through the wall behind him, but stays this side of one that it looks along: there it would see as much dark
    /// as room.
    /// </summary>
    public Vector3 BetweenWalls(Vector3 eye, Vector3 back)
    {
        var (seen, alongZ) = (Seen.Grown(-Margin), MathF.Abs(back.Z) - MathF.Abs(back.X));
        var inside = Vector3.Clamp(eye, seen.Min, seen.Max);
        var share = MathF.Min(1, MathF.Abs(alongZ) * Turning);
        return alongZ > 0 ? eye with { X = Maths.Lerp(eye.X, inside.X, share) } : eye with { Z = Maths.Lerp(eye.Z, inside.Z, share) };
    }

    /// <summary>High enough to see all of the floor.</summary>
    public Vector3 Above(Vector3 back) =>
        Transform.Position + Vector3.UnitY * (size.Y + size.X) + Maths.SafeNormalize(Maths.Flat(back)) * Aside;

    static float WayOut(float from, float step, float min, float max) =>
        step == 0 ? float.MaxValue : ((step > 0 ? max : min) - from) / step;

    protected override void OnEnabled() => all.Value.Add(this);

    protected override void OnDisabled() => all.Value.Remove(this);
}
