namespace Game.Tests.Places;

public sealed class AirTracksTests : GameTest
{
    /// <summary>Metres a second between the bends; jumps and loops are made for it.</summary>
    const float Pace = 23;

    public AirTracksTests()
    {
        SceneLoader.Load("AirTracksMinigame");
        Run(0.1f);
    }

    [Theory]
    [InlineData("First Flight")]
    [InlineData("Comet Tail")]
    [InlineData("Giant Steps")]
    [InlineData("Needle's Eye")]
    public void A_car_gets_through_loops_and_over_jumps_to_the_finish(string name)
    {
        var way = World.FindByName($"Track {name}")!.Find<Spline>()!;
        var car = new TestDriver(way, float.Parse(Environment.GetEnvironmentVariable("PACE") ?? $"{Pace}"));
        car.SetDown(2);
        // Ferries keep their own time, so the drive goes on behind them.
        var ferries = way.FindAllBelow<SplineFollower>().Select(ferry => ferry.spline!.Transform.Position).ToArray();
        while (car.Distance < way.Length - 15)
        {
            Run(0.1f);
            foreach (var shore in ferries)
                if (way.NearestDistance(shore) is var end && car.Distance > end - 40 && car.Distance < end)
                    car.SetDown(end + 2);
            if (Environment.GetEnvironmentVariable("TRACE") is not null)
                Console.WriteLine($"{name} {car.Distance:N0} m, {car.Speed:N1} m/s, off {car.OffTheRoad:N1}");
            Assert.True(car.OffTheRoad < 9, $"{name}: lost the road after {car.Distance:N0} m at {car.Speed:N0} m/s.");
        }
    }
}
