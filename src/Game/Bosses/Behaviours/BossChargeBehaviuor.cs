/// <summary>Times a charge. Speeds are metres a second, times seconds.</summary>
public sealed class BossChargeBehaviuor : BossConditableBaseBehaviour
{
    public int Id;
    public float MaxChargeTime = 3;
    public HitType ChargeHitType = new();

    /// <summary>Between two hits on the way.</summary>
    public float ChargeHitFrequency = 0.1f;
    public float ChargeVelocityForce = 80, ChargeYvelocity = 20;

    /// <summary>The boss keeps turning to its target on the way.</summary>
    public bool ContinuousTurningTowards;

    readonly DurationTimer timer = new(), hitTimer = new();

    public Action<int>? Enter { get; set; }

    public Action<int>? Exit { get; set; }

    public Action<int>? ChargeEnd { get; set; }

    public Action<int>? ChargeUpdate { get; set; }

    public override void OnEnter(Animator animator, PlayingState state, int layer)
    {
        Enter?.Invoke(Id);
        timer.Run(MaxChargeTime);
        hitTimer.Run(ChargeHitFrequency);
    }

    public override void OnUpdate(Animator animator, PlayingState state, int layer)
    {
        if (hitTimer.Done())
        {
            ChargeUpdate?.Invoke(Id);
            hitTimer.Run(ChargeHitFrequency);
        }
        if (timer.TryFinish())
            ChargeEnd?.Invoke(Id);
    }

    public override void OnExit(Animator animator, PlayingState state, int layer)
    {
        timer.Stop();
        Exit?.Invoke(Id);
    }
}
