namespace Content.People;

/// <summary>
/// One cross-section of a limb or a trunk: its height along the limb, its width and depth, how far it is pushed forward or to
/// the right, and how square it is (2 is an ellipse, 4 nearly a box).
/// </summary>
readonly record struct Ring(float Y, float Width, float Depth, float Z = 0, float X = 0, float Square = 2.3f)
{
    /// <summary>The same section of a thicker layer: cloth over skin.</summary>
    public Ring Grown(float by) => this with { Width = Width + by * 2, Depth = Depth + by * 2 };

    public Vector3 Corner(float angle)
    {
        var (sin, cos) = MathF.SinCos(angle);
        return new(X + Reach(cos) * Width / 2, Y, Z + Reach(sin) * Depth / 2);
    }

    float Reach(float part) => MathF.CopySign(MathF.Pow(MathF.Abs(part), 2 / Square), part);
}
