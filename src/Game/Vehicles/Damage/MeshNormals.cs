namespace App.Vehicles;

static class MeshNormals
{
    /// <summary>Works the normals out anew from the triangles. Edges stay as sharp as they are: their vertices are separate.</summary>
    public static void RenewNormals(this Mesh mesh)
    {
        var (positions, normals, indices) = (mesh.Positions, mesh.Normals, mesh.Indices);
        Array.Clear(normals);
        for (var i = 0; i < indices.Length; i += 3)
        {
            var (a, b, c) = (indices[i], indices[i + 1], indices[i + 2]);
            var normal = Vector3.Cross(positions[b] - positions[a], positions[c] - positions[a]);
            normals[a] += normal;
            normals[b] += normal;
            normals[c] += normal;
        }
        for (var i = 0; i < normals.Length; i++)
            normals[i] = Maths.SafeNormalize(normals[i]);
    }
}
