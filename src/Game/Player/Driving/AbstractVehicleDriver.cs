namespace App.Player;

/// <summary>
/// How a person uses the vehicles of one kind: walks onto the handle, gets in, sits, gets out. Whoever can drive several
/// kinds carries one for each. The animator plays the parts; what belongs to a part stands in <see cref="Step"/>.
/// </summary>
public abstract partial class AbstractVehicleDriver : Component, ICharacterModeVehicleDriver, IResetable
{
    /// <summary>Metres and degrees a second, to a handle or onto a seat.</summary>
    protected const float WalkSpeed = 3, TurnSpeed = 250;

    /// <summary>Metres and degrees; closer is there.</summary>
    const float SamePlace = 0.005f, SameTurn = 0.5f;

    /// <summary>The share of a vehicle's health whose loss makes drivers of the city give up.</summary>
    const float EnoughDamage = 0.1f;

    /// <summary>The hero tells everybody when he gets in and out; others don't.</summary>
    public bool isPlayer;

    RigidbodyHelper? rigidbodyHelper;
    CharacterControl? characterControl;
    RagdollHelper? ragdollHelper;
    VehicleHandleSensor? sensor;
    NavigationObstacle? obstacle;
    Collider? body;
    Health? health;
    bool running, moveTowardVehicleHandle, leaveTold;
    float initialVehicleHealth;

    /// <summary>The person sets out for a vehicle; nothing has changed yet.</summary>
    public event Action? BeforeRun;

    public event Action? AfterRun;

    /// <summary>The person has left the vehicle, in whatever way.</summary>
    public event Action? AfterStop;

    /// <summary>The vehicle in use, from the first step to its door until the last one away from it.</summary>
    public VehicleComponents? Vehicle { get; private set; }

    public bool SittingInVehicle => Running() && SittingIn();

    public abstract VehicleType DriverType { get; }

    public abstract CharacterMode CharacterMode { get; }

    protected bool IsPassenger { get; private set; }

    protected PlayerAnimatorHandler AnimatorHandler { get; private set; } = null!;

    protected SwimController? SwimController { get; private set; }

    protected abstract AnimatorState SittingState { get; }

    /// <summary>Leads the animator into the vehicle and keeps it there.</summary>
    protected abstract bool UseVehicle { get; set; }

    /// <summary>How far the movement is that plays now, 0 to 1.</summary>
    protected float ClipTime => AnimatorHandler.Animator.GetState().NormalizedTime;

    protected override void OnCreated()
    {
        AnimatorHandler = this.GetComponentSafe<PlayerAnimatorHandler>()!;
        rigidbodyHelper = this.GetComponentSafe<RigidbodyHelper>();
        body = this.GetComponentSafe<Collider>();
        characterControl = this.GetComponentSafe<CharacterControl>();
        ragdollHelper = this.GetComponentSafe<RagdollHelper>();
        sensor = this.GetComponentSafe<VehicleHandleSensor>();
        obstacle = Find<NavigationObstacle>();
        actorSounds = Find<ThrowOutActorSounds>();
        victimSounds = Find<ThrowOutVictimSounds>();
        SwimController = Find<SwimController>();
        health = Find<Health>();
        ragdollHelper.OrNull()?.OnRaggdolled += HandleFall;
        health.OrNull()?.OnDie += HandleDeath;
    }

    protected override void OnDestroyed()
    {
        ragdollHelper.OrNull()?.OnRaggdolled -= HandleFall;
        health.OrNull()?.OnDie -= HandleDeath;
    }

    protected override void OnFrame()
    {
        if (running && Vehicle.Exists())
        {
            Step(Vehicle);
            if (isPlayer && Vehicle.Exists() && Vehicle.Driver == Transform)
                KeepInStreet(Vehicle.Transform);
        }
        else if (running)
            SetVehicled(false, null, fixRotation: true);
    }

