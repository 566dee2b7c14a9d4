namespace App.Traffic;

/// <summary>Drives a car to a goal off the lanes: past obstacles, and back out of dead ends.</summary>
public sealed class TargettingVehicleController : AbstractAIScript
{
    /// <summary>Metres a second.</summary>
    public float expectedSpeed = 14;
    public float slowSpeed = 6;

    /// <summary>Seconds.</summary>
    public float reverseDuration = 2.5f;
    public float reverseSteerPerMinute = 30;

    /// <summary>Seconds after which the controls are sent again, even unchanged.</summary>
    const float ForceControlInterval = 2;

    /// <summary>Degrees off the goal from which the car drives slowly.</summary>
    const float SlowAngle = 30;

    /// <summary>Metres from a point on the lane, and metres and degrees from the lane itself when the car is back on it.</summary>
    const float CloseToRouteDistance = 5, BackOnLane = 0.8f, AlongLane = 10;

    /// <summary>How soon steering slows a car down, and metres a second of one that turns sharply, or backs a little.</summary>
    const float CurveCaution = 1.5f, SlowestPassing = 2.5f, BackingSpeed = 1.5f, RoughSpeed = 1.5f;

    /// <summary>Seconds for which a car backs that pushes against something, and in which whoever comes towards it would be there.</summary>
    const float BackDuration = 0.8f, Oncoming = 4.5f;

    /// <summary>Metres beside the lane from which on one has pulled out and goes through with it.</summary>
    const float PulledOut = 1;

    /// <summary>Metres left to whoever gets past something before it, needed to go back for that, and from its end to the rear axle of who is past.</summary>
    const float RoomAhead = 6, RoomBehind = 1, Gap = 2;

    /// <summary>Metres before a crossing at which one gives way, and metres a second squared with which one stops there.</summary>
    const float StopDistance = 1.5f, Braking = 4;

    /// <summary>Metres: a point on the lane runs ahead of the car when it is so near, and by so much.</summary>
    const float PointReached = 3, PointAhead = 5;

    /// <summary>Metres to a wall before which one backs out, and when driving fast.</summary>
    const float WallDistance = 1.2f, WallDistanceFast = 3, TouchDistance = 0.4f;

    /// <summary>Metres a second.</summary>
    const float ReverseSpeed = 5, Standing = 0.1f;
    const float Throttle = 0.8f;

    /// <summary>Seconds for which a look holds for a standing car, and the speed from which it looks all the time.</summary>
    const float SlowestLook = 1.2f, FastLookSpeed = 15;

    readonly DurationTimer forceControlTimer = new(useFixedTime: true), reverseTimer = new(useFixedTime: true), backTimer = new(useFixedTime: true);
    readonly StuckSensor stuckSensor = new();
    readonly FrameCounter updateSeekerCounter = new(12, 0), detourCounter = new(4, 4), blockedCounter = new(29, 29);

    /// <summary>Made before anybody needs it in the street.</summary>
    readonly Func<Collider, bool> isNoTraffic = IsNoTraffic;

    Body body = null!;
    IVehicleController controls = null!;
    CarNavigationRaycasts rays = null!;
    Swerving swerving = null!;
    SkidBrake skidBrake = null!;
    RoadSeeker seeker = null!;
    VehicleStuckManager stuckManager = null!;
    VehiclesManager? vehiclesManager;
    Chassis chassis = null!;
    Footprint footprint = null!;
    Detour detour = null!;
    ToAndFro? toAndFro;
    Obstruction? obstruction;
    float lastThrottle = 999, lastSteering = 999, lastBrake, lastHandbrake;
    float reverseSteering;
    bool givesWay, waits, isFullBeyond;

    /// <summary>The car is back near its lane.</summary>
    public event Action? OnCloseToRoute;

    public bool HasTarget { get; private set; }
    public Transform? TargetTransform { get; private set; }
    public Vector3 Target { get; private set; }
    public TargetMode TargetMode { get; private set; }

    Vector3 Place => (seeker.referencePoint.OrNull() ?? ComponentsRoot).Position;

    bool IsOnLane => MathF.Abs(seeker.GetSegmentRemainDistance().X) < PulledOut;

