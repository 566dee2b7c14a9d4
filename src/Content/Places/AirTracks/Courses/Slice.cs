namespace Content.Places.AirTracks.Courses;

/// <summary>A cut across a course: where the middle of the road is and how it lies there.</summary>
/// <param name="Distance">Metres along the middle from the start of the course.</param>
/// <param name="Curl">Degrees by which the edges are rolled up.</param>
readonly record struct Slice(Vector3 Position, Quaternion Rotation, float Distance, float Width, float Curl)
{
    public Vector3 Forward => Vector3.Transform(Vector3.UnitZ, Rotation);

    public Vector3 Up => Vector3.Transform(Vector3.UnitY, Rotation);

    /// <summary>The heading alone, for what stands upright.</summary>
    public Quaternion Heading => Maths.LookRotation(Maths.Flat(Forward));

    /// <param name="across">From -1 at the left edge to 1 at the right one.</param>
    /// <param name="above">Off the road's surface, in metres.</param>
    /// <param name="outwards">Farther from the middle, in metres along the surface.</param>
    public Vector3 At(float across, float above = 0, float outwards = 0)
    {
        var x = outwards * MathF.Sign(across);
        if (Curl < 0.1f)
            return Place(new(across * Width / 2 + x, above));
        var angle = Curl * Maths.DegreesToRadians;
        var radius = Width / angle;
        var (sin, cos) = MathF.SinCos(across * angle / 2);
        return Place(new Vector2(sin, 1 - cos) * radius + new Vector2(cos, sin) * x + new Vector2(-sin, cos) * above);
    }

    Vector3 Place(Vector2 inCut) => Position + Vector3.Transform(new(inCut, 0), Rotation);
}
