/*
 * Checks the geometry of splines and what is built on it: followers, junctions and swept meshes.
 * Line and Follower place a ready component in the world that the TestWorld field has reset, and
 * the follower tests then move time on by hand. Places on a spline are given as distance travelled
 * from its first point, so most expected numbers are speed times seconds. A follower made here
 * runs at 4 units a second unless a test changes that.
 */
namespace Engine.Tests.Splines;

public sealed class SplineTests : IDisposable
{
    readonly TestWorld world = new();

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(false, 30)]
    [InlineData(true, 60)]
    public void A_straight_spline_is_as_long_as_the_way(bool closed, float length)
    {
        // Two points 30 apart give 60 when closed, as the way back counts too.
        var spline = Line(closed, new(0, 0, 0), new(0, 0, 30));

        Assert.Equal(length, spline.Length, 0.01f);
        Assert.Equal(10, spline.PositionAt(10).Z, 0.05f);
        Assert.Equal(Vector3.UnitZ, spline.DirectionAt(10));
        // Distance 40 lies beyond the open spline, which stays at its end, 30. The closed one is
        // 10 into its way back, so 30 - 10 = 20.
        Assert.Equal(closed ? 20 : 30, spline.PositionAt(40).Z, 0.05f);
    }

    [Fact]
    public void A_ring_of_points_is_almost_a_circle()
    {
        var ring = Enumerable.Range(0, 8).Select(i => Vector3.Transform(Vector3.UnitZ * 10, Maths.Euler(0, i * 45))).ToArray();

        var spline = Line(true, ring);

        Assert.Equal(MathF.Tau * 10, spline.Length, 0.6f);
        for (var distance = 0f; distance < spline.Length; distance += 1.3f)
        {
            Assert.Equal(10, spline.PositionAt(distance).Length(), 0.15f);
            // On a circle round the origin the direction is at right angles to the position.
            // Dividing the dot product by the radius leaves the cosine between them, close to 0.
            Assert.Equal(0, Vector3.Dot(spline.PositionAt(distance), spline.DirectionAt(distance)) / 10, 0.05f);
        }
    }

    [Fact]
    public void Even_distances_are_even_steps_also_where_points_and_handles_are_uneven()
    {
        var spline = Line(false, new(0, 0, 0), new(3, 0, 4), new(30, 5, 0), new(32, 0, 8));
        spline.points[2].autoHandles = false;
        (spline.points[2].handleIn, spline.points[2].handleOut) = (new(-20, 0, 0), new(1, 0, 0));
        // The handles were changed after Line had placed the spline, so it is refreshed before it
        // is measured.
        spline.Refresh();

        // Stops one step before the end, so that both places compared lie on the spline. Each step
        // of 0.1 may be off by 3 percent.
        for (var distance = 0f; distance + 0.1f < spline.Length; distance += 0.1f)
            Assert.Equal(1, Vector3.Distance(spline.PositionAt(distance), spline.PositionAt(distance + 0.1f)) / 0.1f, 0.03f);
    }

    [Fact]
    public void The_nearest_place_and_the_points_vectors_are_found_by_distance()
    {
        var spline = Line(false, new(0, 0, 0), new(0, 0, 10), new(0, 0, 30));
        spline.points[1].vectors = [new(8, 0, 0)];
        spline.Transform.Position = new(5, 0, 0);

        // The spline now starts at x = 5, and both the place asked for and the places returned are
        // in world space. The point (9, 1, 4) is therefore nearest to distance 4.
        Assert.Equal(4, spline.NearestDistance(new(9, 1, 4)), 0.01f);
        Assert.Equal(10, spline.points[1].Distance, 0.01f);
        Assert.Equal(new Vector3(5, 0, 20), Rounded(spline.PositionAt(20)));
        Assert.Equal(8, spline.VectorAt(10, 0).X, 0.01f);
        // Only the middle point has a vector, so halfway to it the value is somewhere near half of
        // 8. An index that no point has gives zero.
        Assert.InRange(spline.VectorAt(5, 0).X, 3, 5);
        Assert.Equal(0, spline.VectorAt(5, 1).X);
    }

    [Theory]
    [InlineData(SplineEnd.Stop, 10)]
    [InlineData(SplineEnd.Loop, 2)]
    [InlineData(SplineEnd.PingPong, 8)]
    public void A_follower_keeps_its_speed_and_knows_what_to_do_at_the_end(SplineEnd atEnd, float z)
    {
        var follower = Follower(Line(false, new(0, 0, 0), new(0, 0, 4), new(0, 0, 10)));
        follower.atEnd = atEnd;
        var reached = new List<int>();
        follower.PointReached += (at, point) => reached.Add(at.spline!.points.IndexOf(point));

        world.Seconds(1);
        Assert.Equal(4, follower.Transform.Position.Z, 0.05f);
        world.Seconds(2);

        // Three seconds at speed 4 make 12 units on a way of 10. Stop stays at 10, Loop goes on
        // from the start to 2, and PingPong turns back to 8.
        Assert.Equal(z, follower.Transform.Position.Z, 0.05f);
        // The jump of Loop to the start does not report point 0, and PingPong at 8 has not yet
        // come back to point 1 at 4.
        Assert.Equal([1, 2], reached);
        Assert.Equal(atEnd == SplineEnd.Stop, follower.IsAtEnd);
    }

    [Fact]
    public void A_follower_runs_round_a_closed_spline_in_both_directions()
    {
        var follower = Follower(Line(true, new(0, 0, 0), new(0, 0, 10), new(10, 0, 10), new(10, 0, 0)));
        var reached = new List<int>();
        follower.PointReached += (at, point) => reached.Add(at.spline!.points.IndexOf(point));
        // One side of the square a second, so a point is passed about every second and 4.5 seconds
        // end halfway between points 0 and 1.
        follower.speed = follower.spline!.Length / 4;

        world.Seconds(4.5f);
        Assert.Equal([1, 2, 3, 0], reached);

        follower.reversed = true;
        world.Seconds(4);
        // Going back from halfway between 0 and 1 meets point 0 again first, then 3, 2 and 1.
        Assert.Equal([1, 2, 3, 0, 0, 3, 2, 1], reached);
    }

    [Fact]
    public void At_a_junction_a_follower_may_change_to_another_spline()
    {
        var (street, side) = (Line(false, new(0, 0, 0), new(0, 0, 8), new(0, 0, 20)), Line(false, new(1, 0, 9), new(20, 0, 9)));
        _ = new SplineJunction(street.points[1], side.points[0]);
        var (loyal, curious) = (Follower(street), Follower(street));
        curious.atJunctions = SplineTurn.Random;

        world.Seconds(4);
        Assert.Equal(new Vector3(0, 0, 16), Rounded(loyal.Transform.Position));
        // Half of the 16 units lead to the junction at z = 8. The other 8 count from the start of
        // the side street at x = 1, so the gap between the two splines costs no distance.
        Assert.Equal(new Vector3(9, 0, 9), Rounded(curious.Transform.Position));

        street.points[1].usesJunction = false;
        // Setting the spline starts the follower from distance 0 again, as it ends at 16 after
        // another 4 seconds.
        curious.spline = street;
        world.Seconds(4);
        Assert.Equal(new Vector3(0, 0, 16), Rounded(curious.Transform.Position));
    }

    [Fact]
    public void A_swept_road_has_its_upper_side_up()
    {
        var spline = Line(false, new(0, 0, 0), new(0, 0, 20));
        var renderer = new MeshRenderer();
        var sweep = new SplineSweep { spline = spline, profile = [new(-3, 0), new(3, 0)] };
        World.Place(new("Road") { Components = { renderer, sweep } });

        var mesh = renderer.mesh!;
        Assert.Equal(new Vector3(6, 0, 20), Rounded(mesh.Bounds.Size));
        Assert.All(mesh.Normals, normal => Assert.Equal(1, normal.Y, 0.01f));
        for (var i = 0; i < mesh.Indices.Length; i += 3)
        {
            var corner = mesh.Positions[mesh.Indices[i]];
            var (b, c) = (mesh.Positions[mesh.Indices[i + 1]], mesh.Positions[mesh.Indices[i + 2]]);
            // The winding of the triangles is checked apart from the stored normals, as either
            // could be right while the other points down.
            Assert.True(Vector3.Cross(b - corner, c - corner).Y > 0);
        }
    }

    static Spline Line(bool closed, params Vector3[] points)
    {
        var spline = new Spline { closed = closed, points = [.. points.Select(at => new SplinePoint(at))] };
        World.Place(new("Line") { Components = { spline } });
        return spline;
    }

    static SplineFollower Follower(Spline spline)
    {
        var follower = new SplineFollower { spline = spline, speed = 4 };
        World.Place(new("Follower") { Components = { follower } });
        return follower;
    }

    /// <summary>
    /// Equal takes no tolerance for whole vectors, so small errors are rounded away first.
    /// </summary>
    static Vector3 Rounded(Vector3 value) => new(MathF.Round(value.X, 1), MathF.Round(value.Y, 1), MathF.Round(value.Z, 1));
}
