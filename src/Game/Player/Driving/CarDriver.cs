namespace App.Player;

/// <summary>How a person uses cars: through the door, at the wheel or beside it.</summary>
public sealed class CarDriver : AbstractVehicleDriver
{
    /// <summary>Degrees about the hinge.</summary>
    const float DoorOpen = 45;

    /// <summary>Degrees a second, and those of a door that is pulled open from outside.</summary>
    const float DoorSpeed = 250, DoorPulled = 300;

    /// <summary>Degrees from which one needn't open it any more, and seconds until he gets in then.</summary>
    const float Ajar = 30, StepIn = 0.15f;

    /// <summary>Seconds after getting in.</summary>
    const float RadioStart = 5;

    /// <summary>What a door does is heard once, though its clip tells it several times.</summary>
    const int ClosedFromInside = 0, ClosedFromOutside = 1, Opened = 2;

    readonly AnimatorEventBugFix doorEvents = new(3);
    ShotController? shotController;
    RadioPlayer? radio;
    bool hasDoorToShut, isLeaving;

    /// <summary>As a passenger he bears the car being damaged.</summary>
    public bool StayInCar { get; private set; }

    /// <summary>He doesn't drive, and jumps at speed only out of flames.</summary>
    public bool WaitsForStop => IsPassenger && Vehicle.OrNull() is { OpenableVelocity: false } car
        && car.Find<VehicleExplosion>().OrNull()?.IsBlazing != true;

    public override VehicleType DriverType => VehicleType.Car;

    public override CharacterMode CharacterMode => CharacterMode.Car;

    protected override AnimatorState SittingState => AnimatorHandler.SittingInCarState;

    protected override AnimatorState? ThrowOutState => AnimatorHandler.ThrowOutDriverState;

    protected override bool UseVehicle
    {
        get => AnimatorHandler.UseCar;
        set
        {
            AnimatorHandler.UseCar = value;
            if (!shotController.Exists())
                return;
            if (value)
                shotController.HideDefaultWeapon();
            else
                shotController.ShowDefaultWeapon();
        }
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        shotController = Find<ShotController>();
    }

    public void RunPassenger(bool stayInCar)
    {
        Run(onlyThrowOutDriver: false, useTargetTrigger: true, isPassenger: true);
        StayInCar = stayInCar;
    }

    /// <summary>Out of a car on its side or roof one tumbles: its doors don't open.</summary>
    public override void Stop()
    {
        if (SittingInVehicle && Vehicle!.LiesOnDoors() && SwimController.OrNull()?.IsUnderwater() != true)
            HandleKickOutOffVehicle(relocateCharacter: true, relocateForward: false);
        else
        {
            if (SittingInVehicle && !IsPassenger)
                AnimatorHandler.MirrorGetInVehicle = DoorChoice.MustSlideAcross(Vehicle!);
            base.Stop();
        }
        StayInCar = false;
    }

    /// <summary>For a passenger who needn't jump: he stays in his seat until the vehicle stands.</summary>
    public void GetOutAtStop() => isLeaving = true;

    /// <summary>Called by the clips at the door.</summary>
    public void OnOpenDoor()
    {
        if (doorEvents.SetFiredAndTest(Opened))
            Vehicle.OrNull()?.carSounds.OrNull()?.openDoor.OrNull()?.Play();
    }

    /// <summary>Called by the clips at the door.</summary>
    public void OnCloseDoor()
    {
        var fromOutside = AnimatorHandler.CloseCarDoorState.Running;
        if (!doorEvents.SetFiredAndTest(fromOutside ? ClosedFromOutside : ClosedFromInside))
            return;
        Vehicle.OrNull()?.carSounds.OrNull()?.closeDoor.OrNull()?.Play();
        if (fromOutside && Vehicle.Exists() && DoorOf(Vehicle).Leaf.OrNull() is { } door)
            door.LocalRotation = Quaternion.Identity;
    }

    protected override void Step(VehicleComponents vehicle)
    {
        if (isLeaving && (vehicle.OpenableVelocity || !SittingIn()))
            Stop();
        // Out of an overturned car he has tumbled at once.
        if (!Running())
            return;
        var handle = DoorOf(vehicle).Handle;
        if (Approach(handle))
            return;
        if (AnimatorHandler.OpenCarDoorState.Running)
            TurnDoor(vehicle, after: 0.6f, DoorOpen, DoorPulled);
        else if (AnimatorHandler.ThrowOutDriverState.Running)
        {
            if (OnlyThrowOutDriver)
                Stop();
        }
        else if (AnimatorHandler.GetInCarState.Running)
            GetIn(SeatIn(vehicle).Place);
        else if (AnimatorHandler.CloseCarDoorFromInsideState.Running)
            TurnDoor(vehicle, after: 0.5f, 0, DoorSpeed);
        else if (AnimatorHandler.SittingInCarState.Running)
            Sit(vehicle);
        else if (AnimatorHandler.GetOutOffCarState.Running || AnimatorHandler.GetOutOffCarUnderwaterState.Running)
            GetOut(vehicle, handle);
        else if (AnimatorHandler.CloseCarDoorState.Running)
        {
            TurnDoor(vehicle, after: 0.2f, 0, DoorSpeed);
            TellLeft();
        }
        else if (!UseVehicle)
        {
            TellLeft();
            SetVehicled(false, null, fixRotation: true);
        }
    }

