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

    /// <summary>Metres from a point on the lane.</summary>
    const float CloseToRouteDistance = 5;

    /// <summary>Metres: a point on the lane runs ahead of the car when it is so near, and by so much.</summary>
    const float PointReached = 3, PointAhead = 5;

    /// <summary>Metres to a wall before which one backs out, and when driving fast.</summary>
    const float WallDistance = 1.2f, WallDistanceFast = 3, TouchDistance = 0.4f;

    /// <summary>Metres a second.</summary>
    const float ReverseSpeed = 5, Standing = 0.1f;
    const float Throttle = 0.8f;

    /// <summary>Seconds for which a look holds for a standing car, and the speed from which it looks all the time.</summary>
    const float SlowestLook = 1.2f, FastLookSpeed = 15;

    readonly DurationTimer forceControlTimer = new(useFixedTime: true), reverseTimer = new(useFixedTime: true);
    readonly StuckSensor stuckSensor = new();
    readonly FrameCounter updateSeekerCounter = new(12, 0);

    Body body = null!;
    IVehicleController controls = null!;
    CarNavigationRaycasts rays = null!;
    Swerving swerving = null!;
    SkidBrake skidBrake = null!;
    RoadSeeker seeker = null!;
    VehicleStuckManager stuckManager = null!;
    Passing passing = null!;
    float lastThrottle = 999, lastSteering = 999, lastBrake, lastHandbrake;
    float reverseSteering;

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
        swerving = new(rays);
        skidBrake = this.GetComponentSafe<SkidBrake>()!;
        seeker = this.GetComponentSafe<RoadSeeker>()!;
        stuckManager = this.GetComponentSafe<VehicleStuckManager>()!;
        passing = new(seeker, stuckManager, ServiceLocator.Get<VehiclesManager>());
    }

    protected override void OnEnabled()
    {
        forceControlTimer.Run(ForceControlInterval);
        lastThrottle = lastSteering = 999;
        reverseTimer.Stop();
        stuckSensor.Clear();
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
    void FollowLane()
    {
        if (updateSeekerCounter.Fetch())
            LeadTargetOn();
        var (throttle, brake) = passing.Drive(Vector3.Dot(body.Velocity, ComponentsRoot.Forward), slowSpeed, skidBrake.IsBreaking());
        Send(passing.Steering, throttle, brake, throttle == 0 && brake == -1 ? 1 : 0);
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
}
