namespace Engine.Rendering;

/// <summary>
/// Up to two walls that are left out of a picture, with all that stands between them and the eye. Each plane faces what is to be seen, and
/// counts only while the eye is behind it. What else stands behind either of them is seen from within, too.
/// </summary>
/// <param name="Floor">Its height. What lies lower stays.</param>
public readonly record struct WallCut(Plane First, Plane Second, float Floor)
{
    /// <summary>For an eye that looks into a room from outside: through its walls, or down into it.</summary>
    public static WallCut Into(in Bounds room, Vector3 eye) => eye.Y > room.Max.Y
        ? new(new(-Vector3.UnitY, room.Max.Y), default, room.Min.Y)
        : new(Side(Vector3.UnitX, room.Min.X, room.Max.X, eye.X), Side(Vector3.UnitZ, room.Min.Z, room.Max.Z, eye.Z), room.Min.Y);

    /// <summary>Where a sight begins.</summary>
    internal Ray Through(Ray sight) => new(sight.At(MathF.Max(WayTo(First, sight), WayTo(Second, sight))), sight.Direction);

    /// <summary>Through some of what has these corners one sees what is behind it.</summary>
    internal bool Opens(ReadOnlySpan<Vector3> corners, Vector3 eye) => Opens(First, corners, eye) || Opens(Second, corners, eye);

    static bool Opens(Plane wall, ReadOnlySpan<Vector3> corners, Vector3 eye)
    {
        var (farthest, least, most) = (Plane.DotCoordinate(wall, eye), float.MaxValue, float.MinValue);
        foreach (var corner in corners)
            (least, most) = (MathF.Min(least, Plane.DotCoordinate(wall, corner)), MathF.Max(most, Plane.DotCoordinate(wall, corner)));
        return farthest < 0 && least < 0 && most > farthest;
    }

    static Plane Side(Vector3 across, float min, float max, float eye) =>
        eye < min ? new(across, -min) : eye > max ? new(-across, max) : default;

    static float WayTo(Plane wall, Ray sight)
    {
        var (behind, course) = (-Plane.DotCoordinate(wall, sight.Origin), Plane.DotNormal(wall, sight.Direction));
        return behind > 0 && course > 0 ? behind / course : 0;
    }
}
