using App.Spawn;
using App.Traffic;

namespace Game.Tests.Traffic;

/// <summary>Somebody has left a car in the lane, and another comes along at full speed: each kind in a street of its own.</summary>
public sealed class HaltTests : GameTest
{
    /// <summary>Metres along the lane.</summary>
    const float Start = 6, Obstacle = 66;

    /// <summary>Seconds until all have stopped.</summary>
    const float Longest = 30;

    /// <summary>What comes along, what stands there, and whether it is on one of the fast streets.</summary>
    static readonly (string Kind, string Left, bool IsFast)[] cases =
    [
        ("saloon", "saloon", false), ("hatchback", "saloon", true), ("policeCar", "saloon", false), ("motorbike", "saloon", true),
        ("sportsCar", "saloon", true),
        ("van", "saloon", false),
        ("ambulance", "saloon", false), ("pickup", "saloon", false), ("garbageTruck", "saloon", false), ("fireTruck", "bicycle", true),
        ("bus", "saloon", true),
        ("saloon", "gyroboard", false), ("bus", "bicycle", false), ("hatchback", "motorbike", false),
    ];

    [Fact]
    public void Every_kind_of_vehicle_stops_in_time()
    {
        LoadQuietCity();
        var streets = World.FindAll<TrafficRoute>().Where(static lane => lane.road!.Length > Obstacle + 8)
            .DistinctBy(static lane => lane.road).ToLookup(static lane => lane.BeginSegment!.maxSpeed > 12);
        var arrivals = cases.GroupBy(static one => one.IsFast).SelectMany(group => group.Zip(streets[group.Key],
            static (one, lane) => new Arrival(one.Kind, one.Left, lane))).ToArray();
        Assert.Equal(cases.Length, arrivals.Length);
        for (var time = 0f; arrivals.Count(static car => car.HasStopped()) < arrivals.Length && time < Longest; time += Time.PhysicsStep)
            Loop.Frame(Time.PhysicsStep);
        var faults = string.Join("; ", arrivals.Select(static car => car.Fault()).Where(static fault => fault != ""));
        Assert.True(faults == "", faults);
    }

    sealed class Arrival
    {
        /// <summary>Metres a second at which it counts as fast, and as standing.</summary>
        const float Fast = 8, Standing = 0.3f;

        readonly string kind;
        readonly Body car, left;
        float push;
        bool wasFast, hasStopped;

        public Arrival(string kind, string obstacle, TrafficRoute lane)
        {
            this.kind = $"{kind} before {obstacle}";
            var (start, place) = (lane.GetPosition(Start).Position, lane.GetPosition(Obstacle).Position);
            var heading = Maths.LookRotation(place - start);
            var spawner = World.Find<VehicleSpawner>()!;
            car = spawner.SpawnAIVehicle(Resources.Load<SceneObject>($"Vehicles/{kind}")!, start, heading)!.Find<Body>()!;
            car.Velocity = Vector3.Normalize(place - start) * lane.BeginSegment!.maxSpeed;
            left = spawner.SpawnVehicle(place, Resources.Load<SceneObject>($"Vehicles/{obstacle}"))!.Find<Body>()!;
            left.Transform.Rotation = heading;
            // Far from the hero they would be taken away.
            car.Object.BelongsToTraffic = left.Object.BelongsToTraffic = false;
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

        public string Fault() => push > 0.1f ? $"{kind} pushes it away at {push:0.0} m/s" : hasStopped ? "" : $"{kind} hasn't stopped";
    }
}
