using System.Collections;

namespace App.Quests;

/// <summary>A place that hands out things during an event, one after the other, whenever a payout is due.</summary>
public abstract class GameEventGeneratorBase : Component
{
    [SettingsID(typeof(GameEventItemsSettingsAsset))] public string m_GameEventID = "";

    /// <summary>From one payout to the next.</summary>
    public DurationSettings m_DurationSettings = new();

    /// <summary>Where things may appear.</summary>
    public List<LootSpawnPosition> m_SpawnPositions = [];
    public LootSpawnerBase m_LootSpawnerBase = null!;

    /// <summary>With fewer free places the player is only told that there is no room.</summary>
    public int m_RequiredFreePositions = 1;

    const float SecondsBetween = 1;

    readonly List<ILootItemSettingsItem?> items = [];
    readonly LootSpawnPositionManagerBase positions = new();
    GameEventProgress? progress;
    TimedStep step;

    protected abstract string CheckMessage { get; }

    /// <summary>Real seconds from the payout to the first thing.</summary>
    protected abstract float SpawnDelay { get; }

    protected SpawnerStateType State { get; set; } = SpawnerStateType.None;

    protected PlayerSaveEntity PlayerSave { get; private set; } = null!;

    /// <summary>Ids of what lies here or is still to come: whoever is gone before he has picked it up finds it again.</summary>
    protected abstract List<string> Untaken { get; }

    protected override void OnCreated() => PlayerSave = ServiceLocator.Get<SaveEntities>(showError: true)!.PlayerSave;

    /// <summary>An event that nobody has dated never takes place.</summary>
    protected override void OnFirstFrame()
    {
        if (SettingsManager.GameEventItemsSetting[m_GameEventID] is not { } settings)
        {
            Log.Error($"There is no event '{m_GameEventID}'; {Object.Name} gives nothing.");
            return;
        }
        progress = new(settings, m_DurationSettings, Choose);
        ServiceLocator.SubscribeMessage(CheckMessage, this, Check);
        CheckOnStart(progress);
    }

    protected override void OnFrame()
    {
        if (progress is not null && step.IsDone && GetStep(progress) is { } next)
            step.Begin(this, next);
    }

    private protected virtual void CheckOnStart(GameEventProgress progress) { }

    private protected virtual IEnumerator? GetStep(GameEventProgress progress) =>
        State == SpawnerStateType.SpawnItems ? SpawnItems_Internal(progress) : null;

    /// <summary>What the next payout brings; none when there is nothing to give.</summary>
    protected abstract IEnumerable<ILootItemSettingsItem>? ChooseItems();

    protected void LayOutUntaken()
    {
        if (Untaken.Count > 0)
            LayOut(Untaken.Select(static id => SettingsManager.LootItemsSettings[id]));
    }

    protected virtual void OnSpawned(CollectableLootItem item) => item.Collected += _ =>
    {
        Untaken.Remove(item.LootItem!.ID);
        PlayerSave.Save();
    };

    /// <summary>After the last thing of a payout.</summary>
    private protected abstract void OnSpawnItemsDone(GameEventProgress progress);

    /// <summary>The player asks though he has had everything.</summary>
    private protected abstract void OnUsedUp(GameEventProgress progress);

    void Check(object? sender, object? data)
    {
        if (progress!.IsHindered(positions.GetFreePositionCount(m_SpawnPositions), m_RequiredFreePositions))
            return;
        if (!progress.HasPayoutsLeft)
            OnUsedUp(progress);
        else if (progress.Check() is { IsTargetReceived: false } result)
            GameEventProgress.ShowTimeToRespawnItems(result);
    }

    bool Choose()
    {
        // What is still coming comes first.
        if (State == SpawnerStateType.SpawnItems || ChooseItems()?.ToArray() is not { } chosen)
            return false;
        // Saved together with the payout.
        Untaken.AddRange(chosen.Select(static item => item.ID));
        LayOut(chosen);
        return true;
    }

    void LayOut(IEnumerable<ILootItemSettingsItem?> things)
    {
        items.Clear();
        items.AddRange(things);
        State = SpawnerStateType.SpawnItems;
    }

    IEnumerator SpawnItems_Internal(GameEventProgress progress)
    {
        yield return new WaitRealSeconds(SpawnDelay);
        foreach (var item in items)
        {
            if (positions.FindFreeSpawnPosition(m_SpawnPositions).OrNull() is not { } position)
                continue;
            if (m_LootSpawnerBase.SpawnLootItem(item, position, isCreateCollider: true).OrNull() is { } carrier)
                OnSpawned(carrier.CollectableLootItem!);
            yield return new WaitRealSeconds(SecondsBetween);
        }
        ForgetLost();
        OnSpawnItemsDone(progress);
    }

    /// <summary>What found no place is not handed out later.</summary>
    void ForgetLost()
    {
        Untaken.Clear();
        Untaken.AddRange(
            FindAllBelow<CollectableLootItem>().Where(static item => !item.IsCollected).Select(static item => item.LootItem!.ID));
        PlayerSave.Save();
    }
}
