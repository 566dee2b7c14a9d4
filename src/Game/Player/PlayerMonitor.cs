namespace App.Player;

/// <summary>Stands on the hero and answers what others ask about him.</summary>
[CreationOrder(WakeOrder.Hero)]
public sealed class PlayerMonitor : Component
{
    /// <summary>Metres that count for whatever he could touch, so that he still has to look at it.</summary>
    const float AtHand = 1;

    readonly List<AbstractVehicleDriver> drivers = new(16);
    PlayerNavigator? navigator;
    float lastOnTheWay = float.MinValue;

    /// <summary>Knows what the interact button acts on.</summary>
    public InteractiveObjectSensor InteractiveObjectSensor { get; } = new();

    /// <summary>
    /// Of a vehicle and another thing that he could use, he means the one that the player looks at, wherever his own nose points. One
    /// key does both, so only one is offered. Somebody to talk to comes first unless that one is at his back.
    /// </summary>
    public bool PrefersVehicle
    {
        get
        {
            var other = InteractiveObjectSensor.InteractiveObject;
            if (!other.Exists())
                return MeantVehicle.Exists();
            return !(other.IsPerson && IsAhead(other)) && PrefersVehicleTo(other.Transform.Position);
        }
    }

    /// <summary>For how long he has been sitting in a vehicle that stands and could drive off.</summary>
    public float SecondsAtRest => Time.Now - lastOnTheWay;

    /// <summary>From the driver's first step to its door on.</summary>
    public bool UsingClownCar => CarOf().OrNull()?.playerClownCarControl.Exists() == true;

    public bool UsingFiretruck => CarOf().OrNull()?.playerFiretruckControl.Exists() == true;

    public bool UsingGarbageTruck => IsSittingInOpenableVehicle() && GarbageTruck.Exists();

    public bool canPitchforkUp => GarbageTruck.OrNull() is { CanPitchforkUp: true };
    public bool canPitchforkDown => GarbageTruck.OrNull() is { CanPitchforkDown: true };
    public bool canStartDump => GarbageTruck.OrNull() is { CanDumpStart: true };
    public bool canEndDump => GarbageTruck.OrNull() is { CanDumpEnd: true };
    public bool canCollectContainer => GarbageTruck.OrNull() is { CanLift: true };

    VehicleComponents? MeantVehicle => navigator.OrNull()?.MeantVehicle;

    PlayerGarbageTruckControl? GarbageTruck => CarOf().OrNull()?.playerGarbageTruckControl;

    protected override void OnCreated()
    {
        FindAllBelow(drivers, includeInactive: true);
        navigator = Find<PlayerNavigator>();
        InteractiveObjectSensor.Initialize(ServiceLocator.GetPlayerModel());
    }

    protected override void OnFrame()
    {
        InteractiveObjectSensor.Update();
        if (!IsSittingInAnyVehicle() || GetVehicle().OrNull() is { OpenableVelocity: false } or { IsAtWork: true })
            lastOnTheWay = Time.Now;
    }

    /// <summary>The same for a place where something is offered to him: a garage's door, or a counter.</summary>
    public bool PrefersVehicleTo(Vector3 place) =>
        MeantVehicle.OrNull() is { } vehicle && WayTo(vehicle) < WayTo(place);

    public T? GetDriver<T>() where T : AbstractVehicleDriver
    {
        foreach (var driver in drivers)
            if (driver is T found)
                return found;
        Log.Error($"Driver '{typeof(T).Name}' not found on Player");
        return null;
    }

    public float GetDistance(Vector3 positionFrom) => Vector3.Distance(Transform.Position, positionFrom);

    public bool IsSittingInAnyVehicle()
    {
        foreach (var driver in drivers)
            if (driver.SittingInVehicle)
                return true;
        return false;
    }

    /// <summary>In one that has a door or a saddle, not in an aircraft or a tank.</summary>
    public bool IsSittingInOpenableVehicle()
    {
        foreach (var driver in drivers)
            if (driver.SittingInVehicle && driver.DriverType is VehicleType.Car or VehicleType.Bike or VehicleType.Bicycle
                or VehicleType.Gyroboard or VehicleType.Skateboard)
                return true;
        return false;
    }

    /// <summary>The vehicle he sits in, else the one that he is getting into or out of.</summary>
    public VehicleComponents? GetVehicle()
    {
        VehicleComponents? used = null;
        foreach (var driver in drivers)
            if (driver.SittingInVehicle)
                return driver.Vehicle;
            else
                used = used.OrNull() ?? driver.Vehicle.OrNull();
        return used;
    }

    bool IsAhead(Component other) => Vector3.Dot(other.Transform.Position - Transform.Position, ViewDirections.Now.Ahead) > 0;

    float WayTo(VehicleComponents vehicle) =>
        WayTo(vehicle.driverCollider.Exists()
            ? vehicle.driverCollider.Bounds.ClosestPoint(Transform.Position) : vehicle.Transform.Position);

    /// <summary>What is beside his view counts as twice as far off as what is in it, and what is at his back as three times.</summary>
    float WayTo(Vector3 place)
    {
        var way = Maths.Flat(place - Transform.Position);
        return (way.Length() + AtHand) * (2 - Vector3.Dot(Maths.SafeNormalize(way), ViewDirections.Now.Ahead));
    }

    VehicleComponents? CarOf()
    {
        foreach (var driver in drivers)
            if (driver is CarDriver)
                return driver.Vehicle;
        return null;
    }
}
