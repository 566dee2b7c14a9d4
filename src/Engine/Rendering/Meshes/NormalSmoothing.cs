namespace Engine.Rendering;

/// <summary>
/// Works normals out anew: round over blunt edges, hard over sharp ones. Vertices are split where that needs it.
/// </summary>
internal static class NormalSmoothing
{
    public static Mesh Apply(Mesh mesh, float sharpest)
    {
        // Weighted by area, so that the slivers of a bevel do not tilt the large faces beside it.
        var faces = new Vector3[mesh.TriangleCount];
        var around = new Dictionary<Vector3, List<int>>();
        for (var i = 0; i < mesh.Indices.Length; i++)
        {
            if (i % 3 == 0)
                faces[i / 3] = FaceOf(mesh, i);
            var position = Rounded(mesh.Positions[mesh.Indices[i]]);
            if (!around.TryGetValue(position, out var touching))
                around[position] = touching = [];
            touching.Add(i / 3);
        }

        var limit = MathF.Cos(sharpest * Maths.DegreesToRadians) - 1e-4f;
        var sources = new List<int>();
        var normals = new List<Vector3>();
        var known = new Dictionary<(int, Vector3), int>();
        var indices = new int[mesh.Indices.Length];
        for (var i = 0; i < indices.Length; i++)
        {
            var own = faces[i / 3];
            var sum = Vector3.Zero;
            foreach (var face in around[Rounded(mesh.Positions[mesh.Indices[i]])])
                // Enlarged, or the smallest faces would seem to have no direction.
                if (Vector3.Dot(Maths.SafeNormalize(faces[face] * 1e4f), Maths.SafeNormalize(own * 1e4f)) >= limit)
                    sum += faces[face];
            var normal = sum == Vector3.Zero ? Vector3.UnitY : Rounded(Vector3.Normalize(sum));
            if (!known.TryGetValue((mesh.Indices[i], normal), out indices[i]))
            {
                known[(mesh.Indices[i], normal)] = indices[i] = sources.Count;
                sources.Add(mesh.Indices[i]);
                normals.Add(normal);
            }
        }

        T[] Picked<T>(T[] values) => values.Length == 0 ? [] : [.. sources.Select(source => values[source])];
        return new(mesh)
        {
            Positions = Picked(mesh.Positions),
            Normals = [.. normals],
            Uvs = Picked(mesh.Uvs),
            Colors = Picked(mesh.Colors),
            BoneWeights = Picked(mesh.BoneWeights),
            Indices = indices,
        };
    }

    static Vector3 FaceOf(Mesh mesh, int corner)
    {
        var a = mesh.Positions[mesh.Indices[corner]];
        return Vector3.Cross(mesh.Positions[mesh.Indices[corner + 1]] - a, mesh.Positions[mesh.Indices[corner + 2]] - a);
    }

    static Vector3 Rounded(Vector3 value) =>
        new(MathF.Round(value.X * 4096) / 4096, MathF.Round(value.Y * 4096) / 4096, MathF.Round(value.Z * 4096) / 4096);
}
