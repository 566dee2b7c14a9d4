namespace Engine.Particles.Emitters;

/// <summary>Finds random places on a mesh, equally many on equal areas.</summary>
[SharedAsset]
sealed class MeshSurface
{
    /// <summary>The area of each triangle and all before it.</summary>
    readonly float[] areas;

    public MeshSurface(Mesh mesh)
    {
        Mesh = mesh;
        areas = new float[mesh.TriangleCount];
        var sum = 0f;
        for (var i = 0; i < areas.Length; i++)
        {
            var (a, b, c) = (Corner(i, 0), Corner(i, 1), Corner(i, 2));
            areas[i] = sum += Vector3.Cross(b - a, c - a).Length();
        }
    }

    public Mesh Mesh { get; }

    public SurfacePlace Pick(ref Luck luck)
    {
        var at = areas.Length == 0 ? 0 : Array.BinarySearch(areas, luck.Next() * areas[^1]);
        var first = Math.Min(at < 0 ? ~at : at, areas.Length - 1) * 3;
        var (b, c) = (luck.Next(), luck.Next());
        // Half of all places lie beyond the triangle, and are mirrored into it.
        if (b + c > 1)
            (b, c) = (1 - b, 1 - c);
        return first < 0 ? default : new(Mesh.Indices[first], Mesh.Indices[first + 1], Mesh.Indices[first + 2], b, c);
    }

    Vector3 Corner(int triangle, int corner) => Mesh.Positions[Mesh.Indices[triangle * 3 + corner]];
}
