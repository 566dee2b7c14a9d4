namespace App.Bosses;

/// <summary>
/// The brain of a boss. Its states move him and ask for plain blows; the special attacks are chosen by their manager; the animator
/// plays what its parameters say, and its state behaviours tell when something hits.
/// </summary>
public sealed partial class BossAIController : AIController, IAIEntity
{
    static readonly NameHash speedParameter = "Speed", isDeadParameter = "IsDead", attackParameter = "Attack", roarParameter = "Roar";
    static readonly NameHash magicParameter = "Magic", chargeParameter = "Charge", castingParameter = "MagicCasting";
    static readonly NameHash tailAttackParameter = "TailAttack", animIDParameter = "AnimID";

    /// <summary>So many times the turn that is left, in a second: he faces everybody almost at once.</summary>
    const float TurnRate = 30;

    /// <summary>After a special attack, when no way leads to the target, the next one comes so much sooner.</summary>
    const float HurryWithoutPath = 3;

    /// <summary>Shown where a blow lands.</summary>
    public SceneObject? impactEffect;

    /// <summary>What a blow and a charge reach.</summary>
    public BossAreaDamage areaDamagePoint = null!, chargeAreaDamagePoint = null!;

    /// <summary>Shoots what his magic sends off.</summary>
    public WeaponLauncher? bossMagicLauncher;
    public SceneObject? castingEffectsParent, chargeEffectsParent;

    /// <summary>Where a power lies that he casts at himself.</summary>
    public Transform? selfAbilityPosition;

    /// <summary>The push of a shot of acid for each metre of its way.</summary>
    public float rigidbodyProjectileForceMultiplier = 17;

    /// <summary>Seconds by which he aims ahead of a moving target.</summary>
    public float targetVelocityAimingMultiplier = 0.75f;

    readonly DurationTimer specialAttackTimer = new();
    readonly NavigationPath closestPointPath = new();
    BossAIStateMachine stateMachine = null!;
    Animator? animator;
    BossAbilityManager? abilityManager;
    BossSpecialAttacksManager specialAttacksManager = null!;
    SmartPooler? smartPooler;
    BossSpawnPoint? bossSpawnPoint;
    BossSpecialEffect[] castingEffects = [], chargeEffects = [];
    bool isAttack;

    /// <summary>What he is seen to do. What he has chosen to do is on the blackboard.</summary>
    bool isMagic, isCharge, isCasting;

    /// <summary>Which plain blow was asked for.</summary>
    int meleeIndex;

    public Boss Boss { get; private set; } = null!;

    public BossBlackboard BossBlackboard { get; } = new();

    public BossTargetManager BossTargetManager { get; private set; } = null!;

    public BossSpecialAttacksManager SpecialAttacksManager => specialAttacksManager;

    /// <summary>Only bosses with tails have one.</summary>
    public BossTailsManager? TailsManager { get; private set; }

    public SceneObject? CurrentTarget => BossTargetManager.Target;

    public bool CannotInterrupAnimation => BossBlackboard.CannotInterruptAnimation;

    /// <summary>Roars, charges or does magic.</summary>
    public bool IsPerforming => isMagic || isCharge || BossBlackboard.IsRoaring;

    public SceneObject Owner => Object;

    public ITargetManager TargetManager => BossTargetManager;

    public NavigationAgent? NavMeshAgent { get; private set; }

    public float Health => Boss.Health!.GetCurrentHealth();

    public Blackboard Blackboard => BossBlackboard;

    protected override void OnInitialize()
    {
        Boss = this.GetComponentSafe<Boss>()!;
        NavMeshAgent = Boss.NavMeshAgent;
        abilityManager = Find<BossAbilityManager>();
        TailsManager = Find<BossTailsManager>();
        animator = FindBelow<Animator>();
        BossTargetManager = new(Boss);
        specialAttacksManager = new(Boss, BossTargetManager, BossBlackboard, this);
        smartPooler = ServiceLocator.Get<SmartPooler>();
        bossSpawnPoint = ServiceLocator.Get<BossSpawnPoint>();
        stateMachine = new(this);
        stateMachine.Initialize();
        NavMeshAgent.speed = Boss.Settings.WalkSpeed;
        RestartSpecialAttackTimer(1);
        Boss.Health!.OnDamage += BossHealth_OnDamage;
        castingEffects = BossSpecialEffect.AllBelow(castingEffectsParent);
        chargeEffects = BossSpecialEffect.AllBelow(chargeEffectsParent);
        InitializeTails();
        Show(castingEffects, false);
        Show(chargeEffects, false);
        SetAnimationCallbacks();
        abilityManager.OrNull()?.LoadBossAbilities();
        LoadSpecialAttacks();
    }

    protected override void OnSpawn(Vector3 position)
    {
        Awake(position);
        specialAttacksManager.InitializeSpecialAttacks();
    }

