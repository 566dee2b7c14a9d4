/*
 * Lets pairs of vehicles meet at several crossings of one city and checks that they neither touch
 * nor wait for ever. Each test takes turns from Turns, looks for a second turn that conflicts with
 * it, and makes a Crosser for both. PlayOut then advances the frames until all are through or the
 * time is up, and joins their faults. A Bumps component on each car records collisions meanwhile.
 */
using App.Spawn;
using App.Traffic;

namespace Game.Tests.Traffic;

/// <summary>Two arrive at a crossing of the real city at the same time, at several crossings at once.</summary>
public sealed class CrossingTests : GameTest
{
    /// <summary>Metres before the stop line, and behind the crossing where one has come through.</summary>
    const float RunUp = 32, Beyond = 8;

    /// <summary>Seconds until all are through.</summary>
    const float Longest = 60;

    public CrossingTests() => LoadQuietCity();

    [Fact]
    public void Two_buses_that_turn_left_towards_each_other_take_turns()
    {
        // Both turn left by more than 30 degrees, and a dot product under -0.9 means that they
        // come from nearly opposite directions. ToArray matters: a Crosser spawns its car when
        // constructed, so running the query twice would spawn them twice.
        var cars = Turns(static turn => Side(turn) < -0.5f).SelectMany(static turn => turn.mustBeEmptyRoutes
            .Where(other => Side(other) < -0.5f && Vector3.Dot(Heading(turn), Heading(other)) < -0.9f)
            .SelectMany(other => (Crosser[])[new("bus", turn), new("bus", other)])).ToArray();
        PlayOut(cars);
    }

    [Fact]
    public void A_bus_does_not_swing_out_into_one_that_comes_out_of_the_street_it_turns_into()
    {
        // The partner starts on another lane of the road that the first bus turns into, and turns
        // left into the road that the first one comes from. So the two swap roads.
        var cars = Turns(static turn => Side(turn) > 0.5f).SelectMany(static turn => turn.GetNextRoute(0)!.road!.routes
            .Where(lane => lane != turn.GetNextRoute(0)).SelectMany(Out)
            .Where(other => Side(other) < -0.5f && other.GetNextRoute(0)!.road == From(turn).road)
            .SelectMany(other => (Crosser[])[new("bus", turn), new("bus", other)])).ToArray();
        PlayOut(cars);
    }

    /// <summary>On no lane, it has no right of way that others could see.</summary>
    [Fact]
    public void Nobody_drives_into_an_ambulance_that_hurries_straight_to_a_patient()
    {
        // Both go nearly straight on, and a dot product close to 0 makes their ways cross at a
        // right angle. Take(1) leaves one bus for each ambulance.
        var cars = Turns(static turn => MathF.Abs(Side(turn)) < 0.5f).SelectMany(static turn => turn.mustBeEmptyRoutes
            .Where(other => MathF.Abs(Side(other)) < 0.5f && MathF.Abs(Vector3.Dot(Heading(turn), Heading(other))) < 0.1f).Take(1)
            .SelectMany(other => (Crosser[])[new("ambulance", turn, isOnLanes: false), new("bus", other)])).ToArray();
        PlayOut(cars);
    }

    static void PlayOut(Crosser[] cars)
    {
        // Without enough pairs, here four, the test would pass with nothing tried.
        Assert.True(cars.Length >= 8, $"Only {cars.Length} cars find a crossing.");
        for (var time = 0f; cars.Count(static car => car.IsThrough()) < cars.Length && time < Longest; time += Time.PhysicsStep)
            Loop.Frame(Time.PhysicsStep);
        var faults = string.Join("; ", cars.Select(static car => car.Fault()).Where(static fault => fault != ""));
        Assert.True(faults == "", faults);
    }

