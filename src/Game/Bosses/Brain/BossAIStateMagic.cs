namespace App.Bosses;

/// <summary>Casts a power at whom he faces.</summary>
sealed class BossAIStateMagic : BossAIStateFacing
{
    public BossAIStateMagic(BossAIController brain) : base(brain, cosine: 0.1f) => TimerInterval = 1;

    /// <summary>Comes to nothing while the magic lasts, which the animator casts.</summary>
    protected override void OnTimerTick()
    {
        if (target.Exists())
            AIEntity.Attack(target);
    }

    protected override bool OnIsValid() => IsAlive && CurrentTarget.Exists() && Blackboard.IsMagic;
}
