namespace App.Minigames;

/// <summary>Somebody who fights in the ring.</summary>
public class BaseFighter : Component
{
    const float BackToNormalSeconds = 0.25f;

    protected AdvancedFightController advancedFightController = null!;
    protected PlayerAnimatorHandler animatorHandler = null!;
    RagdollHelper ragdoll = null!;

    public FighterStats Stats { get; private set; } = new();

    public Health Health { get; private set; } = null!;

    public EnterRingAnimationController? EnterRingController { get; set; }

    /// <summary>Behind his team's door.</summary>
    public Transform? InitSpawnPoint { get; private set; }

    /// <summary>In the ring.</summary>
    public EntranceTargetPoint? TargetStandPosition { get; private set; }

    public FighterParticles? Particles { get; set; }

    /// <summary>One who only accompanies another; the show is not about him.</summary>
    public bool SecondaryFighter { get; set; }

    /// <summary>Until he stands again, his body lies where it likes.</summary>
    public bool IsOnTheGround => ragdoll.Ragdolled;

    /// <summary>Also when he lies somewhere else than where he fell.</summary>
    public Vector3 Whereabouts => ragdoll.Whereabouts;

    /// <summary>Of a side and as good as that.</summary>
    public virtual void Prepare(bool leftSide, Transform spawnPoint, EntranceTargetPoint ringSpot, FightDifficulty difficulty)
    {
        (Stats.LeftSide, Stats.FighterDifficulty) = (leftSide, difficulty);
        SetUpTags();
        Prepare(spawnPoint, ringSpot, Stats);
    }

    /// <summary>As the one whom the numbers describe.</summary>
    public virtual void Prepare(Transform spawnPoint, EntranceTargetPoint ringSpot, FighterStats stats)
    {
        (InitSpawnPoint, TargetStandPosition, Stats) = (spawnPoint, ringSpot, stats);
        ResetFighter();
    }

    public virtual void SetAggression(BaseFighter target) { }

    public virtual void ResetAggression() { }

    public virtual void MoveToRing(bool instant) =>
        EnterRingController.OrNull()?.MoveToRing(TargetStandPosition!, Stats.LeftSide, instant);

    public virtual void Celebrate() => EnterRingController.OrNull()?.ShowOff();

    /// <summary>Alive, well, and back behind his door.</summary>
    public virtual void ResetFighter()
    {
        Find<Resetor>().OrNull()?.ResetStates();
        ResetAggression();
        animatorHandler.GroundedState.RunCrossFixed(BackToNormalSeconds);
        if (!EnterRingController.Exists())
            return;
        EnterRingController.ResetController();
        EnterRingController.Prepare(InitSpawnPoint);
    }

    public virtual void SetUpTags() { }

    protected override void OnCreated() => Initialize();

    protected virtual void Initialize()
    {
        advancedFightController = this.GetComponentSafe<AdvancedFightController>()!;
        animatorHandler = this.GetComponentSafe<PlayerAnimatorHandler>()!;
        Health = this.GetComponentSafe<Health>()!;
        ragdoll = this.GetComponentSafe<RagdollHelper>()!;
    }
}
