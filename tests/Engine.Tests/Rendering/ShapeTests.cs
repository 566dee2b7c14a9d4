/*
 * Tests the shape builders by measuring their meshes instead of comparing them with stored ones.
 * Shown feeds closed shapes to one test, which uses FaceNormal, Volume and OpenEdges to check that
 * they are centred, closed and facing outwards. The other tests look at normals after smoothing
 * and denting, the direction of ramps, and tints. They work on meshes alone, so no world is set
 * up.
 */
namespace Engine.Tests.Rendering;

public sealed class ShapeTests
{
    /// <summary>
    /// The name serves the failure messages; the vector is the expected size. The bevel of 5 is far
    /// larger than its block and must not make it grow. Mirroring turns a mesh inside out unless
    /// the order of its corners is reversed too.
    /// </summary>
    public static TheoryData<string, Mesh, Vector3> Shown => new()
    {
        { "box", Shapes.Box(1, 2, 3), new(1, 2, 3) },
        { "block", Shapes.Block(1, 2, 3, 0.1f), new(1, 2, 3) },
        { "block that is all bevel", Shapes.Block(1, 1, 1, 5), new(1, 1, 1) },
        { "sphere", Shapes.Sphere(1), new(2, 2, 2) },
        { "capsule", Shapes.Capsule(0.5f, 2), new(1, 2, 1) },
        { "cylinder", Shapes.Cylinder(0.5f, 2), new(1, 2, 1) },
        { "cone", Shapes.Cone(0.5f, 2), new(1, 2, 1) },
        { "pipe", Shapes.Pipe(1, 0.5f, 1), new(2, 1, 2) },
        { "wedge", Shapes.Wedge(1, 2, 3), new(1, 2, 3) },
        { "stairs", Shapes.Stairs(1, 2, 3, 4), new(1, 2, 3) },
        { "mirrored", Shapes.Wedge(1, 2, 3).Scaled(-1, 1, 1), new(1, 2, 3) },
        { "inward corners", Shapes.Extrusion([new(-1, -1), new(-1, 1), new(0, 0), new(1, 1), new(1, -1)], 1), new(2, 2, 1) },
    };

    [Theory]
    [MemberData(nameof(Shown))]
    public void Closed_shapes_have_their_size_and_face_outwards(string name, Mesh mesh, Vector3 size)
    {
        Assert.True(Vector3.Distance(size, mesh.Bounds.Size) < 1e-4f, $"{name}: {mesh.Bounds.Size}");
        Assert.True(mesh.Bounds.Center.Length() < 1e-4f, $"{name} is not centred");
        Assert.True(Volume(mesh) > 0, $"{name} is inside out or flat");
        Assert.True(OpenEdges(mesh) == 0, $"{name} has {OpenEdges(mesh)} open edges");
        // Here i / 3 * 3 rounds down to the first corner of the face: 5 gives 3. The normal at a
        // corner may lean away from its face by up to about 78 degrees, which leaves room for
        // smoothing.
        for (var i = 0; i < mesh.Indices.Length; i++)
            Assert.True(Vector3.Dot(FaceNormal(mesh, i / 3 * 3), mesh.Normals[mesh.Indices[i]]) > 0.2f,
                $"{name}: normal of face {i / 3}");
    }

    [Fact]
    public void A_dent_renews_the_light_around_it_and_leaves_the_rest_alone()
    {
        var body = Shapes.Block(2, 1, 4, 0.2f);
        body = Shapes.Combine(body, Shapes.Sphere(1, 20).Moved(0, 0.5f, 0)).Smoothed(35).Copy();
        var (far, moved) = (Array.IndexOf(body.Positions, body.Positions.MinBy(point => point.Z)), Bounds.Empty);
        // An impossible normal as a marker at the far end: it survives only if RenewNormals leaves
        // that vertex alone.
        body.Normals[far] = new(9);
        for (var i = 0; i < body.Positions.Length; i++)
            if (Vector3.Distance(body.Positions[i], new(0, 1.5f, 0)) < 0.4f)
            {
                // Pushes in the top of the dome, which is at y = 1.5, and gathers the new
                // positions as the area to renew.
                body.Positions[i].Y -= 0.05f;
                moved = moved.With(body.Positions[i]);
            }

        body.RenewNormals(moved);

        Assert.Equal(new(9), body.Normals[far]);
        var whole = body.Smoothed(60);
        // Around the dent the normals must match those of a mesh smoothed as a whole. Several
        // vertices can share a place with different normals, so one match among them is enough.
        foreach (var (i, point) in body.Positions.Index())
            if (Vector3.Distance(point, new(0, 1.45f, 0)) < 0.6f)
                Assert.Contains(whole.Positions.Index(), other => other.Item == point
                    && Vector3.Distance(whole.Normals[other.Index], body.Normals[i]) < 0.01f);
    }

