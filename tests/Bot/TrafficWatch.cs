/*
 * Checks the driven cars and bikes frame by frame and collects written reports, grouped by kind of
 * fault. Look passes each vehicle whose driver isn't the player to Follow, which keeps one Car
 * record for it in known. Jumps, hard hits and horns are judged in each frame; the rest waits for
 * a close look, at least 0.2 seconds after the last, where Limit and WatchTurns measure how long
 * or how far something has gone on. Vehicles that were not met in a frame are then dropped, and
 * CheckCaps counts those that remain.
 */
using App.Spawn;
using App.Traffic;

namespace Bots;

/// <summary>
/// Follows every car that the city drives, seen or not, and notes what no driver would do: jump, spin, drive through others or over
/// pavements, lie on the roof, wait for nothing, honk without end; and more cars than the quality allows.
/// </summary>
public sealed class TrafficWatch
{
    /// <summary>Seconds between two close looks.</summary>
    const float Interval = 0.2f;

    /// <summary>Metres of one frame that no speed explains.</summary>
    const float Jump = 0.15f;

    /// <summary>Metres a second that a car gains or loses in one frame by driving against something.</summary>
    const float Knock = 2.5f;

    /// <summary>Degrees within a second on the spot, and for every metre driven.</summary>
    const float TurnAtRest = 10, TurnPerMetre = 18;

    /// <summary>Metres a second of a car that stands.</summary>
    const float Standing = 0.3f;

    /// <summary>Metres by which two cars may lie in each other: thin sheet metal gives way.</summary>
    const float Dent = 0.15f;

    /// <summary>Seconds that each may last.</summary>
    const float LongestWait = 60, LongestRest = 12, LongestLean = 6, LongestOnRoof = 3, LongestOnPavement = 0.5f;

    /// <summary>Within a minute.</summary>
    const int MostHonks = 8;

    /// <summary>Looks of which one is told how a car came to where it hit something.</summary>
    const int TrailLength = 12;

    /// <summary>Metres above the street: a kerb and a little more.</summary>
    const float Step = 0.25f;

    /// <summary>
    /// World height of the slab that feels for pavements. With 2 cm up and down it spans 0.10 to
    /// 0.14 m, so a street surface lower than that doesn't count.
    /// </summary>
    const float KerbHeight = 0.12f;

    static readonly int cars = Layers.Mask(Layers.Impact), ground = Layers.Mask(Layers.Ground),
        walls = Layers.Mask(Layers.Default, Layers.Climbable);

    /// <summary>
    /// A vehicle that loses its driver drops out; when it is driven again it gets a new record,
    /// with clocks, honks and trail begun afresh.
    /// </summary>
    readonly Dictionary<SceneObject, Car> known = [];
    readonly SortedDictionary<string, List<string>> faults = [];
    readonly List<SceneObject> found = new(256);
    /// <summary>
    /// Shared by all calls of Touches, which leaves its hit in the first slot until the next call.
    /// </summary>
    readonly Collider[] touched = new Collider[24];
    int frame, looks, driven, moving;
    float nextLook;

    /// <summary>
    /// Sorted by the name of the fault, with the full count but the details of the first ten alone.
    /// </summary>
    public IEnumerable<string> Faults =>
        faults.Select(kind => $"{kind.Value.Count} × {kind.Key}:\n      {string.Join("\n      ", kind.Value.Take(10))}");

    public int Count => faults.Sum(static kind => kind.Value.Count);

    /// <summary>
    /// Both sums grow by car and looks by close look, so 30 driven in 10 looks gives 3.0 cars on
    /// average.
    /// </summary>
    public string Summary => $"{(float)moving / looks:0.0} of {(float)driven / looks:0.0} cars move";

    /// <summary>Called after every frame.</summary>
    public void Look()
    {
        // Counted up first, so a record whose Frame is still 0 has not been through Follow before.
        frame++;
        World.FindAllByTag(Tags.Vehicle, found);
        var isClose = Time.Now >= nextLook;
        if (isClose)
            nextLook = Time.Now + Interval;
        foreach (var thing in found)
            if (thing.TryFind(out VehicleComponents? hub) && hub.Driver.Exists() && hub.Driver.Object.Tag != Tags.Player
                && hub.type is VehicleType.Car or VehicleType.Bike)
                Follow(thing, hub, isClose);
        // Follow has stamped whatever it met with this frame. Removing within the loop is allowed
        // by the Dictionary of modern .NET; adding would throw.
        foreach (var (thing, car) in known)
            if (car.Frame != frame)
                known.Remove(thing);
        // After the clean-up, or cars that are already gone would count towards the caps.
        if (isClose)
            CheckCaps();
    }

