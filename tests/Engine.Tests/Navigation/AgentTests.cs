/*
 * Lets navigation agents walk over small baked floors and checks their course, their arrival and
 * how they deal with walls, obstacles and one another. A test bakes a SmallWorld first, then
 * places agents through Walker, gives them destinations and lets time pass in the TestWorld. Where
 * updatePosition is off, the agent only steers: the test moves the body itself by DesiredVelocity,
 * or leaves it standing. xUnit makes a new instance for each test, so world is fresh each time and
 * Dispose ends it.
 */
namespace Engine.Tests.Navigation;

public sealed class AgentTests : IDisposable
{
    readonly TestWorld world = new();

    public void Dispose() => world.Dispose();

    [Fact]
    public void An_agent_walks_around_a_wall_and_stands_still_at_its_goal()
    {
        new SmallWorld().WallWithDoor(2).Bake();
        var agent = Walker(new(-7, 0, -5));
        var goal = new Vector3(-7, 0, 5);
        agent.Destination = goal;

        world.Frames();
        Assert.True(agent.HasPath);
        // The straight line would be 10 m and leads through the wall. By the door at x = -1 to 1
        // it is about 8 m on either side of the wall, so 16 or more proves the detour.
        Assert.InRange(agent.RemainingDistance, 16, 20);

        world.Seconds(7);
        Assert.Equal(0, Vector3.Distance(goal, agent.Transform.Position), 0.05f);
        Assert.Equal(Vector3.Zero, agent.Velocity);
        // Having arrived doesn't clear the path, so arrival is told by a remaining distance within
        // stoppingDistance. HasPath is asked first because the distance alone wouldn't show that
        // there is a path.
        Assert.True(agent.HasPath && agent.RemainingDistance <= agent.stoppingDistance);
    }

    [Fact]
    public void A_stopped_agent_leaves_its_object_alone_and_returns_to_the_mesh_afterwards()
    {
        new SmallWorld().Bake();
        var agent = Walker(Vector3.Zero);
        agent.Destination = new(8, 0, 0);
        world.Seconds(1);

        agent.IsStopped = true;
        // Lifted 1 m off the floor and put aside while stopped. The exact comparison below fails
        // if the agent writes even a small correction to the object.
        agent.Transform.Position = new(0, 1, 5);
        world.Seconds(0.5f);
        Assert.Equal(new Vector3(0, 1, 5), agent.Transform.Position);

        // The destination isn't set again: it has to outlast the stop, and the agent has to find
        // back to the ground from a place it didn't walk to.
        agent.IsStopped = false;
        world.Seconds(5);
        Assert.Equal(0, Vector3.Distance(new(8, 0, 0), agent.Transform.Position), 0.05f);
    }

    [Fact]
    public void A_body_moved_by_others_is_led_to_its_goal()
    {
        new SmallWorld().WallWithDoor(2).Bake();
        var agent = Walker(new(7, 0, -5));
        agent.updatePosition = false;
        agent.speed = 1;
        agent.Destination = new(7, 0, 5);

        // Ends on arrival or after 600 frames. If the agent never arrives, the checks below fail
        // instead of the test running on forever.
        for (var i = 0; i < 600 && !(agent.HasPath && agent.RemainingDistance <= agent.stoppingDistance); i++)
        {
            world.Frames();
            // The body goes three times as fast as the agent asks, so the agent can only lead it
            // by looking where it really is. That is also why the goal is met within 0.5 m here
            // and not within 0.05 m.
            agent.Transform.Position += agent.DesiredVelocity * 3 * Time.Delta;
        }

        Assert.InRange(Vector3.Distance(new(7, 0, 5), agent.Transform.Position), 0, 0.5f);
        Assert.Equal(Vector3.Zero, agent.Velocity);
    }

    [Fact]
    public void Warping_moves_the_object_and_needs_ground()
    {
        new SmallWorld().Bake();
        // The floor ends at x = 10, so this walker starts 90 m away from any ground and can't
        // accept a destination until a warp puts it on the mesh.
        var agent = Walker(new(100, 0, 0));
        Assert.False(agent.IsOnMesh);
        Assert.False(agent.SetDestination(Vector3.Zero));

        Assert.False(agent.Warp(new(50, 0, 0)));
        // Half a metre above the floor is near enough. The object ends at height 0, on the ground
        // and not at the point that was asked for.
        Assert.True(agent.Warp(new(3, 0.5f, 3)));

        Assert.True(agent.IsOnMesh);
        Assert.Equal(new Vector3(3, 0, 3), agent.Transform.Position);
    }

