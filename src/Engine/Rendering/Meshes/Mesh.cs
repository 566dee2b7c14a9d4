using System.Runtime.CompilerServices;

namespace Engine.Rendering;

/// <summary>
/// Triangles to draw or to collide with. cross(b - a, c - a) of a triangle points outwards. The arrays may be written at any
/// time; call <see cref="Changed"/> afterwards. However often that happens, the graphics card gets them once a frame.
/// </summary>
public sealed class Mesh : Asset
{
    /// <summary>Not worth simplifying.</summary>
    const int FewTriangles = 100;

    // Boxed, since scenes are built on several threads that may ask at the same time.
    StrongBox<Bounds>? bounds;
    StrongBox<bool>? yields;
    DistantCopies? distantCopies;

    public Mesh(Vector3[] positions, int[] indices)
    {
        Positions = positions;
        Indices = indices;
        Submeshes = [new(0, indices.Length)];
    }

    /// <summary>Shares everything with the original except what the initialiser replaces.</summary>
    internal Mesh(Mesh original)
    {
        Name = original.Name;
        Positions = original.Positions;
        Normals = original.Normals;
        Uvs = original.Uvs;
        Colors = original.Colors;
        Indices = original.Indices;
        Submeshes = original.Submeshes;
        BoneWeights = original.BoneWeights;
        BindPoses = original.BindPoses;
        BlendShapes = original.BlendShapes;
        Whole = original.Whole;
    }

    public Vector3[] Positions { get; init; }

    /// <summary>One a vertex.</summary>
    public Vector3[] Normals { get; init; } = [];

    /// <summary>One a vertex, or none.</summary>
    public Vector2[] Uvs { get; init; } = [];

    /// <summary>One a vertex, or none (white). The material's colour is multiplied in.</summary>
    public Color[] Colors { get; init; } = [];

    public int[] Indices { get; init; }

    /// <summary>The first is drawn with the renderer's first material, and so on.</summary>
    public Submesh[] Submeshes { get; init; }

    /// <summary>One a vertex on a skinned mesh, otherwise none.</summary>
    public BoneWeight[] BoneWeights { get; init; } = [];

    /// <summary>One a bone: from the mesh's space into the bone's space, in the pose in which the mesh was modelled.</summary>
    public Matrix4x4[] BindPoses { get; init; } = [];

    /// <summary>Other shapes that it can take on: each tells how far every vertex moves. See <see cref="MeshEdits.Shaped"/>.</summary>
    public Vector3[][] BlendShapes { get; init; } = [];

    /// <summary>Of the crown to which its leaves belong: all of that makes way for the camera at once.</summary>
    internal Bounds? Whole { get; init; }

    public bool IsSkinned => BindPoses.Length > 0;

    public int TriangleCount => Indices.Length / 3;

    public Bounds Bounds => (bounds ??= new(Positions.Length == 0 ? default : Bounds.Of(Positions))).Value;

    /// <summary>Some of it makes way for what the camera follows.</summary>
    internal bool Yields => (yields ??= new(Array.Exists(Colors,
        static color => color.A is Color.Yields or Color.Opens or Color.Vanishes))).Value;

    /// <summary>Rises with every <see cref="Changed"/>.</summary>
    public int Version { get; private set; }

    /// <summary>The copy on the graphics card, kept for whoever draws.</summary>
    internal object? Drawn { get; set; }

    /// <summary>This mesh or a simpler one. Meshes that are written to stay as they are.</summary>
    internal Mesh SeenFrom(float distance) =>
        distance < DistantCopies.Nearest || Version > 0 || TriangleCount < FewTriangles ? this
        : (distantCopies ??= new(this)).SeenFrom(distance) ?? this;

    public void Changed()
    {
        bounds = null;
        Version++;
    }

    /// <summary>
    /// After positions were moved: works out the light of these places and of what borders on them, and of no more. Call
    /// <see cref="Changed"/> afterwards.
    /// </summary>
    public void RenewNormals(Bounds around) => NormalGroups.Of(this).Renew(this, around);

    /// <summary>Does what the first <see cref="RenewNormals"/> of a model would have to; on any thread.</summary>
    public void PrepareNormals() => NormalGroups.Of(this);

    /// <summary>One's own to bend and to paint. Whatever else it is made of is shared.</summary>
    public Mesh Copy() => new(this)
    {
        Positions = [.. Positions],
        Normals = [.. Normals],
        Colors = [.. Colors],
    };
}
