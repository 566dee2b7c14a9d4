namespace Bots;

/// <summary>
/// Sees what the player sees, and notes whatever would tell him that people and cars are only there for him: somebody who appears
/// or vanishes before his eyes, a car that jumps, turns on the spot or drives through another, and jams that never end.
/// </summary>
public sealed class StreetWatch
{
    /// <summary>Metres up to which the player would notice.</summary>
    const float Near = 40;

    /// <summary>Metres of one step that no speed explains.</summary>
    const float Jump = 0.4f;

    /// <summary>Metres of somebody who gets onto a board or off it.</summary>
    const float Hop = 1;

    /// <summary>Degrees that a car turns within a second on the spot, and for every metre that it drives.</summary>
    const float TurnAtRest = 15, TurnPerMetre = 18;

    /// <summary>Metres a second squared that no tyre brings about, and seconds for which a car spins that was hit so hard.</summary>
    const float Blow = 25, Spin = 2;

    /// <summary>Metres around the clown car's belly.</summary>
    const float Mouth = 4;

    /// <summary>Metres that the picture jumps when the player is suddenly somewhere else.</summary>
    const float Cut = 12;

    /// <summary>Degrees in a frame: what comes into the picture so fast may have been there before.</summary>
    const float FastTurn = 3;

    /// <summary>Metres a second, and seconds after which a queue is a knot.</summary>
    const float Standing = 0.5f, LongestWait = 60;

    static readonly int vehicles = Layers.Mask(Layers.Impact);

    readonly Dictionary<SceneObject, Sighting> known = [];
    readonly Findings tricks = new(), faults = new();
    readonly List<SceneObject> found = new(256);
    readonly Collider[] touched = new Collider[16], inside = new Collider[8];
    readonly HashSet<SceneObject> people = [];
    Vector3 eye, lastAhead;
    bool isTurning;
    int firstLook = 1;
    int frame, peopleSeen, carsSeen, carsMoving, cars;

    /// <summary>Who came, went or was made before his eyes. This may never happen, whatever he does.</summary>
    public IEnumerable<string> Tricks => tricks.All;

    /// <summary>What else looked wrong. Somebody who turns the streets upside down is to blame for some of it.</summary>
    public IEnumerable<string> Faults => faults.All;

    /// <summary>In sight at once, on average.</summary>
    public string Company =>
        $"{(float)peopleSeen / frame:0.0} people, {(float)carsSeen / frame:0.0} cars; {(float)carsMoving / frame:0.0} of {(float)cars / frame:0.0} cars in the streets move";

    /// <summary>Called after every frame.</summary>
    public void Look()
    {
        frame++;
        // Through a door, out of the hospital or with the bus: another place.
        var now = ServiceLocator.GetCamera()!.Transform.Position;
        if (Vector3.Distance(eye, now) > Cut)
            Forget();
        var ahead = ServiceLocator.GetCamera()!.Transform.Forward;
        (isTurning, eye, lastAhead) = (Maths.Angle(lastAhead, ahead) > FastTurn, now, ahead);
        foreach (var tag in (string[])[Tags.Enemy, Tags.Vehicle])
        {
            World.FindAllByTag(tag, found);
            foreach (var thing in found)
                Watch(thing, isCar: tag == Tags.Vehicle);
        }
        foreach (var (thing, last) in known)
            if (last.Frame != frame)
            {
                // What exploded has left its wreck in its place.
                if (last.IsSeen && !last.HasExploded() && !IsAtClownCar(last) && !IsAtBlackHole(last))
                    Report(tricks, last.IsCar ? "car vanishes" : "person vanishes", thing, last.Place,
                        thing.Exists() ? "into a pool" : "for good");
                known.Remove(thing);
            }
    }

    /// <summary>Everybody is somebody else from here on.</summary>
    public void Forget()
    {
        known.Clear();
        // Whoever is gone for good would weigh on the scales as long as he is remembered.
        people.RemoveWhere(static person => !person.Exists());
        firstLook = frame + 1;
    }

