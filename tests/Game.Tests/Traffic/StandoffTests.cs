using App.Spawn;
using App.Traffic;

namespace Game.Tests.Traffic;

/// <summary>Somebody stands in the road, or walks up and down there, whoever comes.</summary>
public sealed class StandoffTests : GameTest
{
    /// <summary>Metres from the stop line at which a vehicle sets out.</summary>
    const float RunUp = 34;

    /// <summary>Seconds until all have got past him.</summary>
    const float Longest = 55;

    /// <summary>What comes, to which stop line, how far behind or before that somebody stands, and how
    /// far he walks along the lane and across.</summary>
    static readonly (string Kind, Vector3 StopLine, float Behind, float Along, float Across)[] cases =
    [
        ("bus", new(672, 0, 492), 4, 0, 0), ("saloon", new(440, 0, 498), 2.5f, 0, 0), ("bus", new(300, 0, 500), -9, 0, 0),
        ("van", new(500, 0, 300), -9, 0, 0), ("fireTruck", new(800, 0, 500), 1.5f, 2, 0), ("saloon", new(550, 0, 830), -1, 2, 0),
        ("bus", new(400, 0, 600), 3, 0, 2), ("saloon", new(600, 0, 400), -9, 0, 2),
    ];

    [Fact]
    public void Every_vehicle_gets_past_him_before_long()
    {
        LoadQuietCity();
        List<TrafficRoute> lanes =
            [.. World.FindAll<TrafficRoute>().Where(static lane => lane.road!.Length > RunUp + 15 && lane.NextRouteCount > 1)];
        var drives = Array.ConvertAll(cases, one =>
        {
            var lane = lanes.MinBy(lane => Vector3.Distance(lane.EndPosition, one.StopLine))!;
            lanes.RemoveAll(other => other.road == lane.road);
            return new Drive(one.Kind, lane, one.Behind, new(one.Across, 0, one.Along));
        });
        for (var time = 0f; time < Longest && !Array.TrueForAll(drives, static drive => drive.IsPast); time += Time.PhysicsStep)
        {
            foreach (var drive in drives)
                drive.Go();
            Loop.Frame(Time.PhysicsStep);
        }
        Assert.Equal("", string.Join("; ", drives.Where(static drive => !drive.IsPast).Select(static drive => drive.ToString())));
    }

    sealed class Drive
    {
        /// <summary>Metres behind him.</summary>
        const float Past = 8;

        /// <summary>Seconds to and fro.</summary>
        const float Period = 7;

        readonly SceneObject car, person;
        readonly Vector3 place, walk;

        public Drive(string kind, TrafficRoute lane, float behind, Vector3 walk)
        {
            var (start, end) = (lane.GetPosition(lane.road!.Length - RunUp).Position, lane.EndPosition);
            var ahead = Vector3.Normalize(end - lane.GetPosition(lane.road.Length - 1).Position);
            place = end + ahead * behind;
            this.walk = Vector3.Transform(walk, Maths.LookRotation(ahead));
            car = World.Find<VehicleSpawner>()!.SpawnAIVehicle(Resources.Load<SceneObject>($"Vehicles/{kind}")!, start,
                Maths.LookRotation(ahead))!;
            // Far from the hero it would be taken away.
            car.BelongsToTraffic = false;
            person = World.Place(new("Somebody")
            {
                Tag = Tags.Enemy, Layer = Layers.Enemy, Transform = { LocalPosition = place },
                Components =
                {
                    new Body { isKinematic = true }, new CapsuleCollider { center = new(0, 0.9f, 0), height = 1.8f, radius = 0.3f }
                },
            });
        }

        public bool IsPast { get; private set; }

        /// <summary>Called before every frame.</summary>
        public void Go()
        {
            person.Transform.Position = place + walk * MathF.Sin(Time.Now * MathF.Tau / Period);
            var nose = car.FindBelow<RoadSeeker>(includeInactive: true)!.Place;
            IsPast |= Vector3.Dot(nose - place, car.Transform.Forward) > 0 && Vector3.Distance(car.Transform.Position, place) > Past;
        }

        public override string ToString() =>
            $"{car.Name} at {car.Transform.Position:0.0}, somebody at {place:0.0}, {car.FindBelow<AIVehicleModesHandler>()!.Mode}";
    }
}
