namespace App.Traffic;

/// <summary>
/// The way past what stands in a car's lane. The car drives it in its mind first, ever further to the side, and takes the first
/// one on which it hits nothing and no kerb. Where there is none, it loses its patience step by step.
/// </summary>
sealed class Detour(RoadSeeker seeker, Chassis chassis, Footprint footprint)
{
    /// <summary>Metres that are driven ahead in mind, and from one look to the next.</summary>
    const float Horizon = 13, Step = 0.8f;

    /// <summary>Metres beside the lane: the next one to try, and the last.</summary>
    const float SideStep = 0.35f, Furthest = 5;

    /// <summary>Metres before the bumper at which it steers.</summary>
    const float Lookahead = 1;

    /// <summary>Metres left free on either side, where there is little room, and after how many metres of driving.</summary>
    const float Distance = 0.3f, LeastDistance = 0.1f, DistanceFrom = 2;

    /// <summary>The share of the car's width within which its wheels stand. Those of one side may
    /// roll over a kerb when all else is in vain.</summary>
    const float Track = 0.9f, HalfTrack = 0.2f;

    /// <summary>Metres a second of something that goes away by itself.</summary>
    const float Moving = 0.7f;

    /// <summary>
    /// Seconds of waiting until the wheels of one side may roll over a kerb, where others have had
    /// to as well, and after which an earlier halt is
    /// forgotten.
    /// </summary>
    const float KerbPatience = 4, ShortPatience = 1, Forgetting = 15;

    /// <summary>Metres left behind the last of a queue.</summary>
    const float Tail = 2.5f;

    /// <summary>Metres of a car that gets on. Somebody who walks up and down before it lets it start again and again.</summary>
    const float Headway = 3;

    /// <summary>Every metre of the lane from the bumper on.</summary>
    readonly Vector3[] lane = new Vector3[(int)(Horizon + Lookahead) + 3];

    float track, chosenTrack, chosenDistance, waitsSince, plannedAt = float.NegativeInfinity;
    Vector3 heldUpAt;

    /// <summary>Metres to the right of the lane.</summary>
    public float Offset { get; private set; }

    /// <summary>What is in the way, and whether it won't go away by itself.</summary>
    public Collider? Blocker { get; private set; }
    public bool IsObstructed { get; private set; }

    /// <summary>There is a way.</summary>
    public bool IsOpen { get; private set; }

    /// <summary>Others wait on the lane, too: nobody jumps the queue.</summary>
    public bool IsQueueing { get; private set; }

    /// <summary>Over a kerb: at a walking pace.</summary>
    public bool IsRough => IsOpen && Offset != 0 && chosenTrack < Track;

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
        for (var i = 0; i < lane.Length; i++)
            lane[i] = seeker.GetForwardPosition(i).Position;
        var (rear, heading) = Pose();
        // Whoever stands on a kerb has to come down first.
        track = !footprint.TouchesKerb(rear, heading, Track) ? Track : !footprint.TouchesKerb(rear, heading, HalfTrack) ? HalfTrack : 0;

        var free = Try(0, Distance);
        IsOpen = free >= Horizon;
        var before = Offset;
        Offset = 0;
        Blocker = IsOpen ? null : footprint.Blocker;
        IsQueueing = IsTraffic(Blocker);
        IsObstructed = Blocker.Exists() && !IsQueueing && !IsMoving(Blocker);
        if (IsObstructed)
            IsOpen = GoOn(before) || TrySides(Distance) || TrySides(LeastDistance) || Waited > (isTight ? ShortPatience : KerbPatience)
                && TryOverKerb();
        // Back into the lane, behind the others.
        IsOpen |= IsQueueing && free > Tail;
        if (IsOpen && Offset == 0 && Vector3.DistanceSquared(seeker.Place, heldUpAt) > Headway * Headway)
            (waitsSince, heldUpAt) = (Time.Now, seeker.Place);
        Steering = IsOpen ? SteerTo(rear, heading, 0, Offset) / Chassis.FullLock : 0;
    }

    /// <summary>Mostly the way chosen before still holds. One nearer to the lane is only for when it
    /// doesn't: else a car turns in too early.</summary>
    bool GoOn(float offset)
    {
        if (offset == 0)
            return false;
        var startTrack = track;
        track = MathF.Min(track, chosenTrack);
        if (TryOffset(offset, chosenDistance) || TryOffset(Maths.MoveTowards(offset, 0, SideStep), chosenDistance))
            return true;
        track = startTrack;
        return false;
    }

    bool TrySides(float distance)
    {
        for (var aside = SideStep; aside <= Furthest; aside += SideStep)
            if (TryOffset(-aside, distance) || TryOffset(aside, distance))
                return true;
        return false;
    }

    bool TryOverKerb()
    {
        track = MathF.Min(track, HalfTrack);
        return TrySides(LeastDistance);
    }

    bool TryOffset(float offset, float distance)
    {
        if (Try(offset, distance) < Horizon)
            return false;
        (Offset, chosenDistance, chosenTrack) = (offset, distance, track);
        return true;
    }

    /// <summary>Metres that can be driven on the way to a line beside the lane, and along it.</summary>
    float Try(float offset, float distance)
    {
        var (rear, heading) = Pose();
        var along = 0f;
        for (var driven = Step; driven < Horizon; driven += Step)
        {
            var turn = MathF.Tan(SteerTo(rear, heading, along, offset) * Maths.DegreesToRadians) / chassis.Wheelbase * Step;
            heading = Vector3.Transform(heading, Maths.Euler(0, turn * Maths.RadiansToDegrees));
            rear += heading * Step;
            along += Step * MathF.Max(0, Vector3.Dot(heading, DirectionAt(along)));
            if (!footprint.IsFree(rear, heading, distance * MathF.Min(1, driven / DistanceFrom)) || track > 0
                && footprint.TouchesKerb(rear, heading, track))
                return driven;
        }
        return Horizon;
    }

    /// <summary>Degrees at the wheels that lead in an arc to the line beside the lane.</summary>
    float SteerTo(Vector3 rear, Vector3 heading, float along, float offset)
    {
        var at = along + Lookahead;
        var direction = DirectionAt(at);
        var goal = PointAt(at) + new Vector3(direction.Z, 0, -direction.X) * offset;
        return chassis.SteerTo(goal, rear, heading);
    }

    Vector3 PointAt(float along) => lane[(int)along] + DirectionAt(along) * (along - (int)along);

    Vector3 DirectionAt(float along)
    {
        var way = (lane[(int)along + 1] - lane[(int)along]) with { Y = 0 };
        return way.LengthSquared() > 1e-4f ? Vector3.Normalize(way) : Vector3.Normalize(seeker.ComponentsRoot.Forward with { Y = 0 });
    }

    (Vector3 Rear, Vector3 Heading) Pose()
    {
        var (rear, heading) = chassis.Pose();
        return (rear with { Y = lane[0].Y }, heading);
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
