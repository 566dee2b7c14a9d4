using static App.Vehicles.GarbageSettings;

namespace App.Traffic;

/// <summary>
/// Empties dumpsters beside its lane: drives up to one, lines up with it, lifts it, backs out, and goes on.
/// </summary>
public sealed partial class GarbageTruckAI : Component, IResetable
{
    /// <summary>Seconds: between two looks around, until it gives one up, for a lift, and for backing out.</summary>
    const float CheckDelay = 2, ActionDelay = 90, CollectDelay = LiftDuration + 5, ReversingDelay = 5;

    /// <summary>Metres: to the dumpsters it sees, to where it begins to line up, and to where the fork holds one.</summary>
    const float CheckDistance = 20, LineUpDistance = 15, ForkDistance = 4.45f;

    /// <summary>Near the dumpster it corrects its angle by backing: metres, degrees.</summary>
    const float CorrectionDistance = 7, AngleTolerance = 7.5f, EntryTolerance = 5;

    /// <summary>Its top speed there, in km/h; and degrees and metres a second by which it slips into place.</summary>
    const float SlowSpeed = 10, SlipTurn = 7, SlipSpeed = 0.5f;

    const float ShortBrake = 1;

    readonly DurationTimer actionDumpsterTimer = new(), checkDumpsterTimer = new(), liftingDumpsterTimer = new(), reversingTimer = new();
    readonly List<AIPointController> containers = [];
    VehicleModesHandler? vehicleModesHandler;
    AIVehicleModesHandler aiVehicleModesHandler = null!;
    ManualVehicleController manualVehicleController = null!;
    TargettingVehicleController targettingVehicleController = null!;
    CarController carCtrl = null!;
    SkidBrake skidBrake = null!;
    RoadSeeker seeker = null!;
    CarNavigationRaycasts rays = null!;
    GarbageTruckManager garbageTruckManager = null!;
    Body body = null!;
    AIPointController? actualAIPoint, prevAIPoint;
    float defaultTopSpeed;

    /// <summary>A lift runs, or it backs out.</summary>
    bool collecting;
    bool isBackingOut;

    public Transform? Target
    {
        get => targettingVehicleController.TargetTransform;
        set
        {
            targettingVehicleController.SetTarget(value);
            var mode = value.Exists() ? AIVehicleMode.Target : AIVehicleMode.Common;
            if (aiVehicleModesHandler.Mode == mode)
                return;
            if (mode == AIVehicleMode.Common)
                seeker.Reconnect();
            aiVehicleModesHandler.SetMode(mode);
        }
    }

    protected override void OnCreated()
    {
        vehicleModesHandler = Find<VehicleModesHandler>();
        aiVehicleModesHandler = FindBelow<AIVehicleModesHandler>(includeInactive: true)!;
        manualVehicleController = FindBelow<ManualVehicleController>(includeInactive: true)!;
        targettingVehicleController = FindBelow<TargettingVehicleController>(includeInactive: true)!;
        carCtrl = this.GetComponentSafe<CarController>()!;
        body = this.GetComponentSafe<Body>()!;
        skidBrake = FindBelow<SkidBrake>(includeInactive: true)!;
        seeker = FindBelow<RoadSeeker>(includeInactive: true)!;
        rays = FindBelow<CarNavigationRaycasts>(includeInactive: true)!;
        garbageTruckManager = this.GetComponentSafe<GarbageTruckManager>()!;
        garbageTruckManager.DumpsterAreaEntered += CheckDistanceAndRotation;
        garbageTruckManager.DumpsterAreaLeft += StopCollect;
        defaultTopSpeed = carCtrl.m_Topspeed;
        checkDumpsterTimer.Run(CheckDelay);
    }

    protected override void OnFirstFrame()
    {
        foreach (var point in World.FindAllByTag(Tags.Dumpster))
            if (point.Name == AiPointName)
                containers.AddNotNull(point.Find<AIPointController>());
    }

    /// <summary>The dumpster to which it was on its way is free for others.</summary>
    protected override void OnDisabled() => actualAIPoint.OrNull()?.IsFull = false;

    protected override void OnPhysicsStep()
    {
        if (vehicleModesHandler.OrNull()?.Mode != VehicleMode.AI)
        {
            if (actualAIPoint.Exists())
                GiveUp();
            return;
        }
        if (isBackingOut)
            BackOut();
        else if (actualAIPoint.Exists())
            Approach(actualAIPoint);
        else if (checkDumpsterTimer.Done())
        {
            checkDumpsterTimer.Run(CheckDelay);
            FindTarget();
        }
    }

    /// <summary>It drives on another street, or somebody else drives it.</summary>
    public void ResetStates()
    {
        if (actualAIPoint.Exists())
            GiveUp();
    }

    public void FindTarget()
    {
        foreach (var point in containers)
            if (point.Exists() && point != prevAIPoint && !point.IsFull && IsAhead(point.Transform.Position) && IsThere(point))
            {
                point.IsFull = true;
                actualAIPoint = point;
                Target = point.Transform;
                actionDumpsterTimer.Run(ActionDelay);
                garbageTruckManager.LiftDown();
                return;
            }
    }

    /// <summary>The truck has come to the dumpster, and straightens up if it has to.</summary>
    public void CheckDistanceAndRotation()
    {
        if (actualAIPoint.Exists() && !collecting && AngleTo(actualAIPoint.finish) > EntryTolerance)
            Reversing();
    }

    public void StartCollect()
    {
        skidBrake.ForceBrake(CollectDelay);
        garbageTruckManager.SetActualContainer(actualAIPoint!.FindAbove<ContainerParameters>());
        garbageTruckManager.Collect();
        liftingDumpsterTimer.Run(CollectDelay);
        StayAINavigate();
        collecting = true;
    }

