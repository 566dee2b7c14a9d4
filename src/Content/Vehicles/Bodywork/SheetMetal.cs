namespace Content.Vehicles.Bodywork;

/// <summary>Bent sheets: a net of points, as fine as the dents it is meant to take.</summary>
static class SheetMetal
{
    /// <summary>Degrees; sharper edges stay sharp.</summary>
    const float SharpestRound = 38;

    /// <summary>A sheet of so many cells, seen from the side that the direction points to.</summary>
    public static Mesh Sheet(int columns, int rows, Vector3 outwards, Func<float, float, Vector3> at) =>
        Net(columns, rows, outwards, (column, row) => at((float)column / columns, (float)row / rows));

    /// <summary>The same for nets whose columns are not evenly spaced.</summary>
    public static Mesh Net(int columns, int rows, Vector3 outwards, Func<int, int, Vector3> at)
    {
        var points = new Vector3[(columns + 1) * (rows + 1)];
        for (var column = 0; column <= columns; column++)
            for (var row = 0; row <= rows; row++)
                points[column * (rows + 1) + row] = at(column, row);
        var corners = new List<int>();
        var facing = 0f;
        for (var column = 0; column < columns; column++)
            for (var row = 0; row < rows; row++)
            {
                var a = column * (rows + 1) + row;
                var (b, c, d) = (a + 1, a + rows + 2, a + rows + 1);
                AddFace(a, b, c);
                AddFace(a, c, d);
            }
        if (facing < 0)
            for (var i = 0; i < corners.Count; i += 3)
                (corners[i + 1], corners[i + 2]) = (corners[i + 2], corners[i + 1]);
        return new Mesh(points, [.. corners]).Smoothed(SharpestRound);

        void AddFace(int a, int b, int c)
        {
            var normal = Vector3.Cross(points[b] - points[a], points[c] - points[a]);
            if (normal.LengthSquared() < 1e-10f)
                return;
            facing += Vector3.Dot(normal, outwards);
            corners.AddRange([a, b, c]);
        }
    }

    /// <summary>The inner side of a sheet, for those who look through the windows or at an open door.</summary>
    public static Mesh Lining(this Mesh sheet, Color color, float thickness = 0.03f)
    {
        var positions = new Vector3[sheet.Positions.Length];
        for (var i = 0; i < positions.Length; i++)
            positions[i] = sheet.Positions[i] - sheet.Normals[i] * thickness;
        var corners = sheet.Indices.ToArray();
        for (var i = 0; i < corners.Length; i += 3)
            (corners[i + 1], corners[i + 2]) = (corners[i + 2], corners[i + 1]);
        return new Mesh(positions, corners).Smoothed(SharpestRound).Tinted(color);
    }

    public static Mesh Mirrored(this Mesh mesh) => mesh.Scaled(-1, 1, 1);

    public static Mesh OnBothSides(this Mesh mesh) => Shapes.Combine(mesh, mesh.Mirrored());

    /// <summary>One mesh of two materials: the car's paint, and everything that keeps its own colours.</summary>
    public static Mesh Painted(Mesh paint, Mesh trim) => new MeshBuilder().Add(paint).NextMaterial().Add(trim).Build();
}
