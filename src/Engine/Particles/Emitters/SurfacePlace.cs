namespace Engine.Particles.Emitters;

/// <summary>A place on a triangle, given by its corners and the shares of the second and the third.</summary>
readonly record struct SurfacePlace(int A, int B, int C, float ShareB, float ShareC)
{
    /// <summary>The place and the way outwards, with the corners standing here.</summary>
    public (Vector3 Position, Vector3 Direction) On(Vector3 a, Vector3 b, Vector3 c) =>
        (a + (b - a) * ShareB + (c - a) * ShareC, Maths.SafeNormalize(Vector3.Cross(b - a, c - a)));
}
