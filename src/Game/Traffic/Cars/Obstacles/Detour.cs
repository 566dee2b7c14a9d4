namespace App.Traffic;

/// <summary>
/// The way past what stands in a car's lane. Its driver waits for what will go away by itself, and queues behind others. Where there is no
/// simple way, he loses his patience step by step.
/// </summary>
sealed class Detour(RoadSeeker seeker, Footprint footprint)
{
    /// <summary>
    /// The share of the car's width within which its wheels stand. Those of one side may roll over a kerb when all else is in vain.
    /// </summary>
    const float Track = 0.9f, HalfTrack = 0.2f;

    /// <summary>Metres a second of something that goes away by itself.</summary>
    const float Moving = 0.7f;

    /// <summary>
    /// Seconds of waiting until the wheels of one side may roll over a kerb, where others have had to as well, and after which an earlier
    /// halt is forgotten.
    /// </summary>
    const float KerbPatience = 4, ShortPatience = 1, Forgetting = 15;

    /// <summary>Metres left behind the last of a queue.</summary>
    const float Tail = 2.5f;

    /// <summary>Metres of a car that gets on. Somebody who walks up and down before it lets it start again and again.</summary>
    const float Headway = 3;

    readonly LaneWay lane = new(seeker);
    readonly Sidestep sidestep = new(footprint);

    float waitsSince, plannedAt = float.NegativeInfinity;
    Vector3 heldUpAt;

    /// <summary>Metres to the right of the lane.</summary>
    public float Offset => sidestep.Offset;

    /// <summary>What is in the way, and whether it won't go away by itself.</summary>
    public Collider? Blocker { get; private set; }
    public bool IsObstructed { get; private set; }

    /// <summary>There is a way.</summary>
    public bool IsOpen { get; private set; }

    /// <summary>Others wait on the lane, too: nobody jumps the queue.</summary>
    public bool IsQueueing { get; private set; }

    /// <summary>Over a kerb: at a walking pace.</summary>
    public bool IsRough => IsOpen && Offset != 0 && sidestep.ChosenTrack < Track;

    /// <summary>-1 to 1.</summary>
    public float Steering { get; private set; }

    SceneObject Car => seeker.ComponentsRoot.Object;

    float Waited => Time.Now - waitsSince;

    /// <param name="waits">Somebody else gets past it first.</param>
    /// <param name="isTight">Others have found no simple way there: those behind needn't find it out again.</param>
    public void Plan(bool waits, bool isTight)
    {
        // Another halt, another patience.
        if (waits || Time.Now - plannedAt > Forgetting)
            (waitsSince, heldUpAt) = (Time.Now, seeker.Place);
        plannedAt = Time.Now;
        sidestep.Look(lane);
        var (rear, heading) = sidestep.Pose();
        // Whoever stands on a kerb has to come down first.
        sidestep.Track = !footprint.TouchesKerb(rear, heading, Track) ? Track
            : !footprint.TouchesKerb(rear, heading, HalfTrack) ? HalfTrack : 0;

        var free = sidestep.GoStraight(out var isOpen);
        IsOpen = isOpen;
        Blocker = IsOpen ? null : footprint.Blocker;
        IsQueueing = IsTraffic(Blocker);
        IsObstructed = Blocker.Exists() && !IsQueueing && !IsMoving(Blocker);
        // What blocks without being a thing is a kerb.
        if (IsObstructed || !IsOpen && !Blocker.Exists())
            IsOpen = sidestep.TryPass() || Waited > (isTight ? ShortPatience : KerbPatience) && sidestep.TryPass(HalfTrack)
                || Waited > KerbPatience && IsBeyondKerb(rear) && sidestep.TryCross();
        // Back into the lane, behind the others.
        IsOpen |= IsQueueing && free > Tail;
        if (IsOpen && Offset == 0 && Vector3.DistanceSquared(seeker.Place, heldUpAt) > Headway * Headway)
            (waitsSince, heldUpAt) = (Time.Now, seeker.Place);
        Steering = IsOpen ? sidestep.Steer() : 0;
    }

    /// <summary>It was hurled over one and has no other way back to its lane.</summary>
    bool IsBeyondKerb(Vector3 rear)
    {
        var goal = lane.Ahead(0);
        return footprint.TouchesKerb((rear + goal) / 2, Maths.SafeNormalize(Maths.Flat(lane.Ahead(1) - goal)), Track);
    }

    /// <summary>Somebody of the city drives it the same way, and doesn't wait for this car himself.</summary>
    bool IsTraffic(Collider? thing) => thing.Exists() && thing.TryFindAbove(out VehicleComponents? hub) && hub.Driver.Exists()
        && hub.Driver.Object.Tag != Tags.Player && Vector3.Dot(hub.Transform.Forward, Car.Transform.Forward) > 0.6f
        && hub.vehicleStuckManager.OrNull()?.IsStoppedBy(Car) != true;

    /// <summary>Somebody who only walks up and down there will never be gone.</summary>
    bool IsMoving(Collider? thing) =>
        thing.Exists() && thing.TryFindAbove(out Body? body) && body.Velocity.LengthSquared() > Moving * Moving
        && (body.Object.Tag == Tags.Vehicle || Waited < KerbPatience);
}
