namespace App.Traffic;

/// <summary>Drives a car to a goal off the lanes: past obstacles, and back out of dead ends.</summary>
public sealed class TargettingVehicleController : AbstractAIScript
{
    /// <summary>Metres a second.</summary>
    public float expectedSpeed = 14;
    public float slowSpeed = 6;

    /// <summary>Seconds.</summary>
    public float reverseDuration = 2.5f;

    /// <summary>How often a minute it steers another way while it backs out, by luck.</summary>
    public float reverseSteerPerMinute = 30;

    /// <summary>Seconds after which the controls are sent again, even unchanged.</summary>
    const float ForceControlInterval = 2;

    /// <summary>Degrees off the goal that give full steering, and from which the car drives slowly.</summary>
    const float SharpAngle = 30, SlowAngle = 30;

    /// <summary>Seconds from one look around to the next, also where there was no way: there won't be one so soon.</summary>
    const float LookInterval = 0.1f, VainInterval = 0.25f;

    /// <summary>Metres from a point on the lane.</summary>
    const float CloseToRouteDistance = 5;

    /// <summary>Metres: a point on the lane runs ahead of the car when it is so near, and by so much.</summary>
    const float PointReached = 3, PointAhead = 5;

    /// <summary>Metres to a wall before which one backs out, and when driving fast.</summary>
    const float WallDistance = 1.2f, WallDistanceFast = 3;

    /// <summary>Metres a second.</summary>
    const float ReverseSpeed = 5, Standing = 0.1f;

    /// <summary>Metres a second from the wanted speed that need no throttle, and of the steering what needn't be sent at once.</summary>
    const float NearlyWanted = 0.3f, SmallTurn = 0.1f;

    const float Throttle = 0.8f;

    /// <summary>Seconds for which a look holds for a standing car, and the speed from which it looks all the time.</summary>
    const float SlowestLook = 1.2f, FastLookSpeed = 15;

    readonly DurationTimer forceControlTimer = new(useFixedTime: true);
    readonly FrameCounter updateSeekerCounter = new(12, 0);

    Body body = null!;
    IVehicleController controls = null!;
    CarNavigationRaycasts rays = null!;
    StraightWay straight = null!;
    Sidestep sidestep = null!;
    SkidBrake skidBrake = null!;
    RoadSeeker seeker = null!;
    VehicleStuckManager stuckManager = null!;
    DoorReservator? door;
    Passing passing = null!;
    Retreat retreat = null!;
    Pedals last;
    float reverseSteering, nextLook;
    bool isOpen;

    /// <summary>The car is back near its lane.</summary>
    public event Action? OnCloseToRoute;

    public bool HasTarget { get; private set; }
    public Transform? TargetTransform { get; private set; }
    public Vector3 Target { get; private set; }
    public TargetMode TargetMode { get; private set; }

    Vector3 Place => (seeker.referencePoint.OrNull() ?? ComponentsRoot).Position;

    bool FollowsLane => HasTarget && TargetMode != TargetMode.Default && seeker.Route.Exists() && seeker.RoadSegment.Exists();

    protected override void OnCreated()
    {
        body = ComponentsRoot.GetComponentSafe<Body>()!;
        controls = ComponentsRoot.GetComponentSafe<IVehicleController>()!;
        rays = ComponentsRoot.GetComponentInChildrenSafe<CarNavigationRaycasts>(includeInactive: true)!;
        skidBrake = this.GetComponentSafe<SkidBrake>()!;
        seeker = this.GetComponentSafe<RoadSeeker>()!;
        stuckManager = this.GetComponentSafe<VehicleStuckManager>()!;
        door = ComponentsRoot.Find<VehicleComponents>().OrNull()?.doorReservator;
        retreat = new(StuckSensor.StuckDuration, reverseDuration, ReverseSpeed);
        (straight, sidestep) = (new(seeker), new(new(seeker)));
        passing = new(seeker, stuckManager, ServiceLocator.Get<VehiclesManager>());
    }

