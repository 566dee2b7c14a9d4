/// <summary>Angles are degrees.</summary>
public static class Vector3Extensions
{
    /// <summary>
    /// Y turns towards Z: (0, 1, 0) by 90 degrees becomes (0, 0, 1).
    /// </summary>
    public static Vector3 RotateX(this Vector3 vector, float angle)
    {
        var (sin, cos) = MathF.SinCos(angle * Maths.DegreesToRadians);
        return new(vector.X, vector.Y * cos - vector.Z * sin, vector.Y * sin + vector.Z * cos);
    }

    /// <summary>
    /// Z turns towards X: (0, 0, 1) by 90 degrees becomes (1, 0, 0).
    /// </summary>
    public static Vector3 RotateY(this Vector3 vector, float angle)
    {
        var (sin, cos) = MathF.SinCos(angle * Maths.DegreesToRadians);
        return new(vector.X * cos + vector.Z * sin, vector.Y, vector.Z * cos - vector.X * sin);
    }

    /// <summary>
    /// X turns towards Y: (1, 0, 0) by 90 degrees becomes (0, 1, 0).
    /// </summary>
    public static Vector3 RotateZ(this Vector3 vector, float angle)
    {
        var (sin, cos) = MathF.SinCos(angle * Maths.DegreesToRadians);
        return new(vector.X * cos - vector.Y * sin, vector.X * sin + vector.Y * cos, vector.Z);
    }

    /// <summary>
    /// The pivot is taken off first and added back last, since the rotation itself turns about the
    /// origin.
    /// </summary>
    public static Vector3 RotateAround(this Vector3 point, Vector3 pivot, Vector3 angles) =>
        pivot + Vector3.Transform(point - pivot, Maths.Euler(angles));

    /// <summary>
    /// Not scaled back to the old length: (3, 4, 0) becomes (3, 0, 0).
    /// </summary>
    public static Vector3 RemoveVertical(this Vector3 vector) => vector with { Y = 0 };

    public static Vector3 ToXZ(this Vector3 point) => point.RemoveVertical();

    /// <summary>
    /// Zero leaves a part alone here; ReplaceAxis needs Keep for that, because zero is a value it
    /// can set.
    /// </summary>
    public static Vector3 AddToAxis(this Vector3 vector, float x = 0, float y = 0, float z = 0) => vector + new Vector3(x, y, z);

    /// <summary>Changes only the parts that are given.</summary>
    public static Vector3 ReplaceAxis(this Vector3 vector,
        float x = ValueHelper.Keep, float y = ValueHelper.Keep, float z = ValueHelper.Keep) => new(
        ValueHelper.ReplaceValue(x, vector.X), ValueHelper.ReplaceValue(y, vector.Y), ValueHelper.ReplaceValue(z, vector.Z));
}
