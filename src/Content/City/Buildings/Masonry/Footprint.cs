namespace Content.City.Buildings.Masonry;

/// <summary>
/// The convex outline of a building or of one of its steps, in the frame of the lot. The corners run front left, front right,
/// back right, back left.
/// </summary>
sealed record Footprint(Vector3[] Corners)
{
    public static Footprint Box(float left, float right, float front, float back) =>
        new([new(left, 0, front), new(right, 0, front), new(right, 0, back), new(left, 0, back)]);

    public static Footprint Round(Vector3 center, float radius, int sides)
    {
        var corners = new Vector3[sides];
        for (var i = 0; i < sides; i++)
        {
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / sides - MathF.PI / 2);
            corners[i] = center + new Vector3(cos, 0, sin) * radius;
        }
        return new(corners);
    }

    public float Left => Corners.Min(corner => corner.X);

    public float Right => Corners.Max(corner => corner.X);

    public float Front => Corners.Min(corner => corner.Z);

    public float Back => Corners.Max(corner => corner.Z);

    public float Width => Right - Left;

    public float Depth => Back - Front;

    public Vector3 Center => new((Left + Right) / 2, 0, (Front + Back) / 2);

    /// <summary>A box whose sides run along the street and into the lot.</summary>
    public bool IsUpright
    {
        get
        {
            var (left, right, front, back) = (Left, Right, Front, Back);
            return Corners.Length == 4 && Array.TrueForAll(Corners, corner =>
                MathF.Min(corner.X - left, right - corner.X) < 0.001f && MathF.Min(corner.Z - front, back - corner.Z) < 0.001f);
        }
    }

    /// <summary>Of a box: 0 is the front, then right, back and left.</summary>
    public Wall Wall(int side) => new(Corners[side], Corners[(side + 1) % Corners.Length]);

    /// <summary>With every side so many metres further in.</summary>
    public Footprint Shrunk(float by)
    {
        var shrunk = new Vector3[Corners.Length];
        for (var i = 0; i < shrunk.Length; i++)
        {
            var (before, after) = (Wall((i + shrunk.Length - 1) % shrunk.Length).Outwards, Wall(i).Outwards);
            shrunk[i] = Corners[i] - (before + after) * (by / (1 + Vector3.Dot(before, after)));
        }
        return new(shrunk);
    }

    /// <summary>Of a box, each side by its own measure.</summary>
    public Footprint Shrunk(float left, float right, float front, float back) =>
        Box(Left + left, Right - right, Front + front, Back - back);
}
