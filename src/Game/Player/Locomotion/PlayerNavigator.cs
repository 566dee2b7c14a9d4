namespace App.Player;

/// <summary>Walks the hero to a vehicle's door by himself.</summary>
public sealed class PlayerNavigator : Component
{
    /// <summary>Seconds in which the player can't change his mind, and after which he is taken as arrived.</summary>
    const float FirmSeconds = 0.5f, LongestWalk = 20;

    /// <summary>Metres to the door of a vehicle that has driven away. Buses are long.</summary>
    const float Gone = 20;

    /// <summary>Metres a second of a car that stands, however it may tremble.</summary>
    const float Standing = 0.3f;

    /// <summary>Metres around an end of the car within which there has to be ground to walk on.</summary>
    const float NearEnd = 0.35f;

    /// <summary>
    /// Seconds without a step of so many metres after which he looks for another door, and how far away it may be if a way leads to his.
    /// </summary>
    const float Patience = 1, AStep = 1, AtHand = 1.5f;

    static readonly int walls = Layers.Mask(Layers.Default, Layers.Climbable, Layers.Ground);

    readonly DurationTimer preventInterruptTimer = new(), interruptTimer = new(), stepTimer = new();
    readonly NavigationPath path = new();
    CharacterControl? body;
    NavigationAgent? agent;
    NavigationObstacle? obstacle;
    NavmeshWalker? walker;
    VehicleHandleSensor? handleSensor;
    VehicleSensor? vehicleSensor;
    VehicleComponents? car;
    Transform? target;
    Vector3 lastStep;
    bool isWayChosen;

    /// <summary>At the door, or tired of looking for it.</summary>
    public event Action? OnReachTargetHandle;

    public bool Navigating { get; private set; }

    /// <summary>At whose door the hero stands, or else to which he would walk.</summary>
    public VehicleComponents? MeantVehicle => IsAtHand ? Touched : Near;

    /// <summary>He needn't walk to what he means.</summary>
    public bool IsAtHand => Touched.OrNull() is { } touched && (Near.OrNull() is not { } near || near == touched
        || Transform.WayTo(touched, handleSensor!.GetTrigger()!.Transform) <= Transform.WayTo(near, near.handleTrigger));

    /// <summary>On his feet at the door, and nobody comes out of it.</summary>
    bool IsThere => target.Exists() && handleSensor.OrNull()?.TargetTriggered() == true
        && Door.OrNull()?.Reserved != true && body.OrNull()?.Grounded != false;

    DoorReservator? Door => car.OrNull()?.doorReservator;

    /// <summary>Out in the hills none is known, and beside a wall none may lead around a car.</summary>
    bool HasWay => agent.OrNull()?.PathStatus == NavigationPathStatus.Complete;

    VehicleComponents? Near => vehicleSensor.OrNull()?.Components;

    VehicleComponents? Touched => handleSensor.Exists() && handleSensor.Triggered()
        && handleSensor.GetTrigger()!.Object.Root.Find<VehicleComponents>().OrNull() is { } touched && touched.CanBeMeant()
            ? touched : null;

    public void NavigateTo(Transform target)
    {
        if (!walker.Exists())
            return;
        this.target = target;
        SetNavigating(true);
        walker.FollowTransform(this, target, NavmeshWalkerSpeed.RunFast);
        preventInterruptTimer.Run(FirmSeconds);
        // Not anew for another door of the same car.
        if (!interruptTimer.InProgress())
            interruptTimer.Run(LongestWalk);
        stepTimer.Run(Patience);
    }

    public void NavigateToVehicle()
    {
        var vehicle = Near;
        if (!vehicle.Exists() || DoorChoice.ToWheel(Transform.Position, vehicle).OrNull() is not { } handle)
            return;
        // Who changes his mind on the way lets go of the first one's door.
        Interrupt(force: true);
        (car, isWayChosen) = (vehicle, false);
        GoToDoor(handle);
        Approach(vehicle, handle);
    }

    public void Interrupt(bool force = false)
    {
        if (!Navigating || !force && preventInterruptTimer.InProgress())
            return;
        interruptTimer.Stop();
        if (Door.OrNull() is { } door && door.Expected == Transform)
            door.Expected = null;
        (target, car) = (null, null);
        SetNavigating(false);
    }

