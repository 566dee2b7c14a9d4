namespace App.AI;

/// <summary>The wreck is the vehicle's business.</summary>
sealed class TankAIStateDead(IAIEntity tank) : TankAIState(tank)
{
    protected override void OnEnter() => Halt(true);

    protected override AIState? Choose() => this;
}
