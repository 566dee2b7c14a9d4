namespace App.Quests;

/// <summary>
/// Calls a boss and wants him beaten; one who is beaten already counts. One who has left because the hero fell comes back with him.
/// </summary>
public sealed class ObjectiveKillBoss : GameplayObjective
{
    /// <summary>Of the catalogue of bosses.</summary>
    [SettingsID(typeof(BossSettings))] public string BossID = "";

    /// <summary>Metres from which the hero calls him again.</summary>
    const float CallDistance = 40;

    Health? target;
    BossManager? bossManager;

    bool IsFighting => target.Exists() && bossManager.OrNull()?.Boss.OrNull()?.Health == target;

    protected override void OnInitialized() => bossManager = ServiceLocator.Get<BossManager>();

    protected override void OnActivated() => Call();

    protected override void OnUpdate(float deltaTime)
    {
        if (target.Exists() && target.Dead())
        {
            bossManager!.DespawnBosss(force: false);
            Finish();
        }
        else if (!IsFighting && DistanceToPlayer < CallDistance)
            Call();
    }

    /// <summary>One whom something else has called stays.</summary>
    protected override void OnDeactivated()
    {
        if (IsFighting)
            bossManager!.DespawnBosss(force: true);
        target = null;
    }

    protected override Vector3 GetNavigationPosition() => IsFighting ? target!.Transform.Position : Position;

    /// <summary>One who fights the hero already stays: he is the very one, or the other comes when he is beaten.</summary>
    void Call()
    {
        if (bossManager.OrNull() is { IsNear: true, Boss: { } rival })
            target = rival.Settings.id == BossID ? rival.Health : null;
        else
            target = (bossManager.OrNull()?.SpawnBoss(BossID)).OrNull()?.Health;
    }
}
