namespace App.Player;

/// <summary>Stands on the hero and turns what the player presses into what he does.</summary>
[CreationOrder(WakeOrder.Hero)]
public sealed partial class PlayerController : Component, IResetable
{
    /// <summary>Off in shops, at rest places and in menus.</summary>
    public bool controlled = true;

    /// <summary>For the hero while he stands, so that he doesn't slide down slopes.</summary>
    public PhysicsMaterial? stationaryPhysicMat;
    public PhysicsMaterial? motionPhysicMat;

    /// <summary>The drivers of all kinds of vehicles, the most common ones first.</summary>
    AbstractVehicleDriver[] drivers = [];

    readonly HeroKeys keys = new();
    PlayerAnimatorHandler animatorHandler = null!;
    CharacterControl characterControl = null!;
    CharacterModesHandler modes = null!;
    RagdollHelper ragdollHelper = null!;
    Health health = null!;
    Body body = null!;
    CapsuleCollider capsule = null!;
    JumpCapsule jumpCapsule = null!;
    AdvancedFightController fight = null!;
    ShotController gun = null!;
    GrenadeThrowController grenade = null!;
    GlideController glide = null!;
    WeaponInventory weapons = null!;
    ListensToSpeaker talk = null!;
    VehicleKey vehicleKey = null!;

    HitHandler? hitHandler;
    PlayerNavigator? navigator;
    PlayerMonitor? playerMonitor;
    PlayerAgent? agent;
    MeleeWeaponController? meleeWeapon;
    ClimbController? climb;
    RopeController? rope;
    FlyController? fly;
    SwimController? swim;
    LaserEyesController? eyes;
    CharacterRotator? characterRotator;

    /// <summary>Stays set until a physics step has used it.</summary>
    bool jump;
    bool ragdolledInFightMode;

    /// <summary>Still pressed to it by the same push ahead, he doesn't take hold of it again.</summary>
    bool hasTakenOffFromWall;

    /// <summary>He has held the keys since he drove, and may have been thrown off: that was not meant for the wall before him.</summary>
    bool stillDrives;

    /// <summary>He obeys: not dead, lying, hit, held by a power or put out of control.</summary>
    public bool Controlled => CanMove && !(hitHandler.Exists() && hitHandler.Running)
        && agent.OrNull()?.AbilityManager.OrNull()?.IsMovementBlocked != true;

    /// <summary>The key for vehicles counts, if only as soon as he can obey: under blows nobody waits for the right moment.</summary>
    public bool HearsVehicleKey => controlled && !health.Dead();

    /// <summary>He stays where he is until the police take him away.</summary>
    public bool IsArrested { get; set; }

    public bool IsLyingDown { get => animatorHandler.LieDown; set => animatorHandler.LieDown = value; }

    public bool IsSitting { get => animatorHandler.SitDown; set => animatorHandler.SitDown = value; }

    public bool IsEatSitting { get => animatorHandler.EatSitting; set => animatorHandler.EatSitting = value; }

    public bool UseVehicle => modes.IsRunningAnyVehicleDrivers();

    bool CanMove => controlled && !IsArrested && !ragdollHelper.Ragdolled && !health.Dead() && !IsStatue;

    /// <summary>Of stone; nothing in him moves.</summary>
    bool IsStatue => !animatorHandler.Animator.Enabled;

    public VehicleComponents? GetUsedVehicle()
    {
        foreach (var driver in drivers)
            if (driver.Vehicle.Exists())
                return driver.Vehicle;
        return null;
    }

    public void LeaveVehicle() => DriverOf(modes.GetRunningMode()).OrNull()?.Stop();

    public void Paralyze(float duration) => characterControl.Paralyze(duration);

    /// <summary>Whoever comes out of hospital or from the police begins anew.</summary>
    public void ResetStates() => vehicleKey.Forget();

