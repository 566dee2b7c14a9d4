/*
 * Walks the boss to his target until he is within attack range, busy with an animation, dead, or
 * without a way. Each timer tick plans a route through FindWay and hands it to the agent, which
 * does not replan by itself meanwhile. A failed plan clears isValid, and that ends the state at
 * the next check.
 */
namespace App.Bosses;

/// <summary>Comes up to the target; where no way leads to the player, to a place from which he sees him.</summary>
sealed class BossAIStateGoToAttackRange : BossAIState
{
    /// <summary>Metres.</summary>
    const float MinDistanceDifferenceToRepath = 0.25f, FarthestGround = 150;

    /// <summary>Seconds between two roars on the way.</summary>
    static readonly FloatRange roarPause = new(5, 20);

    readonly NavigationPath path = new();
    readonly DurationTimer roarTimer = new();
    readonly BossClearRangePositionFinder rangePositionFinder = new();
    bool isValid = true;

    public BossAIStateGoToAttackRange(BossAIController brain) : base(brain)
    {
        TimerInterval = 0.15f;
        rangePositionFinder.Initialize(brain.Boss, brain.BossTargetManager);
    }

    protected override void OnEnter()
    {
        isValid = true;
        (Boss.NavMeshAgent.speed, Boss.NavMeshAgent.replansByItself) = (Settings.RunSpeed, false);
        roarTimer.Run(roarPause.GetRandomValue());
    }

    protected override void OnUpdate(float deltaTime)
    {
        if (!roarTimer.Done())
            return;
        Boss.PlayRoarSound();
        roarTimer.Run(roarPause.GetRandomValue());
    }

    protected override void OnTimerTick()
    {
        if (CurrentTarget.OrNull() is not { } target || DistanceTo(target) < MinDistanceDifferenceToRepath)
            return;
        // A partial route counts as failure, even when FindWay returned one.
        isValid = FindWay(target) is { Status: NavigationPathStatus.Complete } way && Boss.NavMeshAgent.SetPath(way);
    }

    protected override void OnExit()
    {
        // Validity is also asked before entry, so a failure left standing here would keep the
        // state from being chosen again.
        isValid = true;
        (Boss.NavMeshAgent.speed, Boss.NavMeshAgent.replansByItself) = (Settings.WalkSpeed, true);
    }

    /// <summary>
    /// Complements the attack state's test: with a range of 3, he attacks at 3 and walks at 3.1.
    /// </summary>
    protected override bool OnIsValid() => isValid && !Blackboard.CannotInterruptAnimation && IsAlive
        && CurrentTarget.OrNull() is { } target && DistanceTo(target) > Settings.AttackRange;

    protected override AIState?[] GetFollowers() =>
        [GetFollower<BossAIStateCharge>(), GetFollower<BossAIStateMagic>(), GetFollower<BossAIStateAttack>(),
            GetFollower<BossAIStateRoar>()];

    NavigationPath? FindWay(SceneObject target)
    {
        var place = target.Transform.Position;
        // For others than the player there is no substitute place; the caller judges the path's
        // status.
        if (Boss.CanReach(place, path) || target != Boss.Player.Object)
            return path;
        // The last place is tried before the search over circles; either call leaves its route in
        // the finder's Path.
        if (rangePositionFinder.IsValid() || rangePositionFinder.GetClearPosition() != default)
            return rangePositionFinder.Path;
        return NavigationMesh.SamplePosition(place, FarthestGround, Boss.NavMeshAgent.areaMask, out var ground)
            && Boss.NavMeshAgent.CalculatePath(ground.Position, path) ? path : null;
    }
}