    protected override void OnCreated()
    {
        body = Find<CharacterControl>();
        agent = Find<NavigationAgent>();
        obstacle = Find<NavigationObstacle>();
        walker = FindBelow<NavmeshWalker>(includeInactive: true);
        handleSensor = FindBelow<VehicleHandleSensor>(includeInactive: true);
        vehicleSensor = FindBelow<VehicleSensor>(includeInactive: true);
        SetNavigating(false);
    }

    protected override void OnFrame()
    {
        if (target.Exists() && Vector3.Distance(target.Position, Transform.Position) > Gone)
        {
            Interrupt(force: true);
            return;
        }
        if (car.Exists() && target.Exists())
        {
            Approach(car, target);
            if (IsHeldUp() && OtherDoor(car).OrNull() is { } other
                && (!HasWay || Vector3.Distance(other.Position, Transform.Position) < AtHand))
                GoToDoor(other);
        }
        if (interruptTimer.InProgress() && !IsThere)
            return;
        Interrupt(force: true);
        OnReachTargetHandle?.Invoke();
        handleSensor.OrNull()?.SetTargetHandle(null);
    }

    /// <summary>A driver who is slow, or becomes it, waits for him.</summary>
    void Approach(VehicleComponents car, Transform handle)
    {
        if (Door.OrNull() is { } door && !door.Expected.Exists() && !car.DrivesPast())
            door.Expected = Transform;
        if (isWayChosen || car.Speed > Standing)
            return;
        isWayChosen = true;
        if (IsBehindWall(car, handle) && FindEnd(handle) is { } end)
            walker.OrNull()?.GoToPosition(this, end, NavmeshWalkerSpeed.RunFast);
        else if (!IsReachable(handle) && OtherDoor(car).OrNull() is { } other && IsReachable(other))
            GoToDoor(other);
    }

    bool IsHeldUp()
    {
        if (Vector3.Distance(Transform.Position, lastStep) > AStep)
        {
            lastStep = Transform.Position;
            stepTimer.Run(Patience);
        }
        return stepTimer.Done();
    }

    /// <summary>A car may block an alley: nobody runs around the houses to its far side.</summary>
    bool IsReachable(Transform handle) => agent.OrNull()?.CalculatePath(handle.Position, path) == true
        && path.Status == NavigationPathStatus.Complete && path.Length < Gone;

    /// <summary>From the passenger's he slides to the wheel.</summary>
    Transform? OtherDoor(VehicleComponents car) =>
        car.Driver.Exists() ? null : target == car.handleTrigger ? DoorChoice.FreePassengerDoor(car) : car.handleTrigger;

    void GoToDoor(Transform handle)
    {
        NavigateTo(handle);
        handleSensor.OrNull()?.SetTargetHandle(handle);
    }

    /// <summary>The ground nearest to the door, to which he would run.</summary>
    static bool IsBehindWall(VehicleComponents car, Transform handle)
    {
        var knee = Vector3.UnitY * 0.5f;
        return NavigationMesh.SamplePosition(handle.Position, Gone, out var ground)
            && PhysicsQuery.Line(car.Transform.Position + knee, ground.Position + knee, out _, walls, Triggers.Ignore);
    }

    /// <summary>From both ends of a car one reaches the door: the one to which he has the shorter way, if there is room.</summary>
    Vector3? FindEnd(Transform handle)
    {
        if (handle.Find<BoxCollider>().OrNull() is not { } reach || !agent.Exists())
            return null;
        var (nearest, least) = (default(Vector3?), float.MaxValue);
        foreach (var side in (ReadOnlySpan<float>)[-0.5f, 0.5f])
        {
            var end = handle.TransformPoint(new(reach.center.X + side * reach.size.X, 0, reach.size.Z));
            if (NavigationMesh.SamplePosition(end, NearEnd, out var ground)
                && agent.CalculatePath(ground.Position, path) && path.Status == NavigationPathStatus.Complete && path.Length < least)
                (nearest, least) = (ground.Position, path.Length);
        }
        return nearest;
    }

    void SetNavigating(bool isWalking)
    {
        Navigating = Enabled = isWalking;
        if (walker.Exists())
            walker.Enabled = isWalking;
        if (agent.Exists())
            agent.Enabled = isWalking;
        if (obstacle.Exists())
            obstacle.Enabled = !isWalking;
    }
}
