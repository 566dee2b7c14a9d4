/*
 * Checks how obstacles that carve cut the baked mesh and give the ground back when they move or
 * vanish. The constructor bakes a floor with a door into the world that the field has just made,
 * and tests that need other ground bake their own over it. Car places an obstacle, time passes so
 * that the cut is made, and the result is read from paths or from the summed area of the mesh.
 */
namespace Engine.Tests.Navigation;

public sealed class ObstacleTests : IDisposable
{
    readonly TestWorld world = new();

    public ObstacleTests() => new SmallWorld().WallWithDoor(2).Bake();

    public void Dispose() => world.Dispose();

    [Fact]
    public void A_car_in_the_door_closes_it_while_it_stands_there()
    {
        var car = Car(new(0, 0.7f, 0));
        // Still open: the car has only been placed, no time has passed and nothing is cut yet.
        Assert.Equal(NavigationPathStatus.Complete, ThroughTheDoor());

        world.Seconds(1);
        Assert.Equal(NavigationPathStatus.Partial, ThroughTheDoor());

        // Ground is given back within a few frames, while cutting waits until the car has stood
        // still. At z = 6 the car reaches from 3.75 to 8.25, beyond the goal at z = 3.
        car.Transform.Position = new(0, 0.7f, 6);
        world.Frames(5);
        Assert.Equal(NavigationPathStatus.Complete, ThroughTheDoor());

        world.Seconds(1);
        // The straight way is 8 + 9.3 = 17.3 m. More than 17.8 means round the car, less than 17.4
        // means that the cut is gone.
        Assert.True(SmallWorld.Path(new(0, 0, -8), new(0, 0, 9.3f)).Length > 17.8f); // around the car
        car.Object.Destroy();
        world.Frames(5);
        Assert.True(SmallWorld.Path(new(0, 0, -8), new(0, 0, 9.3f)).Length < 17.4f);
    }

    [Fact]
    public void A_mesh_that_was_cut_and_mended_is_as_before()
    {
        var before = Areas();

        for (var i = 0; i < 5; i++)
        {
            var car = Car(new(i - 2, 0.7f, i), yaw: 30 * i);
            world.Seconds(1);
            // A car covers 2 * 4.5 = 9 square metres.
            Assert.True(Areas() < before - 8);
            car.Object.DestroyNow();
            world.Frames(5);
        }

        // Without tolerance: five cuts, turned differently, must leave no trace.
        Assert.Equal(before, Areas());
    }

    /// <param name="behind">Metres from the corner that he sees until he is there.</param>
    [Theory]
    [InlineData(0)]
    [InlineData(3)]
    public void Walkers_find_another_way_when_theirs_is_closed(float behind)
    {
        using var big = new TestWorld();
        new SmallWorld().Block(new(0, 1.5f, 0), new(10, 3, 1)).Bake();
        var agent = SmallWorld.Walker(new(4, 0, -8));
        agent.Destination = new(4, 0, 8);
        big.Frames();
        // The block ends at x = 5 and the walker is at x = 4, so the right side is the shorter
        // way, and the one that the barrier closes.
        Assert.Contains(agent.PathCorners, corner => corner.X > 5);

        // Reaches from x = 4.5 past the floor's edge at 10, which leaves no gap on the right. With
        // no time until it counts as still, it cuts while the walker is on his way.
        World.Place(new("Barrier")
        {
            Transform = { LocalPosition = new(7.5f, 1, behind) },
            Components = { new NavigationObstacle { size = new(6, 2, 1), carves = true, secondsUntilStill = 0 } },
        });
        big.Seconds(12);

        Assert.Equal(0, Vector3.Distance(new(4, 0, 8), agent.Transform.Position), 0.1f);
    }

    [Fact]
    public void Whoever_walks_where_many_cars_have_parked_takes_no_new_memory()
    {
        new SmallWorld(size: 400).Bake();
        var path = new NavigationPath();
        // The first walk may take memory. It comes before the cars are there, so the measured one
        // has to manage a harder search with what is already at hand.
        Walk();
        for (var i = 0; i < 8; i++)
            Car(new(i % 4 * 4 + 3, 0.7f, i / 4 * 8 + 4), yaw: 10 * i + 5);
        world.Seconds(1);

        Assert.Equal(0, NewMemory.TakenBy(Walk));
        // A straight path has two corners, so more of them prove that the cars really were in the
        // way.
        Assert.True(path.Corners.Count > 2);

        void Walk() => NavigationMesh.CalculatePath(new(-3, 0, -3), new(25, 0, 25), NavigationAreas.All, path);
    }

    static NavigationPathStatus ThroughTheDoor() => SmallWorld.Path(new(0, 0, -8), new(0, 0, 3)).Status;

    /// <summary>
    /// A place in Tiles may be null and then counts as 0.
    /// </summary>
    static float Areas() => NavigationMesh.Current!.Tiles.Sum(tile => tile?.Polygons.Sum(polygon => polygon.Size) ?? 0);

    static NavigationObstacle Car(Vector3 position, float yaw = 0) => World.Place(new("Car")
    {
        Transform = { LocalPosition = position, LocalRotation = Maths.Euler(0, yaw) },
        Components = { new NavigationObstacle { size = new(2, 1.4f, 4.5f), carves = true } },
    }).Find<NavigationObstacle>()!;
}
