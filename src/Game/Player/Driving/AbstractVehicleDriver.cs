namespace App.Player;

/// <summary>How a person uses the vehicles of one kind. Whoever can drive several kinds carries one for each.</summary>
public abstract class AbstractVehicleDriver : Component
{
    /// <summary>The hero tells everybody when he gets in and out; others don't.</summary>
    public bool isPlayer;

    /// <summary>The person has left the vehicle, in whatever way.</summary>
    public event Action? AfterStop;

    /// <summary>The person was thrown out; raised after <see cref="AfterStop"/>.</summary>
    public event Action? OnKickedOutOffVehicle;

    public abstract VehicleType DriverType { get; }

    /// <summary>The vehicle in use.</summary>
    public VehicleComponents? Vehicle { get; private set; }

    /// <summary>Puts the person straight onto the driver's seat.</summary>
    public void RunDirectlySitting(VehicleComponents vehicle)
    {
        Vehicle = vehicle;
        vehicle.Driver = Transform;
        var seat = vehicle.sitPoint.OrNull() ?? vehicle.Transform;
        Transform.SetPose(seat.Position, seat.Rotation);
        Object.SetParent(seat.Object);
        SetCarried(true);
        if (isPlayer)
            ServiceLocator.SendMessage(MessageID.Player.VehicleEnter, this, vehicle);
    }

    /// <summary>
    /// The vehicle throws its driver out: over its front or beside its door when he is to be moved, else where he is.
    /// </summary>
    public void HandleKickOutOffVehicle(bool relocateCharacter, bool relocateForward)
    {
        if (relocateCharacter && Vehicle.Exists() && Vehicle.handleTrigger.Exists())
            Transform.Position = Vehicle.handleTrigger.Position
                + (relocateForward ? Transform.Forward * 2 + Transform.Up : Transform.Right * -0.5f);
        LeaveSeat();
        if (isPlayer)
            ServiceLocator.SendMessage(MessageID.Vehicle.Leave, this);
        OnKickedOutOffVehicle?.Invoke();
    }

    void LeaveSeat()
    {
        if (Vehicle.Exists() && Vehicle.Driver == Transform)
            Vehicle.Driver = null;
        Vehicle = null;
        Object.SetParent(null);
        if (!isPlayer)
            Transform.EulerAngles = new(0, Transform.EulerAngles.Y, 0);
        SetCarried(false);
        AfterStop?.Invoke();
        if (isPlayer)
            ServiceLocator.SendMessage(MessageID.Player.VehicleLeave, this);
    }

    /// <summary>A seated person moves with the vehicle and is not hit on his own.</summary>
    void SetCarried(bool isCarried)
    {
        if (TryFind(out Body? body))
            body.SetIsKinematic(isCarried);
        if (TryFind(out Collider? collider))
            collider.Enabled = !isCarried;
    }
}
