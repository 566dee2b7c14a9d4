namespace App.AI;

/// <summary>An enemy tank does nothing that other war machines don't.</summary>
sealed class TankAIStateMachine(IAIEntity tank) : WarMachineStateMachine(tank)
{
    protected override void Generate(WarMachineStates states)
    {
        states.Idle = new TankAIStateIdle(AIEntity, states);
        states.Approach = new TankAIStateGoToWeaponRange(AIEntity, states);
        states.Attack = new TankAIStateAttack(AIEntity, states);
        states.Dead = new TankAIStateDead(AIEntity, states);
    }
}