    bool FollowsLane => HasTarget && TargetMode != TargetMode.Default && seeker.Route.Exists() && seeker.RoadSegment.Exists();

    protected override void OnCreated()
    {
        body = ComponentsRoot.GetComponentSafe<Body>()!;
        controls = ComponentsRoot.GetComponentSafe<IVehicleController>()!;
        rays = ComponentsRoot.GetComponentInChildrenSafe<CarNavigationRaycasts>(includeInactive: true)!;
        swerving = new(rays);
        skidBrake = this.GetComponentSafe<SkidBrake>()!;
        seeker = this.GetComponentSafe<RoadSeeker>()!;
        stuckManager = this.GetComponentSafe<VehicleStuckManager>()!;
        vehiclesManager = ServiceLocator.Get<VehiclesManager>();
        chassis = new(seeker);
        footprint = new(seeker, chassis);
        detour = new(seeker, chassis, footprint);
        toAndFro = vehiclesManager.Exists() ? new(seeker, vehiclesManager, chassis, footprint) : null;
    }

    protected override void OnEnabled()
    {
        forceControlTimer.Run(ForceControlInterval);
        lastThrottle = lastSteering = 999;
        reverseTimer.Stop();
        backTimer.Stop();
        toAndFro?.Forget();
        obstruction = null;
        stuckSensor.Clear();
        detourCounter.PrepareToTrueFetch();
        blockedCounter.PrepareToTrueFetch();
    }

    protected override void OnDisabled() => stuckManager.ClearImobile();

    protected override void OnPhysicsStep()
    {
        if (FollowsLane)
        {
            PassObstacles();
            return;
        }
        // Whoever is gone is looked for where he was last.
        if (TargetTransform.Exists())
            Target = TargetTransform.Position;
        var way = Target - ComponentsRoot.Position;
        // Without a goal it stops straight on.
        var angle = !HasTarget ? 0 : Maths.Angle(ComponentsRoot.Forward, way) * (Vector3.Dot(ComponentsRoot.Right, way) < 0 ? -1 : 1);
        var limit = TargetMode != TargetMode.Default || MathF.Abs(angle) > SlowAngle ? slowSpeed : expectedSpeed;
        var speed = Vector3.Dot(body.Velocity, ComponentsRoot.Forward);
        var holds = !HasTarget || skidBrake.IsBreaking();
        rays.SetDelay(Maths.Lerp(SlowestLook, 0, speed / FastLookSpeed));

        var throttle = skidBrake.IsBreaking() || speed >= limit || limit - speed < 0.3f ? 0 : Throttle;
        var brake = speed < limit ? 0f : -1;
        WatchForDeadEnds(throttle, speed);
        var steering = reverseTimer.InProgress()
            ? Reverse(speed, ref throttle, ref brake)
            : Advance(angle, speed, ref throttle, ref brake);
        stuckManager.UpdateStates(throttle, MathF.Abs(speed));
        Send(steering, throttle, holds ? -1 : brake, holds ? 1 : 0);
    }

    public void SetTarget(Transform? target)
    {
        (TargetTransform, HasTarget, Target, TargetMode) = (target, target.Exists(), Vector3.Zero, TargetMode.Default);
    }

    public void SetTarget(Vector3 position, TargetMode mode)
    {
        (TargetTransform, HasTarget, Target, TargetMode) = (null, true, position, mode);
        updateSeekerCounter.Reset();
    }

    public void ClearTarget() => (TargetTransform, HasTarget, Target) = (null, false, Vector3.Zero);

