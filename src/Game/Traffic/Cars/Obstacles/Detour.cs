namespace App.Traffic;

/// <summary>
/// The way past what stands in a car's lane. The car drives it in its mind first, ever further to the side, and takes the first
/// one on which it hits nothing and no kerb. Where there is none, it loses its patience step by step.
/// </summary>
sealed class Detour(RoadSeeker seeker, VehiclesManager? others)
{
    /// <summary>Metres that are driven ahead in mind, and from one look to the next.</summary>
    const float Horizon = 13, Step = 0.8f;

    /// <summary>Metres beside the lane: the next one to try, and the last.</summary>
    const float SideStep = 0.35f, Furthest = 5;

    /// <summary>Metres before the bumper at which it steers.</summary>
    const float Lookahead = 1;

    /// <summary>Metres left free on either side, where there is little room, and after how many metres of driving.</summary>
    const float Distance = 0.3f, LeastDistance = 0.1f, DistanceFrom = 2;

    /// <summary>Metres above the road: a wheel there touches a kerb, and the body whatever is higher.</summary>
    const float KerbHeight = 0.12f, Clearance = 0.25f, Height = 1.2f;

    /// <summary>
    /// The shares of the car's width and length within which its wheels stand. Those of one side may roll over a kerb when all
    /// else is in vain.
    /// </summary>
    const float Track = 0.9f, HalfTrack = 0.2f, Base = 0.8f;

    /// <summary>Metres a second of something that goes away by itself.</summary>
    const float Moving = 0.7f;

    /// <summary>Metres before an obstacle that are too few to swing out.</summary>
    const float Tight = 8;

    /// <summary>Metres that have to be free to shunt.</summary>
    const float ShuntingRoom = 1.2f;

    /// <summary>Degrees off the lane from which on a car stands across the street.</summary>
    const float Across = 45;

    /// <summary>
    /// Seconds of waiting until the wheels of one side may roll over a kerb, and until all may, or a heavy one shoves aside a car
    /// that nobody sits in.
    /// </summary>
    const float KerbPatience = 4, LastPatience = 14;

    /// <summary>Than what it shoves.</summary>
    const float Heavier = 1.6f;

    /// <summary>Metres beside the lane to which it steers then, and seconds after which an earlier halt is forgotten.</summary>
    const float ShoveAside = 1.2f, Forgetting = 15;

    /// <summary>Metres of a car that gets on. Somebody who walks up and down before it lets it start again and again.</summary>
    const float Headway = 3;

    const int Obstacles = Layers.Seen & ~(1 << Layers.Ground | 1 << Layers.Road | 1 << Layers.Water);

    static readonly Collider[] touched = new Collider[24];

    /// <summary>Every metre of the lane from the bumper on.</summary>
    readonly Vector3[] lane = new Vector3[(int)(Horizon + Lookahead) + 3];

    readonly Chassis chassis = new(seeker);
    float track, chosenTrack, chosenDistance, waitsSince, plannedAt = float.NegativeInfinity;
    Vector3 heldUpAt;
    Collider? blocker;

    /// <summary>Metres to the right of the lane.</summary>
    public float Offset { get; private set; }

    /// <summary>There is a way.</summary>
    public bool IsOpen { get; private set; }

    /// <summary>Others wait on the lane, too: nobody jumps the queue.</summary>
    public bool IsQueueing { get; private set; }

    /// <summary>There would be one from further back.</summary>
    public bool NeedsRoom { get; private set; }

    /// <summary>It pushes something out of its way.</summary>
    public bool IsShoving { get; private set; }

    /// <summary>Over a kerb, or against something: at a walking pace.</summary>
    public bool IsRough => IsShoving || IsOpen && Offset != 0 && chosenTrack < Track;

    /// <summary>-1 to 1.</summary>
    public float Steering { get; private set; }

    /// <summary>The side to which a car turns that stands across the street, -1 left, 1 right; 0 for one that stands along it.</summary>
    public float WayRound => seeker.GetDistanceAngle(Car.Transform.Forward) is var angle && MathF.Abs(angle) > Across ? -MathF.Sign(angle) : 0;

    SceneObject Car => seeker.ComponentsRoot.Object;

    float Waited => Time.Now - waitsSince;

    /// <summary>Those behind needn't find out again that there is no better way.</summary>
    bool HasWaited(float seconds) => Waited > seconds || others.OrNull()?.ObstructedFor(seeker.Place) > seconds;