    /// <summary>Something heavy can press a car through the street, and the hero would fall for ever with it.</summary>
    static void KeepInStreet(Transform vehicle)
    {
        if (!Footing.IsAbove(vehicle, DoorChoice.Solid) && Footing.Surface(vehicle, DoorChoice.Solid) && vehicle.TryFind(out Body? body))
            body.Velocity = Vector3.Zero;
    }

    public virtual bool Running() => running;

    /// <summary>Whether a use could begin: the person stands at the door of a fitting vehicle.</summary>
    /// <param name="useTargetTrigger">Only the door that was chosen before counts.</param>
    /// <param name="checkOpenableVelocity">The vehicle must be slow enough.</param>
    public virtual bool Runnable(bool useTargetTrigger, bool checkOpenableVelocity)
    {
        if (running || !sensor.Exists() || !characterControl.Exists() || !characterControl.Grounded)
            return false;
        var vehicle = VehicleOf(sensor.GetTrigger());
        if (vehicle.Exists() && vehicle.type != DriverType || checkOpenableVelocity && vehicle.OrNull()?.OpenableVelocity != true)
            return false;
        if (isPlayer && vehicle.Exists() && vehicle.LiesOnDoors())
            return false;
        return useTargetTrigger ? sensor.TargetTriggered() : sensor.Triggered();
    }

    /// <param name="onlyThrowOutDriver">Doesn't take the seat afterwards.</param>
    public virtual void Run(bool onlyThrowOutDriver, bool useTargetTrigger, bool isPassenger)
    {
        if (!Runnable(useTargetTrigger, checkOpenableVelocity: false))
            return;
        var handle = useTargetTrigger ? sensor!.GetTargetTrigger() : sensor!.GetTrigger();
        var vehicle = VehicleOf(handle);
        // One of stone or ice bursts, and nobody aboard survives it.
        if (!vehicle.Exists() || vehicle.type != DriverType || Statue.Is(vehicle.Object))
            return;
        var reservation = new VehicleSeat(vehicle, isPassenger).Reservation;
        if (reservation.Exists() && reservation.Reserved || isPassenger && vehicle.Passenger.Exists())
            return;

        Prepare();
        (OnlyThrowOutDriver, IsPassenger) = (onlyThrowOutDriver, isPassenger);
        AnimatorHandler.MirrorGetInVehicle = handle!.Transform != vehicle.handleTrigger;
        reservation.OrNull()?.Reserve(Transform);
        moveTowardVehicleHandle = true;
        AnimatorHandler.ThrowOutDriver = !isPassenger && (vehicle.IsStreetVehicle
            ? vehicle.streetVehicleModesHelper.OrNull()?.Mode is StreetVehicleMode.Player or StreetVehicleMode.AI
            : vehicle.vehicleModesHandler.OrNull()?.Mode is VehicleMode.Player or VehicleMode.AI);
        SetVehicled(true, vehicle, fixRotation: true);
        AfterRun?.Invoke();
    }

    /// <summary>Puts the person straight onto the driver's seat.</summary>
    public void RunDirectlySitting(VehicleComponents vehicle)
    {
        Prepare();
        IsPassenger = false;
        UseVehicle = true;
        var seat = vehicle.sitPoint.OrNull() ?? vehicle.Transform;
        Transform.SetPose(seat.Position, seat.Rotation);
        SittingState.RunPrompt();
        SetVehicled(true, vehicle, fixRotation: true);
        vehicle.Driver = Transform;
    }

    /// <summary>Gets out, when the door is free; the animator plays the rest.</summary>
    public virtual void Stop()
    {
        var seated = SittingIn();
        if (!moveTowardVehicleHandle && !seated && ThrowOutState?.Running != true)
            return;
        if (seated)
        {
            if (!UseVehicle || Reservation.Exists() && Reservation.Reserved && Reservation.Reservator != Transform)
                return;
            Reservation.OrNull()?.Reserve(Transform);
        }
        moveTowardVehicleHandle = false;
        UseVehicle = false;
    }

