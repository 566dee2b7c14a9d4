namespace App.Bosses;

sealed class BossAIStateRoar : BossAIStateFacing
{
    public BossAIStateRoar(BossAIController brain) : base(brain, cosine: 0.8f) => TimerInterval = 1;

    protected override bool OnIsValid() => IsAlive && Blackboard.IsRoaring;
}
