namespace App.Player;

/// <summary>Knows the nearest car around, so that the hero can walk to its door. Of two beside him
/// it is the one at whose door he stands, and one that stands comes before those that drive past.</summary>
public sealed class VehicleSensor : Component
{
    /// <summary>How much of the way to the door counts beside that to the car.</summary>
    const float DoorShare = 0.5f;

    /// <summary>Metres that count for a car which doesn't stand, and metres a second of one that nobody catches up with.</summary>
    const float DrivesPast = 100, GetsAway = 6;

    readonly TriggerMonitor vehicleTrigger = new();
    Collider? nearest;

    public bool Triggered => vehicleTrigger.IsTriggered();

    public VehicleComponents? Components => vehicleTrigger.GetTrigger() as VehicleComponents;

    protected override void OnPhysicsStep() => vehicleTrigger.FixedUpdate();

    protected override void OnTriggerStay(Contact contact)
    {
        var other = contact.Other;
        if (other.Object.Tag != Tags.Vehicle
            || other.Find<VehicleComponents>().OrNull() is not { type: VehicleType.Car, Speed: < GetsAway } car
            || Components.OrNull() is { } chosen && nearest.Exists() && WayTo(chosen, nearest) < WayTo(car, other))
            return;
        nearest = other;
        vehicleTrigger.MarkTrigger(car);
    }

    float WayTo(VehicleComponents car, Collider body) => body.Bounds.Distance(Transform.Position) + (car.OpenableVelocity ? 0 : DrivesPast)
        + (car.handleTrigger.Exists() ? Vector3.Distance(car.handleTrigger.Position, Transform.Position) * DoorShare : 0);
}
