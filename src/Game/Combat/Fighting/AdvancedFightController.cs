namespace App.Fighting;

/// <summary>
/// Hand-to-hand fighting, the same for the hero and everybody else. Whoever drives it calls <see cref="Control"/> every frame.
/// </summary>
public sealed partial class AdvancedFightController : Component, ICharacterModeController
{
    const float SearchInterval = 0.5f;

    /// <summary>Seconds for which a short press still counts, so that a tap is never lost.</summary>
    const float PressMemory = 0.3f;

    /// <summary>Seconds until the hero lowers his fists: without a target, and without a movement.</summary>
    const float FastStop = 4, SlowStop = 9;

    /// <summary>Seconds back to standing.</summary>
    const float FadeOut = 0.25f;

    public bool isPlayer;

    /// <summary>Somebody who is not the hero may use grabs.</summary>
    public bool canUseGrabDefinitions;

    /// <summary>How far around him the hero finds somebody to fight.</summary>
    public float castRadius = 1.7f;
    public float lostTargetDistance = 2.2f;

    /// <summary>Metres a second at which a fighter steps up to whom he strikes, or back from him.</summary>
    public float followSpeed = 2.6f;

    /// <summary>In degrees a second.</summary>
    public float rotateTowardsTargetSpeed = 10;
    public FightMovementDefinitions movementDefinitions = null!;

    /// <summary>The ordinary movements that this fighter knows.</summary>
    public List<string> movementTids = [""];
    public AudioSource? audioSource;
    public FightSoundsAsset? fightSounds;
    public AudioClip[] shouts = [];

    /// <summary>Always this grab, for trying it out; -1 for off.</summary>
    public int debugIndex = -1;
    public PlayerVehicleImpactor? vehicleImpactor;

    /// <summary>For those who are not the hero.</summary>
    public int grabDefinitionSkillLevel = 1;
    public float damageMultiplier = 1;

    /// <summary>A movement of several states has begun.</summary>
    public event Action? OnStartCombo;

    readonly DurationTimer checkTargetTimer = new(), attackButtonTimer = new(), fastStopTimer = new(), slowStopTimer = new();
    readonly List<IEffectStartListener> effectListeners = [];
    PlayerAnimatorHandler animatorHandler = null!;
    RagdollHelper ragdollHelper = null!;
    HitHandler hitHandler = null!;
    CharacterControl characterControl = null!;
    AttackZone attackZone = null!;
    Agent? agent;
    MeleeWeaponController? meleeWeaponController;
    AnimationSimulator? simulator;
    StrikeFeel? feel;
    FightMovementHandler movementHandler = null!;
    FigureFollower figure = null!;
    FighterTarget target = null!;
    MovementChoice choice = null!;
    bool running, isKeepingDistance;

    public CharacterMode CharacterMode => CharacterMode.AdvancedFight;

    /// <summary>There is somebody to walk around.</summary>
    public bool NeedStrafeWalk => running && target.Exists;

    /// <summary>A grab is under way.</summary>
    public bool RunningCustomMovement => running && movementHandler.Definition is { useCustomHit: true };

    public FightMovementHandler GetMovementHandler => movementHandler;

    public FightMovementDefinitions GetFightMovementDefinition => movementDefinitions;

    public bool Running() => running;

    public void Run()
    {
        if (running)
            return;
        running = true;
        checkTargetTimer.Run(SearchInterval);
        if (isPlayer)
            target.Search(castRadius, lostTargetDistance);
    }

    public void Stop()
    {
        if (!running)
            return;
        running = false;
        BreakOffMovement();
        KeepDistance();
        if (!ragdollHelper.Ragdolled && !hitHandler.Running && !IsOutCold)
            animatorHandler.GroundedState.RunCrossFixed(FadeOut);
    }

    /// <param name="attackPressed">The attack is held.</param>
    /// <param name="attackPressedDown">It went down in this frame.</param>
    public void Control(bool attackPressed, bool attackPressedDown)
    {
        if (!running)
            return;
        var attacks = IsAttacking(attackPressed, attackPressedDown);
        animatorHandler.ContinueFightCombo = attacks;
        if (hitHandler.Running)
            BreakOffMovement();
        movementHandler.UpdateStates();
        if (isPlayer)
            KeepTarget();
        TurnToTarget();
        KeepDistance();

        if (attacks && CanStartMovement())
        {
            hitHandler.Clear();
            StartMovement();
        }
        else if (movementHandler.MustExit())
        {
            movementHandler.Clear();
            animatorHandler.GroundedState.RunCrossFixed(FadeOut);
        }
        if (isPlayer)
            StopWhenIdle();
    }

    /// <summary>Leads the steps around the target by the stick.</summary>
    public void UpdateStrafe(Vector3 cameraForward, float horizontalAxis, float verticalAxis)
    {
        var way = Vector3.Transform(new(horizontalAxis, 0, verticalAxis), Maths.LookRotation(cameraForward));
        way = Vector3.Transform(way, Quaternion.Conjugate(Transform.Rotation));
        animatorHandler.StrafeX.BlendTo(way.X);
        animatorHandler.StrafeY.BlendTo(way.Z);
    }

