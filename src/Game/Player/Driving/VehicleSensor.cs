namespace App.Player;

/// <summary>Knows whether a car is near, so that the hero can walk to its door.</summary>
public sealed class VehicleSensor : Component
{
    readonly TriggerMonitor vehicleTrigger = new();

    public bool Triggered => vehicleTrigger.IsTriggered();

    public VehicleComponents? Components => vehicleTrigger.GetTrigger() as VehicleComponents;

    protected override void OnPhysicsStep() => vehicleTrigger.FixedUpdate();

    protected override void OnTriggerStay(Contact contact)
    {
        if (contact.Other.Object.Tag == Tags.Vehicle && contact.Other.Find<VehicleComponents>().OrNull() is { type: VehicleType.Car } car)
            vehicleTrigger.MarkTrigger(car);
    }
}
