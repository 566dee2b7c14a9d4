namespace App.AI;

/// <summary>The wreck is the vehicle's business.</summary>
abstract class WarMachineDead(IAIEntity machine, WarMachineStates states) : WarMachineState(machine, states)
{
    protected override void OnEnter() => Halt(true);

    protected override AIState? Choose() => this;
}
