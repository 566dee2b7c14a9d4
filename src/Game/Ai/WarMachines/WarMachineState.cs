namespace App.AI;

/// <summary>Whatever a war machine does, it ends with its life.</summary>
abstract class WarMachineState(IAIEntity machine, WarMachineStates states) : AIState(machine)
{
    protected WarMachineStates States { get; } = states;

    protected ITargetManager Targets => AIEntity.TargetManager;

    public sealed override AIState? GetNextState() => EndsWithLife && AIEntity.Health == 0 ? States.Dead : Choose();

    /// <summary>Off for what has to be brought to an end first.</summary>
    protected virtual bool EndsWithLife => true;

    protected abstract AIState? Choose();

    protected void Halt(bool isHalted) => NavMeshAgent.OrNull()?.IsStopped = isHalted;
}
