namespace App.Clothing;

public static class Seam
{
    /// <summary>One skin of several that were cut for the same skeleton.</summary>
    /// <param name="bindPoses">Of the skeleton for which all were cut.</param>
    public static Mesh Join(string name, IReadOnlyList<Mesh> pieces, Matrix4x4[] bindPoses)
    {
        var (corners, edges) = (pieces.Sum(static piece => piece.Positions.Length), pieces.Sum(static piece => piece.Indices.Length));
        var whole = new Mesh(new Vector3[corners], new int[edges])
        {
            Name = name, Normals = new Vector3[corners], Colors = new Color[corners], BoneWeights = new BoneWeight[corners],
            Uvs = pieces.Any(static piece => piece.Uvs.Length > 0) ? new Vector2[corners] : [],
            BindPoses = bindPoses,
        };
        var (corner, edge) = (0, 0);
        foreach (var piece in pieces)
        {
            piece.Positions.CopyTo(whole.Positions, corner);
            piece.Normals.CopyTo(whole.Normals, corner);
            piece.Colors.CopyTo(whole.Colors, corner);
            piece.BoneWeights.CopyTo(whole.BoneWeights, corner);
            if (piece.Uvs.Length > 0)
                piece.Uvs.CopyTo(whole.Uvs, corner);
            foreach (var index in piece.Indices)
                whole.Indices[edge++] = corner + index;
            corner += piece.Positions.Length;
        }
        return whole;
    }
}
