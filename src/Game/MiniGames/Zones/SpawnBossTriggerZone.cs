namespace App.Minigames.TriggerZones;

/// <summary>Calls a boss when the player uses it, once; pays him when one is beaten.</summary>
public sealed class SpawnBossTriggerZone : MiniGameTriggerZoneBase
{
    [SettingsID(typeof(BossSettings))] public string BossID = "karcinomorph";
    public int MoneyReward = 3000;
    public int ExperienceReward = 10000;

    BossManager? bossManager;
    QuestManager? quests;
    PlayerSaveEntity pSaveEntity = null!;
    bool isOffered = true;

    /// <summary>One boss at a time, and none whom an errand would send away when it calls its own.</summary>
    bool IsFree => bossManager.Exists() && !bossManager.Boss.Exists()
        && quests.OrNull()?.QuestUnderWay.OrNull()?.HasAhead<ObjectiveKillBoss>() != true;

    protected override void OnInitialized()
    {
        base.OnInitialized();
        bossManager = ServiceLocator.Get<BossManager>(showError: true);
        quests = ServiceLocator.Get<QuestManager>();
        pSaveEntity = ServiceLocator.Get<SaveEntities>(showError: true)!.PlayerSave;
        ServiceLocator.SubscribeMessage(MessageID.Boss.Died, this, OnBossDied);
    }

    protected override void OnUpdate()
    {
        var isFree = IsFree;
        if (isFree)
            base.OnUpdate();
        if (isFree == isOffered)
            return;
        isOffered = isFree;
        if (isFree)
        {
            Register();
        }
        else
        {
            Unregister();
            HideEffect();
        }
    }

    protected override void OnEnter(SceneLoadManager sceneLoadManager)
    {
        if (!IsFree)
            return;
        bossManager!.SpawnBoss(BossID);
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