    /// <summary>The vehicle has lost more than a tenth of its health since this driver of the city got in.</summary>
    public bool ReceivedEnoughDamage() => HasSuffered(EnoughDamage);

    /// <summary>It has lost half as much.</summary>
    public bool IsFrightened() => HasSuffered(EnoughDamage / 2);

    public void ResetStates()
    {
        SetVehicled(false, null, fixRotation: true);
        OnlyThrowOutDriver = false;
        OnResetStates();
    }

    public void TryInvokeAfterStop() => AfterStop?.Invoke();

    bool HasSuffered(float share) => !isPlayer && running && UseVehicle && (Vehicle.OrNull()?.health).OrNull() is { } health
        && initialVehicleHealth - health.GetCurrentHealth() > share;

    /// <summary>What happens in a frame between the first step to the vehicle and the last one away.</summary>
    protected abstract void Step(VehicleComponents vehicle);

    protected virtual void ClearBeforeRun() => throwOutEvent.Clear();

    protected virtual void OnResetStates() { }

    protected virtual bool SittingIn() => SittingState.Running;

    /// <summary>Walks onto the handle; there the animator takes over. Answers whether the person is still on the way.</summary>
    protected bool Approach(Transform? handle)
    {
        if (!moveTowardVehicleHandle)
            return false;
        if (!handle.Exists() || WalkTo(handle))
        {
            moveTowardVehicleHandle = false;
            UseVehicle = true;
            OnHandleReached();
        }
        return true;
    }

    protected virtual void OnHandleReached() { }

    /// <summary>From a car's end it is some steps. At the handle he turns to it.</summary>
    bool WalkTo(Transform handle)
    {
        const float atHandle = 1.2f, lastStep = 0.1f, pace = 0.6f, damping = 0.1f;
        var way = Maths.Flat(handle.Position - Transform.Position);
        AnimatorHandler.Animator.SetFloat(HumanParameter.Forward, way.Length() > lastStep ? pace : 0, damping, Time.Delta);
        return MoveTo(handle.Position, way.Length() > atHandle ? Maths.LookRotation(way) : handle.Rotation);
    }

    /// <summary>One frame of the way; answers whether the person is there.</summary>
    protected bool MoveTo(Vector3 position, Quaternion rotation, float speed = WalkSpeed, float turnSpeed = TurnSpeed)
    {
        Transform.SetPose(Maths.MoveTowards(Transform.Position, position, speed * Time.Delta),
            Maths.RotateTowards(Transform.Rotation, rotation, turnSpeed * Time.Delta));
        return Vector3.Distance(Transform.Position, position) < SamePlace && Maths.Angle(Transform.Rotation, rotation) < SameTurn;
    }

    protected void MoveTo(Transform? place)
    {
        if (place.Exists())
            MoveTo(place.Position, place.Rotation);
    }

    /// <summary>Once a use, when the player has got in.</summary>
    protected void TellEntered()
    {
        if (isPlayer)
            ServiceLocator.SendMessage(MessageID.Vehicle.Enter, this);
        leaveTold = false;
    }

    /// <summary>Once a use, when the player begins to get out.</summary>
    protected void TellLeft()
    {
        if (isPlayer && !leaveTold)
            ServiceLocator.SendMessage(MessageID.Vehicle.Leave, this);
        leaveTold = true;
    }

    /// <summary>Whoever is knocked down at the door lets go of it, and of the driver.</summary>
    void HandleFall(bool isLimp)
    {
        if (!isLimp || !running || SittingIn())
            return;
        TellLeft();
        SetVehicled(false, null, fixRotation: false);
    }

    void Prepare()
    {
        BeforeRun?.Invoke();
        ClearBeforeRun();
        AnimatorHandler.MirrorGetInVehicle = false;
    }

    static VehicleComponents? VehicleOf(Component? handle) => handle.OrNull()?.Object.Root.Find<VehicleComponents>();
}