    [Fact]
    public void Two_who_meet_head_on_pass_each_other_without_touching()
    {
        new SmallWorld().Bake();
        var (one, other) = (Walker(new(0, 0, -8)), Walker(new(0, 0, 8)));
        (one.Destination, other.Destination) = (new(0, 0, 8), new(0, 0, -8));
        var nearest = float.MaxValue;

        for (var i = 0; i < 300; i++)
        {
            world.Frames();
            nearest = MathF.Min(nearest, Vector3.Distance(one.Transform.Position, other.Transform.Position));
        }

        // The lower bound means that they don't touch, the upper one that they don't swerve
        // further than they need to.
        Assert.InRange(nearest, 0.75f, 1.6f);
        Assert.Equal(0, Vector3.Distance(new(0, 0, 8), one.Transform.Position), 0.05f);
        Assert.Equal(0, Vector3.Distance(new(0, 0, -8), other.Transform.Position), 0.05f);
    }

    /// <param name="course">With the wall on his right, or on his left.</param>
    [Theory]
    [InlineData(1, 0)]
    [InlineData(1, 0.4f)]
    [InlineData(-1, 0)]
    [InlineData(-1, 0.4f)]
    [InlineData(1, 0.63f)]
    [InlineData(-1, 0.63f)]
    public void Whoever_comes_to_somebody_beside_a_wall_never_walks_against_it_and_passes_on_the_open_side(int course, float gap)
    {
        new SmallWorld().Bake();
        // The look goes past the floor's edge at z = -10 and so finds where the mesh really ends.
        // That border serves as the wall, and gap is measured from it.
        Assert.True(NavigationMesh.Raycast(Vector3.Zero, new(0, 0, -20), NavigationAreas.All, out var edge));
        var wall = edge.Position.Z;
        Walker(new(0, 0, wall + gap));
        var agent = Walker(new(-5 * course, 0, wall));
        agent.updatePosition = false;
        agent.speed = 1;
        agent.Destination = new(5 * course, 0, wall);

        for (var i = 0; i < 700; i++)
        {
            world.Frames();
            // Moved by exactly what the agent wants, so the range below judges DesiredVelocity
            // itself: at most 2 cm over the border, and never beyond the middle of the floor.
            agent.Transform.Position += agent.DesiredVelocity * Time.Delta;
            Assert.InRange(agent.Transform.Position.Z, wall - 0.02f, 0);
        }

        // Multiplying by course folds both directions into one: with course -1 the goal is at x =
        // -5, and -5 * -1 = 5.
        Assert.InRange(agent.Transform.Position.X * course, 4, 5);
    }

    /// <param name="isShownTheWay">Over and over, as by a brain that looks where its target is.</param>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_is_held_up_by_people_who_stand_in_a_door_squeezes_past_them(bool isShownTheWay)
    {
        new SmallWorld().WallWithDoor(2).Bake();
        // They stand at x = -0.5 and 0.5 in a door that reaches from -1 to 1. With updatePosition
        // off their agents don't move them, so they can't be made to step aside.
        var (left, right) = (Walker(new(-0.5f, 0, 0)), Walker(new(0.5f, 0, 0)));
        (left.updatePosition, right.updatePosition) = (false, false);
        var agent = Walker(new(0.2f, 0, -8));
        var goal = new Vector3(0.2f, 0, 8);
        agent.Destination = goal;

        for (var i = 0; i < 50; i++)
        {
            world.Seconds(0.2f);
            // The path is replaced every 0.2 s, which must not keep the agent from getting past
            // them.
            if (isShownTheWay)
                agent.SetPath(SmallWorld.Path(agent.Transform.Position, goal));
        }

        Assert.Equal(0, Vector3.Distance(goal, agent.Transform.Position), 0.1f);
    }

