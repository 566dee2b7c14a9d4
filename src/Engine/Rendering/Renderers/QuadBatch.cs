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

    Vector3 right, up;
    bool softens;
    MeshVertex[] vertices = new MeshVertex[256];
    int idlePictures;

    internal QuadBatch(Material material) => Material = material;

    internal Material Material { get; }

    internal Vector3 Eye { get; private set; }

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
        var quad = Next();
        var (first, second) = (from.Packed, to.Packed);
        quad[0] = new(a, normal, first, new(part.X, part.Y));
        quad[1] = new(b, normal, first, new(part.X, part.W));
        quad[2] = new(c, normal, second, new(part.Z, part.W));
        quad[3] = new(d, normal, second, new(part.Z, part.Y));
    }

    Span<MeshVertex> Next()
    {
        var at = Count++ * 4;
        if (at + 4 > vertices.Length)
            Array.Resize(ref vertices, vertices.Length * 2);
        return vertices.AsSpan(at, 4);
    }

    /// <summary>Faces the camera, turned about the line of sight.</summary>
    public void Facing(Vector3 center, Vector2 size, Color color, float turnDegrees = 0) =>
        Facing(center, size, color, turnDegrees, new(0, 0, 1, 1));

    /// <param name="ground">A height at which large ones fade, where nobody looks up what is behind each pixel.</param>
    public void Facing(Vector3 center, Vector2 size, Color color, float turnDegrees, Vector4 part,
        float ground = float.NegativeInfinity)
    {
        var (sin, cos) = MathF.SinCos(turnDegrees * Maths.DegreesToRadians);
        var x = (right * cos + up * sin) * (size.X / 2);
        var y = (up * cos - right * sin) * (size.Y / 2);
        var isLarge = size.Y >= LeastSoftSize;
        var (fade, reach) = (MathF.Min(size.Y * Softness, 1), MathF.Abs(x.Y) + MathF.Abs(y.Y));
        // What is seen wholly below has fallen over an edge, where the ground lies deeper.
        if (isLarge && !softens && center.Y - reach < ground + fade && center.Y + reach > ground)
        {
            Grounded(center, x, y, color, part, ground, fade);
            return;
        }
        var isSoft = softens && isLarge;
        IsSoft |= isSoft;
        Quad(center - x + y, center - x - y, center + x - y, center + x + y, color, color, part,
            isSoft ? MeshVertex.Pack(Vector3.UnitY, fade) : upwards);
    }

    /// <summary>Cut where it begins to fade, and at the ground: corners below that would spoil the fading.</summary>
    void Grounded(Vector3 center, Vector3 x, Vector3 y, Color color, Vector4 part, float ground, float fade)
    {
        Span<Vector3> seen = stackalloc Vector3[8], piece = stackalloc Vector3[8];
        seen = seen[..Cut([Corner(-1, 1), Corner(-1, -1), Corner(1, -1), Corner(1, 1)], 0, 1, seen)];
        Fill(piece[..Cut(seen, 1, 1, piece)]);
        Fill(piece[..Cut(seen, 1, -1, piece)]);

        // Its place in the picture, and how much of the colour is left there.
        Vector3 Corner(float across, float up) => new(across, up, (center.Y + x.Y * across + y.Y * up - ground) / fade);

        void Fill(ReadOnlySpan<Vector3> shape)
        {
            for (var i = 1; i + 1 < shape.Length; i += 2)
            {
                var quad = Next();
                (quad[0], quad[1], quad[2], quad[3]) =
                    (Vertex(shape[0]), Vertex(shape[i]), Vertex(shape[i + 1]), Vertex(shape[Math.Min(i + 2, shape.Length - 1)]));
            }
        }

        MeshVertex Vertex(Vector3 corner) => new(center + x * corner.X + y * corner.Y, upwards,
            (color with { A = color.A * Math.Clamp(corner.Z, 0, 1) }).Packed,
            new(float.Lerp(part.X, part.Z, (corner.X + 1) / 2), float.Lerp(part.W, part.Y, (corner.Y + 1) / 2)));
    }

    /// <summary>What is left of a shape on one side (1: above, -1: below) of a level of its Z. Answers the number of corners.</summary>
    static int Cut(ReadOnlySpan<Vector3> shape, float level, int side, Span<Vector3> into)
    {
        var count = 0;
        for (var i = 0; i < shape.Length; i++)
        {
            var (from, to) = (shape[i], shape[(i + 1) % shape.Length]);
            var (before, after) = ((from.Z - level) * side, (to.Z - level) * side);
            if (before >= 0)
                into[count++] = from;
            if (before * after < 0)
                into[count++] = Vector3.Lerp(from, to, before / (before - after));
        }
        return count;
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
        var side = Maths.SafeNormalize(Vector3.Cross(to - from, Eye - from)) / 2;
        var (start, end) = (side * widthFrom, side * widthTo);
        Quad(from - start, from + start, to + end, to - end, colorFrom, colorTo, new(0, 0, 1, 1));
    }

    /// <summary>False when nobody has used the batch for so long that it should go.</summary>
    internal bool Begin(Camera camera)
    {
        idlePictures = Count > 0 ? 0 : idlePictures + 1;
        (Count, IsSoft) = (0, false);
        softens = QualitySettings.SoftensSmoke && !camera.orthographic;
        (right, up, Eye) = (camera.Transform.Right, camera.Transform.Up, camera.Transform.Position);
        return idlePictures < MostIdlePictures;
    }
}
