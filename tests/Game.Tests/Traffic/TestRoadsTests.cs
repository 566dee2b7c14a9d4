/*
 * Drives the traffic of the test roads scene in simulated time and checks what comes of it. One
 * test steps frame by frame and keeps, for each car on a route, the seconds it has halted, while
 * it strikes off the turns that cars have taken. The others let the hero take a waiting car, and
 * look for leftover builder components. Each test loads the scene itself, so none depends on
 * another.
 */
using App.Traffic;

namespace Game.Tests.Traffic;

public sealed class TestRoadsTests : GameTest
{
    /// <summary>Seconds.</summary>
    const float Frame = 0.1f, FiveMinutes = 300, LongestHalt = 30;

    /// <summary>Metres from the middle of a lane to where half of a car is out of it.</summary>
    const float Astray = 2;

    /// <summary>Five minutes are enough, unless chance leaves out a turn.</summary>
    [Fact]
    public void Eight_cars_get_everywhere_keep_to_their_lanes_and_never_stand_for_long()
    {
        SceneLoader.Load(SceneNames.TestRoads);
        World.Find<DogManager>()!.disableDogSpawn = true;
        Run(0.1f);
        var cars = World.FindAll<RoadSeeker>().Where(static car => car.Route.Exists()).ToDictionary(static car => car, static _ => 0f);
        var untried = World.FindAll<Crossroads>().SelectMany(static crossing => crossing.FindAllBelow<TrafficRoute>()).ToHashSet();
        Assert.Equal((8, 12 + 6 + 2), (cars.Count, untried.Count));

        // Runs for 300 s in any case, and up to 900 s only while a turn is still untried.
        for (var time = 0f; time < FiveMinutes || untried.Count > 0 && time < FiveMinutes * 3; time += Frame)
        {
            Loop.Frame(Frame);
            foreach (var (car, halt) in cars)
            {
                // Has no effect while the car is on a lane that is not a turn, or on a turn
                // already struck off.
                untried.Remove(car.Route!);
                // Overwriting the value of an existing key leaves the running enumeration valid;
                // adding or renaming a key here would break it. The assertion below still sees the
                // halt from before this frame.
                cars[car] = car.Speed < 0.5f ? halt + Frame : 0;
                var aside = MathF.Abs(car.GetSegmentRemainDistance().X);
                Assert.True(halt < LongestHalt && aside < Astray,
                    $"{time:0} s: {car.ComponentsRoot.Object} at {car.Place:0}, {aside:0.0} m off its lane, halted for {halt:0} s.");
            }
        }
        Assert.Empty(untried);
    }

    [Fact]
    public void The_hero_takes_a_car_that_waits_there_for_a_drive()
    {
        SceneLoader.Load(SceneNames.TestRoads);
        Run(0.5f);
        var hero = World.FindByTag(Tags.Player)!.Transform;
        var car = World.FindAll<VehicleComponents>().First(static car => car.type == VehicleType.Car && !car.Driver.Exists());
        hero.Position = car.handleTrigger!.Position;
        Run(1.5f);
        Hands.Tap(Key.E);
        RunUntil(() => car.Driver == hero);
        Hands.Hold(Key.W);
        RunUntil(() => car.Speed > 10);
    }

    [Fact]
    public void Nothing_of_the_builder_stays_in_the_scene()
    {
        SceneLoader.Load(SceneNames.TestRoads);
        Assert.NotEmpty(World.FindAll<Road>());
        Assert.DoesNotContain(World.FindAll<Component>(),
            static part => part is SplineTraffic or SplineRoad or SplineCrossRoad or CenterPoint or Spline);
    }
}
