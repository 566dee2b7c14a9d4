/*
 * Checks what baking makes of geometry: which gaps, beams, slopes and steps people can pass, where
 * the mesh ends, how high it lies and whether it comes out the same twice. A test builds geometry,
 * mostly with SmallWorld, bakes it and then asks for paths or for the nearest point of the mesh.
 * The answers are there as soon as Bake returns, so no frames have to run.
 */
using Engine.Navigation.Baking;
using Engine.Navigation.Ground;

namespace Engine.Tests.Navigation;

public sealed class BakingTests
{
    /// <summary>
    /// On the floor on either side of z = 0, where the walls and the beam stand, so a path between
    /// them has to pass these.
    /// </summary>
    static readonly Vector3 near = new(0, 0, -7), far = new(0, 0, 7);

    [Theory]
    [InlineData(0.6f, NavigationPathStatus.Partial)]
    [InlineData(1.2f, NavigationPathStatus.Complete)]
    [InlineData(3f, NavigationPathStatus.Complete)]
    public void A_door_lets_people_through_if_they_fit(float width, NavigationPathStatus expected)
    {
        // A door that is too narrow gives Partial and not Invalid, since both ends are on the
        // ground and the path can at least lead up to the wall.
        new SmallWorld().WallWithDoor(width).Bake();

        Assert.Equal(expected, SmallWorld.Path(near, far).Status);
    }

    [Theory]
    [InlineData(1.5f, NavigationPathStatus.Partial)]
    [InlineData(2.1f, NavigationPathStatus.Complete)]
    public void A_beam_blocks_whoever_does_not_fit_below(float height, NavigationPathStatus expected)
    {
        // The beam is 1 m thick, so a centre at height + 0.5 puts its underside exactly at height.
        // It is as wide as the floor, which leaves no way around it.
        new SmallWorld().Block(new(0, height + 0.5f, 0), new(20, 1, 1)).Bake();

        Assert.Equal(expected, SmallWorld.Path(near, far).Status);
    }

    [Theory]
    [InlineData(15f, true)]
    [InlineData(35f, true)]
    [InlineData(55f, false)]
    public void A_ramp_leads_up_if_it_is_not_too_steep(float slope, bool leadsUp)
    {
        // The length of floor over which the slope climbs 3 m: 4.3 m at 35 degrees, 11.2 m at 15.
        // The platform then ends at 11.2 + 6 = 17.2 m, which a floor of 40 m still holds.
        var run = 3 / MathF.Tan(slope * Maths.DegreesToRadians);
        var up = new Vector3(0, 3, run + 3);
        new SmallWorld(40)
            .Block(RampOffset(slope) + new Vector3(0, 1.5f, run / 2), new(4, 1, MathF.Sqrt(9 + run * run)), pitch: -slope)
            .Block(new(0, 1.5f, run + 3), new(6, 3, 6)).Bake();

        var path = SmallWorld.Path(new(0, 0, -7), up);

        Assert.Equal(leadsUp, path.Status == NavigationPathStatus.Complete);
        // Where the ramp is too steep, the path has to end down on the floor and not part of the
        // way up.
        Assert.Equal(leadsUp ? 3 : 0, path.Corners[^1].Y, 0.1f);
    }

    [Theory]
    [InlineData(0.3f, true)]
    [InlineData(0.6f, false)]
    public void Stairs_lead_up_if_the_steps_are_low_enough(float step, bool leadsUp)
    {
        var world = new SmallWorld(30);
        // Solid boxes from the floor up, each 1 m deep and one step higher than the last. The
        // sixth ends at z = 6.5, where the platform of the same height begins.
        for (var i = 1; i <= 6; i++)
            world.Block(new(0, step * i / 2, i), new(3, step * i, 1));
        world.Block(new(0, step * 3, 9), new(3, step * 6, 5)).Bake();

        var path = SmallWorld.Path(near, new(0, step * 6, 9));

        Assert.Equal(leadsUp, path.Status == NavigationPathStatus.Complete);
    }

    [Fact]
    public void Two_floors_lie_one_above_the_other()
    {
        new SmallWorld().Block(new(0, 3.9f, 0), new(10, 0.2f, 10)).Bake();

        // Each point is 0.5 m from its own floor and 3.5 m from the other, so a reach of 2 m can
        // find only one of them.
        Assert.True(NavigationMesh.SamplePosition(new(1, 3.5f, 1), 2, out var upper));
        Assert.True(NavigationMesh.SamplePosition(new(1, 0.5f, 1), 2, out var lower));
        Assert.Equal(4, upper.Position.Y, 0.01f);
        Assert.Equal(0, lower.Position.Y, 0.01f);
        Assert.Equal(NavigationPathStatus.Partial, SmallWorld.Path(lower.Position, upper.Position).Status);
    }

