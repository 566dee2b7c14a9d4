namespace Engine.Rendering;

/// <summary>The squared distance of any point to some planes, on average.</summary>
internal readonly record struct Quadric(Vector4 X, Vector4 Y, Vector4 Z, Vector4 W)
{
    public Quadric(Vector4 plane) : this(plane * plane.X, plane * plane.Y, plane * plane.Z, plane * plane.W) { }

    public static Quadric operator +(in Quadric a, in Quadric b) => new(a.X + b.X, a.Y + b.Y, a.Z + b.Z, a.W + b.W);

    public float ErrorAt(Vector3 point)
    {
        var place = new Vector4(point, 1);
        var sum = Vector4.Dot(place, X * place.X + Y * place.Y + Z * place.Z + W);
        // Their normals are one long, so that these three add up to how many planes there are.
        return sum / (X.X + Y.Y + Z.Z);
    }
}
