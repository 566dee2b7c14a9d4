namespace App.Player;

/// <summary>
/// Knows which of the cars around the hero means, so that he can walk to its door, or back to the motorbike that threw him off.
/// </summary>
public sealed class VehicleSensor : Component
{
    readonly TriggerMonitor vehicleTrigger = new();
    Transform hero = null!;

    public bool Triggered => vehicleTrigger.IsTriggered();

    public VehicleComponents? Components => vehicleTrigger.GetTrigger() as VehicleComponents;

    protected override void OnCreated() => hero = FindAbove<PlayerController>()!.Transform;

    protected override void OnPhysicsStep() => vehicleTrigger.FixedUpdate();

    /// <summary>Some have none that opens.</summary>
    protected override void OnTriggerStay(Contact contact)
    {
        if (contact.Other.Object.Tag == Tags.Vehicle
            && contact.Other.Find<VehicleComponents>().OrNull() is { } car
            && (car.type == VehicleType.Car || car.LostRider.InProgress())
            && car.handleTrigger.OrNull() is { Object.ActiveInHierarchy: true }
            && car.CanBeMeant() && !hero.HasLeft(car) && !(Components.OrNull() is { } chosen && WayTo(chosen) < WayTo(car)))
            vehicleTrigger.MarkTrigger(car);
    }

    float WayTo(VehicleComponents car) => hero.WayTo(car, car.handleTrigger);
}