    /// <summary>Whoever has pulled the driver out has left the door open.</summary>
    protected override void OnHandleReached()
    {
        if (!AnimatorHandler.ThrowOutDriver && DoorOf(Vehicle!).Leaf.OrNull() is { } door
            && Maths.Angle(door.LocalRotation, Quaternion.Identity) > Ajar)
            AnimatorHandler.GetInCarState.RunCrossFixed(StepIn);
    }

    protected override void ClearBeforeRun()
    {
        base.ClearBeforeRun();
        doorEvents.Clear();
        isLeaving = false;
    }

    protected override void OnResetStates()
    {
        StayInCar = false;
        SwitchRadio(false);
    }

    protected override void SetVehicled(bool vehicled, VehicleComponents? vehicle, bool fixRotation)
    {
        base.SetVehicled(vehicled, vehicle, fixRotation);
        if (vehicle.OrNull()?.HasRadio != false)
            SwitchRadio(vehicled);
    }

    void GetIn(Transform? seat)
    {
        if (!seat.Exists())
            return;
        // First he turns to the seat, then he slides onto it.
        if (ClipTime >= 0.3f)
            MoveTo(seat);
        else
            Transform.LocalRotation = Maths.RotateTowards(Transform.LocalRotation, Quaternion.Identity, 500 * Time.Delta);
    }

    void Sit(VehicleComponents vehicle)
    {
        // As soon as somebody pulls him out, the door is that one's.
        if (!AnimatorHandler.ThrowOutVictim)
            Settle(vehicle);
        if (IsPassenger)
        {
            vehicle.Passenger = Transform;
            if (UseVehicle)
                Reservation.OrNull()?.ReleaseReservation(Transform);
            return;
        }
        if (!vehicle.vehicleModesHandler.Exists() || vehicle.vehicleModesHandler.Mode != VehicleMode.Empty)
            return;
        vehicle.Driver = Transform;
        vehicle.vehicleModesHandler.SetMode(isPlayer ? VehicleMode.Player : VehicleMode.AI);
        vehicle.MarkStolen();
        Reservation.OrNull()?.ReleaseReservation(Transform);
        TellEntered();
    }

    /// <summary>Whoever was half pulled out and let go again slides back onto his seat and shuts the door.</summary>
    void Settle(VehicleComponents vehicle)
    {
        if (Transform.LocalPosition != Vector3.Zero || Transform.LocalRotation != Quaternion.Identity)
        {
            Transform.SetLocalPose(Maths.MoveTowards(Transform.LocalPosition, Vector3.Zero, WalkSpeed * Time.Delta),
                Maths.RotateTowards(Transform.LocalRotation, Quaternion.Identity, TurnSpeed * Time.Delta));
            hasDoorToShut = true;
        }
        if (!hasDoorToShut)
            return;
        TurnDoor(vehicle, after: 0, 0, DoorSpeed);
        hasDoorToShut = DoorOf(vehicle).Leaf.OrNull() is { } door && door.LocalRotation != Quaternion.Identity;
    }

    void GetOut(VehicleComponents vehicle, Transform? handle)
    {
        if (isPlayer && !IsPassenger)
            BringToRest(vehicle);
        if (ClipTime is >= 0.1f and < 0.3f)
            TurnDoor(vehicle, after: 0, DoorOpen, DoorSpeed);
        if (ClipTime < 0.3f || !handle.Exists())
            return;
        if (SwimController.OrNull()?.IsUnderwater() != true)
            MoveTo(handle);
        else
            // Slowly, and level with the door, for the ground may be far below.
            MoveTo(handle.Position with { Y = vehicle.door.OrNull()?.Position.Y ?? handle.Position.Y },
                Maths.Euler(0, handle.EulerAngles.Y), speed: 0.7f, turnSpeed: 1);
    }

    /// <summary>It would drive on with him at its door for as long as he holds a key, and then away from him.</summary>
    static void BringToRest(VehicleComponents vehicle)
    {
        vehicle.Find<IPlayerVehicleController>().OrNull()?.Enabled = false;
        // The handbrake would spin it around, with him at its door.
        vehicle.Find<CarController>().OrNull()?.Move(0, 0, -1, 0);
    }

    void TurnDoor(VehicleComponents vehicle, float after, float angle, float speed)
    {
        var door = DoorOf(vehicle);
        if (ClipTime >= after && door.Leaf.OrNull() is { } leaf)
            leaf.LocalRotation = Maths.RotateTowards(leaf.LocalRotation, Maths.Euler(0, -door.Side * angle), speed * Time.Delta);
    }

    void SwitchRadio(bool isOn)
    {
        if (!isPlayer)
            return;
        radio = radio.OrNull() ?? ServiceLocator.Get<RadioPlayer>();
        if (isOn)
            radio.OrNull()?.StarRadio(RadioStart, randomStation: true);
        else
            radio.OrNull()?.Stop();
    }
}
