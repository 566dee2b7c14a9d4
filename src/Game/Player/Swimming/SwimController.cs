/*
 * Runs the swim mode, from touching water to leaving it. The detectors report the water; Run then
 * takes gravity away, sets the drag of water and puts the weapon away, and Stop undoes all that.
 * While running is true, Control takes the input and OnPhysicsStep turns it into force, while
 * OnFrame counts the breath and starts or stops the swim when he crosses the surface. Depth,
 * splashes and breath all rest on usedWater, which the detectors' events set and Stop clears.
 */
namespace App.Player;

/// <summary>Swims and dives the hero, and counts his breath.</summary>
public sealed partial class SwimController : AgentComponent, ICharacterModeProvider
{
    /// <summary>Newtons.</summary>
    public float moveForce = 550;
    public float drag = 1;

    /// <summary>Degrees in a physics step.</summary>
    public float movingTurnSpeed = 10;
    public float maxOxygen = 100;

    /// <summary>In every tick of 0.3 s.</summary>
    public float oxygenRecoveryPerSecond = 15, oxygenLoosingPerSecond = 0.8f, oxygenDamagePerSecond = 10;

    /// <summary>Where the feet of a floating swimmer are, from the surface.</summary>
    public float MaxOffsetFromTop = -1.5f;
    public SceneObject? swimSplashTemplate;
    public PlayerSwimTriggerDetector? topSwimDetector, bottomSwimDetector, footSwimDetector;
    public AudioClip[] swimAudioClips = [], waterFootstepsClips = [];
    public Transform? bodyCenter;
    public WeaponInventory? weaponInventory;

    /// <summary>Metres that the uppermost detector lies below the surface of a swimmer who still sees the sky.</summary>
    const float Shallow = 0.25f;

    /// <summary>Metres above that at which one has left the water.</summary>
    const float Out = 0.5f;

    const float SplashSize = 0.2f;

    Body body = null!;
    PlayerAnimatorHandler animatorHandler = null!;
    CharacterControl characterControl = null!;
    CharacterModesHandler modes = null!;
    Health health = null!;
    EnergyScript energy = null!;
    Oxygen oxygen = null!;
    SwimSplashes splashes = null!;
    CharacterRotator? characterRotator;
    ShotController? gun;
    MeleeWeaponController? blade;
    HumanFireManager? fire;
    CarDriver? carDriver;
    FlyController? fly;
    RopeController? rope;
    GlideController? glide;
    ClimbController? climb;
    Transform? head;
    Water? usedWater;
    /// <summary>
    /// What Stop gives back; null while nothing is put away.
    /// </summary>
    GunType? storedWeapon;
    float initialDrag;
    /// <summary>
    /// running gates input, strokes and Stop. wasUnderwater holds the last frame's answer, so that
    /// OnFrame notices the crossing of the surface. triedKickOffVehicle allows one attempt in each
    /// swim.
    /// </summary>
    bool running, wasUnderwater, triedKickOffVehicle;

    public CharacterMode CharacterMode => CharacterMode.Swim;

    public float currentOxygen => oxygen.Current;

    bool IsFlying => fly.Exists() && fly.Running();

    bool IsRoped => rope.Exists() && rope.Running();

    bool IsTopWet => topSwimDetector!.IsInsideWater;

    bool IsBottomWet => bottomSwimDetector!.IsInsideWater;

    /// <summary>Whoever sits in a vehicle goes where it goes.</summary>
    bool IsDriving => modes.IsRunningAnyVehicleDrivers();

    protected override void OnCreated()
    {
        body = this.GetComponentSafe<Body>()!;
        animatorHandler = this.GetComponentSafe<PlayerAnimatorHandler>()!;
        characterControl = this.GetComponentSafe<CharacterControl>()!;
        modes = this.GetComponentSafe<CharacterModesHandler>()!;
        health = this.GetComponentSafe<Health>()!;
        energy = this.GetComponentSafe<EnergyScript>()!;
        characterRotator = Find<CharacterRotator>();
        gun = Find<ShotController>();
        blade = Find<MeleeWeaponController>();
        fire = Find<HumanFireManager>();
        carDriver = Find<CarDriver>();
        fly = Find<FlyController>();
        rope = Find<RopeController>();
        glide = Find<GlideController>();
        climb = Find<ClimbController>();
        head = animatorHandler.Animator.GetBone(HumanBone.Head);
        // Read before Float first overwrites it, so that Stop can restore it.
        initialDrag = body.drag;
        oxygen = new(maxOxygen);
        splashes = new(animatorHandler.Animator, swimSplashTemplate);

        // Of the detectors, only the top one starts a swim. The feet merely tell which water he
        // stands in, for the splashes of wading.
        topSwimDetector!.OnStartSwim += OnStartSwim;
        topSwimDetector.OnEndSwim += OnEndSwim;
        bottomSwimDetector!.OnEndSwim += OnEndSwim;
        footSwimDetector!.OnStartSwim += UseWater;
        health.OnDie += HandleDeath;
        ServiceLocator.SubscribeMessage(MessageID.Player.Respawned, this, HandleRespawn);
        ServiceLocator.SubscribeMessage(MessageID.Player.FlyingStopped, this, HandleLanding);
    }