    void Watch(SceneObject thing, bool isCar)
    {
        var place = thing.Transform.Position;
        var isSeen = IsSeen(thing, isCar);
        Count(thing, isCar, isSeen);
        if (!known.TryGetValue(thing, out var last))
        {
            known[thing] = last = new() { IsCar = isCar, Yaw = thing.Transform.EulerAngles.Y, MovedAt = Time.Now, Place = place };
            if (thing.TryFind(out VehicleExplosion? explosion))
                last.HasExploded = () => explosion.IsExploded;
            if (isSeen && frame > firstLook && !isTurning && !IsDropped(thing) && !IsAtClownCar(last))
                Report(tricks, isCar ? "car appears" : "person appears", thing, place);
            if (!isCar && people.Add(thing) && frame > firstLook && !IsFromPool(thing))
                Report(tricks, "person created", thing, place);
        }
        else if (!thing.Parent.Exists())
        {
            var step = Vector3.Distance(place, last.Place);
            var speed = thing.Find<Body>().OrNull()?.Velocity.Length() ?? 0;
            // Whatever has just come down from the sky lies still already.
            if (step > (isCar ? Jump : Hop) + MathF.Max(speed, last.Speed) * Time.Delta * 2 && (isSeen || last.IsSeen) && !IsRising(thing))
                Report(faults, isCar ? "car jumps" : "person jumps", thing, place, $"by {step:0.0} m, {Doing(thing)}");
            last.Speed = speed;
            if (isCar)
                WatchDriving(thing, last, step);
        }
        // The dead and wrecks are cleared away, seen or not.
        (last.Place, last.IsSeen, last.Frame) = (place, isSeen && thing.Find<Health>().OrNull()?.Dead() != true, frame);
    }

    /// <summary>Enemy mechs fall from the sky before the player's eyes.</summary>
    static bool IsDropped(SceneObject thing) => thing.TryFind(out MechJetpack? _) && thing.TryFind(out AIController? _);

    /// <summary>It swallows people and shoots them, one after the other.</summary>
    static bool IsAtClownCar(Sighting person) => !person.IsCar && World.FindAll<HumanCollector>()
        .Any(belly => Vector3.Distance(belly.Transform.Position, person.Place) < Mouth);

    /// <summary>The hero's: whoever it draws in is gone.</summary>
    static bool IsAtBlackHole(Sighting one) => World.FindAll<AbilityBlackHole>()
        .Any(hole => hole.IsRunning && Maths.Flat(hole.centerBlackHole!.Position - one.Place).Length() < hole.absorbRadius);

    void Count(SceneObject thing, bool isCar, bool isSeen)
    {
        if (!isCar)
        {
            peopleSeen += isSeen ? 1 : 0;
            return;
        }
        if (thing.Find<VehicleComponents>().OrNull()?.Driver.Exists() != true)
            return;
        cars++;
        carsSeen += isSeen ? 1 : 0;
        carsMoving += thing.Find<Body>()!.Velocity.Length() > Standing ? 1 : 0;
    }

    void WatchDriving(SceneObject car, Sighting last, float step)
    {
        if (!car.TryFind(out VehicleComponents? hub) || !hub.Driver.Exists() || hub.Driver.Object.Tag == Tags.Player)
            return;
        last.Way += step;
        if (step / Time.Delta > Standing)
            last.MovedAt = Time.Now;
        if (Time.Now - last.MovedAt > LongestWait)
        {
            Report(faults, "knot", car, car.Transform.Position, Blocker(car));
            last.MovedAt = Time.Now;
        }
        var velocity = car.Find<Body>()!.Velocity;
        // Nor does anybody steer a car that rolls over.
        if (Vector3.Distance(velocity, last.Velocity) > Blow * Time.Delta || !IsUpright(car))
            last.HitAt = Time.Now;
        last.Velocity = velocity;
        if (Time.Now - last.LookedAt < 1)
            return;
        if (hub.type == VehicleType.Bike)
            return;
        var yaw = car.Transform.EulerAngles.Y;
        if (last.LookedAt > 0 && MathF.Abs(Maths.DeltaAngle(last.Yaw, yaw)) > TurnAtRest + last.Way * TurnPerMetre && last.IsSeen
            && Time.Now - last.HitAt > Spin)
            Report(faults, "car turns on the spot", car, car.Transform.Position,
                $"{Maths.DeltaAngle(last.Yaw, yaw):0}° over {last.Way:0.0} m");
        (last.Yaw, last.Way, last.LookedAt) = (yaw, 0, Time.Now);
        var count = Hull.Overlap(car, touched, vehicles);
        for (var i = 0; i < count; i++)
            if (touched[i].TryFindAbove(out VehicleComponents? other) && other != hub && IsUpright(other.Object)
                && !IsCarried(touched[i], other, car))
                Report(faults, "car drives through another", car, car.Transform.Position, other.Object.Name);
    }

