/*
 * Checks that MeshThinning.Thin removes triangles within a given error and keeps what can be seen:
 * shape, submeshes, picture and colours. The inputs are a dense ball, rods and the flat grid from
 * Sheet. On the grid, uvs and colours are simple functions of position, so each corner that is
 * left can be checked without finding its counterpart in the input.
 */
namespace Engine.Tests.Rendering;

public sealed class MeshThinningTests
{
    [Theory]
    [InlineData(0.02f)]
    [InlineData(0.05f)]
    public void Fewer_triangles_keep_the_shape_and_its_colours(float error)
    {
        var ball = Shapes.Sphere(1, 32).Tinted(Color.Red);
        var thin = MeshThinning.Thin(ball, error);

        // The lower limit catches a ball that has collapsed, the upper one a ball that was hardly
        // thinned.
        Assert.InRange(thin.TriangleCount, 8, ball.TriangleCount / 2);
        Assert.All(thin.Colors, color => Assert.Equal(Color.Red, color));
        var middles = thin.Indices.Chunk(3)
            .Select(face => (thin.Positions[face[0]] + thin.Positions[face[1]] + thin.Positions[face[2]]) / 3);
        // Flat faces cut inside the unit ball, so their middles lie a little below 1 and never
        // outside. An error of 0.02 permits 0.88, and 0.05 permits 0.7.
        Assert.All(middles, middle => Assert.InRange(middle.Length(), 1 - error * 6, 1));
    }

    [Fact]
    public void Flat_sides_need_only_their_corners_and_parts_stay_apart()
    {
        var sheet = Sheet(8);
        // Sheet adds its squares strip by strip along x, so the halves meet at x = 4. That border
        // has to survive although the surface is flat there.
        var two = new Mesh(sheet.Positions, sheet.Indices)
        {
            Normals = sheet.Normals,
            Submeshes = [new(0, sheet.Indices.Length / 2), new(sheet.Indices.Length / 2, sheet.Indices.Length / 2)],
        };
        var thin = MeshThinning.Thin(two, 0.01f);

        Assert.True(thin.TriangleCount < sheet.TriangleCount / 4, $"{thin.TriangleCount} of {sheet.TriangleCount} are left");
        Assert.Equal(sheet.Bounds, thin.Bounds);
        // The parts must cover the new index list exactly; ranges left over from the old list
        // would add up to more.
        Assert.Equal(thin.Indices.Length, thin.Submeshes.Sum(part => part.Count));
        Assert.All(thin.Submeshes, part => Assert.True(part.Count > 0));
    }

    [Theory]
    [InlineData(0.03f, true)]
    [InlineData(0.005f, false)]
    public void A_rod_stays_unless_it_is_too_thin_to_be_seen(float thickness, bool stays)
    {
        // The error of 0.02 lies between the two thicknesses. A rod counts as kept only if it has
        // triangles and is neither flattened nor much shortened.
        var thin = MeshThinning.Thin(Shapes.Box(thickness, thickness, 0.6f), 0.02f);
        Assert.Equal(stays, thin.TriangleCount > 0 && thin.Bounds.Size is { X: > 0.02f, Y: > 0.02f, Z: > 0.5f });
    }

    [Fact]
    public void A_picture_stays_where_it_was()
    {
        var sheet = Sheet(8);
        // The picture spans the sheet once: the corner at x = 4, z = 2 has the uv (0.5, 0.25).
        var painted = new Mesh(sheet.Positions, sheet.Indices)
        {
            Normals = sheet.Normals, Uvs = Array.ConvertAll(sheet.Positions, place => new Vector2(place.X, place.Z) / 8),
        };
        var thin = MeshThinning.Thin(painted, 0.01f);

        Assert.True(thin.TriangleCount < sheet.TriangleCount / 4);
        Assert.All(thin.Positions.Zip(thin.Uvs), corner =>
            Assert.Equal(0, Vector2.Distance(new Vector2(corner.First.X, corner.First.Z) / 8, corner.Second), 1e-4f));
    }

    [Fact]
    public void Colours_that_run_into_each_other_stay_where_they_were()
    {
        var sheet = Sheet(8);
        var shore = new Mesh(sheet.Positions, sheet.Indices)
        {
            Normals = sheet.Normals, Colors = Array.ConvertAll(sheet.Positions, place => Shade(place.Z)),
        };
        var thin = MeshThinning.Thin(shore, 0.01f);

        Assert.True(thin.TriangleCount < sheet.TriangleCount / 2);
        // A corner must have the shade of the place where it now is, such as a red of 0.5 at z =
        // 4; one that took over the colour of another z would fail.
        Assert.All(thin.Positions.Zip(thin.Colors), corner => Assert.Equal(Shade(corner.First.Z), corner.Second));

        static Color Shade(float z) => new(z / 8, 0, 0);
    }

    /// <summary>A flat square with so many squares along each edge.</summary>
    static Mesh Sheet(int squares)
    {
        // The corners run so that the sheet faces up, with one unit to a square.
        var builder = new MeshBuilder();
        for (var x = 0; x < squares; x++)
            for (var z = 0; z < squares; z++)
                builder.Quad(new(x, 0, z), new(x, 0, z + 1), new(x + 1, 0, z + 1), new(x + 1, 0, z));
        return builder.Build();
    }
}
