/*
 * Decides which special attack the boss performs next and hands it to the blackboard through
 * SetSpecialAttack. RandomPickSpecialAttack draws by luck, while Update looks at intervals for an
 * attack whose forceCheckWhen holds, level by level. Both call RefreshSharedConditions before they
 * choose, because the attacks' conditions are given this manager and can read the SHARED_ values
 * from it. InitializeSpecialAttacks belongs after the boss has received his attacks, and
 * DeinitializeSpecialAttacks undoes it.
 */
namespace App.Bosses;

/// <summary>
/// Chooses what special thing a boss does next: by luck when it is time, or at once when a moment asks for it. What all attacks
/// want to know about the target is found out once for all of them.
/// </summary>
public sealed class BossSpecialAttacksManager
{
    /// <summary>Seconds between two looks for an attack that the moment asks for.</summary>
    public const float forcedActivationFrequencyCheck = 0.25f;

    /// <summary>
    /// A draw does not exclude what was drawn before, so a possible attack can be missed: with one
    /// possible among four and even odds, all five draws fail in about 24 of 100 cases (0.75 to the
    /// fifth power).
    /// </summary>
    const int Draws = 5;

    readonly Boss boss;
    readonly BossTargetManager targetManager;
    readonly BossBlackboard blackboard;
    readonly BossAIController aiController;

    readonly RaycastCondition raycastCondition = new();
    readonly DistanceCondition distanceCondition = new();
    readonly NavmeshableCondition navmeshableCondition = new();
    readonly NavmeshDistanceCondition navmeshDistanceCondition = new();
    readonly OnlyPlayerCondition onlyPlayerCondition = new();
    readonly PlayerClimbingCondition playerClimbingCondition = new();
    readonly TargetInMilitaryVehicleCondition targetMilitaryVehicleCondition = new();
    readonly BossLowHealthCondition bossLowHealthCondition = new();
    readonly TailsSpecialAttackCondition tailsSpecialAttackCondition = new();
    readonly AttackConditionBase[] sharedConditions;

    /// <summary>On the game's clock.</summary>
    float forceActivationTimer;

    public BossSpecialAttacksManager(Boss boss, BossTargetManager targetManager, BossBlackboard blackboard, BossAIController aiController)
    {
        (this.boss, this.targetManager, this.blackboard, this.aiController) = (boss, targetManager, blackboard, aiController);
        // Initializing and deinitializing run over this array, so a shared condition left out of
        // it would not be set up with the others.
        sharedConditions =
        [
            raycastCondition, distanceCondition, navmeshableCondition, navmeshDistanceCondition, onlyPlayerCondition,
            playerClimbingCondition,
            targetMilitaryVehicleCondition, bossLowHealthCondition, tailsSpecialAttackCondition,
        ];
    }

    /// <summary>
    /// The SHARED_ values are a snapshot from the last RefreshSharedConditions; they do not follow
    /// the target in between.
    /// </summary>
    public bool SHARED_RaycastCondition { get; private set; }

    /// <summary>Metres; 0 without a target.</summary>
    public float SHARED_Distance { get; private set; }

    public bool SHARED_NavmeshableCondition { get; private set; }

    /// <summary>Metres; 0 without a way.</summary>
    public float SHARED_NavmeshDistance { get; private set; }

    public bool SHARED_OnlyPlayerCondition { get; private set; }

    public bool SHARED_PlayerClimbingCondition { get; private set; }

    public bool SHARED_TargetInMilitaryVehicleCondition { get; private set; }

    public bool SHARED_BossLowHealthCondition { get; private set; }

    public bool SHARED_TailsSpecialAttackCondition { get; private set; }

    /// <summary>A developer wants to see this one.</summary>
    public ISpecialAttackType? debugSpecialAttack { get; set; }

    public void InitializeSpecialAttacks()
    {
        InitializeSharedConditions();
        foreach (var attack in boss.SpecialAttacks)
        {
            Begin(attack.attackConditions, attack);
            Begin(attack.forceCheckWhen, attack);
        }
    }

    public void InitializeSharedConditions()
    {
        // No attack and no manager are passed: these conditions belong to no single attack and are
        // themselves a source of the shared values.
        foreach (var condition in sharedConditions)
            condition.Initialize(boss, null, targetManager, null);
    }

    public void DeinitializeSpecialAttacks()
    {
        DeinitializeSharedConditions();
        foreach (var attack in boss.SpecialAttacks)
        {
            End(attack.attackConditions, attack);
            End(attack.forceCheckWhen, attack);
        }
    }

    public void DeinitializeSharedConditions()
    {
        foreach (var condition in sharedConditions)
            condition.Deinitialize();
    }

    /// <summary>Luck chooses among those that are possible; now and then it finds none.</summary>
    public void RandomPickSpecialAttack()
    {
        RefreshSharedConditions();
        if (boss.SpecialAttacks.Length == 0)
            return;
        // A debug attack is set here without asking its conditions; Update does ask its
        // attackConditions, but not its forceCheckWhen.
        if (debugSpecialAttack is not null)
        {
            SetSpecialAttack(debugSpecialAttack);
            return;
        }
        for (var draw = 0; draw < Draws; draw++)
            if (Chance.Of(boss.SpecialAttacks) is var attack && ValidateConditions(attack))
            {
                SetSpecialAttack(attack);
                return;
            }
    }

