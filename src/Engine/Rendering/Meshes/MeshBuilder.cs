namespace Engine.Rendering;

/// <summary>
/// Collects faces and finished meshes into one mesh. Faces added here are flat and take the colour that is set at the moment.
/// Corners run so that cross(b - a, c - a) points to the side from which the face is seen.
/// </summary>
public sealed class MeshBuilder
{
    readonly List<Vector3> positions = [];
    readonly List<Vector3> normals = [];
    readonly List<Vector2> uvs = [];
    readonly List<Color> colors = [];
    readonly List<int> indices = [];
    readonly List<Submesh> submeshes = [];
    int submeshStart;

    public Color Color { get; set; } = Color.White;

    public int VertexCount => positions.Count;

    public int Vertex(Vector3 position, Vector3 normal, Vector2 uv = default)
    {
        positions.Add(position);
        normals.Add(normal);
        uvs.Add(uv);
        colors.Add(Color);
        return positions.Count - 1;
    }

    /// <summary>Joins vertices that were added before.</summary>
    public MeshBuilder Face(int a, int b, int c)
    {
        indices.AddRange([a, b, c]);
        return this;
    }

    public MeshBuilder Triangle(Vector3 a, Vector3 b, Vector3 c) => Polygon([a, b, c]);

    /// <summary>A picture on it has its bottom left at the first corner, its top left at the second.</summary>
    public MeshBuilder Quad(Vector3 a, Vector3 b, Vector3 c, Vector3 d)
    {
        var first = VertexCount;
        Polygon([a, b, c, d]);
        if (VertexCount > first)
            (uvs[first], uvs[first + 1], uvs[first + 2], uvs[first + 3]) = (new(0, 1), new(0, 0), new(1, 0), new(1, 1));
        return this;
    }

    /// <summary>A flat convex face; one without area is left out.</summary>
    public MeshBuilder Polygon(ReadOnlySpan<Vector3> corners)
    {
        var normal = Vector3.Zero;
        for (var i = 2; i < corners.Length; i++)
            normal += Vector3.Cross(corners[i - 1] - corners[0], corners[i] - corners[0]);
        if (normal.LengthSquared() < 1e-14f)
            return this;
        normal = Vector3.Normalize(normal);
        var first = VertexCount;
        foreach (var corner in corners)
            Vertex(corner, normal);
        for (var i = 2; i < corners.Length; i++)
            Face(first, first + i - 1, first + i);
        return this;
    }

    public MeshBuilder Add(Mesh mesh) => Add(mesh, Matrix4x4.Identity);

    /// <summary>The mesh's own colours are multiplied with the colour that is set.</summary>
    public MeshBuilder Add(Mesh mesh, in Matrix4x4 pose)
    {
        var first = VertexCount;
        for (var i = 0; i < mesh.Positions.Length; i++)
        {
            Vertex(Vector3.Transform(mesh.Positions[i], pose), default, i < mesh.Uvs.Length ? mesh.Uvs[i] : default);
            normals[^1] = MeshEdits.TurnNormal(mesh.Normals[i], pose);
            if (i < mesh.Colors.Length)
                colors[^1] = mesh.Colors[i] * Color;
        }
        // A mirrored triangle runs the other way round.
        var (second, third) = pose.GetDeterminant() < 0 ? (2, 1) : (1, 2);
        for (var i = 0; i < mesh.Indices.Length; i += 3)
            Face(first + mesh.Indices[i], first + mesh.Indices[i + second], first + mesh.Indices[i + third]);
        return this;
    }

    /// <summary>What follows is drawn with the renderer's next material.</summary>
    public MeshBuilder NextMaterial()
    {
        submeshes.Add(new(submeshStart, indices.Count - submeshStart));
        submeshStart = indices.Count;
        return this;
    }

    public Mesh Build(string name = "") => new([.. positions], [.. indices])
    {
        Name = name,
        Normals = [.. normals],
        Uvs = [.. uvs],
        Colors = [.. colors],
        Submeshes = [.. submeshes, new(submeshStart, indices.Count - submeshStart)],
    };
}
