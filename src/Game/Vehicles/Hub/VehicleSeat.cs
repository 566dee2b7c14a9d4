namespace App.Vehicles;

/// <summary>One of a vehicle's two places: at the wheel, or beside it.</summary>
public readonly record struct VehicleSeat(VehicleComponents Vehicle, bool IsPassengers)
{
    public Transform? Place => IsPassengers ? Vehicle.passengerSitPoint : Vehicle.sitPoint;

    /// <summary>Whoever comes for the seat has it, by whichever door.</summary>
    public DoorReservator? Reservation => IsPassengers ? Vehicle.passengerDoorReservator : Vehicle.doorReservator;

    /// <summary>The one next to it.</summary>
    public VehicleDoor Door => new(Vehicle, IsRight: IsPassengers);
}
