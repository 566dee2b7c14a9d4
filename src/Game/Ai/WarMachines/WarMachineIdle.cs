/*
 * Keeps the machine halted and prefers attacking to approaching when both are possible.
 */
namespace App.AI;

/// <summary>Stands until somebody is there to shoot at.</summary>
abstract class WarMachineIdle(IAIEntity machine, WarMachineStates states) : WarMachineState(machine, states)
{
    protected override void OnEnter() => Halt(true);

    protected override void OnExit() => Halt(false);

    protected override AIState? Choose()
    {
        if (Targets.GetVisibleTargetInRange().Exists())
            return States.Attack;
        // Approach is asked too, so a target without reachable ground near it leaves the machine
        // waiting.
        return Targets.GetTarget().Exists() && States.Approach.IsValid() ? States.Approach : this;
    }
}
