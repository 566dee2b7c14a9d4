namespace Engine.Rendering;

/// <summary>Quads of one material, written anew for every picture.</summary>
public sealed class QuadBatch
{
    const int MostIdlePictures = 600;

    /// <summary>Smaller ones show no edge where they meet the ground.</summary>
    const float LeastSoftSize = 0.3f;

    /// <summary>Metres over which a picture of one metre fades; no picture takes more than one.</summary>
    const float Softness = 0.3f;

    static readonly uint upwards = MeshVertex.Pack(Vector3.UnitY, 0);

    Vector3 right, up, eye;
    bool softens;
    MeshVertex[] vertices = new MeshVertex[256];
    int idlePictures;

    internal QuadBatch(Material material) => Material = material;

    internal Material Material { get; }

    /// <summary>Four a quad.</summary>
    internal ReadOnlySpan<MeshVertex> Vertices => vertices.AsSpan(0, Count * 4);

    public int Count { get; private set; }

    /// <summary>Some quads fade before what is solid. Their corners carry over how many metres, in place of their sheen.</summary>
    internal bool IsSoft { get; private set; }

    /// <summary>Corners in a round; the texture's first pixel is at the first corner, its last at the third.</summary>
    public void Quad(Vector3 a, Vector3 b, Vector3 c, Vector3 d, Color color) => Quad(a, b, c, d, color, new(0, 0, 1, 1));

    /// <summary>With a part of the texture: left, top, right, bottom, each 0 to 1.</summary>
    public void Quad(Vector3 a, Vector3 b, Vector3 c, Vector3 d, Color color, Vector4 part) =>
        Quad(a, b, c, d, color, color, part);

    /// <summary>A piece of a ribbon: the first colour at a and b, the second at c and d.</summary>
    public void Quad(Vector3 a, Vector3 b, Vector3 c, Vector3 d, Color from, Color to, Vector4 part) =>
        Quad(a, b, c, d, from, to, part, upwards);

    void Quad(Vector3 a, Vector3 b, Vector3 c, Vector3 d, Color from, Color to, Vector4 part, uint normal)
    {
        var at = Count++ * 4;
        if (at + 4 > vertices.Length)
            Array.Resize(ref vertices, vertices.Length * 2);
        var (first, second) = (from.Packed, to.Packed);
        vertices[at] = new(a, normal, first, new(part.X, part.Y));
        vertices[at + 1] = new(b, normal, first, new(part.X, part.W));
        vertices[at + 2] = new(c, normal, second, new(part.Z, part.W));
        vertices[at + 3] = new(d, normal, second, new(part.Z, part.Y));
    }

    /// <summary>Faces the camera, turned about the line of sight.</summary>
    public void Facing(Vector3 center, Vector2 size, Color color, float turnDegrees = 0) =>
        Facing(center, size, color, turnDegrees, new(0, 0, 1, 1));

    public void Facing(Vector3 center, Vector2 size, Color color, float turnDegrees, Vector4 part)
    {
        var (sin, cos) = MathF.SinCos(turnDegrees * Maths.DegreesToRadians);
        var x = (right * cos + up * sin) * (size.X / 2);
        var y = (up * cos - right * sin) * (size.Y / 2);
        var isSoft = softens && size.Y >= LeastSoftSize;
        IsSoft |= isSoft;
        Quad(center - x + y, center - x - y, center + x - y, center + x + y, color, color, part,
            isSoft ? MeshVertex.Pack(Vector3.UnitY, size.Y * Softness) : upwards);
    }

    /// <summary>On the ground, seen from above.</summary>
    public void Lying(Vector3 center, float size, Color color, float turnDegrees, Vector4 part)
    {
        var (sin, cos) = MathF.SinCos(turnDegrees * Maths.DegreesToRadians);
        var (x, z) = (new Vector3(cos, 0, sin) * (size / 2), new Vector3(-sin, 0, cos) * (size / 2));
        Quad(center - x + z, center - x - z, center + x - z, center + x + z, color, part);
    }

    /// <summary>A straight ribbon between two points that shows the camera its broad side.</summary>
    public void Line(Vector3 from, Vector3 to, float width, Color color) => Line(from, to, width, width, color, color);

    public void Line(Vector3 from, Vector3 to, float widthFrom, float widthTo, Color colorFrom, Color colorTo)
    {
        var side = Maths.SafeNormalize(Vector3.Cross(to - from, eye - from)) / 2;
        var (start, end) = (side * widthFrom, side * widthTo);
        Quad(from - start, from + start, to + end, to - end, colorFrom, colorTo, new(0, 0, 1, 1));
    }

    /// <summary>False when nobody has used the batch for so long that it should go.</summary>
    internal bool Begin(Camera camera)
    {
        idlePictures = Count > 0 ? 0 : idlePictures + 1;
        (Count, IsSoft) = (0, false);
        softens = QualitySettings.SoftensSmoke && !camera.orthographic;
        (right, up, eye) = (camera.Transform.Right, camera.Transform.Up, camera.Transform.Position);
        return idlePictures < MostIdlePictures;
    }
}