    public void Plan()
    {
        // Another halt, another patience.
        if (Time.Now - plannedAt > Forgetting)
            (waitsSince, heldUpAt) = (Time.Now, seeker.Place);
        plannedAt = Time.Now;
        for (var i = 0; i < lane.Length; i++)
            lane[i] = seeker.GetForwardPosition(i).Position;
        var (rear, heading) = chassis.Pose();
        // Whoever stands on a kerb has to come down first.
        track = !TouchesKerb(rear, heading, Track) ? Track : !TouchesKerb(rear, heading, HalfTrack) ? HalfTrack : 0;

        var free = Try(0, Distance);
        IsOpen = free >= Horizon;
        NeedsRoom = false;
        var before = Offset;
        Offset = 0;
        IsQueueing = !IsOpen && IsTraffic(blocker);
        if (!IsOpen && !IsQueueing && !IsMoving(blocker))
        {
            NeedsRoom = free < Tight;
            IsOpen = GoOn(before) || TrySides(Distance) || TrySides(LeastDistance) || !CouldSwingOut() && TryOverKerb();
        }
        IsShoving = !IsOpen && Waited > LastPatience && CanShove(blocker);
        if (IsShoving)
            (IsOpen, Offset) = (true, ShoveAside * SideAwayFrom(blocker!));
        if (IsOpen && Offset == 0 && Vector3.DistanceSquared(seeker.Place, heldUpAt) > Headway * Headway)
            (waitsSince, heldUpAt) = (Time.Now, seeker.Place);
        Steering = IsOpen ? SteerTo(rear, heading, 0, Offset) / Chassis.FullLock : 0;
    }

    /// <summary>Nothing stands close before the car, or behind it.</summary>
    /// <param name="direction">1 or -1.</param>
    public bool HasRoom(int direction)
    {
        var (rear, heading) = chassis.Pose();
        return IsFree(rear + heading * (direction * ShuntingRoom), heading, 0);
    }

    /// <summary>Mostly the way chosen before still holds, or one a little nearer to the lane.</summary>
    bool GoOn(float offset)
    {
        if (offset == 0)
            return false;
        var startTrack = track;
        track = MathF.Min(track, chosenTrack);
        if (TryOffset(Maths.MoveTowards(offset, 0, SideStep), chosenDistance) || TryOffset(offset, chosenDistance))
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

    /// <summary>From further back, where nobody stands yet: for a while that is worth a try.</summary>
    bool CouldSwingOut() => NeedsRoom && Waited < KerbPatience * 2 && HasRoom(-1);

    bool TryOverKerb()
    {
        if (!HasWaited(KerbPatience))
            return false;
        track = MathF.Min(track, HalfTrack);
        if (TrySides(LeastDistance))
            return true;
        track = 0;
        return HasWaited(LastPatience) && TrySides(LeastDistance);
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
        var (rear, heading) = chassis.Pose();
        var along = 0f;
        for (var driven = Step; driven < Horizon; driven += Step)
        {
            var turn = MathF.Tan(SteerTo(rear, heading, along, offset) * Maths.DegreesToRadians) / chassis.Wheelbase * Step;
            heading = Vector3.Transform(heading, Maths.Euler(0, turn * Maths.RadiansToDegrees));
            rear += heading * Step;
            along += Step * MathF.Max(0, Vector3.Dot(heading, DirectionAt(along)));
            if (!IsFree(rear, heading, distance * MathF.Min(1, driven / DistanceFrom)) || track > 0 && TouchesKerb(rear, heading, track))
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

    bool IsFree(Vector3 rear, Vector3 heading, float distance)
    {
        var center = Middle(rear, heading, (Clearance + Height) / 2);
        var half = new Vector3(seeker.width / 2 + distance, (Height - Clearance) / 2, seeker.length / 2 + distance / 2);
        var count = PhysicsQuery.OverlapBox(center, half, Maths.LookRotation(heading), touched, Obstacles, Triggers.Ignore);
        for (var i = 0; i < count; i++)
            if (!touched[i].Object.IsBelow(Car))
            {
                blocker = touched[i];
                return false;
            }
        return true;
    }

    bool TouchesKerb(Vector3 rear, Vector3 heading, float track) => PhysicsQuery.OverlapBox(Middle(rear, heading, KerbHeight),
        new(seeker.width / 2 * track, 0.02f, seeker.length / 2 * Base), Maths.LookRotation(heading), touched, 1 << Layers.Ground, Triggers.Ignore) > 0;

    Vector3 Middle(Vector3 rear, Vector3 heading, float height) =>
        (rear + heading * (chassis.Wheelbase / 2)) with { Y = lane[0].Y + height };

    /// <summary>Somebody of the city drives it the same way.</summary>
    bool IsTraffic(Collider? thing) => thing.Exists() && thing.TryFindAbove(out VehicleComponents? hub) && hub.Driver.Exists()
        && hub.Driver.Object.Tag != Tags.Player && Vector3.Dot(hub.Transform.Forward, Car.Transform.Forward) > 0.6f;

    /// <summary>Only lorries and the like can move a car that stands.</summary>
    bool CanShove(Collider? thing) => thing.Exists() && thing.TryFindAbove(out VehicleComponents? hub) && !hub.Driver.Exists()
        && Car.Find<Body>()!.mass > hub.Find<Body>()!.mass * Heavier;

    /// <summary>-1 left, 1 right: where less of it stands.</summary>
    float SideAwayFrom(Collider thing)
    {
        var ahead = DirectionAt(0);
        return Vector3.Dot(thing.Transform.Position - lane[0], new(ahead.Z, 0, -ahead.X)) > 0 ? -1 : 1;
    }

    /// <summary>Somebody who only walks up and down there will never be gone.</summary>
    bool IsMoving(Collider? thing) =>
        thing.Exists() && thing.TryFindAbove(out Body? body) && body.Velocity.LengthSquared() > Moving * Moving
        && (body.Object.Tag == Tags.Vehicle || Waited < KerbPatience);
}