    protected override void OnCreated()
    {
        animatorHandler = this.GetComponentSafe<PlayerAnimatorHandler>()!;
        characterControl = this.GetComponentSafe<CharacterControl>()!;
        modes = this.GetComponentSafe<CharacterModesHandler>()!;
        ragdollHelper = this.GetComponentSafe<RagdollHelper>()!;
        health = this.GetComponentSafe<Health>()!;
        body = this.GetComponentSafe<Body>()!;
        capsule = this.GetComponentSafe<CapsuleCollider>()!;
        jumpCapsule = new(capsule, animatorHandler);
        fight = this.GetComponentSafe<AdvancedFightController>()!;
        gun = this.GetComponentSafe<ShotController>()!;
        grenade = this.GetComponentSafe<GrenadeThrowController>()!;
        glide = this.GetComponentSafe<GlideController>()!;
        weapons = this.GetComponentSafe<WeaponInventory>()!;
        talk = this.GetComponentSafe<ListensToSpeaker>()!;
        hitHandler = this.GetComponentSafe<HitHandler>();
        navigator = this.GetComponentSafe<PlayerNavigator>();
        vehicleKey = new(modes, navigator);

        playerMonitor = Find<PlayerMonitor>();
        agent = Find<PlayerAgent>();
        meleeWeapon = Find<MeleeWeaponController>();
        climb = Find<ClimbController>();
        rope = Find<RopeController>();
        fly = Find<FlyController>();
        swim = Find<SwimController>();
        eyes = Find<LaserEyesController>();
        characterRotator = Find<CharacterRotator>();
        drivers =
        [
            .. ((AbstractVehicleDriver?[])
            [
                Find<BikeDriver>(), Find<CarDriver>(), Find<BicycleDriver>(), Find<GyroboardDriver>(), Find<SkateboardDriver>(),
                Find<HelicopterDriver>(), Find<TankDriver>(), Find<MechDriver>(), Find<AirplaneDriver>(),
            ]).Where(driver => driver.Exists())!,
        ];
        foreach (var driver in drivers)
            driver.BeforeRun += PutEverythingAway;
        if (navigator.Exists())
            navigator.OnReachTargetHandle += UseReachedVehicle;
        ragdollHelper.OnRaggdolled += HandleRagdoll;
    }

    protected override void OnDestroyed()
    {
        foreach (var driver in drivers)
            driver.BeforeRun -= PutEverythingAway;
        if (navigator.Exists())
            navigator.OnReachTargetHandle -= UseReachedVehicle;
        ragdollHelper.OnRaggdolled -= HandleRagdoll;
    }

    AbstractVehicleDriver? DriverOf(CharacterMode mode)
    {
        foreach (var driver in drivers)
            if (driver.CharacterMode == mode)
                return driver;
        return null;
    }

    void PutEverythingAway()
    {
        // He may have been on his way to another vehicle.
        navigator.OrNull()?.Interrupt(force: true);
        StopAttacks();
        grenade.StopIfRunning();
        climb.StopIfRunning();
        rope.StopIfRunning();
    }

    /// <summary>
    /// An empty vehicle is entered; out of any other the driver is pulled first. Whoever couldn't get to it takes what he stands at.
    /// </summary>
    void UseReachedVehicle()
    {
        if (!modes.TryRunVehicleDrivers(onlyThrowOutDriver: true, useTargetTrigger: true))
            modes.TryRunVehicleDrivers(onlyThrowOutDriver: true);
    }

    /// <summary>A fall ends every way of moving; a fight goes on afterwards.</summary>
    void HandleRagdoll(bool isRagdolled)
    {
        if (!isRagdolled)
        {
            if (ragdolledInFightMode)
                fight.Run();
            ragdolledInFightMode = false;
            return;
        }
        swim.StopIfRunning();
        if (fly.Exists())
            fly.Stop();
        climb.StopIfRunning();
        glide.StopIfRunning();
        if (fight.Running())
        {
            fight.Stop();
            ragdolledInFightMode = !health.Dead();
        }
    }

    void StopAttacks()
    {
        fight.StopIfRunning();
        gun.StopIfRunning();
        meleeWeapon.StopIfRunning();
    }
}
