/*
 * Builds the state list of a war machine: Generate fills one shared WarMachineStates, through
 * which the states find each other, and GenerateFirst may put another state in front as the
 * default.
 */
namespace App.AI;

/// <summary>Waits, comes, attacks and dies.</summary>
abstract class WarMachineStateMachine(IAIEntity machine) : AIStateMachine(machine)
{
    AIState? defaultState;

    protected sealed override AIState? DefaultState => defaultState;

    protected sealed override void GenerateStates(List<AIState> states)
    {
        // The nulls only satisfy the required members; Generate has to replace all four.
        var common = new WarMachineStates { Idle = null!, Approach = null!, Attack = null!, Dead = null! };
        Generate(common);
        states.AddRange([common.Idle, common.Approach, common.Attack, common.Dead]);
        defaultState = common.Idle;
        if (GenerateFirst(common) is not { } first)
            return;
        states.Insert(0, first);
        defaultState = first;
    }

    protected abstract void Generate(WarMachineStates states);

    /// <summary>What it begins with, if that isn't waiting.</summary>
    protected virtual AIState? GenerateFirst(WarMachineStates states) => null;
}