    protected override void OnDestroyed()
    {
        health.OnDie -= HandleDeath;
    }

    public bool Running() => running;

    /// <summary>Answers no to somebody who only wades, and ends his swim.</summary>
    public bool Runnable()
    {
        // A climb comes first, which is why Submerge stops it before it calls Run.
        if (health.Dead() || climb.Exists() && climb.Running())
            return false;
        // True if only the top is wet, or only the bottom while he stands on the ground.
        if (IsBottomWet != IsTopWet && (IsTopWet || characterControl.Grounded))
        {
            // Merely asking can thus stop a swim, but here only if he is grounded, as one detector
            // is still wet.
            OnEndSwim();
            return false;
        }
        // Past the check above a wet top means that both are wet. The bottom alone is enough only
        // off the ground.
        return IsTopWet || IsBottomWet && !characterControl.Grounded;
    }

    /// <summary>
    /// With the surface at 10 and the top detector at 9.5, the depth is 10 - 0.25 - 9.5 = 0.25, so
    /// he is under; at 9.8 it is -0.05, and he still sees the sky.
    /// </summary>
    public bool IsUnderwater() => usedWater.Exists() && DepthUnderwater() > 0;

    /// <summary>0 without water.</summary>
    public float DepthUnderwater() =>
        usedWater.Exists() ? usedWater.WaterSurfaceYpos - Shallow - topSwimDetector!.Transform.Position.Y : 0;

    public void WaterSplash() => usedWater.OrNull()?.ManualSplash(Transform.Position, SplashSize);

    public void Run()
    {
        if (running || !Runnable())
            return;
        fly.OrNull()?.Stop();
        if (glide.Exists() && glide.Running())
            glide.Stop();
        // A rope keeps him from swimming, though a flight or glide has already ended by now.
        if (IsRoped)
            return;
        running = true;
        characterRotator.OrNull()?.Interrupt();
        ResetStroke();
        Float();
        oxygen.Begin();
        triedKickOffVehicle = false;
        PutWeaponAway();
        // In a vehicle the message waits until LeaveSinkingVehicle sends it.
        if (!IsDriving)
            ServiceLocator.SendMessage(MessageID.Player.SwimingStarted, this);
    }

    /// <summary>After a fall he is where the water has taken him, and not where he fell.</summary>
    public void ComeToIn(Water water)
    {
        // The bottom goes first: the top one's event calls Run, and Runnable refuses when only the
        // top is wet.
        bottomSwimDetector!.Enter(water);
        topSwimDetector!.Enter(water);
    }

    public void Stop()
    {
        if (!running)
            return;
        // Cleared before anything else, so that another Stop on the way returns at once.
        running = animatorHandler.Swim = false;
        animatorHandler.Underwater = 0;
        // If a flight takes over, the body keeps floating with the drag of flying; otherwise it
        // gets back its gravity and first drag.
        body.useGravity = !IsFlying;
        body.drag = IsFlying ? fly!.drag : initialDrag;
        // Must come before usedWater is cleared, or there is nothing to splash in.
        if (IsRoped || IsFlying)
            WaterSplash();
        stick = Vector2.Zero;
        liftInput = 0;
        if (storedWeapon is { } type && weaponInventory.Exists())
            weaponInventory.SetControllers(type);
        storedWeapon = null;
        // From here on the depth is 0 and IsUnderwater says no, until a detector reports water
        // again.
        usedWater = null;
        wasUnderwater = false;
        ServiceLocator.SendMessage(MessageID.Player.SwimingStopped, this);
    }

    void Float()
    {
        body.useGravity = false;
        body.drag = drag;
    }

    /// <summary>Never forgets the one that was put away first.</summary>
    void PutWeaponAway()
    {
        if (!weaponInventory.Exists())
            return;
        // A blade in hand goes before the gun. If neither component exists this stays null, and
        // Stop then leaves the weapons alone.
        storedWeapon ??= blade.OrNull() is { isUnarmed: false } held ? held.gunType : gun.OrNull()?.gunType;
        weaponInventory.SetControllers(GunType.Unknown);
    }

    void UseWater(Water? water) => usedWater = water;

    void OnStartSwim(Water? water)
    {
        // Set even in flight, because OnFrame needs the water to notice that a flight has gone
        // below the surface.
        UseWater(water);
        // A flight down ends only below the surface, or nobody could ever take off from there.
        if (!IsFlying)
            Run();
    }

    void OnEndSwim()
    {
        // Off the ground, one wet detector is enough to keep him swimming; on the ground the swim
        // ends whichever detector reported.
        if (running && (characterControl.Grounded || !IsTopWet && !IsBottomWet))
            Stop();
    }

    void HandleDeath(SceneObject? killer, int damageType) => Stop();

    void HandleRespawn() => oxygen.Refill();

    void HandleLanding()
    {
        // A flight that stops during a swim must leave the body without gravity and with the drag
        // of water.
        if (running)
            Float();
    }
}
