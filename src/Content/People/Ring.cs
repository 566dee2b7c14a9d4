namespace Content.People;

/// <summary>
/// One cross-section of a limb or a trunk: its height along the limb, its width and depth, how far it is pushed forward or to
/// the right, how square it is (2 is an ellipse, 4 nearly a box), and by how many degrees its left side is raised.
/// </summary>
readonly record struct Ring(float Y, float Width, float Depth, float Z = 0, float X = 0, float Square = 2.3f, float Tilt = 0)
{
    /// <summary>The same section of a thicker layer: cloth over skin.</summary>
    public Ring Grown(float by) => this with { Width = Width + by * 2, Depth = Depth + by * 2 };

    /// <summary>The same section on the other side of the body.</summary>
    public Ring Mirrored() => this with { X = -X, Tilt = -Tilt };

    /// <param name="angle">In radians: 0 is right, a quarter turn ahead.</param>
    public Vector3 Corner(float angle)
    {
        var (sin, cos) = MathF.SinCos(angle);
        var (rise, run) = MathF.SinCos(Tilt * Maths.DegreesToRadians);
        var aside = Reach(cos) * Width / 2;
        return new(X + aside * run, Y - aside * rise, Z + Reach(sin) * Depth / 2);
    }

    /// <summary>How far ahead the surface lies at some distance to the right of the middle.</summary>
    public float Front(float x)
    {
        var aside = MathF.Min(MathF.Abs((x - X) * 2 / Width), 1);
        return Z + MathF.Pow(1 - MathF.Pow(aside, Square), 1 / Square) * Depth / 2;
    }

    public static Ring Between(Ring a, Ring b, float part) => new(
        Maths.Lerp(a.Y, b.Y, part), Maths.Lerp(a.Width, b.Width, part), Maths.Lerp(a.Depth, b.Depth, part),
        Maths.Lerp(a.Z, b.Z, part),
        Maths.Lerp(a.X, b.X, part), Maths.Lerp(a.Square, b.Square, part), Maths.Lerp(a.Tilt, b.Tilt, part));

    float Reach(float part) => MathF.CopySign(MathF.Pow(MathF.Abs(part), 2 / Square), part);
}