    void Follow(SceneObject thing, VehicleComponents hub, bool isClose)
    {
        var place = thing.Transform.Position;
        if (!known.TryGetValue(thing, out var car))
            known[thing] = car = new(thing, hub)
            {
                Place = place, Yaw = thing.Transform.EulerAngles.Y, TurnedAt = Time.Now, MovedAt = Time.Now
            };
        // Zero for a new record, which starts at the present place, so a car that has just got its
        // driver doesn't count as jumping.
        var step = Vector3.Distance(place, car.Place);
        // At 20 m/s and 0.02 s a frame, 0.15 + 20 × 0.02 × 1.5 allows 0.75 m. Place is updated
        // further down, so the report names where the jump began.
        if (step > Jump + car.Body.Velocity.Length() * Time.Delta * 1.5f)
            Report("jumps", car, $"by {step:0.00} m");
        var velocity = car.Body.Velocity;
        // A new record has no earlier velocity to compare with; without the check on Frame a car
        // first met at speed would seem to be hit.
        if (car.Frame > 0 && Vector3.Distance(velocity, car.Velocity) > Knock)
            Report("is hit hard", car,
                $"{car.Velocity:0.0} to {velocity:0.0} by {car.Bumps}; came {car.Trail}, the other {TrailOf(car.Bumps.Other)}");
        (car.Place, car.Frame, car.Velocity) = (place, frame, velocity);
        // Summed in each frame, not just on close looks, so that the way round a bend counts in
        // full for WatchTurns.
        car.Way += step;
        // The left side is read before the assignment on the right, so this compares old with new
        // and is true just in the frame in which the horn starts.
        if (car.IsHonking != (car.IsHonking = hub.carSounds.OrNull()?.horn.OrNull()?.IsPlaying == true) && car.IsHonking)
            WatchHorn(car);
        if (!isClose)
            return;
        var speed = car.Body.Velocity.Length();
        driven++;
        car.Remember();
        moving += speed > Standing ? 1 : 0;
        WatchTurns(car, hub);
        var climbs = place.Y > Step;
        if (climbs && !car.Climbs)
            Report("climbs something", car, $"{place.Y:0.00} m high, after {car.Bumps}; came {car.Trail}");
        car.Climbs = climbs;
        // Below 0.5 the car leans by more than 60 degrees.
        Limit(ref car.OnRoof, thing.Transform.Up.Y < 0.5f, LongestOnRoof, "lies on its side or roof", car);
        // Box reads the seeker, so nothing below may run without one. Bikes are spared the checks
        // that follow.
        if (hub.type == VehicleType.Bike || !car.Seeker.Exists())
            return;
        if (speed > Standing)
            car.MovedAt = Time.Now;
        // Setting the clock back lets a car that goes on standing be reported again after another
        // minute.
        if (Time.Now - car.MovedAt > LongestWait)
        {
            Report("stands in a knot", car);
            car.MovedAt = Time.Now;
        }
        var (middle, half) = car.Box;
        // Narrower and shorter than the car, so that a corner or bumper above the pavement is not
        // yet a fault.
        Limit(ref car.OnPavement, Touches(middle with { Y = KerbHeight }, half with { X = half.X * 0.85f, Y = 0.02f, Z = half.Z * 0.75f },
            thing, ground, static _ => true),
            LongestOnPavement, "drives over a kerb", car);
        // A single close look at which one of these conditions fails starts the 12 seconds anew.
        Limit(ref car.Idle,
            speed < Standing && car.Modes.Mode == AIVehicleMode.Common && !car.Feeler.Hit() && car.Seeker.GetNextTresholdSpeed(20) > 0,
            LongestRest, "waits for nothing", car);
        // Reaches 10 cm beyond the car on all four sides, but is flattened to 0.2 m up and down
        // from the middle.
        Limit(ref car.Leaning, speed < Standing && Touches(middle, half + new Vector3(0.1f, -0.3f, 0.1f), thing, walls, static _ => true),
            LongestLean, "stands against something", car);
        // Shrunk by Dent on each side, so bodies that overlap by less don't touch here.
        var isInside = Touches(middle, half - new Vector3(Dent, 0.3f, Dent), thing, cars, static other =>
            other.TryFindAbove(out VehicleComponents? hub) && hub.type is VehicleType.Car or VehicleType.Bike);
        // Told on entering, not while it lasts. The other car is read from the slot that the call
        // just above has filled.
        if (isInside && !car.IsInside)
            Report("drives into another", car,
                $"{touched[0].Object.Root.Name}; came {car.Trail}, the other {TrailOf(touched[0].Object.Root)}");
        car.IsInside = isInside;
    }

