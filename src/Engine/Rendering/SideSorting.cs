namespace Engine.Rendering;

/// <summary>
/// Of everything solid one sees about half; the rest looks away. Triangles that look the same way are put side by side here, so
/// that whole stretches of them can be left out before they cost anything.
/// </summary>
internal static class SideSorting
{
    /// <summary>Up, down, and the four winds.</summary>
    const int Sides = 6;

    static readonly Bounds anyWay = Bounds.Around(Vector3.Zero, new(2));

    /// <summary>Sorts the triangles from one index on and adds a piece for each side.</summary>
    /// <param name="hasBacks">Unless they are seen from behind, too.</param>
    public static void Divide(
        ReadOnlySpan<MeshVertex> vertices, Span<uint> indices, int start, List<StaticPiece> pieces, bool hasBacks)
    {
        var corners = indices[start..].ToArray();
        var normals = new Vector3[corners.Length / 3];
        for (var i = 0; i < normals.Length; i++)
        {
            var a = vertices[(int)corners[i * 3]].Position;
            normals[i] = Maths.SafeNormalize(Vector3.Cross(
                vertices[(int)corners[i * 3 + 1]].Position - a, vertices[(int)corners[i * 3 + 2]].Position - a));
        }
        var sides = Array.ConvertAll(normals, SideOf);
        for (var side = 0; side < Sides; side++)
        {
            var (end, bounds, directions) = (start, Bounds.Empty, Bounds.Empty);
            for (var i = 0; i < sides.Length; i++)
            {
                if (sides[i] != side)
                    continue;
                directions = directions.With(normals[i]);
                foreach (var corner in corners.AsSpan(i * 3, 3))
                {
                    indices[end++] = corner;
                    bounds = bounds.With(vertices[(int)corner].Position);
                }
            }
            if (end > start)
                pieces.Add(new(start, end - start, bounds, hasBacks ? directions : anyWay));
            start = end;
        }
    }

    static int SideOf(Vector3 normal)
    {
        var size = Vector3.Abs(normal);
        return size.Y >= size.X && size.Y >= size.Z ? normal.Y > 0 ? 0 : 1
            : size.X >= size.Z ? normal.X > 0 ? 2 : 3
            : normal.Z > 0 ? 4 : 5;
    }
}
