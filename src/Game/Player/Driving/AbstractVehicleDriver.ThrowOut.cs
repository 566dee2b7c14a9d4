namespace App.Player;

/// <summary>Robbing: how a person pulls the driver out of his seat, and how he is thrown out himself.</summary>
public abstract partial class AbstractVehicleDriver
{
    /// <summary>Metres below a vehicle's middle; a door so low is beneath it.</summary>
    const float LyingDoor = 1;

    readonly AnimatorEventBugFix throwOutEvent = new(1);
    ThrowOutActorSounds? actorSounds;
    ThrowOutVictimSounds? victimSounds;

    /// <summary>The person has thrown another one out, his <see cref="Victim"/>.</summary>
    public event Action? OnKickOutDriver;

    /// <summary>The person was thrown out; raised after <see cref="AfterStop"/>.</summary>
    public event Action? OnKickedOutOffVehicle;

    /// <summary>Whom he is pulling out.</summary>
    public AbstractVehicleDriver? Victim { get; private set; }

    /// <summary>He pulls the driver out, or is about to, and won't take the seat unless he is told to.</summary>
    public bool OnlyRobs => running && OnlyThrowOutDriver && AnimatorHandler.ThrowOutDriver && !SittingIn();

    /// <summary>Only pulls the driver out and leaves the seat to others.</summary>
    protected bool OnlyThrowOutDriver { get; private set; }

    /// <summary>Null where nobody can be thrown out.</summary>
    protected abstract AnimatorState? ThrowOutState { get; }

    /// <summary>Whoever only wanted to pull the driver out takes the seat after all. Answers whether he does.</summary>
    public bool TakeSeatAsWell()
    {
        if (!OnlyRobs)
            return false;
        OnlyThrowOutDriver = false;
        // Or he would begin anew with an empty seat, when he has just let go.
        AnimatorHandler.ThrowOutDriver = Vehicle.OrNull()?.GetCurrentDriver().Exists() == true;
        if (!moveTowardVehicleHandle)
            UseVehicle = true;
        return true;
    }

    /// <summary>
    /// The vehicle throws the person out: over its front or beside the door when he is to be moved, else where he is.
    /// </summary>
    public void HandleKickOutOffVehicle(bool relocateCharacter, bool relocateForward)
    {
        if (relocateCharacter && Vehicle.Exists() && SeatIn(Vehicle).Door.Handle.OrNull() is { } handle)
            Transform.Position = relocateForward && !IsWalledIn(handle) ? handle.Position + Transform.Forward * 2 + Transform.Up
                : Beside(Vehicle, handle);
        // The hero falls as he sat. But whom the water washes off doesn't get up later, so he has to be upright at once.
        var falls = ragdollHelper.Exists() && SwimController.OrNull()?.Running() != true;
        SetVehicled(false, null, fixRotation: !isPlayer || !falls);
        if (falls)
            ragdollHelper!.Ragdolled = true;
        if (isPlayer && ServiceLocator.Get<CameraManager>().OrNull()?.RunningWreckCamera() != true)
            ServiceLocator.SendMessage(MessageID.Vehicle.Leave, this);
        OnKickedOutOffVehicle?.Invoke();
        OnHandleKickOutOffVehicle(relocateCharacter, relocateForward);
    }

    /// <summary>Called by the clip of throwing somebody out: the victim struggles along.</summary>
    public void OnThrowOutAnimation()
    {
        if (!running || !AnimatorHandler.ThrowOutDriver || (Vehicle.OrNull()?.GetCurrentDriver()).OrNull() is not { } driver)
            return;
        Victim = driver;
        driver.AnimatorHandler.ThrowOutAnimID = AnimatorHandler.ThrowOutAnimID;
        driver.AnimatorHandler.MirrorGetInVehicle = AnimatorHandler.MirrorGetInVehicle;
        driver.AnimatorHandler.ThrowOutVictim = true;
        actorSounds.OrNull()?.Play();
    }

    /// <summary>Called by the clip of throwing somebody out: the seat is free.</summary>
    public void OnThrowOutDriver()
    {
        if (!running || !throwOutEvent.SetFiredAndTest(0)
            || (Vehicle.OrNull()?.KickOffCurrentDriver(relocateCharacter: false, relocateForward: false)).OrNull() is not { } driver)
            return;
        Victim = driver;
        driver.victimSounds.OrNull()?.Play();
        OnKickOutDriver?.Invoke();
    }

    protected virtual void OnHandleKickOutOffVehicle(bool relocateCharacter, bool relocateForward) { }

    /// <summary>No dead man drives on, nor do the player's keys for him.</summary>
    void HandleDeath(SceneObject? killer, int damageType)
    {
        if (running && Vehicle.OrNull() is { driverKickable: true })
            HandleKickOutOffVehicle(relocateCharacter: SittingIn(), relocateForward: false);
    }

    /// <summary>A house is where he would fly to.</summary>
    bool IsWalledIn(Transform handle) => PhysicsQuery.Ray(handle.Position + Transform.Up, Transform.Forward, out _, 2.5f,
        Layers.Mask(Layers.Climbable), Triggers.Ignore);

    /// <summary>Next to the door, or on the other side when the vehicle lies on the door or a wall stands there.</summary>
    Vector3 Beside(VehicleComponents vehicle, Transform handle)
    {
        var place = handle.Position + Transform.Right * (SeatIn(vehicle).Door.Side * 0.5f);
        var middle = vehicle.Transform.Position;
        var other = middle * 2 - place;
        return place.Y < middle.Y - LyingDoor || DoorChoice.IsOnlyOtherFree(middle, place, other) ? other : place;
    }
}
