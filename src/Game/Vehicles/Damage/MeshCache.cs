namespace App.Vehicles;

/// <summary>The undented form of a mesh, read once for all vehicles that share it.</summary>
sealed class MeshCache
{
    const float SmallestSize = 0.1f;

    static readonly Dictionary<Mesh, MeshCache> known = [];

    MeshCache(Mesh mesh)
    {
        (Vertices, Colors, Bounds) = (mesh.Positions, mesh.Colors, mesh.Bounds);
        var size = Vector3.Max(Bounds.Size, new(SmallestSize));
        SizeFactor = new Vector3(MathF.Max(size.X, MathF.Max(size.Y, size.Z))) / size;
    }

    public Vector3[] Vertices { get; }

    public Color[] Colors { get; }

    public Bounds Bounds { get; }

    /// <summary>Dents weigh more along the thin axes of a mesh.</summary>
    public Vector3 SizeFactor { get; }

    public static MeshCache Of(Mesh mesh) => known.TryGetValue(mesh, out var cache) ? cache : known[mesh] = new(mesh);

    public Color ColorOf(int vertex) => Colors.Length > 0 ? Colors[vertex] : Color.White;
}
