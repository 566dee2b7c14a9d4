namespace App.Player;

/// <summary>How a person uses the vehicles of one kind. Whoever can drive several kinds carries one for each.</summary>
public abstract class AbstractVehicleDriver : Component, ICharacterModeVehicleDriver, IResetable
{
    /// <summary>The hero tells everybody when he gets in and out; others don't.</summary>
    public bool isPlayer;

    /// <summary>The person sets out for a vehicle; nothing has changed yet.</summary>
    public event Action? BeforeRun;

    public event Action? AfterRun;

    /// <summary>The person has left the vehicle, in whatever way.</summary>
    public event Action? AfterStop;

    /// <summary>The person has thrown another one out.</summary>
    public event Action? OnKickOutDriver;

    /// <summary>The person was thrown out; raised after <see cref="AfterStop"/>.</summary>
    public event Action? OnKickedOutOffVehicle;

    /// <summary>The vehicle in use, from the first step to its door until the last one away from it.</summary>
    public VehicleComponents? Vehicle { get; private set; }

    public bool SittingInVehicle => Running() && SittingIn();

    public abstract VehicleType DriverType { get; }

    public abstract CharacterMode CharacterMode { get; }

    public virtual bool Running() => Vehicle.Exists();

    /// <summary>Whether a use could begin: the person stands at the door of a fitting vehicle.</summary>
    /// <param name="useTargetTrigger">Only the door that was chosen before counts.</param>
    /// <param name="checkOpenableVelocity">The vehicle must be slow enough.</param>
    public virtual bool Runnable(bool useTargetTrigger, bool checkOpenableVelocity) => false; // open

    /// <param name="onlyThrowOutDriver">Doesn't take the seat afterwards.</param>
    public virtual void Run(bool onlyThrowOutDriver, bool useTargetTrigger, bool isPassenger) // open
    {
        BeforeRun?.Invoke();
        AfterRun?.Invoke();
    }

    /// <summary>Gets out, when the door is free.</summary>
    public virtual void Stop() { } // open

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

    /// <summary>The vehicle has lost more than a tenth of its health since this driver of the city got in.</summary>
    public bool ReceivedEnoughDamage() => false; // open

    public void ResetStates() { } // open

    public void TryInvokeAfterStop() => AfterStop?.Invoke();

    /// <summary>Called by the clip of throwing somebody out.</summary>
    public void OnThrowOutAnimation() { } // open

    /// <summary>Called by the clip of throwing somebody out.</summary>
    public void OnThrowOutDriver() => OnKickOutDriver?.Invoke(); // open

    protected virtual bool SittingIn() => Vehicle.Exists();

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