    /// <summary>Looks whether this moment asks for one of them.</summary>
    public void Update()
    {
        // A look that is refused here leaves the timer as it is, so once the boss is free again
        // the next Update can look without a further wait.
        if (Time.Now <= forceActivationTimer || blackboard.CannotInterruptAnimation || aiController.IsPerforming
            || boss.SpecialAttacks.Length == 0)
            return;
        RefreshSharedConditions();
        if (debugSpecialAttack is not null)
        {
            if (ValidateConditions(debugSpecialAttack))
                SetSpecialAttack(debugSpecialAttack);
            return;
        }
        // Levels without an attack are passed over, and negative ones are not in the dictionary:
        // with priorities -1, 0 and 2 the loop tries 0, 1 and 2, finds nothing at 1, and leaves -1
        // to luck.
        for (var level = 0; level <= boss.MaxOrderPriorityNumber && !blackboard.IsSpecialAttack; level++)
            if (boss.OrderedSpecialAttacks.TryGetValue(level, out var attacks))
                TakeForced(attacks);
        // Set even when nothing was due: after a look at 10 s the next one comes later than 10.25
        // s.
        forceActivationTimer = Time.Now + forcedActivationFrequencyCheck;
    }

    /// <summary>
    /// Skips only the waiting; a performing boss or an animation that cannot be interrupted still
    /// prevents the look.
    /// </summary>
    public void ForceUpdate()
    {
        forceActivationTimer = 0;
        Update();
    }

    public void SetSpecialAttack(ISpecialAttackType attack)
    {
        blackboard.WaitAfterDelayEnabled = targetManager.Target.Exists() && targetManager.Target == boss.Player.Object;
        blackboard.ActiveSpecialAttack = attack;
        // Luck and force both end up in this method, so the cooldowns are reset however the attack
        // was chosen.
        attack.attackConditions?.ResetCooldowns(attack);
        if (attack is TailsAttackType)
            aiController.TailsManager.OrNull()?.Use();
    }

    public bool ValidateConditions(ISpecialAttackType attack) => attack.attackConditions is not { } conditions || Holds(conditions, attack);

    /// <summary>
    /// Without forceCheckWhen the answer is false, whereas ValidateConditions takes missing
    /// conditions as true. A forced attack must pass both sets.
    /// </summary>
    public bool ValidateForcedSpecialAttack(ISpecialAttackType attack) =>
        attack.forceCheckWhen is { } conditions && Holds(conditions, attack) && ValidateConditions(attack);

    public void RefreshSharedConditions()
    {
        var target = targetManager.Target;
        SHARED_RaycastCondition = raycastCondition.Validate(target);
        SHARED_NavmeshableCondition = navmeshableCondition.Validate(target);
        SHARED_OnlyPlayerCondition = onlyPlayerCondition.Validate(target);
        SHARED_PlayerClimbingCondition = playerClimbingCondition.Validate(target);
        SHARED_TargetInMilitaryVehicleCondition = targetMilitaryVehicleCondition.Validate(target);
        SHARED_BossLowHealthCondition = bossLowHealthCondition.Validate(target);
        SHARED_TailsSpecialAttackCondition = tailsSpecialAttackCondition.Validate(target);
        SHARED_Distance = target.Exists() ? Vector3.Distance(boss.Transform.Position, target.Transform.Position) : 0;
        // Its answer is dropped; the call is made for the path whose length is read next.
        // SHARED_NavmeshableCondition must be set by then, and a length of 0 can mean that there
        // is no way, not that the boss has arrived.
        navmeshDistanceCondition.Validate(target);
        SHARED_NavmeshDistance = SHARED_NavmeshableCondition ? navmeshDistanceCondition.GetPathLength() : 0;
    }

    /// <summary>From either end, so that two that are equally due take turns.</summary>
    void TakeForced(ISpecialAttackType[] attacks)
    {
        // Three attacks are tried as 0, 1, 2 or as 2, 1, 0; if only 0 and 2 are due, each wins
        // about half the time.
        var isForward = Chance.Value > 0.5f;
        for (var i = 0; i < attacks.Length; i++)
            if (attacks[isForward ? i : attacks.Length - 1 - i] is var attack && ValidateForcedSpecialAttack(attack))
            {
                SetSpecialAttack(attack);
                return;
            }
    }

    bool Holds(And conditions, ISpecialAttackType attack)
    {
        // Catches conditions that were assigned after InitializeSpecialAttacks ran, since an
        // attack's conditions can be replaced later.
        if (!conditions.Initialized)
            conditions.Initialize(boss, attack, targetManager, this);
        return conditions.Validate(targetManager.Target);
    }

    void Begin(And? conditions, ISpecialAttackType attack)
    {
        conditions?.Initialize(boss, attack, targetManager, this);
        conditions?.ResetCooldowns(attack);
    }

    static void End(And? conditions, ISpecialAttackType attack)
    {
        conditions?.Deinitialize();
        conditions?.ResetCooldowns(attack);
    }
}
