namespace Content.City.Plan;

/// <summary>
/// A rectangle seen from its street. In its own frame the origin is the middle of the front edge, x runs to the right, z runs
/// inwards, away from the street.
/// </summary>
public readonly record struct Frontage(Vector3 Origin, float Yaw, float Width, float Depth)
{
    public Vector3 Point(float x, float z, float y = 0) => Origin + Vector3.Transform(new(x, y, z), Maths.Euler(0, Yaw));

    /// <summary>A piece of it, x counted from the middle of the front.</summary>
    public Frontage Part(float fromX, float toX, float fromZ, float depth) =>
        new(Point((fromX + toX) / 2, fromZ), Yaw, toX - fromX, depth);

    public Area Area
    {
        get
        {
            var (a, b) = (Point(-Width / 2, 0), Point(Width / 2, Depth));
            return new(MathF.Min(a.X, b.X), MathF.Min(a.Z, b.Z), MathF.Max(a.X, b.X), MathF.Max(a.Z, b.Z));
        }
    }
}
