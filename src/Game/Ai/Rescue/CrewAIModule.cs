namespace App.AI;

/// <summary>
/// Somebody who got out of a vehicle for his work: he looks after dead bodies, and with none left he goes back and gets in.
/// </summary>
public abstract class CrewAIModule : AbstractAIScript, IResetable
{
    /// <summary>Metres.</summary>
    protected const float SearchDistance = 30;

    /// <summary>Seconds between two searches, and at the door before he opens it.</summary>
    const float SearchInterval = 3, DoorDelay = 0.8f;

    readonly DurationTimer openDoorsTimer = new(), checkDeathsTimer = new();
    VehicleDrivers drivers = null!;
    VehicleHandleSensor? handleSensor;

    /// <summary>The vehicle in which he came; none for those who were on foot anyway.</summary>
    public VehicleComponents? MyVehicle { get; set; }

    public DeathTarget DeathTarget { get; set; }

    /// <summary>He has a vehicle to return to, or somebody to look after.</summary>
    public virtual bool IsDue => MyVehicle.Exists() || DeathTarget.IsValid;

    public bool IsAlive => ComponentsRoot.Find<Health>().OrNull()?.Dead() == false;

    protected NavmeshWalker Walker { get; private set; } = null!;

    protected PlayerAnimatorHandler AnimatorHandler { get; private set; } = null!;

    protected DeathEnemiesMonitor? Monitor { get; private set; }

    /// <summary>How he goes to a body he was sent to.</summary>
    protected abstract NavmeshWalkerSpeed SentSpeed { get; }

    protected override void OnCreated()
    {
        Walker = this.GetComponentSafe<NavmeshWalker>()!;
        AnimatorHandler = ComponentsRoot.GetComponentSafe<PlayerAnimatorHandler>()!;
        handleSensor = ComponentsRoot.GetComponentSafe<VehicleHandleSensor>();
        Monitor = ServiceLocator.Get<DeathEnemiesMonitor>(showError: true);
        drivers = new(ComponentsRoot);
    }

    protected override void OnEnabled()
    {
        if (MyVehicle.Exists() && DeathTarget.IsValid)
            GoToTarget(SentSpeed);
    }

    protected override void OnFrame()
    {
        if (MyVehicle.Exists() && IsLost(MyVehicle))
            MyVehicle = null;
        // Whoever was saved and falls again is a new case, to be walked to anew.
        if (!DeathTarget.IsValid)
            DeathTarget = default;
        Work();
    }

    protected override void OnDisabled()
    {
        Walker.Stop();
        StopWork();
        StopTimers();
        DeathTarget = default;
    }

    public void ResetStates()
    {
        StopWork();
        StopTimers();
        MyVehicle = null;
        DeathTarget = default;
    }

    /// <summary>How he goes back to his vehicle.</summary>
    protected virtual NavmeshWalkerSpeed ReturnSpeed => NavmeshWalkerSpeed.Walk;

    protected abstract DeathTarget FindTarget();

    protected abstract void Work();

    /// <summary>Ends whatever he is doing to a body.</summary>
    protected abstract void StopWork();

    protected void GoToTarget(NavmeshWalkerSpeed speed) => Walker.FollowTransform(this, DeathTarget.TargetTransform!, speed);

    protected bool IsAtTarget(float distance) =>
        Vector3.Distance(ComponentsRoot.Position, DeathTarget.TargetTransform!.Position) <= distance;

    /// <summary>Without a body to attend to: looks for another one every few seconds, and walks back meanwhile.</summary>
    protected void LookFurther()
    {
        if (!checkDeathsTimer.Running())
        {
            checkDeathsTimer.Run(SearchInterval);
        }
        else if (checkDeathsTimer.Done())
        {
            checkDeathsTimer.Run(SearchInterval);
            DeathTarget = FindTarget();
            if (DeathTarget.IsValid)
            {
                GoToTarget(NavmeshWalkerSpeed.Run);
                return;
            }
        }
        if (MyVehicle.Exists() && DoorTo(MyVehicle).OrNull() is { } handle)
            ReturnTo(MyVehicle, handle);
    }

    /// <summary>Only a motorbike is picked up and ridden on.</summary>
    static bool IsLost(VehicleComponents vehicle) => vehicle.IsUnderWater
        || vehicle.type != VehicleType.Bike && VehicleComponents.IsToppled(vehicle.Transform)
        || vehicle.Find<VehicleExplosion>().OrNull() is { IsBlazing: true };

    /// <summary>Once he has found that he must get in from the other side, he goes there, whatever he sees on the way.</summary>
    Transform? DoorTo(VehicleComponents vehicle) => vehicle.passengerHandleTrigger.OrNull() is { } other && Walker.TargetTransform == other
        ? other : DoorChoice.ToWheel(ComponentsRoot.Position, vehicle);

    void ReturnTo(VehicleComponents vehicle, Transform handle)
    {
        if (Walker.TargetTransform != handle)
        {
            Walker.FollowTransform(this, handle, ReturnSpeed);
            handleSensor.OrNull()?.SetTargetHandle(handle);
        }
        var driver = drivers.For(vehicle.type == VehicleType.Bike ? VehicleType.Bike : VehicleType.Car);
        if (!driver.Exists() || !driver.Runnable(useTargetTrigger: true, checkOpenableVelocity: false) || !vehicle.OpenableVelocity)
            return;
        if (!openDoorsTimer.Running())
        {
            openDoorsTimer.Run(DoorDelay);
        }
        else if (openDoorsTimer.TryFinish())
        {
            Walker.Stop();
            // Into an empty seat he gets; whoever has taken it meanwhile is pulled out first.
            driver.Run(onlyThrowOutDriver: true, useTargetTrigger: true, isPassenger: false);
        }
    }

    void StopTimers()
    {
        openDoorsTimer.Stop();
        checkDeathsTimer.Stop();
    }
}
