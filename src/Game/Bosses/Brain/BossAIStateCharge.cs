/*
 * Halts the navigation agent and turns the boss to his target once, on entry; the state then lasts
 * while the blackboard's active special attack is a charge.
 */
namespace App.Bosses;

/// <summary>The animator and the body do the running.</summary>
sealed class BossAIStateCharge : BossAIState
{
    public BossAIStateCharge(BossAIController brain) : base(brain) => TimerInterval = 1;

    protected override void OnEnter()
    {
        Halt(true);
        if (CurrentTarget.OrNull() is { } target)
            AIEntity.RotateTo(target.Transform.Position);
    }

    protected override void OnExit() => Halt(false);

    protected override bool OnIsValid() => IsAlive && Blackboard.IsCharging;
}
