using App.Spawn;
using App.Traffic;

namespace Game.Tests.Traffic;

/// <summary>A car stands across the lane of the real city, close before others, whose drivers can neither swing out nor go back.</summary>
public sealed class HemmedInTests : GameTest
{
    /// <summary>Metres along the lane, from one bumper to the next, and behind the obstacle to where a car is past it.</summary>
    const float Obstacle = 40, Gap = 0.8f, Past = 5;

    /// <summary>Metres from the obstacle at which somebody comes the other way.</summary>
    const float Oncoming = 30;

    [Theory]
    [InlineData("hatchback", "policeCar")]
    [InlineData("ambulance", "van")]
    public void They_turn_to_and_fro_until_they_are_out_and_whoever_comes_towards_them_waits(string first, string second)
    {
        LoadQuietCity();
        var lane = World.FindAll<TrafficRoute>().Where(static lane => lane.road!.Length > 75)
            .MinBy(static lane => Vector3.Distance(lane.GetPosition(Obstacle).Position, new(400, 0, 488)))!;
        var spawner = World.Find<VehicleSpawner>()!;
        var (place, heading) = (lane.GetPosition(Obstacle).Position, Maths.LookRotation(lane.EndPosition - lane.BeginPosition));
        var left = spawner.SpawnVehicle(place, Resources.Load<SceneObject>("Vehicles/saloon"))!;
        left.Transform.Rotation = heading * Maths.Euler(0, 90);
        var before = Obstacle - 1;
        SceneObject[] cars = [Drive(first), Drive(second)];
        var opposite = Maths.Euler(0, 180) * heading;
        var other = spawner.SpawnAIVehicle(Resources.Load<SceneObject>("Vehicles/bus")!,
            place + Vector3.Transform(new(-5, 0, Oncoming), heading), opposite)!;

        // Far from the hero they would be taken away.
        foreach (var car in (SceneObject[])[left, other, .. cars])
            car.BelongsToTraffic = false;

        // Who is past may turn round and come back.
        HashSet<SceneObject> isPast = [];
        RunUntil(() =>
        {
            foreach (var car in (SceneObject[])[other, .. cars])
                if (Along(car) * (car == other ? -1 : 1) > Past)
                    isPast.Add(car);
            return isPast.Count > cars.Length;
        });
        Assert.InRange(Vector3.Distance(left.Transform.Position, place), 0, 0.3f);

        SceneObject Drive(string kind)
        {
            var car = spawner.SpawnAIVehicle(Resources.Load<SceneObject>($"Vehicles/{kind}")!,
                lane.GetPosition(before - 3).Position, heading)!;
            var seeker = car.FindBelow<RoadSeeker>()!;
            // Bumper to bumper.
            car.Transform.Position += Vector3.Transform(Vector3.UnitZ, heading) * (before - Gap - (Along(seeker.Place) + Obstacle));
            before = Along(seeker.Place) + Obstacle - seeker.length;
            return car;
        }

        float Along(object of) =>
            Vector3.Dot((of is SceneObject car ? car.Transform.Position : (Vector3)of) - place, Vector3.Transform(Vector3.UnitZ, heading));
    }
}