    /// <summary>At crossings that are far enough from each other, with streets long enough.</summary>
    static IEnumerable<TrafficRoute> Turns(Predicate<TrafficRoute> isWanted)
    {
        // Only a turn that is wanted and long enough claims its surroundings of 60 m. The streets
        // of the conflicting turns must exceed 64 m, twice the run-up.
        List<Vector3> places = [];
        foreach (var turn in World.FindAll<TrafficRoute>())
            if (turn.mustBeEmptyRoutes.Length > 0 && From(turn).NextRouteCount == 3
                && turn.mustBeEmptyRoutes.All(static other => From(other).road!.Length > RunUp * 2)
                && isWanted(turn) && places.TrueForAll(place => Vector3.Distance(place, turn.BeginPosition) > 60))
            {
                places.Add(turn.BeginPosition);
                yield return turn;
            }
    }

    static IEnumerable<TrafficRoute> Out(TrafficRoute lane) => Enumerable.Range(0, lane.NextRouteCount).Select(i => lane.GetNextRoute(i)!);

    static TrafficRoute From(TrafficRoute turn) => turn.beginConnector!.motherRoute!;

    static Vector3 Heading(TrafficRoute turn) => turn.BeginSegment!.Transform.Forward;

    /// <summary>-1 left, 1 right.</summary>
    static float Side(TrafficRoute turn) => Vector3.Cross(Heading(turn), turn.EndSegment!.Transform.Forward).Y;

    sealed class Crosser
    {
        readonly TrafficRoute turn;
        readonly SceneObject car;
        readonly Bumps bumps = new();
        bool isThrough;

        /// <summary>
        /// Spawns the car a run-up before the stop line, with its goal as far behind the crossing.
        /// Off the lanes, it gets a target at that goal before its mode is switched to Target.
        /// </summary>
        public Crosser(string kind, TrafficRoute turn, bool isOnLanes = true)
        {
            this.turn = turn;
            var from = From(turn);
            car = World.Find<VehicleSpawner>()!.SpawnAIVehicle(Resources.Load<SceneObject>($"Vehicles/{kind}")!,
                from.GetPosition(from.road!.Length - RunUp).Position, Maths.LookRotation(Heading(turn)))!;
            // Far from the hero it would be taken away.
            car.BelongsToTraffic = false;
            car.Components.Add(bumps);
            var goal = turn.GetNextRoute(0)!.GetPosition(RunUp).Position;
            car.FindBelow<RoadSeeker>()!.Destination = goal;
            if (isOnLanes)
                return;
            car.FindBelow<TargettingVehicleController>(includeInactive: true)!.SetTarget(World.Place(new("Patient") { Transform =
                { LocalPosition = goal } }).Transform);
            car.FindBelow<AIVehicleModesHandler>()!.SetMode(AIVehicleMode.Target);
        }

        /// <summary>
        /// A collision counts even if the car came through afterwards.
        /// </summary>
        public string Fault() => bumps.Seen != "" ? bumps.Seen : isThrough ? "" : $"{car.Name} still waits at {car.Transform.Position:0}";

        /// <summary>
        /// Measures how far it is past the end of the turn along the exit direction, so being off
        /// to the side adds nothing. Once true it stays true, whatever the car does later.
        /// </summary>
        public bool IsThrough() =>
            isThrough |= Vector3.Dot(car.Transform.Position - turn.EndPosition, turn.EndSegment!.Transform.Forward) > Beyond;
    }

    sealed class Bumps : Component
    {
        public string Seen { get; private set; } = "";

        /// <summary>
        /// Contacts with things that have no body are ignored. A later collision overwrites an
        /// earlier one.
        /// </summary>
        protected override void OnCollisionEnter(Collision collision)
        {
            if (collision.OtherBody.Exists())
                Seen = $"{Pose(Transform)} touches {Pose(collision.OtherBody.Transform)}";
        }

        /// <summary>
        /// The seeker is looked up even when inactive, so that a car driving in another mode can be
        /// described. Whatever is passed must have one, with a route.
        /// </summary>
        static string Pose(Transform car)
        {
            var seeker = car.FindBelow<RoadSeeker>(includeInactive: true)!;
            return $"{Time.Now:0.0} {car.Object.Name} at {car.Position:0.0} heading {car.Forward:0.0}, {seeker.Speed:0.0} m/s, {seeker.GetSeekPosition():0.0} m on {seeker.Route!.road!.Object.Name}";
        }
    }
}