    protected override void OnDespawn()
    {
        TailsManager.OrNull()?.DropAll();
        BossTargetManager.Clean();
        stateMachine.IsRunning = false;
        specialAttacksManager.DeinitializeSpecialAttacks();
    }

    protected override void OnRespawn()
    {
        BossTargetManager.Clean();
        Awake(Transform.Position);
    }

    protected override void OnUpdate()
    {
        if (stateMachine is not { IsRunning: true })
            return;
        if (specialAttackTimer.Done() && Boss.SpecialAttacks.Length > 0 && !BossBlackboard.IsSpecialAttack && !IsPerforming && Boss.IsAlive)
            specialAttacksManager.RandomPickSpecialAttack();
        UpdateStateMachine();
        BossTargetManager.Update();
        if (Boss.IsAlive)
            specialAttacksManager.Update();
        TellAnimator();
        // A blow is asked for in one frame only.
        isAttack = false;
    }

    public void UpdateStateMachine() => stateMachine.Update();

    public float GetWeaponRange() => Boss.Settings.AttackRange;

    /// <summary>He is moved by his agent alone.</summary>
    public void Move(Vector3 direction) { }

    /// <summary>He stays upright, however high the place lies.</summary>
    public void RotateTo(Vector3 position)
    {
        if (position == default || BossBlackboard.ActiveSpecialAttack is ChargeAttackType { ContinuousTurningTowards: false })
            return;
        var heading = Maths.Flat(position - Transform.Position);
        if (heading != default)
            Transform.Rotation = Quaternion.Slerp(Transform.Rotation, Maths.LookRotation(heading), MathF.Min(1, TurnRate * Time.Delta));
    }

    /// <summary>Asks for a plain blow; any of them, by luck.</summary>
    public void Attack(SceneObject target)
    {
        if (BossBlackboard.CannotInterruptAnimation)
            return;
        isAttack = true;
        meleeIndex = Chance.Range(0, attacks.Count);
        Boss.PlayAttackSound();
    }

    /// <summary>He is after this one; the blow comes once he is near enough.</summary>
    public void AttackOneTime(SceneObject target) => BossTargetManager.SetTarget(target);

    public void AttackPlayer() => BossTargetManager.SetTarget(Boss.Player.Object);

    public void Roar(int id) => Boss.PlayRoarSound();

    /// <summary>The special attack is over; the next one comes after a while.</summary>
    public void ResetSpecialAttackTimer()
    {
        BossBlackboard.ActiveSpecialAttack = null;
        RestartSpecialAttackTimer(Boss.NavMeshAgent.PathStatus == NavigationPathStatus.Invalid ? HurryWithoutPath : 1);
    }

    void RestartSpecialAttackTimer(float hurry) =>
        specialAttackTimer.Run(Chance.Range(Boss.SpecialAttackFrequency_Min, Boss.SpecialAttackFrequency_Max) / hurry);

    void Awake(Vector3 position)
    {
        Boss.NavMeshAgent.Enabled = true;
        Boss.NavMeshAgent.Warp(position);
        stateMachine.IsRunning = true;
        BossBlackboard.Reset();
        // Another controller on his animator would have scripts of its own.
        SetAnimationCallbacks();
        BossBlackboard.IsRoaring = true;
    }

    void TellAnimator()
    {
        if (!animator.Exists())
            return;
        animator.SetFloat(speedParameter, Boss.NavMeshAgent.Velocity.Length() / Boss.Settings.RunSpeed);
        animator.SetInt(animIDParameter, isAttack ? meleeIndex : BossBlackboard.AnimationID);
        animator.SetBool(attackParameter, isAttack);
        animator.SetBool(roarParameter, BossBlackboard.IsRoaring);
        animator.SetBool(magicParameter, BossBlackboard.IsMagic);
        animator.SetBool(chargeParameter, BossBlackboard.IsCharging);
        animator.SetBool(castingParameter, isCasting);
        animator.SetBool(isDeadParameter, !Boss.IsAlive);
        if (TailsManager.Exists())
            animator.SetBool(tailAttackParameter, BossBlackboard.IsTailAttack);
    }

    /// <summary>Vehicles, and those who fire from them, hurt him less: he takes back a part of it.</summary>
    void BossHealth_OnDamage(float damage, int damageType, SceneObject? agressor)
    {
        // Despite its name it is the share that hurts.
        var healed = (1 - Boss.TankDamageReductionPercentage / 100) * damage;
        // Healing by 0 would make him whole.
        if (agressor.Exists() && (agressor.Tag == Tags.Vehicle || VehicleComponents.IsAboard(agressor)) && healed != 0)
            Boss.Heal(healed);
    }

    static void Show(BossSpecialEffect[] effects, bool isOn)
    {
        foreach (var effect in effects)
            effect.EnableEffect(isOn);
    }
}
