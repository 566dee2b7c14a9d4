namespace App.Traffic;

/// <summary>
/// Gets a car on that has no simple way past something: its driver thinks of one with turns to and fro, and those who come towards
/// him wait. He looks for it on the asphalt, then with the wheels of one side over a kerb, then with all, and at last he pushes aside what
/// nobody sits in, or goes back and lets others pass.
/// </summary>
sealed class ToAndFro
{
    /// <summary>The share of the car's width within which its wheels may not touch a kerb, in one attempt after the other.</summary>
    static readonly float[] tracks = [0.9f, 0.2f, 0, 0];

    /// <summary>Metres left free on either side, and after how many metres; then those of a driver who squeezes through.</summary>
    const float Distance = 0.25f, DistanceFrom = 1.2f, TightDistance = 0.05f, TightDistanceFrom = 2.5f;

    /// <summary>Metres that may be free now. Whoever touches something has to get away from it.</summary>
    static readonly float[] leastDistances = [0.1f, 0, -0.1f, -0.2f, -0.35f];

    /// <summary>Metres along the lane within which it has to be free again, ahead and back, and from one look to the next.</summary>
    const float Furthest = 32, FurthestBack = 20, Step = 1;

    /// <summary>Metres beside the lane from which on one goes through with it.</summary>
    const float PulledOut = 1;

    /// <summary>Metres a second of something that goes away by itself.</summary>
    const float Moving = 0.7f;

    /// <summary>
    /// Seconds without getting on after which one thinks again, of waiting until all have left the other lane, and after which one pushes
    /// things aside; and after how many an earlier halt is forgotten.
    /// </summary>
    const float Patience = 2.5f, Courtesy = 10, LastPatience = 20, Forgetting = 15;

    /// <summary>Seconds after a thought in which others may think.</summary>
    const float Rest = 0.5f;

    readonly RoadSeeker seeker;
    readonly VehiclesManager others;
    readonly Chassis chassis;
    readonly Footprint footprint;
    readonly WaypointDriver driver;
    readonly Func<Vector3, Vector3, bool> fits;
    readonly Func<Collider, bool> isShoved, willBeGone;
    SceneObject? shoved;

    Obstruction obstruction = null!;

    /// <summary>Where it began to think.</summary>
    Vector3 start;
    float leastDistance, gotOnAt, thoughtAt, foundAt, stuckSince;
    int attempt;

    /// <summary>
    /// The direction in which it couldn't get on, 1 or -1. No new way begins with it, until one is found or all attempts were made.
    /// </summary>
    int vain;

    public ToAndFro(RoadSeeker seeker, VehiclesManager others, Footprint footprint)
    {
        (this.seeker, this.others, this.footprint, chassis) = (seeker, others, footprint, footprint.Chassis);
        driver = new(chassis);
        // Made only once: a car may get stuck at any time.
        (fits, isShoved, willBeGone) = (Fits, IsShoved, WillBeGone);
    }

    public bool IsDriving => driver.IsDriving;

    bool IsLastAttempt => attempt == tracks.Length - 1;

    bool HasPulledOut => MathF.Abs(seeker.GetSegmentRemainDistance().X) > PulledOut;

    public void Forget()
    {
        driver.Stop();
        attempt = 0;
    }

    /// <summary>Called in every physics step while it stands and has no way.</summary>
    /// <param name="obstacle">What it would touch first.</param>
    public void Think(Obstruction obstruction, Collider? obstacle)
    {
        this.obstruction = obstruction;
        if (!others.Manoeuvre.IsThinking(this) && !TryBegin(obstacle))
            return;
        thoughtAt = Time.Now;
        if (others.Manoeuvre.Continue(driver.Way) is not { } isFound)
            return;
        driver.Begin();
        gotOnAt = foundAt = Time.Now;
        if (isFound)
            shoved.OrNull()?.Find<CarController>().OrNull()?.LetRoll();
        else
            attempt = (attempt + 1) % (Time.Now - stuckSince > LastPatience ? tracks.Length : tracks.Length - 1);
        if (isFound || attempt == 0)
            vain = 0;
    }

    /// <summary>Called in every physics step while it is driving.</summary>
    /// <param name="speed">Metres a second, less than none backwards.</param>
    public Pedals Drive(float speed)
    {
        var (rear, heading) = Pose();
        if (driver.TryAdvance(rear, speed))
            gotOnAt = Time.Now;
        if (driver.IsDriving && Time.Now - gotOnAt > Patience)
        {
            vain = driver.Next.Gear;
            driver.Stop();
        }
        if (!driver.IsDriving)
        {
            Forget();
            return new(0, 0, 1);
        }
        var pedals = driver.Drive(rear, heading, speed);
        if (IsWaitingForOthers())
            gotOnAt = Time.Now;
        else if (!driver.Next.IsPassedBy(rear) && footprint.IsFree(driver.Next.Rear, driver.Next.Heading, leastDistances[^1], isShoved))
            return pedals;
        return pedals with { Throttle = 0, Brake = 1 };
    }

