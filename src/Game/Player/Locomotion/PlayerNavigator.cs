namespace App.Player;

/// <summary>Walks the hero to a vehicle's door by himself.</summary>
public sealed class PlayerNavigator : Component
{
    /// <summary>Seconds in which the player can't change his mind, and after which he is taken as arrived.</summary>
    const float FirmSeconds = 0.5f, LongestWalk = 20;

    /// <summary>Metres to the door of a vehicle that has driven away. Buses are long.</summary>
    const float Gone = 20;

    readonly DurationTimer preventInterruptTimer = new(), interruptTimer = new();
    NavigationAgent? agent;
    NavigationObstacle? obstacle;
    NavmeshWalker? walker;
    VehicleHandleSensor? handleSensor;
    VehicleSensor? vehicleSensor;
    VehicleComponents? car;
    Transform? target;

    /// <summary>At the door, or tired of looking for it.</summary>
    public event Action? OnReachTargetHandle;

    public bool Navigating { get; private set; }

    /// <summary>At whose door the hero stands, or else to which he would walk.</summary>
    public VehicleComponents? MeantVehicle => IsAtHand ? Touched : Near;

    /// <summary>He needn't walk to what he means.</summary>
    public bool IsAtHand => Touched.OrNull() is { } touched && (Near.OrNull() is not { } near || near == touched
        || Transform.WayTo(touched, handleSensor!.GetTrigger()!.Transform) <= Transform.WayTo(near, near.handleTrigger));

    /// <summary>At the door, and nobody comes out of it.</summary>
    bool IsThere => target.Exists() && handleSensor.OrNull()?.TargetTriggered() == true
        && Door.OrNull()?.Reserved != true;

    DoorReservator? Door => car.OrNull()?.doorReservator;

    VehicleComponents? Near => vehicleSensor.OrNull()?.Components;

    VehicleComponents? Touched => handleSensor.Exists() && handleSensor.Triggered()
        ? handleSensor.GetTrigger()!.Object.Root.Find<VehicleComponents>() : null;

    public void NavigateTo(Transform target)
    {
        if (!walker.Exists())
            return;
        this.target = target;
        SetNavigating(true);
        walker.FollowTransform(this, target, NavmeshWalkerSpeed.RunFast);
        preventInterruptTimer.Run(FirmSeconds);
        interruptTimer.Run(LongestWalk);
    }

    public void NavigateToVehicle()
    {
        var vehicle = Near;
        var handle = vehicle.OrNull()?.handleTrigger;
        if (!handle.Exists())
            return;
        // Who changes his mind on the way lets go of the first one's door.
        Interrupt(force: true);
        car = vehicle;
        NavigateTo(handle);
        HoldCar(vehicle!);
        handleSensor.OrNull()?.SetTargetHandle(handle);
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
        if (car.Exists())
            HoldCar(car);
        if (interruptTimer.InProgress() && !IsThere)
            return;
        Interrupt(force: true);
        OnReachTargetHandle?.Invoke();
        handleSensor.OrNull()?.SetTargetHandle(null);
    }

    /// <summary>A driver who is slow, or becomes it, waits for him.</summary>
    void HoldCar(VehicleComponents car)
    {
        if (Door.OrNull() is { } door && !door.Expected.Exists() && !car.DrivesPast())
            door.Expected = Transform;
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
