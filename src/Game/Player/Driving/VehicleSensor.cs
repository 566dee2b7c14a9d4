namespace App.Player;

/// <summary>Knows the nearest car around, so that the hero can walk to its door.</summary>
public sealed class VehicleSensor : Component
{
    readonly TriggerMonitor vehicleTrigger = new();
    Collider? nearest;

    public bool Triggered => vehicleTrigger.IsTriggered();

    public VehicleComponents? Components => vehicleTrigger.GetTrigger() as VehicleComponents;

    protected override void OnPhysicsStep() => vehicleTrigger.FixedUpdate();

    protected override void OnTriggerStay(Contact contact)
    {
        var other = contact.Other;
        if (other.Object.Tag != Tags.Vehicle || other.Find<VehicleComponents>().OrNull() is not { type: VehicleType.Car } car
            || Components.Exists() && nearest.Exists() && DistanceTo(nearest) < DistanceTo(other))
            return;
        nearest = other;
        vehicleTrigger.MarkTrigger(car);
    }

    float DistanceTo(Collider car) => car.Bounds.Distance(Transform.Position);
}
