/*
 * Measures, joins and compares boxes axis by axis through their two corners. Of starts from Empty,
 * whose corners are reversed infinities, so the first point replaces both and later ones only
 * widen the box. The methods that change a box return a new one.
 */
namespace Engine.Mathematics;

/// <summary>An upright box in world axes.</summary>
public readonly record struct Bounds(Vector3 Min, Vector3 Max)
{
    /// <summary>Holds nothing; joined with anything it gives the other.</summary>
    public static readonly Bounds Empty = new(new(float.PositiveInfinity), new(float.NegativeInfinity));

    public Vector3 Center => (Min + Max) / 2;

    public Vector3 Size => Max - Min;

    /// <summary>Half the size.</summary>
    public Vector3 Extents => (Max - Min) / 2;

    /// <summary>
    /// X alone decides, as Empty is reversed on all three axes. A box around a single point is not
    /// empty.
    /// </summary>
    public bool IsEmpty => Min.X > Max.X;

    public static Bounds Around(Vector3 center, Vector3 size) => new(center - size / 2, center + size / 2);

    public static Bounds Of(ReadOnlySpan<Vector3> points)
    {
        var bounds = Empty;
        foreach (var point in points)
            bounds = bounds.With(point);
        return bounds;
    }

    public Bounds With(Vector3 point) => new(Vector3.Min(Min, point), Vector3.Max(Max, point));

    public Bounds With(Bounds other) => new(Vector3.Min(Min, other.Min), Vector3.Max(Max, other.Max));

    public Bounds Grown(float by) => new(Min - new Vector3(by), Max + new Vector3(by));

    public bool Contains(Vector3 point) => Vector3.Clamp(point, Min, Max) == point;

    public bool Overlaps(Bounds other) =>
        Min.X <= other.Max.X && Min.Y <= other.Max.Y && Min.Z <= other.Max.Z
        && Max.X >= other.Min.X && Max.Y >= other.Min.Y && Max.Z >= other.Min.Z;

    public Vector3 ClosestPoint(Vector3 to) => Vector3.Clamp(to, Min, Max);

    public float Distance(Vector3 to) => Vector3.Distance(ClosestPoint(to), to);

    /// <summary>The upright box around this one after it was moved, turned and scaled.</summary>
    public Bounds Transformed(in Matrix4x4 by)
    {
        // The centre of Empty would be infinity minus infinity, which is no number.
        if (IsEmpty)
            return this;
        var half = Extents;
        var center = Vector3.Transform(Center, by);
        // Each matrix row is where one axis of the box ends up; their absolute parts add up to the
        // furthest corner. A half size of 1 turned 45 degrees about Y reaches 0.707 + 0.707 =
        // 1.414 along X.
        var reach = Vector3.Abs(new Vector3(by.M11, by.M12, by.M13)) * half.X
            + Vector3.Abs(new Vector3(by.M21, by.M22, by.M23)) * half.Y
            + Vector3.Abs(new Vector3(by.M31, by.M32, by.M33)) * half.Z;
        return new(center - reach, center + reach);
    }
}
