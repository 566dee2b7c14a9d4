namespace App.Minigames.TriggerZones;

/// <summary>Calls a boss when the player uses it, once; pays him when one is beaten.</summary>
public sealed class SpawnBossTriggerZone : MiniGameTriggerZoneBase
{
    [SettingsID(typeof(BossSettings))] public string BossID = "karcinomorph";
    public int MoneyReward = 3000;
    public int ExperienceReward = 10000;

    BossManager? bossManager;
    PlayerSaveEntity pSaveEntity = null!;
    bool isOffered = true;

    protected override void OnInitialized()
    {
        base.OnInitialized();
        bossManager = ServiceLocator.Get<BossManager>(showError: true);
        pSaveEntity = ServiceLocator.Get<SaveEntities>(showError: true)!.PlayerSave;
        ServiceLocator.SubscribeMessage(MessageID.Boss.Died, this, OnBossDied);
    }

    /// <summary>One boss at a time.</summary>
    protected override void OnUpdate()
    {
        base.OnUpdate();
        var isFree = bossManager.OrNull()?.Boss.Exists() != true;
        if (isFree == isOffered)
            return;
        isOffered = isFree;
        if (isFree)
            Register();
        else
            Unregister();
    }

    protected override void OnEnter(SceneLoadManager sceneLoadManager)
    {
        if (!bossManager.Exists() || bossManager.Boss.Exists())
            return;
        bossManager.SpawnBoss(BossID);
        Object.Active = false;
    }

    /// <summary>Also when it is hidden, and whoever called that boss.</summary>
    void OnBossDied()
    {
        ServiceLocator.GetPlayerModel().Agent.OrNull()?.ExperienceManager.AddCustomExperience(ExperienceReward);
        pSaveEntity.Earn(MoneyReward, autoSave: true);
        bossManager.OrNull()?.DespawnBosss(force: false);
    }
}