    [Fact]
    public void Ramps_and_stairs_rise_towards_z()
    {
        // The shapes are centred, so their tops lie at y = 0.5. The highest of four steps begins
        // at z = 0.25, hence the limit of 0.2.
        foreach (var mesh in new[] { Shapes.Wedge(1, 1, 1), Shapes.Stairs(1, 1, 1, 4) })
            Assert.All(mesh.Positions.Where(point => point.Y > 0.49f), point => Assert.True(point.Z > 0.2f));
    }

    [Fact]
    public void Smoothing_rounds_blunt_edges_and_keeps_sharp_ones()
    {
        // With 24 sides, neighbours meet at 15 degrees and are smoothed, while the edge to the lid
        // has 90 degrees and stays sharp.
        var side = Shapes.Cylinder(1, 2, 24);
        Assert.Contains(side.Normals, normal => normal == Vector3.UnitY);
        // Round about the axis: the normal at a corner points straight away from it.
        Assert.All(side.Positions.Zip(side.Normals).Where(corner => MathF.Abs(corner.Second.Y) < 0.5f),
            corner => Assert.True(Vector3.Dot(Vector3.Normalize(corner.First with { Y = 0 }), corner.Second) > 0.999f));
        var faceted = side.Faceted();
        Assert.All(faceted.Indices.Chunk(3), face => Assert.Single(face.Select(corner => faceted.Normals[corner]).Distinct()));
    }

    [Fact]
    public void A_tint_multiplies_and_leaves_the_original_alone()
    {
        var plain = Shapes.Box(1, 1, 1);
        var red = Shapes.Combine(plain.Tinted(Color.Red), plain.Moved(5, 0, 0));
        Assert.All(plain.Colors, color => Assert.Equal(Color.White, color));
        // Combine keeps the order of its parts, so the first vertex is from the tinted box and the
        // last from the plain one.
        Assert.Equal(Color.Red, red.Colors[0]);
        Assert.Equal(Color.White, red.Colors[^1]);
    }

    /// <summary>
    /// Takes the place in Indices of a face's first corner. A face without area gives NaN, which
    /// fails the comparison in the test.
    /// </summary>
    static Vector3 FaceNormal(Mesh mesh, int first)
    {
        Vector3 At(int corner) => mesh.Positions[mesh.Indices[first + corner]];
        return Vector3.Normalize(Vector3.Cross(At(1) - At(0), At(2) - At(0)));
    }

    /// <summary>
    /// Adds up the signed volumes of the tetrahedra between the origin and each triangle. Faces
    /// that look outwards make the sum positive; an inside-out mesh gives a negative one, a flat
    /// one zero.
    /// </summary>
    static float Volume(Mesh mesh)
    {
        var sum = 0f;
        for (var i = 0; i < mesh.Indices.Length; i += 3)
            sum += Vector3.Dot(mesh.Positions[mesh.Indices[i]],
                Vector3.Cross(mesh.Positions[mesh.Indices[i + 1]], mesh.Positions[mesh.Indices[i + 2]])) / 6;
        return sum;
    }

    /// <summary>Every edge of a closed surface is walked as often one way as the other.</summary>
    static int OpenEdges(Mesh mesh)
    {
        var walked = new Dictionary<(Vector3, Vector3), int>();
        // Corners are matched by place, not by index, since vertices with different normals share
        // places. Rounding to thousandths absorbs small errors, and adding zero turns -0 into 0,
        // so that both give one key.
        Vector3 At(int index) => Vector3.Round(mesh.Positions[mesh.Indices[index]] * 1000) + Vector3.Zero;
        for (var i = 0; i < mesh.Indices.Length; i++)
        {
            // The third corner leads back to the first: 5 goes to 3.
            var (from, to) = (At(i), At(i % 3 == 2 ? i - 2 : i + 1));
            walked[(from, to)] = walked.GetValueOrDefault((from, to)) + 1;
            walked[(to, from)] = walked.GetValueOrDefault((to, from)) - 1;
        }
        // A neighbour that walks the edge the other way brings its count back to zero. An open
        // edge leaves a plus in one direction and a minus in the other, so counting the plus alone
        // finds it once.
        return walked.Values.Count(count => count > 0);
    }
}
