namespace App.Clothing;

/// <summary>Joins pieces that were cut for the same skeleton.</summary>
public static class Seam
{
    /// <param name="bindPoses">Of that skeleton.</param>
    public static Mesh Join(string name, IReadOnlyList<Mesh> pieces, Matrix4x4[] bindPoses)
    {
        var whole = Cloth(name, pieces.Sum(static piece => piece.Positions.Length), pieces.Sum(static piece => piece.Indices.Length),
            bindPoses);
        Fill(whole, pieces);
        return whole;
    }

    /// <summary>Nothing yet, with room for so many corners and so many indices.</summary>
    public static Mesh Cloth(string name, int corners, int edges, Matrix4x4[] bindPoses) => new(new Vector3[corners], new int[edges])
    {
        Name = name, Normals = new Vector3[corners], Colors = new Color[corners], Uvs = new Vector2[corners],
        BoneWeights = new BoneWeight[corners], BindPoses = bindPoses,
    };

    public static bool HasRoom(Mesh cloth, IReadOnlyList<Mesh> pieces)
    {
        var (corners, edges) = (0, 0);
        for (var i = 0; i < pieces.Count; i++)
            (corners, edges) = (corners + pieces[i].Positions.Length, edges + pieces[i].Indices.Length);
        return corners <= cloth.Positions.Length && edges <= cloth.Indices.Length;
    }

    /// <summary>Writes over what was there. What is left of the cloth is folded to nothing.</summary>
    public static void Fill(Mesh cloth, IReadOnlyList<Mesh> pieces)
    {
        var (corner, edge) = (0, 0);
        for (var i = 0; i < pieces.Count; i++)
        {
            var piece = pieces[i];
            piece.Positions.CopyTo(cloth.Positions, corner);
            piece.Normals.CopyTo(cloth.Normals, corner);
            piece.Colors.CopyTo(cloth.Colors, corner);
            piece.BoneWeights.CopyTo(cloth.BoneWeights, corner);
            if (piece.Uvs.Length > 0)
                piece.Uvs.CopyTo(cloth.Uvs, corner);
            else
                cloth.Uvs.AsSpan(corner, piece.Positions.Length).Clear();
            foreach (var index in piece.Indices)
                cloth.Indices[edge++] = corner + index;
            corner += piece.Positions.Length;
        }
        cloth.Indices.AsSpan(edge).Clear();
    }
}
