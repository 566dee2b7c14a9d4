/*
 * Halts the agent on entry; GetNextState picks this state ahead of other followers once health is
 * zero.
 */
namespace App.Bosses;

/// <summary>Stays where he fell.</summary>
sealed class BossAIStateDead(BossAIController brain) : BossAIState(brain)
{
    protected override void OnEnter() => Halt(true);

    protected override void OnExit() => Halt(false);

    protected override bool OnIsValid() => !IsAlive;
}
