using App.Spawn;
using App.Traffic;

namespace Game.Tests.Traffic;

/// <summary>Somebody has left a car in the lane, and another comes along at full speed: each kind in a street of its own.</summary>
public sealed class HaltTests : GameTest
{
    /// <summary>Metres along the lane.</summary>
    const float Start = 6, Obstacle = 66;

    static readonly string[] kinds = ["saloon", "policeCar", "van", "ambulance", "pickup", "garbageTruck", "fireTruck", "bus"];

    [Fact]
    public void Every_kind_of_vehicle_stops_in_time()
    {
        LoadQuietCity();
        var streets = World.FindAll<TrafficRoute>().Where(static lane => lane.road!.Length > Obstacle + 8).DistinctBy(static lane => lane.road);
        var arrivals = kinds.Zip(streets, static (kind, lane) => new Arrival(kind, lane)).ToArray();
        Assert.Equal(kinds.Length, arrivals.Length);
        RunUntil(() => arrivals.Count(static car => car.HasStopped()) == arrivals.Length);
        Assert.Equal("", string.Join("; ", arrivals.Select(static car => car.Fault()).Where(static fault => fault != "")));
    }

    sealed class Arrival
    {
        /// <summary>Metres a second at which it counts as fast, and as standing.</summary>
        const float Fast = 8, Standing = 0.3f;

        readonly string kind;
        readonly Body car, left;
        float push;
        bool wasFast, hasStopped;

        public Arrival(string kind, TrafficRoute lane)
        {
            this.kind = kind;
            var (start, place) = (lane.GetPosition(Start).Position, lane.GetPosition(Obstacle).Position);
            var heading = Maths.LookRotation(place - start);
            var spawner = World.Find<VehicleSpawner>()!;
            car = spawner.SpawnAIVehicle(Resources.Load<SceneObject>($"Vehicles/{kind}")!, start, heading)!.Find<Body>()!;
            left = spawner.SpawnVehicle(place, Resources.Load<SceneObject>("Vehicles/saloon"))!.Find<Body>()!;
            left.Transform.Rotation = heading;
            // Far from the hero they would be taken away.
            car.Find<DestroyGameObject>()!.Enabled = left.Find<DestroyGameObject>()!.Enabled = false;
        }

        /// <summary>Called after every frame.</summary>
        public bool HasStopped()
        {
            var speed = car.Velocity.Length();
            wasFast |= speed > Fast;
            if (wasFast && !hasStopped)
                push = MathF.Max(push, (left.Velocity with { Y = 0 }).Length());
            return hasStopped |= wasFast && speed < Standing;
        }

        public string Fault() => push < 0.1f ? "" : $"{kind} pushes it away at {push:0.0} m/s";
    }
}
