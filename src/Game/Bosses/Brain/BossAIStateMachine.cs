/*
 * Creates one instance of each state a boss can be in and makes the roar the default. The states
 * themselves decide the transitions, in GetNextState.
 */
namespace App.Bosses;

/// <summary>All that a boss can be doing. He begins with a roar.</summary>
public sealed class BossAIStateMachine(BossAIController brain) : AIStateMachine(brain)
{
    AIState? defaultState;

    public AIState? CurrentState => Current;

    protected override AIState? DefaultState => defaultState;

    protected override void GenerateStates(List<AIState> states)
    {
        // The default and the listed roar must be one instance, since states keep data of their
        // own.
        states.Add(defaultState = new BossAIStateRoar(brain));
        states.Add(new BossAIStateMagic(brain));
        states.Add(new BossAIStateGoToAttackRange(brain));
        states.Add(new BossAIStateAttack(brain));
        states.Add(new BossAIStateDead(brain));
        states.Add(new BossAIStateIdle(brain));
        states.Add(new BossAIStateCharge(brain));
    }
}
