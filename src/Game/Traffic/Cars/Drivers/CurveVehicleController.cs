namespace App.Traffic;

/// <summary>
/// Drives a car along its lanes: by the speed limits, behind the car ahead, and to a halt before crossings that are taken. A
/// car that has to wait falls asleep and looks up now and then.
/// </summary>
public sealed class CurveVehicleController : AbstractAIScript
{
    /// <summary>Metres a second.</summary>
    public float expectedSpeed = 25;
    public float slowSpeed = 6;

    /// <summary>Metres a second more for every metre before a lower limit.</summary>
    public float speedChangeFactor = 0.5f;

    /// <summary>Degrees to steer back for every metre beside the lane.</summary>
    public float targetAngleFactor = 30;

    /// <summary>Degrees off that give full steering.</summary>
    public float steerSmoothnes = 20;

    /// <summary>Metres a second up to which it steers fully, and from which on only by the share below.</summary>
    public float minSteerAdjustSpeed = 1.5f;
    public float maxSteerAdjustSpeed = 25;
    public float minSteerAdjustCoeff = 0.2f;

    /// <summary>Off by more, a fast car brakes. Degrees and metres.</summary>
    const float MinSlowSpeedAngle = 40, MinSlowSpeedRouteDistance = 2.5f;

    /// <summary>Within these a car is held exactly on its course. Metres and degrees.</summary>
    const float MaxStraightOffset = 0.35f, MaxStraightAngle = 1.5f;

    /// <summary>Metres beside the lane for which nobody steers.</summary>
    const float MaxRouteOffset = 0.2f;

    /// <summary>Degrees across the lane at most, on the way back to it.</summary>
    const float SteepestReturn = 80;

    /// <summary>Metres behind another car from which a fast one brakes.</summary>
    const float FollowingDistance = 20;

    /// <summary>Metres left behind it at a halt, and metres a second squared with which one stops there in time.</summary>
    const float HaltDistance = 2, Braking = 4;

    /// <summary>Seconds after which the controls are sent again, even unchanged, and without complaints at the start.</summary>
    const float UpdateInterval = 2, GracePeriod = 2;

    /// <summary>Metres a second of a car that stands, however it may tremble, and a little more for one that sleeps already.</summary>
    const float AtRest = 0.04f, StillAtRest = 0.05f;

    /// <summary>Metres a second from the wanted speed that need no pedal, and of the steering what needn't be sent at once.</summary>
    const float NearlyWanted = 0.3f, SmallTurn = 0.08f;

    /// <summary>Metres a second above the wanted speed from which gentle braking won't do.</summary>
    const float TooFast = 2.5f;

    /// <summary>Metres a second; whoever brakes fully from more, because something is suddenly before him, leaves marks.</summary>
    const float Skidding = 6.5f;

    const float Throttle = 0.8f, GentleBrake = -0.4f, FullBrake = -1;

    readonly DurationTimer controlUpdateTimer = new(useFixedTime: true), preventStuckEventTimer = new();
    readonly StuckSensor stuckSensor = new();

    /// <summary>Physics steps between two looks: at the car ahead, up from its sleep, at its lane, and at what others report.</summary>
    readonly FrameCounter nextVehicleCounter = new(40, 40), sleepCounter = new(75, 0), updateSeekerCounter = new(5, 5),
        lookCounter = new(12, 12);
    Body body = null!;
    IVehicleController controls = null!;
    RoadSeeker seeker = null!;
    VehicleStuckManager stuckManager = null!;
    VehiclesManager? vehiclesManager;
    LongTurn longTurn = null!;
    SkidBrake? skidBrake;
    AICarBoxSensor? boxSensor;
    DoorReservator? door;
    RoadSeeker? nextVehicle;

    /// <summary>What was sent last; at first what no driver sends.</summary>
    float lastThrottle = 999, lastSteering = 999, lastBrake;
    bool isDrivingStraight, isSleeping;

    /// <summary>The car pushes and doesn't move, its rear would touch something in a turn, or
    /// others know that something stands ahead.</summary>
    public event Action? OnStuck;

    /// <summary>Something stands before the car, or somebody is at its door or on his way there.</summary>
    bool IsBlocked => boxSensor.Exists() && boxSensor.Hit() || door.Exists() && (door.Reserved || door.IsExpecting)
        || OncomingHero.IsBefore(seeker);

