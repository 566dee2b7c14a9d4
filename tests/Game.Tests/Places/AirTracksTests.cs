namespace Game.Tests.Places;

public sealed class AirTracksTests : GameTest
{
    public AirTracksTests()
    {
        SceneLoader.Load("AirTracksMinigame");
        Run(0.1f);
    }

    /// <param name="pace">Metres a second between the bends.</param>
    [Theory]
    [InlineData("First Flight", 20)]
    [InlineData("Comet Tail", 22)]
    [InlineData("Giant Steps", 22)]
    [InlineData("Needle's Eye", 23)]
    public void A_car_gets_through_loops_and_over_jumps_to_the_finish(string name, float pace)
    {
        var way = World.FindByName($"Track {name}")!.Find<Spline>()!;
        // Ferries keep their own time, so the drive goes on behind them.
        var ferries = way.FindAllBelow<SplineFollower>().Select(ferry => ferry.spline!.Transform.Position).ToArray();
        var car = new TestDriver(way, pace);
        car.SetDown(2);
        Patience.Play(() => car.Distance >= way.Length - 15, () =>
        {
            Run(0.1f);
            foreach (var shore in ferries)
                if (way.NearestDistance(shore) is var end && car.Distance > end - 40 && car.Distance < end)
                    car.SetDown(end + 2);
            Assert.True(car.OffTheRoad < 9, $"Lost the road after {car.Distance:N0} m at {car.Speed:N0} m/s.");
        });
    }

    [Fact]
    public void Whoever_walks_over_the_edge_stands_on_the_car_park_again()
    {
        var hero = World.FindByTag(Tags.Player)!.Transform;
        hero.Position = new(60, 0, -60);
        Run(1);
        Assert.True(hero.Position.Y < -5);

        Run(5);
        Assert.InRange(hero.Position.Y, -0.1f, 0.1f);
    }

    [Fact]
    public void A_ferry_takes_along_who_stands_on_it()
    {
        var (hero, ferry) = (World.FindByTag(Tags.Player)!.Transform, World.FindByName("Moving platform")!.Transform);
        hero.Position = ferry.Position + Vector3.UnitY * 0.1f;
        Run(1);
        var start = hero.Position;
        Run(4);

        Assert.True(Vector3.Distance(start, hero.Position) > 8);
        Assert.True(Vector3.Distance(ferry.Position, hero.Position) < 1);
        Assert.Empty(Log.Errors);
    }
}
