namespace App.Vehicles;

/// <summary>One side of a vehicle, by which people come and go. Cars have a door there.</summary>
public readonly record struct VehicleDoor(VehicleComponents Vehicle, bool IsRight)
{
    /// <summary>Outside, where one stands to get in.</summary>
    public Transform? Handle => IsRight ? Vehicle.passengerHandleTrigger.OrNull() ?? Vehicle.rightHandleTrigger : Vehicle.handleTrigger;

    /// <summary>Null when it has fallen off, wherever it lies.</summary>
    public Transform? Leaf => (IsRight ? Vehicle.passengerDoor : Vehicle.door).OrNull() is { } leaf && leaf.Object.IsBelow(Vehicle.Object)
        ? leaf : null;

    /// <summary>1 to the right, -1 to the left.</summary>
    public int Side => IsRight ? 1 : -1;
}
