namespace Content.City.Buildings.Masonry;

/// <summary>
/// An upright plane as someone sees it who stands outside: x runs to the right from its left end, y up from the ground, out
/// towards the viewer.
/// </summary>
readonly struct Wall(Vector3 left, Vector3 right)
{
    public readonly float Length = Vector3.Distance(left, right);
    readonly Vector3 along = Vector3.Normalize(right - left);

    public Vector3 Outwards => Vector3.Cross(Vector3.UnitY, along);

    public Vector3 At(float x, float y, float outwards = 0) => left + along * x + Vector3.UnitY * y + Outwards * outwards;

    /// <summary>Hangs up a mesh that looks towards -z.</summary>
    public Matrix4x4 Pose(float x, float y, float outwards = 0)
    {
        var (at, inwards) = (At(x, y, outwards), -Outwards);
        return new(along.X, 0, along.Z, 0, 0, 1, 0, 0, inwards.X, 0, inwards.Z, 0, at.X, at.Y, at.Z, 1);
    }
}
