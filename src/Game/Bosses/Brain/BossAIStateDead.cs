namespace App.Bosses;

sealed class BossAIStateDead(BossAIController brain) : BossAIState(brain)
{
    protected override void OnEnter() => Halt(true);

    protected override void OnExit() => Halt(false);

    protected override bool OnIsValid() => !IsAlive;
}
