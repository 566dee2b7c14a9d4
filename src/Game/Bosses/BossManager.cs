namespace App.Bosses;

/// <summary>Brings bosses into the city, one at a time, and takes them away when they are beaten.</summary>
public sealed class BossManager : Component
{
    /// <summary>Seconds for which a beaten boss stays.</summary>
    public const float DESPAWN_DURATION = 15;

    /// <summary>Metres from which on the hero has got away from him, or has come to himself elsewhere.</summary>
    const float Escape = 150;

    readonly Dictionary<string, Boss> bosses = [];
    readonly DurationTimer DespawnTimer = new();
    BossSpawnPoint? SpawnPoint;
    Boss? bossToDespawn;
    int expFromBoss;
    bool hasArrived;

    /// <summary>The one who fights now, or is on his way.</summary>
    public Boss? Boss { get; private set; }

    /// <summary>The hero has to do with him at present, and with nothing else.</summary>
    public bool IsNear => Boss.Exists() && ServiceLocator.GetPlayerModel().Transform.OrNull() is { } hero
        && Vector3.Distance(hero.Position, Boss.Transform.Position) < Escape;

    /// <summary>He has arrived, so the HUD shows his name and his health.</summary>
    public bool ShowsBossStats => hasArrived && IsNear;

    protected override void OnFirstFrame()
    {
        SpawnPoint = ServiceLocator.Get<BossSpawnPoint>();
        if (!SpawnPoint.Exists() || ServiceLocator.GetPlayerModel().Agent.OrNull() is not { } player)
            return;
        foreach (var entry in SettingsManager.BossSettings.items)
            CreateAndAddBoss(entry, SpawnPoint, player);
        UpdateBossStats();
        ServiceLocator.SubscribeMessage(MessageID.Boss.Died, this, OnBossDied);
        ServiceLocator.SubscribeMessage(MessageID.Player.Respawned, this, OnPlayerRespawned);
    }

    protected override void OnFrame()
    {
        if (DespawnTimer.TryFinish())
            DespawnWaiting();
    }

    /// <summary>He arrives after a look at the place, if he lives. One who fights already goes at once.</summary>
    public Boss SpawnBoss(string id)
    {
        var called = bosses[id];
        if (Boss.Exists() && Boss != called)
            DespawnBosss(force: true);
        // Nobody takes him away any more.
        if (bossToDespawn == called)
            bossToDespawn = null;
        Boss = called;
        expFromBoss = called.ExpPerKill;
        if (called.IsAlive)
            SpawnPoint!.SpawnBossNow();
        return called;
    }

    /// <summary>Now he is there.</summary>
    public void DoSpawn()
    {
        if (!Boss.Exists() || !Boss.IsAlive)
            return;
        Boss.Spawn(SpawnPoint!);
        UpdateBossStats();
    }

    /// <param name="force">He vanishes at once, and not after a while.</param>
    public void DespawnBosss(bool force)
    {
        if (!Boss.Exists())
            return;
        DespawnTimer.Stop();
        if (force)
            Boss.Despawn();
        DespawnWaiting();
        if (!force)
        {
            bossToDespawn = Boss;
            DespawnTimer.Run(DESPAWN_DURATION);
        }
        Boss = null;
        UpdateBossStats();
    }

    public void UpdateBossStats() => hasArrived = Boss.Exists();

    void CreateAndAddBoss(BossSettingsItem entry, BossSpawnPoint spawnPoint, Agent player)
    {
        var boss = entry.Prefab!.Instantiate(spawnPoint.Transform.Position, spawnPoint.Transform.Rotation);
        boss.Initialize(entry, spawnPoint.Transform, player);
        boss.Object.Active = false;
        bosses.Add(entry.id, boss);
        // A rehearsal: what happens for the first time would else hold up the game when he comes.
        boss.Spawn(spawnPoint);
        boss.Despawn();
    }

    void DespawnWaiting()
    {
        bossToDespawn.OrNull()?.Despawn();
        bossToDespawn = null;
    }

    void OnBossDied() => ServiceLocator.GetPlayerModel().Agent.OrNull()?.ExperienceManager.AddExperience(expFromBoss);

    /// <summary>The fight goes on where it began.</summary>
    void OnPlayerRespawned()
    {
        if (Boss.Exists() && Boss.Object.Active)
            Boss.NavMeshAgent.Warp(SpawnPoint!.Transform.Position);
    }
}
