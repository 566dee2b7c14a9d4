/*
 * Checks the paths and looks that the mesh answers with: their length, their corners, their status
 * and how the cost and the mask of areas change them. Tests bake a SmallWorld and mostly ask
 * through SmallWorld.Path, which returns a new path each time. Partial stands for a goal that has
 * ground but can't be reached, Invalid for one without ground.
 */
namespace Engine.Tests.Navigation;

public sealed class PathTests
{
    [Fact]
    public void A_free_way_is_straight()
    {
        new SmallWorld().Bake();

        var path = SmallWorld.Path(new(-8, 0, -7), new(6, 0, 5));

        Assert.Equal(NavigationPathStatus.Complete, path.Status);
        // Only the start and the goal, although the way may cross several pieces of the mesh.
        Assert.Equal(2, path.Corners.Count);
        Assert.Equal(new Vector3(6, 0, 5), path.Corners[^1]);
    }

    /// <summary>The ground is measured in tiles, and one of their borders is at 0.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void Whoever_walks_along_the_border_of_two_pieces_of_ground_never_turns_back(int side)
    {
        new SmallWorld(60).Bake();
        // The starts lie exactly on x = 0 or z = 0 and the goals 5 m to one side of that border.
        // From (0, 0, -9) to (5, 0, 25) it is 34.4 m, so turning back may not cost more than 1.7
        // m.
        for (var along = -9f; along < 9; along += 0.7f)
            foreach (var (from, to) in ((Vector3, Vector3)[])
                [(new(0, 0, along), new(5 * side, 0, 25)), (new(along, 0, 0), new(25, 0, 5 * side))])
                Assert.InRange(SmallWorld.Path(from, to).Length / Vector3.Distance(from, to), 0.99f, 1.05f);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(37)]
    [InlineData(80)]
    public void The_way_around_a_house_is_short_and_free(float yaw)
    {
        new SmallWorld(40).Block(new(0, 2, 0), new(12, 4, 12), yaw).Bake();
        // Turned together with the house, so the task stays the same and only its angle to the
        // mesh's squares changes. The two points mirror each other through the centre, which makes
        // the ways left and right equally long.
        var (from, to) = (Turned(new(-1, 0, -10), yaw), Turned(new(1, 0, 10), yaw));

        var path = SmallWorld.Path(from, to);

        // Past two corners at arm's length: 5.4 + 12.0 + 5.4, plus what the measuring in squares costs.
        Assert.InRange(path.Length, 26, 29);
        // No leg may run through the house. A hit within 0.1 m of the leg's end is allowed, as
        // corners lie at the very edge of the mesh.
        for (var i = 1; i < path.Corners.Count; i++)
            Assert.False(NavigationMesh.Raycast(path.Corners[i - 1], path.Corners[i], NavigationAreas.All, out var hit)
                && Vector3.Distance(hit.Position, path.Corners[i]) > 0.1f);
    }

    [Fact]
    public void A_path_to_an_unreachable_place_ends_as_near_as_one_can_get()
    {
        new SmallWorld(30).Block(new(0, -1, 22), new(10, 1, 10)).Bake(); // across a gap of two metres

        var path = SmallWorld.Path(new(0, 0, -7), new(3, -0.5f, 25));

        Assert.Equal(NavigationPathStatus.Partial, path.Status);
        // Straight across from the goal at x = 3 and close to the floor's edge at z = 15, not just
        // anywhere along the gap.
        Assert.Equal(3, path.Corners[^1].X, 0.5f);
        Assert.InRange(path.Corners[^1].Z, 14, 15);
    }

    [Fact]
    public void There_is_no_path_to_where_no_ground_is()
    {
        new SmallWorld().Bake();

        var path = SmallWorld.Path(Vector3.Zero, new(60, 0, 0));

        Assert.Equal(NavigationPathStatus.Invalid, path.Status);
        Assert.Empty(path.Corners);
    }

    [Theory]
    [InlineData(1, false)]
    [InlineData(5, true)]
    public void Dear_ground_is_walked_around(float cost, bool isAvoided)
    {
        const int pond = 3;
        using var world = new TestWorld();
        var ground = new SmallWorld(40);
        // The pond reaches from x = -8 to 8 and is 4 m deep. Straight through costs 12 + 4 * 5 =
        // 32 at a cost of 5, while round its end it is 10 + 4 + 10 = 24. At a cost of 1 the
        // straight 16 wins.
        ground.Geometry.MarkArea(Vector3.Zero, new(16, 2, 4), Quaternion.Identity, pond);
        ground.Bake();
        var agent = SmallWorld.Walker(new(0, 0, -8));
        agent.SetAreaCost(pond, cost);
        var path = new NavigationPath();

        // Asked through the agent, because the cost was set on it.
        Assert.True(agent.CalculatePath(new(0, 0, 8), path));

        Assert.Equal(isAvoided, path.Corners.Any(corner => MathF.Abs(corner.X) > 7));
    }

    [Fact]
    public void A_mask_closes_areas()
    {
        const int lawn = 4;
        var world = new SmallWorld();
        // Covers the half of the floor with z > 0. Without the lawn's bit in the mask, the nearest
        // ground to z = 6 is therefore at the border near 0.
        world.Geometry.MarkArea(new(0, 0, 10), new(30, 2, 20), Quaternion.Identity, lawn);
        world.Bake();

        Assert.True(NavigationMesh.SamplePosition(new(0, 0, 6), 10, ~(1 << lawn), out var hit));
        Assert.InRange(hit.Position.Z, -1, 0.5f);
        // A mask of 0 allows no area, so nothing is found even though there is ground.
        Assert.False(NavigationMesh.SamplePosition(new(0, 0, 6), 10, 0, out _));
        Assert.Equal(NavigationPathStatus.Partial, SmallWorld.Path(new(0, 0, -6), new(0, 0, 2), ~(1 << lawn)).Status);
    }

    [Fact]
    public void A_look_along_the_ground_ends_at_a_wall()
    {
        new SmallWorld().WallWithDoor(2).Bake();

        Assert.True(NavigationMesh.Raycast(new(5, 0, -5), new(5, 0, 5), NavigationAreas.All, out var wall));
        // The wall's face is at z = -0.15. The look ends before it, where the mesh keeps its
        // distance from the wall.
        Assert.InRange(wall.Position.Z, -0.9f, -0.4f);
        Assert.False(NavigationMesh.Raycast(new(0, 0, -5), new(0, 0, 5), NavigationAreas.All, out _));
    }

    /// <summary>
    /// Takes the same rotation about the origin as SmallWorld.Block, so points and blocks stay
    /// together.
    /// </summary>
    static Vector3 Turned(Vector3 point, float yaw) => Vector3.Transform(point, Maths.Euler(0, yaw));
}