    [Fact]
    public void Nobody_stands_inside_a_house_or_close_to_its_walls()
    {
        new SmallWorld().Block(new(0, 2, 0), new(6, 4, 6), yaw: 30).Bake();

        for (var angle = 0; angle < 360; angle += 10)
        {
            var direction = Vector3.Transform(Vector3.UnitX, Maths.Euler(0, angle));
            // The point lies inside the house, 2.5 m from its centre, so any mesh left in there
            // would be the nearest and fail the range below.
            Assert.True(NavigationMesh.SamplePosition(direction * 2.5f, 6, out var hit));
            // Turning back by the house's yaw puts its walls at 3 m along the axes. The larger
            // coordinate then says how far outside a wall the point is: 0.2 to 0.8 m.
            var local = Vector3.Abs(Vector3.Transform(hit.Position, Maths.Euler(0, -30)));
            Assert.InRange(MathF.Max(local.X, local.Z), 3.2f, 3.8f);
        }
    }

    /// <summary>As where two streets meet between pavements.</summary>
    [Fact]
    public void Ground_of_another_kind_has_no_holes_where_it_widens()
    {
        var world = new SmallWorld();
        // The two strips form a cross, so the marked ground widens from 8 to 14 m at the inner
        // corners, 4 m from the axes.
        world.Geometry.MarkArea(default, new(8, 2, 14), Quaternion.Identity, 3);
        world.Geometry.MarkArea(default, new(14, 2, 8), Quaternion.Identity, 3);
        world.Bake();

        for (var x = -9; x <= 9; x++)
            for (var z = -9; z <= 9; z++)
                Assert.True(NavigationMesh.SamplePosition(new(x, 0, z), 0.1f, out _), $"There is no ground at {x}, {z}.");
    }

    [Fact]
    public void Hills_have_their_true_height()
    {
        static Vector3 Hill(int x, int z) => new(x, MathF.Sin(x * 0.3f) * MathF.Cos(z * 0.25f) * 2, z);
        var world = new NavigationGeometry();
        // Two triangles for each square metre, wound so that they face upwards. Their corners lie
        // exactly on Hill at whole coordinates, so the samples below can be compared with the
        // formula.
        for (var x = -20; x < 20; x++)
            for (var z = -20; z < 20; z++)
                world.AddSurface(
                    [Hill(x, z), Hill(x, z + 1), Hill(x + 1, z), Hill(x + 1, z), Hill(x, z + 1), Hill(x + 1, z + 1)]);
        NavigationMesh.Bake(world);

        // Stays 2 m or more inside the edge, where the mesh may end earlier than the geometry.
        for (var x = -18; x < 18; x += 3)
            for (var z = -18; z < 18; z += 3)
            {
                Assert.True(NavigationMesh.SamplePosition(Hill(x, z), 1, out var hit));
                Assert.Equal(Hill(x, z).Y, hit.Position.Y, 0.12f);
            }
    }

    [Fact]
    public void The_same_world_gives_the_same_mesh()
    {
        var world = new SmallWorld(100);
        // A fixed seed, so the blocks lie the same in every run and a failure can be repeated.
        var random = new Random(1);
        for (var i = 0; i < 60; i++)
            world.Block(new(random.Next(-45, 45), 1, random.Next(-45, 45)), new(2, 2, 4), yaw: random.Next(90));

        var settings = new NavigationSettings();
        var first = MeshFile.Write(MeshBaker.Bake(world.Geometry, settings), []);
        var second = MeshFile.Write(MeshBaker.Bake(world.Geometry, settings), []);

        // Compared byte for byte. SurfaceTests rely on this when they expect a cache that was
        // baked again to equal the first one.
        Assert.Equal(first, second);
    }

    /// <summary>
    /// Half the ramp's thickness of 1 m, taken downwards at right angles to its slope. This puts
    /// the upper face, not the middle of the box, on the line from the floor to the platform's
    /// edge. At 35 degrees it is (0, -0.41, 0.29).
    /// </summary>
    static Vector3 RampOffset(float slope) => new(
        0, -0.5f * MathF.Cos(slope * Maths.DegreesToRadians), 0.5f * MathF.Sin(slope * Maths.DegreesToRadians));
}