    /// <summary>Until it has left the room before the dumpster, or for a few seconds.</summary>
    public void GoBack()
    {
        skidBrake.Release();
        liftingDumpsterTimer.Stop();
        actualAIPoint.OrNull()?.IsFull = false;
        collecting = isBackingOut = true;
        reversingTimer.Run(ReversingDelay);
        Reversing();
    }

    public void StopCollect()
    {
        if (isBackingOut)
            GiveUp();
    }

    /// <summary>The next look around leaves out the one that was just served.</summary>
    public void CheckOtherDumpster()
    {
        (prevAIPoint, actualAIPoint) = (actualAIPoint, null);
        checkDumpsterTimer.Run(CheckDelay);
    }

    public void ResetParameters()
    {
        carCtrl.m_Topspeed = defaultTopSpeed;
        collecting = isBackingOut = false;
        liftingDumpsterTimer.Stop();
        actionDumpsterTimer.Stop();
        reversingTimer.Stop();
        Target = null;
    }

    /// <summary>Steers, and slips into place where wheels alone would take long.</summary>
    public void RotateToDumpster()
    {
        GoTarget();
        var finish = actualAIPoint!.finish;
        var local = finish.InverseTransformPoint(Transform.Position);
        local.X = Maths.MoveTowards(local.X, 0, SlipSpeed * Time.PhysicsStep);
        var way = Maths.Flat(finish.Position - Transform.Position);
        Transform.SetPose(finish.TransformPoint(local),
            Maths.RotateTowards(Transform.Rotation, Maths.LookRotation(way), SlipTurn * Time.PhysicsStep));
    }

    public void GoTarget()
    {
        var finish = actualAIPoint!.finish;
        var (angle, most) = (AngleTo(finish), carCtrl.m_MaximumSteerAngle);
        var steering = MathF.Min(angle, most) / most;
        if (reversingTimer.InProgress())
            Drive(rays.BackMiddle.Hit() ? 0 : -1, -steering);
        else if (DistanceTo(finish) > CorrectionDistance)
            Drive(1, angle <= AngleTolerance ? 0 : steering * SideOf(finish));
        else if (angle > AngleTolerance)
            reversingTimer.Run(ReversingDelay);
        else
            GoFront();
    }

    public void ClearManualNavigate() => Drive(0, 0);

    public void SetManualController()
    {
        if (aiVehicleModesHandler.Mode != AIVehicleMode.Manual)
            aiVehicleModesHandler.SetMode(AIVehicleMode.Manual);
    }

    public void GoFront() => Drive(1, 0);

    public void Reversing() => Drive(-1, 0);

    public void StayAINavigate() => Drive(0, 0);

    void Approach(AIPointController point)
    {
        if (collecting)
        {
            if (liftingDumpsterTimer.Done())
                GoBack();
            return;
        }
        if (actionDumpsterTimer.Done())
        {
            GoBack();
            return;
        }
        if (!IsThere(point))
        {
            GiveUp();
            return;
        }
        if (Target != point.finish)
        {
            if (DistanceTo(point.Transform) > LineUpDistance)
                return;
            Target = point.finish;
            skidBrake.ForceBrake(ShortBrake);
        }
        SlowDown();
        if (AngleTo(point.finish) <= 90)
            RotateToDumpster();
        else
            GoBack();
        if (DistanceTo(point.finish) <= ForkDistance && garbageTruckManager.Detector.ActualContainer.Exists())
            StartCollect();
    }

    /// <summary>Brakes first: a top speed below its own would stop it dead.</summary>
    void SlowDown()
    {
        if (carCtrl.m_Topspeed == SlowSpeed)
            return;
        if (body.Velocity.Length() * Maths.KilometresPerHour <= SlowSpeed)
            carCtrl.m_Topspeed = SlowSpeed;
        else if (!skidBrake.IsBreaking())
            skidBrake.ForceBrake(ShortBrake);
    }

    /// <summary>Whoever stands behind it is waited for.</summary>
    void BackOut()
    {
        Drive(rays.BackMiddle.Hit() ? 0 : -1, 0);
        if (reversingTimer.Done() && !garbageTruckManager.InDumpsterArea)
            GiveUp();
    }

    void GiveUp()
    {
        actualAIPoint.OrNull()?.IsFull = false;
        ClearManualNavigate();
        ResetParameters();
        garbageTruckManager.LiftUp();
        CheckOtherDumpster();
    }

    void Drive(float throttle, float steering)
    {
        SetManualController();
        (manualVehicleController.VerticalInput, manualVehicleController.HorizontalInput) = (throttle, steering);
    }

    /// <summary>Full, and neither knocked loose nor swallowed.</summary>
    static bool IsThere(AIPointController point) => point.Object.ActiveInHierarchy
        && point.FindAbove<ContainerParameters>().OrNull() is { IsFull: true, PhysicActivated: false };

    /// <summary>On this side of the street, and not yet passed.</summary>
    bool IsAhead(Vector3 place)
    {
        const float Aside = 6;
        var local = Transform.InverseTransformPoint(place);
        return local is { Z: > 0 } && MathF.Abs(local.X) < Aside && Vector3.Distance(place, Transform.Position) <= CheckDistance;
    }

    float DistanceTo(Transform place) => Maths.Flat(place.Position - Transform.Position).Length();

    float AngleTo(Transform place) => Maths.Angle(Maths.Flat(place.Position - Transform.Position), Maths.Flat(Transform.Forward));

    float SideOf(Transform place) => Transform.InverseTransformPoint(place.Position).X < 0 ? -1 : 1;
}
