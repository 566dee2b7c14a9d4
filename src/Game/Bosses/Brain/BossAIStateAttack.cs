namespace App.Bosses;

/// <summary>Strikes whoever is within reach, but nobody who lies on the ground already.</summary>
sealed class BossAIStateAttack : BossAIStateFacing
{
    /// <summary>Metres.</summary>
    const float MinDistanceToPath = 0.25f;

    readonly NavigationPath path = new();

    public BossAIStateAttack(BossAIController brain) : base(brain, cosine: 0.8f) => TimerInterval = 1;

    protected override void OnTimerTick()
    {
        if (target.Exists())
            AIEntity.Attack(target);
        var player = Boss.Player.Object;
        if (DistanceTo(player) < MinDistanceToPath)
            return;
        // Whoever he strikes, the player is next: a way to him is ready for when he goes on.
        Boss.NavMeshAgent.ResetPath();
        if (Boss.CanReach(player.Transform.Position, path))
            Boss.NavMeshAgent.SetPath(path);
    }

    protected override bool OnIsValid() =>
        IsAlive && CurrentTarget.OrNull() is { } victim && !IsLyingPlayer(victim) && DistanceTo(victim) <= Settings.AttackRange;

    bool IsLyingPlayer(SceneObject victim) => victim == Boss.Player.Object && Boss.Player.RagdollHelper.OrNull() is { Ragdolled: true };
}