    /// <summary>
    /// Empty for something that is gone or isn't followed, such as a car without a driver.
    /// </summary>
    string TrailOf(SceneObject? thing) => thing.Exists() && known.TryGetValue(thing, out var car) ? car.Trail : "";

    /// <summary>
    /// Stops at the first collider that is no part of the car itself and that the predicate
    /// accepts, and moves it to the front of touched for the caller.
    /// </summary>
    bool Touches(Vector3 center, Vector3 half, SceneObject self, int mask, Predicate<Collider> counts)
    {
        var count = PhysicsQuery.OverlapBox(center, half, self.Transform.Rotation, touched, mask, Triggers.Ignore);
        for (var i = 0; i < count; i++)
            if (!touched[i].Object.IsBelow(self) && counts(touched[i]))
            {
                touched[0] = touched[i];
                return true;
            }
        return false;
    }

    /// <summary>Something that may be so for a moment.</summary>
    void Limit(ref float since, bool isSo, float longest, string fault, Car car)
    {
        // The field holds three states: 0 for not so, a time for so since then, -1 for already
        // reported. A car on its roof from 100 s is told once after 103 s, and again only if it
        // has been upright in between.
        if (!isSo)
            since = 0;
        else if (since == 0)
            since = Time.Now;
        else if (since > 0 && Time.Now - since > longest)
        {
            Report(fault, car);
            since = -1;
        }
    }

    /// <summary>
    /// Compares the headings at both ends of a stretch of at least a second. Over 2 m a car may
    /// turn 10 + 2 × 18 = 46 degrees.
    /// </summary>
    void WatchTurns(Car car, VehicleComponents hub)
    {
        if (Time.Now - car.TurnedAt < 1)
            return;
        var yaw = car.Thing.Transform.EulerAngles.Y;
        var turn = MathF.Abs(Maths.DeltaAngle(car.Yaw, yaw));
        if (turn > TurnAtRest + car.Way * TurnPerMetre && hub.type != VehicleType.Bike)
            Report("turns on the spot", car, $"{turn:0}° over {car.Way:0.0} m");
        (car.Yaw, car.Way, car.TurnedAt) = (yaw, 0, Time.Now);
    }

    /// <summary>
    /// Runs once for each start of the horn. The minute begins with the first honk after the last
    /// one ran out, and the equality reports the ninth honk but not the tenth.
    /// </summary>
    void WatchHorn(Car car)
    {
        if (Time.Now - car.HonksSince > 60)
            (car.HonksSince, car.Honks) = (Time.Now, 0);
        if (++car.Honks == MostHonks + 1)
            Report("honks without end", car);
    }

    /// <summary>
    /// Bikes count towards both limits. While there are too many, each close look adds a report,
    /// hung on whichever car comes first.
    /// </summary>
    void CheckCaps()
    {
        looks++;
        var scheme = ServiceLocator.Get<QualitySchemeManager>()!.GetScheme().vehicleSpawn;
        var bikes = known.Keys.Count(static car => car.Find<MotorbikeControl>().Exists());
        if (known.Count > scheme.maxVehicleCount1)
            Report($"more cars than {scheme.maxVehicleCount1}", known.Values.First(), $"{known.Count}");
        if (bikes > scheme.maxBikeCount)
            Report($"more motorbikes than {scheme.maxBikeCount}", known.Values.First(), $"{bikes}");
    }

    void Report(string fault, Car car, string more = "")
    {
        if (!faults.TryGetValue(fault, out var seen))
            faults[fault] = seen = [];
        var player = ServiceLocator.GetPlayerModel().Transform!.Position;
        seen.Add($"{Time.Now,5:0} s {car.Thing.Name} at {car.Place:0.0}, {Vector3.Distance(player, car.Place):0} m off, {car.Body.Velocity.Length():0.0} m/s {more} {car.State()}");
    }

