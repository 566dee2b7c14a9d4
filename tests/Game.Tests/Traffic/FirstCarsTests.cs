/*
 * Switches on the spawner of the quiet city and watches the first cars: where and when they
 * appear, then how fast and how close to their lane they drive. Cars gives the vehicles that have
 * a driver, and Middle reduces the collected speeds to one typical value.
 */
using App.Traffic;

namespace Game.Tests.Traffic;

public sealed class FirstCarsTests : GameTest
{
    readonly List<SceneObject> vehicles = [];

    /// <summary>With everybody on foot at home, nobody gets in the way.</summary>
    [Fact]
    public void They_come_from_a_block_away_within_seconds_keep_to_their_lane_and_slow_down_for_corners()
    {
        LoadQuietCity();
        World.Find<VehicleSpawner>()!.Enabled = true;
        var hero = World.FindByTag(Tags.Player)!.Transform;
        RunUntil(() => Cars().Any());
        Assert.All(Cars(), car => Assert.InRange(Vector3.Distance(car.Transform.Position, hero.Position), 35, 160));
        Assert.InRange(Time.SinceSceneLoaded, 0, 12);

        var (straight, corners) = (new List<float>(), new List<float>());
        // Sixty samples half a second apart cover 30 seconds.
        for (var step = 0; step < 60; step++)
        {
            Run(0.5f);
            foreach (var car in Cars().Where(static car => !IsAtWork(car)))
                if (car.FindBelow<RoadSeeker>().OrNull() is { Route: not null } seeker && car.Speed > 2)
                {
                    (seeker.RoadSegment!.maxSpeed < 8 ? corners : straight).Add(car.Speed);
                    // Beside the middle of its lane.
                    Assert.InRange(MathF.Abs(seeker.GetSegmentRemainDistance().X), 0, 3);
                }
        }
        Assert.InRange(Middle(straight), 6, 13);
        // Corners must be at least 1 m/s slower: with 9 on the straight, 8 at most.
        Assert.InRange(Middle(corners), 2, Middle(straight) - 1);
    }

    IEnumerable<VehicleComponents> Cars()
    {
        // The returned query reads this shared list only when enumerated, so use up one result
        // before calling again.
        World.FindAllByTag(Tags.Vehicle, vehicles);
        return vehicles.Select(static vehicle => vehicle.Find<VehicleComponents>()!).Where(static car => car.Driver.Exists());
    }

    /// <summary>A garbage truck that has found a dumpster leaves its lane for it.</summary>
    static bool IsAtWork(VehicleComponents car) => car.FindBelow<AIVehicleModesHandler>().OrNull() is { Mode: AIVehicleMode.Manual };

    /// <summary>
    /// The upper median: of four speeds, the third lowest. An empty list throws, which also fails
    /// the test.
    /// </summary>
    static float Middle(List<float> speeds) => speeds.Order().ElementAt(speeds.Count / 2);
}