    bool TryBegin(Collider? obstacle)
    {
        if (!others.Manoeuvre.IsFor(this) || Time.Now - foundAt < Rest)
            return false;
        var givesWay = HasPulledOut && (IsLastAttempt || attempt == 0 && others.IsTaken(obstruction));
        if ((givesWay ? FindPlaceBehind() : FindPlaceAhead()) is not { } goal)
        {
            attempt = (attempt + 1) % tracks.Length;
            return false;
        }
        shoved = IsLastAttempt && obstacle.Exists() && obstacle.TryFindAbove(out VehicleComponents? hub) && !hub.Driver.Exists()
            ? hub.Object : null;
        if (Time.Now - thoughtAt > Forgetting)
            stuckSince = Time.Now;
        (start, var heading) = Pose();
        foreach (var distance in leastDistances)
            if (footprint.IsFree(start, heading, leastDistance = distance))
                break;
        others.Manoeuvre.Begin(this, chassis.Wheelbase, (start, heading), goal, vain, fits);
        return true;
    }

    bool IsWaitingForOthers() =>
        driver.Next.Gear > 0 && !HasPulledOut && Time.Now - foundAt < Courtesy && others.IsTaken(obstruction);

    /// <summary>The lane is free again there, behind what stands on it.</summary>
    (Vector3 Rear, Vector3 Heading)? FindPlaceAhead()
    {
        var isBlocked = false;
        var beyond = MathF.Max(seeker.length, obstruction.EndAhead(seeker));
        for (var ahead = 0f; ahead < Furthest; ahead += Step)
        {
            if (PlaceOnLane(ahead) is not { } place)
                return null;
            var isFree = footprint.IsFree(place.Rear, place.Heading, Distance);
            if (isFree && (isBlocked || ahead > beyond))
                return place;
            isBlocked |= !isFree;
        }
        return null;
    }

    /// <summary>There it lets somebody pass who comes towards it.</summary>
    (Vector3 Rear, Vector3 Heading)? FindPlaceBehind()
    {
        for (var behind = Step; behind < MathF.Min(FurthestBack, seeker.GetSeekPosition() - Step); behind += Step)
            if (PlaceOnLane(-behind) is { } place && footprint.IsFree(place.Rear, place.Heading, Distance))
                return place;
        return null;
    }

    /// <summary>None where the lanes end.</summary>
    (Vector3 Rear, Vector3 Heading)? PlaceOnLane(float ahead)
    {
        var place = seeker.GetForwardPosition(ahead).Position;
        var way = (seeker.GetForwardPosition(ahead + Step).Position - place) with { Y = 0 };
        return way.LengthSquared() < 0.01f ? null : (place, Vector3.Normalize(way));
    }

    bool Fits(Vector3 rear, Vector3 heading) => footprint.IsFree(rear, heading, DistanceAfter(Vector3.Distance(rear, start)), willBeGone)
        && (tracks[attempt] == 0 || !footprint.TouchesKerb(rear, heading, tracks[attempt]));

    float DistanceAfter(float metres) => attempt == 0
        ? Maths.Lerp(leastDistance, Distance, metres / DistanceFrom) : Maths.Lerp(leastDistance, TightDistance, metres / TightDistanceFrom);

    /// <summary>Pushed aside, driving by, or about to leave the other lane, before which all others wait.</summary>
    bool WillBeGone(Collider thing) => IsShoved(thing) || !HasPulledOut && ComesTowards(thing)
        || thing.TryFindAbove(out Body? body) && body.Object.Tag == Tags.Vehicle && body.Velocity.LengthSquared() > Moving * Moving;

    bool IsShoved(Collider thing) => shoved.Exists() && thing.Object.IsBelow(shoved);

    bool ComesTowards(Collider thing) => thing.TryFindAbove(out VehicleComponents? hub) && hub.Driver.Exists()
        && Vector3.Dot(hub.Transform.Forward, obstruction.Heading) < -0.5f;

    (Vector3 Rear, Vector3 Heading) Pose()
    {
        var (rear, heading) = chassis.Pose();
        return (rear with { Y = seeker.GetForwardPosition(0).Position.Y }, heading);
    }
}