    protected override void OnCreated()
    {
        body = ComponentsRoot.GetComponentSafe<Body>()!;
        controls = ComponentsRoot.GetComponentSafe<IVehicleController>()!;
        seeker = this.GetComponentSafe<RoadSeeker>()!;
        stuckManager = this.GetComponentSafe<VehicleStuckManager>()!;
        vehiclesManager = ServiceLocator.Get<VehiclesManager>();
        longTurn = new(seeker);
        skidBrake = Find<SkidBrake>();
        boxSensor = ComponentsRoot.GetComponentInChildrenSafe<AICarBoxSensor>(includeInactive: true);
        door = ComponentsRoot.Find<VehicleComponents>().OrNull()?.doorReservator;
    }

    protected override void OnEnabled()
    {
        controlUpdateTimer.FakeDone(UpdateInterval);
        preventStuckEventTimer.Run(GracePeriod);
        stuckSensor.Clear();
        updateSeekerCounter.PrepareToTrueFetch();
        longTurn.Forget();
    }

    protected override void OnDisabled()
    {
        skidBrake.OrNull()?.ShowEmergency(false);
        if (isSleeping)
            WakeUp();
    }

    protected override void OnPhysicsStep()
    {
        if (!seeker.Route.Exists())
            return;
        if (isSleeping && !sleepCounter.Fetch())
        {
            // Or a motorbike would fall over.
            if (controls.MoveEachFrame())
                controls.Move(0, 0, FullBrake, 0);
            return;
        }
        if (isSleeping)
        {
            UpdateNextVehicle();
            nextVehicleCounter.Reset();
        }
        var speed = Vector3.Dot(body.Velocity, ComponentsRoot.Forward);
        var remaining = seeker.GetSegmentRemainDistance();
        if (updateSeekerCounter.Fetch() || remaining.Z < 0 || isSleeping)
        {
            seeker.KeepHeading();
            remaining = seeker.UpdateStates(seeker.GetSegmentRemainDistance());
        }
        if ((lookCounter.Fetch() || isSleeping) && vehiclesManager.OrNull()?.ObstructionBefore(seeker) is not null)
        {
            OnStuck?.Invoke();
            return;
        }
        var wanted = MathF.Min(GetTargetSpeed(remaining), GetSpeedBeforeNarrows());

        if (isSleeping)
        {
            if (MathF.Abs(speed) <= StillAtRest && (wanted == 0 || IsBlocked))
            {
                stuckManager.MarkSleeping();
                return;
            }
            WakeUp();
        }
        else if (MathF.Abs(speed) < AtRest && (wanted == 0 || IsBlocked))
        {
            FallAsleep();
            return;
        }
        else if (!preventStuckEventTimer.InProgress() && (stuckSensor.Stuck() || longTurn.IsTooClose()))
        {
            stuckSensor.Clear();
            OnStuck?.Invoke();
            return;
        }
        else if (nextVehicleCounter.Fetch())
        {
            UpdateNextVehicle();
        }
        Drive(speed, wanted, remaining);
    }

    /// <summary>Slows down evenly towards what comes next, and creeps up to the last metre before a halt.</summary>
    internal float GetTargetSpeed(Vector3 remaining)
    {
        var here = seeker.GetTresholdSpeed(expectedSpeed);
        var next = seeker.GetNextTresholdSpeed(expectedSpeed);
        if (next >= here)
            return here;
        var speed = Math.Clamp(next + remaining.Z * speedChangeFactor, next, here);
        return speed >= 1 ? speed : remaining.Z < 1 ? 0 : 1;
    }

    /// <summary>Others who get past something may need this lane. It comes to a halt more softly than it could.</summary>
    float GetSpeedBeforeNarrows() => vehiclesManager.OrNull()?.RoomBeforeNarrows(seeker) is not { } room ? float.MaxValue
        : room < 0.5f ? 0 : MathF.Sqrt(Braking * room);

