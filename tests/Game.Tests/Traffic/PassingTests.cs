using App.Spawn;
using App.Traffic;

namespace Game.Tests.Traffic;

/// <summary>Somebody has left a car in a lane of the real city, and three others come along behind it.</summary>
public sealed class PassingTests : GameTest
{
    /// <summary>All at once, each in a street of its own.</summary>
    [Fact]
    public void Every_line_passes_it_one_after_the_other_and_touches_neither_it_nor_a_kerb()
    {
        LoadQuietCity();
        PassingLine[] lines =
        [
            new("hatchback", new(300, 0, 300)),
            new("hatchback", new(300, 0, 500), aside: -0.6f, askew: -10),
            new("hatchback", new(500, 0, 500), askew: 90),
            new("hatchback", new(661, 0, 730), aside: 0.3f, askew: 10, isNarrow: true),
            new("bus", new(550, 0, 830)),
            new("fireTruck", new(800, 0, 500), aside: 0.3f, askew: 10),
        ];
        Run(1);
        foreach (var line in lines)
            line.Begin();
        for (var time = 0f; !Array.TrueForAll(lines, static line => line.IsOver); time += Time.PhysicsStep)
        {
            Loop.Frame(Time.PhysicsStep);
            foreach (var line in lines)
                line.Look(time);
        }
    }

    /// <summary>In four streets at once. A wreck lies there for 45 seconds at least.</summary>
    [Fact]
    public void A_burnt_wreck_is_passed_like_a_car_that_was_left()
    {
        LoadQuietCity();
        var lanes = World.FindAll<TrafficRoute>().Where(static lane => lane.road!.Length > 72).ToArray();
        var cars = Array.ConvertAll([new(300, 0, 300), new(500, 0, 500), new(550, 0, 830), new(800, 0, 500)], (Vector3 near) =>
        {
            var lane = lanes.MinBy(lane => Vector3.Distance(lane.GetPosition(42).Position, near))!;
            var (place, segment) = lane.GetPosition(42);
            var heading = Maths.LookRotation(lane.GetHeading(segment));
            var saloon = Resources.Load<SceneObject>("Vehicles/saloon")!;
            saloon.Instantiate(place, heading).Find<Health>()!.Kill(DamageTypes.Internal, null);
            var car = World.Find<VehicleSpawner>()!.SpawnAIVehicle(saloon, lane.GetPosition(10).Position, heading)!;
            // Far from the hero it would be taken away.
            car.BelongsToTraffic = false;
            return (Car: car, Wreck: place, Way: lane.GetHeading(segment));
        });
        Run(35);
        Assert.DoesNotContain(cars, static one => Vector3.Dot(one.Car.Transform.Position - one.Wreck, one.Way) < 5);
    }
}
