/*
 * Builds a mech's states around one shared WarMachineStates, through which they reach each other.
 */
namespace App.AI;

/// <param name="isAirborne">It comes from above.</param>
sealed class MechAIStateMachine(IAIEntity mech, bool isAirborne) : WarMachineStateMachine(mech)
{
    protected override void Generate(WarMachineStates states)
    {
        states.Idle = new MechAIStateIdle(AIEntity, states);
        states.Approach = new MechAIStateGoToWeaponRange(AIEntity, states);
        states.Attack = new MechAIStateAttack(AIEntity, states);
        states.Dead = new MechAIStateDead(AIEntity, states);
    }

    /// <summary>
    /// Deploying isn't stored in states, so the others can't return to it from there; a mech on the
    /// ground gets null.
    /// </summary>
    protected override AIState? GenerateFirst(WarMachineStates states) => isAirborne ? new MechAIStateDeploy(AIEntity, states) : null;
}