    void Drive(float speed, float wanted, Vector3 remaining)
    {
        var heading = seeker.GetDistanceAngle(ComponentsRoot.Forward);
        var (throttle, brake) = Pedals(speed, wanted, MathF.Abs(heading), MathF.Abs(remaining.X));
        skidBrake.OrNull()?.ShowEmergency(brake == FullBrake && speed > Skidding && IsBlocked);
        var hasStraightened = false;
        if (longTurn.TrySteer(remaining.Z, out var steering))
            LeaveCourse();
        else
            steering = Steer(speed, heading, remaining.X, out hasStraightened);
        stuckSensor.Update(throttle, MathF.Abs(speed));
        if (hasStraightened || controls.MoveEachFrame() || throttle != lastThrottle || brake != lastBrake
            || MathF.Abs(steering - lastSteering) > SmallTurn || controlUpdateTimer.Done())
            Send(throttle, steering, brake);
        if (!isDrivingStraight)
            controls.SteerHelper();
    }

    (float Throttle, float Brake) Pedals(float speed, float wanted, float angle, float offset)
    {
        var isCareless = DistanceAhead() < FollowingDistance || angle > MinSlowSpeedAngle || offset > MinSlowSpeedRouteDistance;
        if (isCareless && speed > slowSpeed || ClosesIn(speed) || IsBlocked)
            return (0, FullBrake);
        if (wanted > 0 && MathF.Abs(wanted - speed) < NearlyWanted)
            return (0, 0);
        return speed < wanted ? (Throttle, 0) : (0, speed > wanted + TooFast ? FullBrake : GentleBrake);
    }

    float Steer(float speed, float heading, float offset, out bool hasStraightened)
    {
        var isOnCourse = MathF.Abs(heading) < MaxStraightAngle && MathF.Abs(offset) < MaxStraightOffset;
        hasStraightened = isOnCourse && !isDrivingStraight;
        if (isOnCourse)
        {
            isDrivingStraight = true;
            HoldCourse(heading);
            return 0;
        }
        LeaveCourse();
        var strength = speed <= minSteerAdjustSpeed ? 1
            : Maths.Lerp(1, minSteerAdjustCoeff, Maths.InverseLerp(minSteerAdjustSpeed, maxSteerAdjustSpeed, speed));
        var allowed = MathF.Abs(offset) < MaxRouteOffset ? 0
            : Math.Clamp(-(offset - MaxRouteOffset * MathF.Sign(offset)) * targetAngleFactor * strength, -SteepestReturn, SteepestReturn);
        return strength * Math.Clamp((allowed - heading) / steerSmoothnes, -1, 1);
    }

    void LeaveCourse()
    {
        if (isDrivingStraight)
            controls.UpdateOldRotation();
        isDrivingStraight = false;
    }

    /// <summary>Turns the car exactly along its lane. Pitch and roll belong to the road.</summary>
    void HoldCourse(float heading)
    {
        if (MathF.Abs(heading) > 0.02f)
            ComponentsRoot.Rotation = Maths.Euler(0, -heading) * ComponentsRoot.Rotation;
    }

    void Send(float throttle, float steering, float brake)
    {
        (lastThrottle, lastSteering, lastBrake) = (throttle, steering, brake);
        controls.Move(steering, throttle, brake, 0);
        controlUpdateTimer.Run(UpdateInterval);
    }

    void FallAsleep()
    {
        sleepCounter.Reset();
        isSleeping = true;
        stuckSensor.Clear();
        stuckManager.MarkSleeping();
        Send(0, 0, FullBrake);
    }

    void WakeUp()
    {
        isSleeping = false;
        stuckManager.MarkWakeUp();
    }

    /// <summary>A car in a queue, or one that somebody holds up, keeps nobody from crossing.</summary>
    void UpdateNextVehicle()
    {
        nextVehicle = seeker.GetNextVehicle();
        seeker.RouteReservationEnabled =
            !(isSleeping && (IsBlocked || nextVehicle.Exists() && nextVehicle.RoadSegment == seeker.RoadSegment));
    }

    /// <summary>It would run into the car ahead if it didn't brake now.</summary>
    bool ClosesIn(float speed)
    {
        if (!nextVehicle.Exists())
            return false;
        var closing = speed - MathF.Max(0, Vector3.Dot(nextVehicle.Velocity, ComponentsRoot.Forward));
        var room = DistanceAhead() - (seeker.length + nextVehicle.length) / 2 - HaltDistance;
        return closing > 1 && closing * closing > 2 * Braking * MathF.Max(0, room);
    }

    float DistanceAhead() =>
        nextVehicle.Exists() ? Vector3.Distance(nextVehicle.ComponentsRoot.Position, ComponentsRoot.Position) : float.MaxValue;
}
