namespace App.Bosses;

/// <summary>Faces the hero and roars, before the fight and in it.</summary>
sealed class BossAIStateRoar : BossAIStateFacing
{
    public BossAIStateRoar(BossAIController brain) : base(brain, cosine: 0.8f) => TimerInterval = 1;

    protected override bool OnIsValid() => IsAlive && Blackboard.IsRoaring;
}
