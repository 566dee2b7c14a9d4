/*
 * Sends one kind of vehicle around many corners of the same city at once and collects what each of
 * them did wrong. Corners picks the turns, one for each pair of street kinds, and a Drive spawns
 * its car in its constructor. The test then polls Go after the spawning is over, and Go both takes
 * the samples and tells when a car is around. Faults reads what Go has gathered, so it only makes
 * sense once all cars are done.
 */
using App.Spawn;
using App.Traffic;

namespace Game.Tests.Traffic;

/// <summary>A car is sent around a corner between each two kinds of streets that the city has.</summary>
public sealed class CornerTests : GameTest
{
    /// <summary>Metres before the stop line at which it sets out, and behind the crossing where it is done.</summary>
    const float RunUp = 32, Beyond = 14;

    /// <summary>Seconds that others have to see it coming.</summary>
    const float Warning = 1.5f;

    [Theory]
    [InlineData("saloon", true)]
    [InlineData("bus", false)]
    [InlineData("bus", true)]
    [InlineData("fireTruck", true)]
    [InlineData("ambulance", true)]
    public void It_touches_no_kerb_and_shows_in_time_where_it_goes(string kind, bool turnsRight)
    {
        LoadQuietCity();
        var cars = Corners(turnsRight).Select(corner => new Drive(kind, corner, turnsRight)).ToArray();
        Assert.True(cars.Length >= 4, $"The city has only {cars.Length} kinds of corners.");
        // Count calls Go on every car at each poll; All would stop at the first unfinished one and
        // leave the rest without samples.
        RunUntil(() => cars.Count(static car => car.Go()) == cars.Length);
        Assert.Equal("", string.Join("; ", cars.SelectMany(static car => car.Faults())));
    }

    static IEnumerable<TrafficRoute> Corners(bool toTheRight)
    {
        // A kind of corner is the pair of street left and street entered. Adding to this set is
        // the last condition below, so a turn that fails on length, direction or distance doesn't
        // use up its pair.
        HashSet<((float, float), (float, float))> kinds = [];
        // So far apart that the cars, which set out together, don't meet.
        List<Vector3> places = [];
        // The Y of the cross product is the sine of the turn: 1 for a square right turn, -1 for a
        // left one, 0 straight on. Multiplied by the wanted side, above 0.5 it means more than 30
        // degrees that way.
        foreach (var turn in World.FindAll<TrafficRoute>())
            if (turn.beginConnector.Exists() && turn.beginConnector.motherRoute.OrNull() is { } from
                && turn.GetNextRoute(0).OrNull() is { } to && from != turn && from.NextRouteCount > 1
                && from.road!.Length > RunUp * 2 && to.road!.Length > RunUp
                && Vector3.Cross(turn.BeginSegment!.Transform.Forward, turn.EndSegment!.Transform.Forward).Y * (toTheRight ? 1 : -1) > 0.5f
                && places.TrueForAll(place => Vector3.Distance(place, turn.BeginPosition) > 90)
                && kinds.Add((Kind(from), Kind(to))))
            {
                places.Add(turn.BeginPosition);
                yield return turn;
            }
    }

    /// <summary>
    /// The absolute offset makes lanes equally far to either side of the middle count as the same
    /// kind.
    /// </summary>
    static (float, float) Kind(TrafficRoute street) => (MathF.Abs(street.offset), street.BeginSegment!.maxSpeed);

    sealed class Drive
    {
        readonly TrafficRoute turn;
        readonly SceneObject car;
        readonly RoadSeeker seeker;
        readonly Renderer[] shown, others;
        readonly Vector3 half;
        /// <summary>
        /// A time of 0 means that it hasn't happened yet; kerb adds up seconds.
        /// </summary>
        float signalledAt, turnedAt, kerb;
        bool isWrong, isDone;

        public Drive(string kind, TrafficRoute turn, bool turnsRight)
        {
            this.turn = turn;
            var from = turn.beginConnector!.motherRoute!;
            var (place, heading) = (from.GetPosition(from.road!.Length - RunUp).Position, turn.BeginSegment!.Transform.Forward);
            car = World.Find<VehicleSpawner>()!.SpawnAIVehicle(Resources.Load<SceneObject>($"Vehicles/{kind}")!, place,
                Maths.LookRotation(heading))!;
            // Far from the hero it would be taken away.
            car.BelongsToTraffic = false;
            seeker = car.FindBelow<RoadSeeker>()!;
            seeker.Destination = turn.GetNextRoute(0)!.GetPosition(RunUp).Position;
            var lights = car.Find<VehicleLights>()!;
            (shown, others) = turnsRight
                ? (lights.rightIndicators, lights.leftIndicators) : (lights.leftIndicators, lights.rightIndicators);
            // Half sizes of a flat box a little smaller than the car: 2 m by 5 m gives a box of
            // 1.8 m by 4 m, 4 cm thick.
            half = new(seeker.width * 0.45f, 0.02f, seeker.length * 0.4f);
        }

        /// <summary>Answers whether it has come around.</summary>
        public bool Go()
        {
            if (isDone)
                return true;
            if (signalledAt == 0 && shown.Any(static lamp => lamp.Enabled))
                signalledAt = Time.Now;
            isWrong |= others.Any(static lamp => lamp.Enabled);
            if (turnedAt == 0 && seeker.Route == turn)
                turnedAt = Time.Now;
            // Place is taken as the nose, so the middle is half a length behind it. At height 0.12
            // the box reaches from 0.10 to 0.14 m and misses ground lower than that.
            var middle = seeker.Place - car.Transform.Forward * seeker.length / 2;
            if (PhysicsQuery.OverlapBox(middle with { Y = 0.12f }, half, car.Transform.Rotation, new Collider[1],
                Layers.Mask(Layers.Ground), Triggers.Ignore) > 0)
                kerb += Time.PhysicsStep;
            return isDone = seeker.Route == turn.GetNextRoute(0) && seeker.GetSeekPosition() > Beyond;
        }

        public IEnumerable<string> Faults()
        {
            var corner = $"From {turn.beginConnector!.motherRoute!.road!.Object.Name} to {turn.GetNextRoute(0)!.road!.Object.Name}: ";
            if (kerb > 0)
                yield return corner + $"{kerb:0.0} s on the kerb";
            // With a turn at 4.2 s, a signal at 2.5 s is early enough and one at 3.0 s is not, as
            // the limit is 2.7 s. A car never seen on the turn keeps turnedAt at 0 and is reported
            // too.
            if (signalledAt == 0 || signalledAt > turnedAt - Warning)
                yield return corner + $"turns at {turnedAt:0.0}, signals at {signalledAt:0.0}";
            if (isWrong)
                yield return corner + "signals the other way";
            if (shown.Any(static lamp => lamp.Enabled))
                yield return corner + "signals behind the crossing";
        }
    }
}
