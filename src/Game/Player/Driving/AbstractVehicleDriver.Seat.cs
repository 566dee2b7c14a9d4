namespace App.Player;

/// <summary>How the person is tied to a vehicle, and what he gives back when he leaves it.</summary>
public abstract partial class AbstractVehicleDriver
{
    /// <summary>That of his seat.</summary>
    protected DoorReservator? Reservation => Vehicle.Exists() ? SeatIn(Vehicle).Reservation : null;

    /// <summary>Ties the person to the vehicle, or frees him and the seat.</summary>
    /// <param name="fixRotation">He stands upright afterwards.</param>
    protected virtual void SetVehicled(bool vehicled, VehicleComponents? vehicle, bool fixRotation)
    {
        if (vehicled)
            TakeIn(vehicle!);
        else
            LetGo(fixRotation);
        SetCarried(vehicled);
        if (!vehicled)
            TryInvokeAfterStop();
        if (isPlayer)
            ServiceLocator.SendMessage(vehicled ? MessageID.Player.VehicleEnter : MessageID.Player.VehicleLeave, this,
                vehicled ? vehicle : null);
    }

    protected VehicleSeat SeatIn(VehicleComponents vehicle) => new(vehicle, IsPassenger);

    /// <summary>By which he gets in and out. It needn't be next to his seat: some slide across.</summary>
    protected VehicleDoor DoorOf(VehicleComponents vehicle) => new(vehicle, AnimatorHandler.MirrorGetInVehicle);

    void TakeIn(VehicleComponents vehicle)
    {
        running = true;
        Object.SetParent((SeatIn(vehicle).Place.OrNull() ?? vehicle.Transform).Object);
        if (!isPlayer && vehicle.health.Exists())
            initialVehicleHealth = vehicle.health.GetCurrentHealth();
        Vehicle = vehicle;
    }

    void LetGo(bool fixRotation)
    {
        running = moveTowardVehicleHandle = false;
        Object.SetParent(null);
        UseVehicle = false;
        // A robbery is over when either of the two has let go.
        AnimatorHandler.ThrowOutVictim = false;
        Victim.OrNull()?.AnimatorHandler.ThrowOutVictim = false;
        Victim = null;
        if (Vehicle.Exists())
            Free(Vehicle);
        Vehicle = null;
        if (fixRotation)
            Transform.EulerAngles = new(0, Transform.EulerAngles.Y, 0);
    }

    void Free(VehicleComponents vehicle)
    {
        Reservation.OrNull()?.ReleaseReservation(Transform);
        if (vehicle.Driver == Transform)
        {
            vehicle.Driver = null;
            vehicle.vehicleModesHandler.OrNull()?.SetMode(VehicleMode.Empty);
            vehicle.streetVehicleModesHelper.OrNull()?.SetEmptyStanding();
        }
        else if (vehicle.Passenger == Transform)
            vehicle.Passenger = null;
    }

    /// <summary>A seated person moves with the vehicle and is not hit on his own.</summary>
    void SetCarried(bool isCarried)
    {
        rigidbodyHelper.OrNull()?.SetKinematic(isCarried, this);
        if (body.Exists())
            body.Enabled = !isCarried && ragdollHelper.OrNull()?.VeryRagdolled != true;
        if (characterControl.Exists())
            characterControl.Enabled = !isCarried;
        if (obstacle.Exists())
            obstacle.Enabled = !isCarried;
    }
}
