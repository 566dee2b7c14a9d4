namespace App.Bosses;

/// <summary>Times magic: one cast after the other. Distances are metres, times seconds.</summary>
public sealed class BossMagicBehaviour : BossConditableBaseBehaviour
{
    public int Id;
    public MagicType magicType;

    /// <summary>Aims where a moving target will be.</summary>
    public bool PredictTargetPosition = true;

    /// <summary>What flies at the player, and at anybody else.</summary>
    public WeaponBase? FireProjectile_Player, FireProjectile_NPC;

    /// <summary>The power that is cast, and where.</summary>
    public string AbilityId = "";
    public BossAbilityActivationPosition abilityActivationPosition;
    public bool parentAbilityToTarget;
    public int CastCount = 1;
    public int ProjectilesPerCast = 6;
    public float FireRate = 0.21f;

    /// <summary>How far apart the parts of a power lie.</summary>
    public float Spread = 6;

    /// <summary>Until the first cast.</summary>
    public float magicTime = 0.11f;

    readonly DurationTimer timer = new(), fireTimer = new();
    int currentCastCount;

    public Action<int>? Enter { get; set; }

    public Action<int>? Exit { get; set; }

    public Action<int>? Magic { get; set; }

    public Action<int>? MagicEnded { get; set; }

    public override void OnEnter(Animator animator, PlayingState state, int layer)
    {
        Enter?.Invoke(Id);
        currentCastCount = 0;
        fireTimer.FakeDone(FireRate);
        timer.Run(magicTime);
    }

    public override void OnUpdate(Animator animator, PlayingState state, int layer)
    {
        if (currentCastCount >= CastCount && fireTimer.Done())
            MagicEnded?.Invoke(Id);
        if (!timer.Done() || !fireTimer.Done())
            return;
        fireTimer.Run(FireRate);
        if (currentCastCount >= CastCount)
            return;
        Magic?.Invoke(Id);
        currentCastCount++;
    }

    public override void OnExit(Animator animator, PlayingState state, int layer)
    {
        timer.Stop();
        Exit?.Invoke(Id);
    }
}