    bool IsOutCold => animatorHandler.KOMachine.RunningNowOrNext;

    protected override void OnCreated()
    {
        animatorHandler = this.GetComponentSafe<PlayerAnimatorHandler>()!;
        ragdollHelper = this.GetComponentSafe<RagdollHelper>()!;
        hitHandler = this.GetComponentSafe<HitHandler>()!;
        characterControl = this.GetComponentSafe<CharacterControl>()!;
        attackZone = this.GetComponentInChildrenSafe<AttackZone>(includeInactive: true)!;
        agent = Find<Agent>();
        meleeWeaponController = Find<MeleeWeaponController>();
        simulator = ServiceLocator.Get<AnimationSimulator>();
        feel = Find<StrikeFeel>();
        FindAll(effectListeners);
        target = new(Transform);
        choice = new(movementDefinitions, movementTids, usesGrabs: isPlayer || canUseGrabDefinitions);
        movementHandler = new(this.GetComponentSafe<Animator>()!, this.GetComponentInChildrenSafe<Health>()!);
        figure = new(movementHandler, this.GetComponentSafe<RigidbodyHelper>(), simulator, isVictim: false);
    }

    /// <summary>When one of the two gets out of a grab, it is over for both.</summary>
    protected override void OnLateFrame()
    {
        if (!figure.Follow(Transform) || RunningCustomMovement && victimHealth.Exists() && !IsAtHand(victimHealth))
            Stop();
    }

    /// <summary>As long as the figures of a grab move, nobody else can grab: whoever vanishes in one lets go of the other.</summary>
    protected override void OnDisabled() => BreakOffMovement();

    bool IsAttacking(bool attackPressed, bool attackPressedDown)
    {
        if (isPlayer && attackPressedDown)
            attackButtonTimer.Run(PressMemory);
        return attackPressed || isPlayer && attackButtonTimer.InProgress();
    }

    /// <summary>A hit breaks the fighter's own movement, and with it what he does to somebody else.</summary>
    void BreakOffMovement()
    {
        if (movementHandler.Definition is { useCustomHit: true })
            victimHitHandler.OrNull()?.Interrupt();
        movementHandler.Clear();
    }

    void KeepTarget()
    {
        if (checkTargetTimer.InProgress())
            return;
        if (checkTargetTimer.Done())
            target.Search(castRadius, lostTargetDistance);
        checkTargetTimer.Run(SearchInterval);
    }

    void TurnToTarget()
    {
        var animation = movementHandler.AnimationDefinition;
        if (!target.Exists || animation is { kinematic: true })
            return;
        // Whoever strikes turns more slowly, and hardly at all in some movements.
        var eagerness = animation switch { null => 1, { preventYRotation: true } => 0.1f, _ => 0.3f };
        var way = Maths.Flat(target.Position - Transform.Position);
        if (way != Vector3.Zero)
            Transform.Rotation = Maths.RotateTowards(Transform.Rotation, Maths.LookRotation(way),
                eagerness * rotateTowardsTargetSpeed * Time.Delta);
    }

    /// <summary>Whoever reels from one blow is still there for the next, and no fist comes out behind him.</summary>
    void KeepDistance()
    {
        const float eagerness = 12;
        var other = isPlayer ? target.Exists ? target.Position : null : attackZone.TargetHealth.OrNull()?.Transform.Position;
        var way = Maths.Flat((other ?? Transform.Position) - Transform.Position);
        var distance = way.Length();
        var blow = running && !hitHandler.Running && distance > 0 && distance < lostTargetDistance
            ? movementHandler.AnimationDefinition : null;
        var keeps = blow is { kinematic: false };
        if (keeps)
            characterControl.ExtraVelocity =
                way / distance * Math.Clamp((distance - blow!.distance) * eagerness, -followSpeed, followSpeed);
        else if (isKeepingDistance && !hitHandler.Running)
            characterControl.ExtraVelocity = Vector3.Zero;
        isKeepingDistance = keeps;
    }

    bool CanStartMovement() =>
        movementHandler.Definition is null && !IsOutCold && !ragdollHelper.VeryRagdolled
        && (!hitHandler.Running || hitHandler.MustExit) && characterControl.m_IsGrounded;

    void StopWhenIdle()
    {
        if (movementHandler.Definition is not null)
        {
            fastStopTimer.Stop();
            slowStopTimer.Stop();
            return;
        }
        if (target.Exists)
            fastStopTimer.Stop();
        else if (!fastStopTimer.Running())
            fastStopTimer.Run(FastStop);
        if (!slowStopTimer.Running())
            slowStopTimer.Run(SlowStop);
        if (!fastStopTimer.Done() && !slowStopTimer.Done())
            return;
        fastStopTimer.Stop();
        slowStopTimer.Stop();
        Stop();
    }
}