    protected override void OnEnabled()
    {
        forceControlTimer.Run(ForceControlInterval);
        // What no driver sends, so that the first pedals are sent in any case.
        last = new(999, 999, 0);
        retreat.Forget();
        passing.Forget();
    }

    protected override void OnDisabled() => stuckManager.ClearImobile();

    protected override void OnPhysicsStep()
    {
        if (FollowsLane)
        {
            FollowLane();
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

        var throttle = skidBrake.IsBreaking() || limit - speed < NearlyWanted ? 0 : Throttle;
        WatchForDeadEnds(throttle, speed);
        var pedals = retreat.IsOn ? retreat.Drive(ReverseSteering(), speed, isBlocked: rays.BackMiddle.Hit())
            : Advance(angle, speed, new(0, throttle, speed < limit ? 0 : 1));
        Send(holds ? pedals with { Brake = 1, Handbrake = 1 } : pedals, speed);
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
    void FollowLane()
    {
        if (updateSeekerCounter.Fetch())
            LeadTargetOn();
        var speed = Vector3.Dot(body.Velocity, ComponentsRoot.Forward);
        var pedals = passing.Drive(speed, slowSpeed, skidBrake.IsBreaking() || door.OrNull()?.IsExpecting == true);
        // He may still back off for him.
        if (pedals.Throttle >= 0 && OncomingHero.IsBefore(seeker))
            pedals = new(pedals.Steering, 0, 1);
        Send(pedals with { Handbrake = pedals.Brake == 1 ? 1 : 0 }, speed);
        if (passing.IsOver(isThere: TargetMode != TargetMode.RoadPoint || Vector3.Distance(Place, Target) < CloseToRouteDistance))
            OnCloseToRoute?.Invoke();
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
        if (speed < Standing && !retreat.IsOn && rays.FrontMiddle.GetHitDistance() < WallDistance)
        {
            retreat.Begin();
            reverseSteering = 0;
        }
        retreat.Watch(throttle, speed);
    }

    float ReverseSteering()
    {
        if (MathHelper.HitProbabilityPerMinute(reverseSteerPerMinute, Time.PhysicsStep))
            reverseSteering = Chance.Range(-1, 1);
        return reverseSteering;
    }

    Pedals Advance(float angle, float speed, Pedals pedals)
    {
        if (!HasTarget)
            return pedals;
        if (Time.Now >= nextLook)
            Look(speed);
        var steering = sidestep.Offset != 0 ? sidestep.Steer() : Math.Clamp(angle / SharpAngle, -1, 1);
        var ahead = rays.FrontMiddle.GetHitDistance();
        return !isOpen && speed > slowSpeed || ahead < (speed > slowSpeed ? WallDistanceFast : WallDistance)
            ? new(steering, 0, 1) : pedals with { Steering = steering };
    }

    /// <summary>Straight there, or around what is in the way.</summary>
    void Look(float speed)
    {
        straight.Target = Target;
        sidestep.Look(straight, speed < slowSpeed ? 0 : speed);
        sidestep.GoStraight(out isOpen);
        isOpen = isOpen || sidestep.TryPass() || sidestep.TakeFarthest();
        nextLook = Time.Now + (isOpen ? LookInterval : VainInterval);
    }

    void Send(Pedals pedals, float speed)
    {
        stuckManager.UpdateStates(pedals.Throttle, MathF.Abs(speed));
        if (pedals with { Steering = last.Steering } == last && MathF.Abs(pedals.Steering - last.Steering) <= SmallTurn
            && !forceControlTimer.Done() && !controls.MoveEachFrame())
        {
            controls.SteerHelper();
            return;
        }
        last = pedals;
        controls.Move(pedals.Steering, pedals.Throttle, -pedals.Brake, pedals.Handbrake);
        forceControlTimer.Run(ForceControlInterval);
    }
}
