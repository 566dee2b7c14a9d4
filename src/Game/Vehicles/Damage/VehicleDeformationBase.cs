namespace App.Vehicles;

/// <summary>What happens to people, doors and wheels when a vehicle's body is damaged.</summary>
public abstract class VehicleDeformationBase : Component, IRepairable
{
    protected VehicleComponents Vehicle { get; private set; } = null!;

    protected CharactersInVehicle People { get; private set; } = null!;

    protected Health Health { get; private set; } = null!;

    protected bool IsTankCollision { get; set; }

    bool isInitialized;

    protected override void OnFirstFrame()
    {
        Initialize();
        isInitialized = true;
    }

    public void Repair()
    {
        if (isInitialized)
            OnRepair();
    }

    public void EnableDoors(bool isEnabled)
    {
        Vehicle.handleTrigger.SetActiveSafe(isEnabled);
        Vehicle.passengerHandleTrigger.SetActiveSafe(isEnabled);
    }

    /// <summary>Nobody gets in or out any more.</summary>
    public void DestroyDoors()
    {
        Vehicle.handleTrigger.OrNull()?.Object.Destroy();
        Vehicle.passengerHandleTrigger.OrNull()?.Object.Destroy();
    }

    public void LockTheDoor()
    {
        var doorLock = new SceneObject("doorLock");
        doorLock.SetParent(Object);
        Vehicle.doorReservator.OrNull()?.Reserve(doorLock.Transform);
    }

    protected virtual void Initialize()
    {
        Vehicle = this.GetComponentSafe<VehicleComponents>()!;
        Health = this.GetComponentSafe<Health>()!;
        People = Object.AddUniqueComponent<CharactersInVehicle>();
    }

    protected virtual void OnRepair() { }

    /// <summary>Something with tracks has come over the vehicle.</summary>
    protected void Squash() => Health.Squash(isCritical: false, DamageTypes.TankSquash);
}