    /// <summary>
    /// Components are looked up once, when the record is made, inactive ones included, so a part
    /// that is switched off at that moment is still found.
    /// </summary>
    sealed class Car(SceneObject thing, VehicleComponents hub)
    {
        public readonly SceneObject Thing = thing;
        public readonly Body Body = thing.Find<Body>()!;
        public readonly Bumps Bumps = Bumps.Of(thing);
        public readonly RoadSeeker Seeker = thing.FindBelow<RoadSeeker>(includeInactive: true)!;
        public readonly AIVehicleModesHandler Modes = thing.FindBelow<AIVehicleModesHandler>(includeInactive: true)!;
        public readonly AICarBoxSensor Feeler = thing.FindBelow<AICarBoxSensor>(includeInactive: true)!;
        readonly Queue<string> trail = [];
        readonly VehiclesManager others = ServiceLocator.Get<VehiclesManager>()!;
        public Vector3 Place, Velocity;
        public float Yaw, Way, TurnedAt, MovedAt, OnRoof, OnPavement, Idle, Leaning, HonksSince;
        public int Frame, Honks;
        public bool IsHonking, IsInside, Climbs;

        /// <summary>
        /// The reference point is taken as the front end: the middle lies half a length behind it
        /// and 1 m up, and the box reaches 0.5 m above and below that.
        /// </summary>
        public (Vector3 Middle, Vector3 Half) Box =>
            (Seeker.referencePoint!.Position - Thing.Transform.Forward * Seeker.length / 2 + Vector3.UnitY,
                new(Seeker.width / 2, 0.5f, Seeker.length / 2));

        /// <summary>Its way in the last seconds.</summary>
        public string Trail => string.Join(" ", trail);

        /// <summary>
        /// Needs Place and Velocity of this frame, so Follow sets them first. Twelve entries at 0.2
        /// s cover about the last 2.4 seconds.
        /// </summary>
        public void Remember()
        {
            if (trail.Count == TrailLength)
                trail.Dequeue();
            trail.Enqueue(
                $"({Place.X:0.0} {Place.Z:0.0} {Velocity.Length():0.0}{(Modes.Exists() && Modes.Mode != AIVehicleMode.Common ? " " + Modes.Mode : "")})");
        }

        /// <summary>Who keeps it from going on.</summary>
        string Crossing() => Seeker.NextRoute.OrNull() is not { mustBeEmptyRoutes.Length: > 0 } next ? "" :
            $" ({next.mustBeEmptyRoutes.Sum(static route => route.VehicleCount)} in the crossing, {next.noWaiterRoutes.Sum(static route => route.WaiterCount)} go first, "
                + $"astray {others.IsAnyAstray(next, Seeker)}, room {others.HasRoom(next.GetNextRoute(0)!, Seeker.length)})";

        /// <summary>What it does and waits for, as far as one can tell.</summary>
        public string State()
        {
            if (!Seeker.Exists() || !Feeler.Exists())
                return "";
            // The box starts at the sensor's origin and reaches one local unit ahead, hence the
            // centre at 0.5 and half the scale.
            var box = Feeler.Transform;
            // A buffer of its own, so that writing a report leaves the hit in touched alone.
            var before = new Collider[16];
            var count = PhysicsQuery.OverlapBox(box.TransformPoint(new(0, 0, 0.5f)), box.WorldScale / 2, box.Rotation, before,
                Layers.Mask(Layers.Impact, Layers.Player, Layers.Enemy, Layers.Climbable), Triggers.Ignore);
            // Colliders are reduced to their roots, so a car made of several parts is named once
            // and this car not at all.
            return $"[{Modes.Mode}{(hub.Find<CrewVehicleAI>().Exists() ? " crew" : "")}, feels {Feeler.Hit()}, may go on {Seeker.NextRoute.OrNull()?.CanEnter}{Crossing()}, lane {Seeker.GetSegmentRemainDistance():0.0}, before it: "
                + string.Join(", ", before.Take(count).Select(static one => one.Object.Root).Distinct().Where(one => one != Thing)
                    .Select(static one =>
                        $"{one.Name} {one.Transform.Position:0}{(one.Find<VehicleComponents>().OrNull()?.Driver.Exists() == true ? " driven" : "")}")) + "]";
        }
    }
}
