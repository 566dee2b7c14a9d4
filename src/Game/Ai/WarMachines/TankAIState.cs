namespace App.AI;

/// <summary>Whatever a tank does, it ends with its life.</summary>
abstract class TankAIState(IAIEntity tank) : AIState(tank)
{
    protected ITargetManager Targets => AIEntity.TargetManager;

    public sealed override AIState? GetNextState() => AIEntity.Health == 0 ? GetFollower<TankAIStateDead>() : Choose();

    protected abstract AIState? Choose();

    protected void Halt(bool isHalted) => NavMeshAgent.OrNull()?.IsStopped = isHalted;
}