    [Fact]
    public void A_giant_soon_goes_round_two_things_between_which_he_does_not_fit()
    {
        new SmallWorld(40).Bake();
        // The boards stand at x = 2 and 4 and are 0.6 m wide, which leaves 3.7 - 2.3 = 1.4 m
        // between them, while a giant of radius 2 needs 4 m. They are placed after baking, so the
        // baked ground knows nothing of them.
        foreach (var side in new[] { -1, 1 })
            World.Place(new("Board") { Transform = { LocalPosition = new(3 + side, 0, 0) },
                Components = { new NavigationObstacle { size = new(0.6f, 1, 1.6f) } } });
        var giant = Walker(new(3, 0, -10));
        (giant.radius, giant.speed) = (2, 5);
        giant.Destination = new(3, 0, 10);

        // At speed 5 the straight 20 m take 4 s, which leaves about 6 s for noticing that there is
        // no way through and for going round.
        world.Seconds(10);

        Assert.Equal(0, Vector3.Distance(giant.Destination, giant.Transform.Position), 0.1f);
    }

    [Fact]
    public void A_crowd_gets_through_a_door_and_nobody_leaves_the_mesh()
    {
        new SmallWorld().WallWithDoor(1.4f).Bake();
        var crowd = new List<NavigationAgent>();
        // Four rows of six, the division being one of whole numbers. Number 23 starts at x = 5 *
        // 1.2 - 3 = 3, z = -4 - 3 * 1.2 = -7.6 and is sent to x = 6, z = 8.5.
        for (var i = 0; i < 24; i++)
            crowd.Add(Walker(new(i % 6 * 1.2f - 3, 0, -4 - i / 6 * 1.2f)));
        for (var i = 0; i < crowd.Count; i++)
            crowd[i].Destination = new(i % 6 * 2.4f - 6, 0, 2.5f + i / 6 * 2);

        for (var i = 0; i < 50 * 40; i++)
        {
            world.Frames();
            // Checked after every step and not only at the end, so that a short push off the mesh
            // is noticed too.
            foreach (var agent in crowd)
            {
                Assert.True(NavigationMesh.SamplePosition(agent.Transform.Position, 1, out var hit));
                Assert.InRange(hit.Distance, 0, 0.01f);
            }
        }

        Assert.All(crowd, agent => Assert.InRange(agent.Transform.Position.Z, 1, 10));
        Assert.All(crowd, agent => Assert.Equal(Vector3.Zero, agent.Velocity));
    }

    /// <summary>Round things and the sides of stairs have edges that a walker meets at every angle.</summary>
    [Fact]
    public void Nobody_gets_caught_at_the_corner_of_anything()
    {
        var place = new SmallWorld(30);
        // Six bars turned by 30 degrees each make a pillar of twelve sides. With 5.4 m across, a
        // side is 5.4 * tan(15°) = 1.45 m long, which is the width of a bar.
        for (var side = 0; side < 6; side++)
            place.Block(new(0, 0.5f, 0), new(5.4f, 1, 1.45f), yaw: side * 30);
        // Steps of 0.2 m in height and 0.4 m in depth, from z = 8 up to a height of 1.2 m, the
        // height of the platform behind them.
        for (var step = 0; step < 6; step++)
            place.Block(new(0, (step + 1) * 0.1f, 8.2f + step * 0.4f), new(9, (step + 1) * 0.2f, 0.4f));
        place.Block(new(0, 0.6f, 12.8f), new(30, 1.2f, 4.4f)).Bake();

        // Too thin to be in each other's way.
        var walkers = Enumerable.Range(0, 300).Select(i => Walker(new(i * 7 % 27 - 13, 0, i * 5 % 19 - 13))).ToArray();
        for (var i = 0; i < walkers.Length; i++)
        {
            (walkers[i].radius, walkers[i].speed) = (0.001f, 1 + i % 10 * 0.1f);
            // One in three goes up to the platform, the others stay below. Number 3 goes to x = 13
            // - 33 % 27 = 7, height 1.2, z = 13; number 4 to x = 13 - 44 % 27 = -4, height 0, z =
            // 12 - 13 = -1.
            walkers[i].Destination = new(13 - i * 11 % 27, i % 3 == 0 ? 1.2f : 0, i % 3 == 0 ? 13 : i * 3 % 19 - 13);
        }
        world.Seconds(60);

        // Whoever is caught keeps trying and still has a velocity after a minute. Selecting the
        // positions makes a failure print where that happens.
        Assert.Empty(walkers.Where(walker => walker.Velocity != Vector3.Zero).Select(walker => walker.Transform.Position));
    }

    static NavigationAgent Walker(Vector3 position) => SmallWorld.Walker(position);
}
