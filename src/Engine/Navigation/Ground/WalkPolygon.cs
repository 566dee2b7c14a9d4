namespace Engine.Navigation.Ground;

/// <summary>
/// A convex piece of walkable ground seen from above: its near and far edge run along x, its two sides are straight.
/// No padding: it is stored as it is.
/// </summary>
internal struct WalkPolygon
{
    public float Near, Far;
    public float NearLeft, NearRight, FarLeft, FarRight;
    public int FirstLink, LinkCount;

    /// <summary>Which of the tile's baked polygons tells the height; itself, as long as no obstacle has cut it.</summary>
    public int Surface;

    /// <summary>Pieces with different numbers are never connected.</summary>
    public int Island;

    public int Area;

    int openSides;

    /// <summary>Beyond an open side lies more ground; it runs straight along z.</summary>
    public bool LeftIsOpen
    {
        readonly get => (openSides & 1) != 0;
        set => openSides = openSides & ~1 | (value ? 1 : 0);
    }

    public bool RightIsOpen
    {
        readonly get => (openSides & 2) != 0;
        set => openSides = openSides & ~2 | (value ? 2 : 0);
    }

    public readonly float Size => (NearRight - NearLeft + FarRight - FarLeft) / 2 * (Far - Near);

    public readonly float LeftAt(float z) => Between(z, NearLeft, FarLeft);

    public readonly float RightAt(float z) => Between(z, NearRight, FarRight);

    readonly float Between(float z, float near, float far) =>
        near == far ? near : near + (far - near) * Math.Clamp((z - Near) / (Far - Near), 0, 1);

    public readonly bool Contains(Vector2 point, float tolerance = 0) =>
        point.Y >= Near - tolerance && point.Y <= Far + tolerance
        && point.X >= LeftAt(point.Y) - tolerance && point.X <= RightAt(point.Y) + tolerance;

    public readonly Vector2 Closest(Vector2 point)
    {
        if (Contains(point))
            return point;
        var best = OnEdge(point, new(NearLeft, Near), new(NearRight, Near));
        best = Nearer(point, best, OnEdge(point, new(FarLeft, Far), new(FarRight, Far)));
        best = Nearer(point, best, OnEdge(point, new(NearLeft, Near), new(FarLeft, Far)));
        return Nearer(point, best, OnEdge(point, new(NearRight, Near), new(FarRight, Far)));
    }

    /// <summary>Where a point lies between the sides and between near and far, each 0 to 1.</summary>
    public readonly Vector2 Share(Vector2 point)
    {
        var (left, right) = (LeftAt(point.Y), RightAt(point.Y));
        return new(
            right > left ? Math.Clamp((point.X - left) / (right - left), 0, 1) : 0.5f,
            Math.Clamp((point.Y - Near) / (Far - Near), 0, 1));
    }

    static Vector2 Nearer(Vector2 to, Vector2 a, Vector2 b) =>
        Vector2.DistanceSquared(to, b) < Vector2.DistanceSquared(to, a) ? b : a;

    static Vector2 OnEdge(Vector2 point, Vector2 a, Vector2 b)
    {
        var edge = b - a;
        var length = edge.LengthSquared();
        return length == 0 ? a : a + edge * Math.Clamp(Vector2.Dot(point - a, edge) / length, 0, 1);
    }
}
