namespace App.Bosses;

/// <summary>Goes on while it is valid; then death comes first, and the first valid one of those that may follow.</summary>
public abstract class BossAIState(BossAIController brain) : AIState(brain)
{
    AIState?[]? followers;

    protected Boss Boss { get; } = brain.Boss;

    protected BossSettingsItem Settings { get; } = brain.Boss.Settings;

    protected BossBlackboard Blackboard { get; } = brain.BossBlackboard;

    protected bool IsAlive => AIEntity.Health != 0;

    protected SceneObject? CurrentTarget => AIEntity.TargetManager.GetTarget();

    /// <summary>Asks the others before it goes on.</summary>
    protected virtual bool GivesWay => false;

    public override AIState? GetNextState()
    {
        if (!GivesWay && IsValid())
            return this;
        if (!IsAlive)
            return GetFollower<BossAIStateDead>();
        foreach (var follower in followers ??= GetFollowers())
            if (follower!.IsValid())
                return follower;
        return GetFollower<BossAIStateIdle>();
    }

    protected virtual AIState?[] GetFollowers() => [GetFollower<BossAIStateGoToAttackRange>()];

    protected void Halt(bool isHalted)
    {
        if (NavMeshAgent.OrNull() is { IsActiveAndEnabled: true } agent)
            agent.IsStopped = isHalted;
    }

    protected float DistanceTo(SceneObject target) => Vector3.Distance(Position, target.Transform.Position);
}
