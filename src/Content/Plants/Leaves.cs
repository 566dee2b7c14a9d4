namespace Content.Plants;

/// <summary>What crowns and bushes are made of: uneven facets, dark below and bright where the sky is.</summary>
static class Leaves
{
    public static Mesh Ball(float radius, Color color, float x = 0, float y = 0, float z = 0, int sides = 7, float flat = 0.85f,
        float tilt = 35) =>
        Shapes.Sphere(radius, sides).Turned(pitch: tilt + 20 * z, yaw: x * 90 + z * 50).Scaled(1, flat, 1)
            .Bent(point => Uneven(point, radius))
            .Faceted()
            .Graded(color.Darker(0.32f), color.Lighter(0.12f)).Moved(x, y, z).Yielding();

    /// <summary>A few faces as large as the crown, for those who see the tree from far away.</summary>
    public static Mesh Plain(Mesh crown)
    {
        var bounds = crown.Bounds;
        var size = bounds.Extents;
        return Shapes.Sphere(1, 5).Scaled(size.X, size.Y, size.Z).Faceted()
            .Moved(bounds.Center.X, bounds.Center.Y, bounds.Center.Z)
            .Graded(crown.Colors.MinBy(Brightness), crown.Colors.MaxBy(Brightness));
    }

    static float Brightness(Color color) => color.R + color.G + color.B;

    static Vector3 Uneven(Vector3 point, float radius)
    {
        var at = point / radius;
        return point * (1 + 0.13f * MathF.Sin(at.X * 5 + at.Y * 3) * MathF.Cos(at.Z * 4 + at.Y * 2));
    }
}