    /// <summary>What somebody has hurled through the air comes down on others, too.</summary>
    static bool IsUpright(SceneObject car) => car.Transform.Up.Y > 0.5f;

    /// <summary>A board or bicycle that lies in an open load bed: no part of the car is where it is.</summary>
    bool IsCarried(Collider thing, VehicleComponents hub, SceneObject car)
    {
        if (!hub.IsStreetVehicle || hub.Driver.Exists())
            return false;
        var count = PhysicsQuery.OverlapSphere(thing.Bounds.Center, 0.02f, inside, vehicles, Triggers.Ignore);
        return !Array.Exists(inside[..count], part => part.Object.IsBelow(car));
    }

    /// <summary>What a standing car waits for, as far as one can tell.</summary>
    string Blocker(SceneObject car)
    {
        var (seeker, feeler) = (car.FindBelow<RoadSeeker>(), car.FindBelow<AICarBoxSensor>());
        if (!seeker.Exists() || !feeler.Exists())
            return "";
        var box = feeler.Transform;
        var count = PhysicsQuery.OverlapBox(box.TransformPoint(new(0, 0, 0.5f)), box.WorldScale / 2, box.Rotation, touched, -1,
            Triggers.Ignore);
        var before = touched.Take(count).Select(static one => one.Object.Root).Distinct().Where(one => one != car)
            .Select(static one => $"{one.Name} {one.Find<VehicleComponents>().OrNull()?.Driver.OrNull()?.Object.Name}"
                + $" {one.FindBelow<NavmeshWalker>().OrNull()?.State} {one.Transform.Position:0}");
        return $"{car.FindBelow<AIVehicleModesHandler>()!.Mode}, may go on: {seeker.NextRoute.OrNull()?.CanEnter}, "
            + $"lane {seeker.GetSegmentRemainDistance():0.0}, before it: [{string.Join(", ", before)}]";
    }

    static string Doing(SceneObject thing) => string.Join(" ", thing.FindAllBelow<AbstractAIScript>()
        .Where(static module => module.IsActiveAndEnabled && module.GetType().Name.EndsWith("Module"))
        .Select(static module => module.GetType().Name))
        + (thing.Find<RagdollHelper>().OrNull() is { } body ? $" {body.Ragdolled} {body.StandingUp}" : "");

    /// <summary>He stands up where his body lies, which nobody sees.</summary>
    static bool IsRising(SceneObject thing) => thing.Find<RagdollHelper>().OrNull()?.Ragdolled == true;

    /// <summary>Or from a corner of the city that brings its own.</summary>
    static bool IsFromPool(SceneObject person) => person.TryFind(out Resetor? resetor)
        && ServiceLocator.Get<EnemyPooler>().OrNull()?.TryGetHumanType(resetor, out _) == true
        || (person.FindBelow<AITransitions>().OrNull()?.Blackboard.GuardPosition).Exists();

    void Report(Findings findings, string fault, SceneObject thing, Vector3 place, string more = "")
    {
        findings.Add(fault, $"{thing.Name} at {place:0} from {Vector3.Distance(eye, place):0} m after {Time.Now:0.0} s {more}");
    }

    /// <summary>Any part of somebody, or either end of a car.</summary>
    static bool IsSeen(SceneObject thing, bool isCar)
    {
        var (feet, ahead) = (thing.Transform.Position, thing.Transform.Forward * 1.8f);
        return Eyesight.Sees(feet, Near) || !isCar && Eyesight.SeesPoint(feet + Vector3.UnitY * 1.6f, Near)
            || isCar && (Eyesight.Sees(feet + ahead, Near) || Eyesight.Sees(feet - ahead, Near));
    }

    sealed class Sighting
    {
        public bool IsCar, IsSeen;
        public Func<bool> HasExploded = static () => false;
        public Vector3 Place, Velocity;
        public float Speed, Yaw, Way, MovedAt, LookedAt, HitAt;
        public int Frame;
    }
}
