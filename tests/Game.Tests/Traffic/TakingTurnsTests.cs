using App.Spawn;
using App.Traffic;
using Bots;

namespace Game.Tests.Traffic;

/// <summary>Somebody has left a car in a lane of the real city, where many come along on both sides.</summary>
public sealed class TakingTurnsTests : GameTest
{
    /// <summary>Metres along the lane, and behind the obstacle to where a car is past it.</summary>
    const float Obstacle = 43, Past = 6;

    /// <summary>Metres before the obstacle at which they come along in its lane, and in the other one.</summary>
    static readonly float[] behind = [11, 20, 29, 38], towards = [20, 30];

    /// <summary>Seconds until all are past: nobody waits for those who come after him.</summary>
    const float Longest = 60;

    [Fact]
    public void Nobody_waits_in_vain_and_nobody_meets_another_beside_it()
    {
        LoadQuietCity();
        var lane = World.FindAll<TrafficRoute>().Where(static lane => lane.road!.Length > 75)
            .MinBy(static lane => Vector3.Distance(lane.GetPosition(Obstacle).Position, new(400, 0, 488)))!;
        var opposite = World.FindAll<TrafficRoute>().First(other => other.road == lane.road && other != lane);
        var spawner = World.Find<VehicleSpawner>()!;
        var heading = Maths.LookRotation(lane.EndPosition - lane.BeginPosition);
        var place = lane.GetPosition(Obstacle).Position;
        var left = spawner.SpawnVehicle(place, Resources.Load<SceneObject>("Vehicles/saloon"))!;
        left.Transform.Rotation = heading * Maths.Euler(0, 40);
        var beside = lane.road!.Length - Obstacle;
        SceneObject[] cars =
        [
            .. behind.Select((distance, i) => Drive(i % 2 == 0 ? "hatchback" : "bus", lane, Obstacle - distance, heading)),
            .. towards.Select(distance => Drive("taxi", opposite, beside - distance, heading * Maths.Euler(0, 180))),
        ];
        left.BelongsToTraffic = false;
        var bumps = Array.ConvertAll(cars, Bumps.Of);

        var past = new HashSet<SceneObject>();
        for (var time = 0f; past.Count < cars.Length; time += Time.PhysicsStep)
        {
            Assert.True(time < Longest, $"Only {past.Count} are past.");
            Loop.Frame(Time.PhysicsStep);
            foreach (var car in cars)
                if (Vector3.Dot(car.Transform.Position - place, car.Transform.Forward) > Past)
                    past.Add(car);
        }
        Assert.All(bumps, static one => Assert.False(one.Other.Exists(), $"Touched {one}."));

        SceneObject Drive(string kind, TrafficRoute on, float along, Quaternion course)
        {
            var car = spawner.SpawnAIVehicle(Resources.Load<SceneObject>($"Vehicles/{kind}")!, on.GetPosition(along).Position, course)!;
            // Far from the hero it would be taken away.
            car.BelongsToTraffic = false;
            return car;
        }
    }
}