    /// <summary>Along the lane, and beside it where something stands on it.</summary>
    void PassObstacles()
    {
        if (updateSeekerCounter.Fetch())
            LeadTargetOn();
        var speed = Vector3.Dot(body.Velocity, ComponentsRoot.Forward);
        if (obstruction?.IsBeforeOrBeside(seeker) == false)
        {
            obstruction = null;
            toAndFro?.Forget();
        }
        waits = obstruction is not null && (detour.IsObstructed || detour.IsQueueing || !IsOnLane)
            && (isFullBeyond && IsOnLane || !obstruction.LetsPass(seeker, isOut: !IsOnLane, IsUnderWay(speed)));
        if (toAndFro?.IsDriving == true)
        {
            var (pedal, halt) = toAndFro.Drive(speed);
            Send(toAndFro.Steering, pedal, halt, halt == -1 ? 1 : 0);
            return;
        }
        // Where there is no way, there won't be one so soon.
        if ((detour.IsOpen || MathF.Abs(speed) > Standing ? detourCounter : blockedCounter).Fetch())
        {
            seeker.UpdateStates();
            detour.Plan(waits, obstruction?.IsTight == true);
            stuckManager.Blocker = detour.Blocker;
            LookAhead();
            if (waits && IsTooClose())
                backTimer.Run(BackDuration);
        }
        WatchForRoom(speed);
        var isBacking = backTimer.InProgress();
        var (throttle, brake) = skidBrake.IsBreaking() ? (0, -1) : isBacking ? (speed > -BackingSpeed ? -1 : 0, 0) : PedalsAhead(speed);
        stuckSensor.Update(throttle, MathF.Abs(speed));
        stuckManager.UpdateStates(throttle, MathF.Abs(speed));
        Send(isBacking ? 0 : detour.Steering, throttle, brake, throttle == 0 && brake == -1 ? 1 : 0);
        if (IsCloseToLane())
            OnCloseToRoute?.Invoke();
    }

    /// <summary>Tells others what stands in the lane, or learns it from them. Whoever is out already goes on with what he passes.</summary>
    void LookAhead()
    {
        if (vehiclesManager.OrNull() is { } others && (obstruction is null || IsOnLane))
            obstruction = detour.IsObstructed ? others.Report(seeker, detour.Blocker!) : others.ObstructionBefore(seeker);
        isFullBeyond = obstruction is not null && IsFullBeyond(obstruction.EndAhead(seeker) + Gap);
        if (obstruction is not null)
            obstruction.IsTight |= detour.IsRough || !detour.IsOpen && detour.IsObstructed;
    }

    /// <summary>Others stand there: whoever pulled out now wouldn't get back into his lane.</summary>
    bool IsFullBeyond(float ahead)
    {
        var rear = seeker.GetForwardPosition(ahead).Position;
        var way = seeker.GetForwardPosition(ahead + 1).Position - rear;
        // Where the lanes end there is none.
        return way.LengthSquared() > 0.01f && !footprint.IsFree(rear, Vector3.Normalize(way), 0, isNoTraffic);
    }

    static bool IsNoTraffic(Collider thing) => !thing.TryFindAbove(out VehicleComponents? hub) || !hub.Driver.Exists();

    /// <summary>Who pushes against something backs a little.</summary>
    void WatchForRoom(float speed)
    {
        if (stuckSensor.Stuck())
        {
            stuckSensor.Clear();
            backTimer.Run(BackDuration);
        }
        if (!waits && obstruction is not null && !detour.IsOpen && detour.IsObstructed && MathF.Abs(speed) < Standing && !backTimer.InProgress())
            toAndFro?.Think(obstruction, detour.Blocker);
    }

    bool IsUnderWay(float speed) => toAndFro?.IsDriving == true || MathF.Abs(speed) > Standing && (!IsOnLane || detour.Offset != 0);

    /// <summary>Whoever gets past it before this car may need room behind him.</summary>
    bool IsTooClose()
    {
        var (rear, heading) = chassis.Pose();
        return seeker.GetSeekPosition() > seeker.length + RoomAhead && !footprint.IsFree(rear + heading * RoomAhead, heading, 0)
            && footprint.IsFree(rear - heading * RoomBehind, heading, 0);
    }

    (float Throttle, float Brake) PedalsAhead(float speed)
    {
        var remaining = seeker.GetSegmentRemainDistance();
        givesWay = IsOnLane && remaining.Z < StopDistance + speed * speed / (2 * Braking) && seeker.IsOnLastSegment() && seeker.GetNextTresholdSpeed(slowSpeed) == 0;
        if (waits || !detour.IsOpen || givesWay || detour.Offset != 0 && IsOnLane && IsSomebodyComing())
            return (0, -1);
        var limit = detour.IsRough && obstruction?.IsNear(seeker) != false ? RoughSpeed
            : Maths.Lerp(slowSpeed, SlowestPassing, MathF.Abs(detour.Steering) * CurveCaution);
        return speed < limit - 0.3f ? (Throttle, 0) : speed < limit + 0.5f ? (0, 0) : (0, -0.4f);
    }

