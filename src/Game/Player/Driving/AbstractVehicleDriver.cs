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

    /// <summary>Metres below a vehicle's middle; a door so low is beneath it.</summary>
    const float LyingDoor = 1;

    /// <summary>The hero tells everybody when he gets in and out; others don't.</summary>
    public bool isPlayer;

    protected static readonly int ground = Layers.Seen & ~Layers.Mask(Layers.Player, Layers.Enemy, Layers.Water, Layers.Impact);

    readonly AnimatorEventBugFix throwOutEvent = new(1);
    RigidbodyHelper? rigidbodyHelper;
    CharacterControl? characterControl;
    RagdollHelper? ragdollHelper;
    VehicleHandleSensor? sensor;
    NavigationObstacle? obstacle;
    Collider? body;
    ThrowOutActorSounds? actorSounds;
    ThrowOutVictimSounds? victimSounds;
    Health? health;
    bool running, moveTowardVehicleHandle, leaveTold;
    float initialVehicleHealth;

    /// <summary>The person sets out for a vehicle; nothing has changed yet.</summary>
    public event Action? BeforeRun;

    public event Action? AfterRun;

    /// <summary>The person has left the vehicle, in whatever way.</summary>
    public event Action? AfterStop;

    /// <summary>The person has thrown another one out, his <see cref="Victim"/>.</summary>
    public event Action? OnKickOutDriver;

    /// <summary>The person was thrown out; raised after <see cref="AfterStop"/>.</summary>
    public event Action? OnKickedOutOffVehicle;

    /// <summary>The vehicle in use, from the first step to its door until the last one away from it.</summary>
    public VehicleComponents? Vehicle { get; private set; }

    /// <summary>Whom he is pulling out.</summary>
    public AbstractVehicleDriver? Victim { get; private set; }

    public bool SittingInVehicle => Running() && SittingIn();

    public abstract VehicleType DriverType { get; }

    public abstract CharacterMode CharacterMode { get; }

    /// <summary>Only pulls the driver out and leaves the seat to others.</summary>
    protected bool OnlyThrowOutDriver { get; private set; }

    protected bool IsPassenger { get; private set; }

    protected PlayerAnimatorHandler AnimatorHandler { get; private set; } = null!;

    protected SwimController? SwimController { get; private set; }

    protected abstract AnimatorState SittingState { get; }

    /// <summary>Null where nobody can be thrown out.</summary>
    protected abstract AnimatorState? ThrowOutState { get; }

    /// <summary>Leads the animator into the vehicle and keeps it there.</summary>
    protected abstract bool UseVehicle { get; set; }

    /// <summary>How far the movement is that plays now, 0 to 1.</summary>
    protected float ClipTime => AnimatorHandler.Animator.GetState().NormalizedTime;

    DoorReservator? Door => IsPassenger ? Vehicle.OrNull()?.passengerDoorReservator : Vehicle.OrNull()?.doorReservator;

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
        if (!Footing.IsAbove(vehicle, ground) && Footing.Surface(vehicle, ground) && vehicle.TryFind(out Body? body))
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
        var door = isPassenger ? vehicle.passengerDoorReservator : vehicle.doorReservator;
        if (door.Exists() && door.Reserved || isPassenger && vehicle.Passenger.Exists())
            return;

        Prepare();
        (OnlyThrowOutDriver, IsPassenger) = (onlyThrowOutDriver, isPassenger);
        AnimatorHandler.MirrorGetInVehicle = handle!.Transform != vehicle.handleTrigger;
        door.OrNull()?.Reserve(Transform);
        moveTowardVehicleHandle = true;
        if (vehicle.IsStreetVehicle)
            AnimatorHandler.ThrowOutDriver =
                vehicle.streetVehicleModesHelper.OrNull()?.Mode is StreetVehicleMode.Player or StreetVehicleMode.AI;
        else if (!isPassenger)
            AnimatorHandler.ThrowOutDriver = vehicle.vehicleModesHandler.OrNull()?.Mode is VehicleMode.Player or VehicleMode.AI;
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
            if (!UseVehicle || Door.Exists() && Door.Reserved && Door.Reservator != Transform)
                return;
            Door.OrNull()?.Reserve(Transform);
        }
        moveTowardVehicleHandle = false;
        UseVehicle = false;
    }

    /// <summary>Whoever only wanted to pull the driver out takes the seat after all. Answers whether he does.</summary>
    public bool TakeSeatAsWell()
    {
        if (!running || !OnlyThrowOutDriver || !AnimatorHandler.ThrowOutDriver || SittingIn())
            return false;
        OnlyThrowOutDriver = false;
        if (!moveTowardVehicleHandle)
            UseVehicle = true;
        return true;
    }

    /// <summary>
    /// The vehicle throws the person out: over its front or beside the door when he is to be moved, else where he is.
    /// </summary>
    public void HandleKickOutOffVehicle(bool relocateCharacter, bool relocateForward)
    {
        var handle = IsPassenger ? Vehicle.OrNull()?.passengerHandleTrigger : Vehicle.OrNull()?.handleTrigger;
        if (relocateCharacter && handle.Exists())
            Transform.Position = relocateForward && !IsWalledIn(handle) ? handle.Position + Transform.Forward * 2 + Transform.Up
                : Beside(Vehicle!, handle);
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

    /// <summary>The vehicle has lost more than a tenth of its health since this driver of the city got in.</summary>
    public bool ReceivedEnoughDamage() => !isPlayer && running && UseVehicle && (Vehicle.OrNull()?.health).OrNull() is { } health
        && initialVehicleHealth - health.GetCurrentHealth() > EnoughDamage;

    public void ResetStates()
    {
        SetVehicled(false, null, fixRotation: true);
        OnlyThrowOutDriver = false;
        OnResetStates();
    }

    public void TryInvokeAfterStop() => AfterStop?.Invoke();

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

    /// <summary>What happens in a frame between the first step to the vehicle and the last one away.</summary>
    protected abstract void Step(VehicleComponents vehicle);

    protected virtual void ClearBeforeRun() => throwOutEvent.Clear();

    protected virtual void OnHandleKickOutOffVehicle(bool relocateCharacter, bool relocateForward) { }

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
        const float atHandle = 0.9f, lastStep = 0.1f, pace = 0.6f, damping = 0.1f;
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

    /// <summary>No dead man drives on, nor do the player's keys for him.</summary>
    void HandleDeath(SceneObject? killer, int damageType)
    {
        if (running && Vehicle.OrNull() is { driverKickable: true })
            HandleKickOutOffVehicle(relocateCharacter: SittingIn(), relocateForward: false);
    }

    void Prepare()
    {
        BeforeRun?.Invoke();
        ClearBeforeRun();
        AnimatorHandler.MirrorGetInVehicle = false;
    }

    /// <summary>A house is where he would fly to.</summary>
    bool IsWalledIn(Transform handle) => PhysicsQuery.Ray(handle.Position + Transform.Up, Transform.Forward, out _, 2.5f,
        Layers.Mask(Layers.Climbable), Triggers.Ignore);

    /// <summary>Whoever gets out from the middle of a vehicle has no room at this side of it.</summary>
    protected static bool IsWalledOff(Vector3 middle, Vector3 side)
    {
        const float railing = 0.5f, shoulder = 0.3f;
        var way = Maths.Flat(side - middle);
        return PhysicsQuery.Ray(middle + Vector3.UnitY * railing, way, out _, way.Length() + shoulder, ground, Triggers.Ignore);
    }

    /// <summary>Next to the door, or on the other side when the vehicle lies on the door or a wall stands there.</summary>
    Vector3 Beside(VehicleComponents vehicle, Transform handle)
    {
        var place = handle.Position + Transform.Right * (IsPassenger ? 0.5f : -0.5f);
        var middle = vehicle.Transform.Position;
        var other = middle * 2 - place;
        return place.Y < middle.Y - LyingDoor || IsWalledOff(middle, place) && !IsWalledOff(middle, other) ? other : place;
    }

    static VehicleComponents? VehicleOf(Component? handle) => handle.OrNull()?.Object.Root.Find<VehicleComponents>();
}
