namespace App.AI;

sealed class TankAIStateMachine(IAIEntity tank) : AIStateMachine(tank)
{
    AIState? defaultState;

    protected override AIState? DefaultState => defaultState;

    protected override void GenerateStates(List<AIState> states)
    {
        defaultState = new TankAIStateIdle(AIEntity);
        states.AddRange([defaultState, new TankAIStateGoToWeaponRange(AIEntity), new TankAIStateAttack(AIEntity), new TankAIStateDead(AIEntity)]);
    }
}