    /// <summary>Nobody pulls out in front of somebody else.</summary>
    bool IsSomebodyComing()
    {
        var beside = seeker.GetForwardPosition(PointAhead).Position + ComponentsRoot.Right * detour.Offset;
        return vehiclesManager.OrNull()?.IsAnyComing(beside, Oncoming) == true;
    }

    /// <summary>A point on the lane is never reached: it goes on ahead of the car.</summary>
    void LeadTargetOn()
    {
        seeker.KeepHeading();
        seeker.UpdateStates();
        if (seeker.Route!.GetRelativeDistance(seeker.RoadSegment!, Target, Place).Z < PointReached)
            Target = seeker.GetForwardPosition(PointAhead).Position;
    }

    void WatchForDeadEnds(float throttle, float speed)
    {
        if (speed < Standing && !reverseTimer.InProgress() && rays.FrontMiddle.Hit()
            && rays.FrontMiddle.GetHitDistance() < WallDistance)
        {
            reverseTimer.Run(reverseDuration);
            reverseSteering = 0;
        }
        if (stuckSensor.Stuck())
        {
            stuckSensor.Clear();
            reverseTimer.Run(reverseDuration);
        }
        if (reverseTimer.InProgress())
            stuckSensor.Clear();
        else
            stuckSensor.Update(throttle, MathF.Abs(speed));
    }

    float Reverse(float speed, ref float throttle, ref float brake)
    {
        if (MathHelper.HitProbabilityPerMinute(reverseSteerPerMinute, Time.PhysicsStep))
            reverseSteering = Chance.Range(-1, 1);
        if (rays.BackMiddle.Hit())
            (throttle, brake) = (0, -1);
        else if (speed < -ReverseSpeed)
            (throttle, brake) = (0, -0.3f);
        else
            (throttle, brake) = (-1, 0);
        return reverseSteering;
    }

    float Advance(float angle, float speed, ref float throttle, ref float brake)
    {
        var steering = swerving.Steer(angle, out var isTight);
        var slowsDown = isTight && speed > slowSpeed;
        if (slowsDown)
            (throttle, brake) = (0, -1);
        var ahead = rays.FrontMiddle.GetHitDistance();
        var touches = rays.FrontMiddle.Hit() || rays.FrontLeft0.GetHitDistance() < TouchDistance
            || rays.FrontRight0.GetHitDistance() < TouchDistance;
        if (touches && (ahead < WallDistance || speed > slowSpeed && ahead < WallDistanceFast))
            (throttle, brake) = (0, -1);
        return steering;
    }

    void Send(float steering, float throttle, float brake, float handbrake)
    {
        if (throttle == lastThrottle && brake == lastBrake && handbrake == lastHandbrake && MathF.Abs(steering - lastSteering) <= 0.1f
            && !forceControlTimer.Done() && !controls.MoveEachFrame())
        {
            controls.SteerHelper();
            return;
        }
        (lastThrottle, lastSteering, lastBrake, lastHandbrake) = (throttle, steering, brake, handbrake);
        controls.Move(steering, throttle, brake, handbrake);
        forceControlTimer.Run(ForceControlInterval);
    }

    /// <summary>Across the lane it would still feel what it has just passed.</summary>
    bool IsCloseToLane() => obstruction is null
        && MathF.Abs(seeker.GetSegmentRemainDistance().X) < BackOnLane && MathF.Abs(seeker.GetDistanceAngle(ComponentsRoot.Forward)) < AlongLane
        && (detour.IsQueueing || detour is { IsOpen: true, Offset: 0 }
            && (givesWay || TargetMode != TargetMode.RoadPoint || Vector3.Distance(Place, Target) < CloseToRouteDistance));
}
