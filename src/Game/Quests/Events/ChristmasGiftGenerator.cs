namespace App.Quests;

/// <summary>
/// The gift tree: whoever uses it gets what a loot box would give him, and then has to wait for the next time. After the last gifts
/// there are fireworks, and a rocket rises out of the tree.
/// </summary>
public sealed class ChristmasGiftGenerator : GameEventGeneratorBase
{
    [SettingsID(typeof(LootBoxSettingsAsset))] public string m_LootBoxID = "";
    public SceneObject m_FireWorks = null!;
    public ChristmasTreeRocket m_ChristmasTreeRocket = null!;

    readonly ILootGenerator m_LootGenerator = new RandomDropLootGenerator();
    PlayerSaveEntity playerSave = null!;

    public ChristmasGiftGenerator() => m_RequiredFreePositions = 3;

    protected override string CheckMessage => MessageID.Gifts.CheckGifts;

    protected override float SpawnDelay => 1;

    protected override void OnCreated() => playerSave = ServiceLocator.Get<SaveEntities>(showError: true)!.PlayerSave;

    /// <summary>Whoever was gone before he had picked up all his gifts finds the others there.</summary>
    private protected override void CheckOnStart(GameEventProgress progress)
    {
        State = SpawnerStateType.WaitingToSpawnTime;
        if (playerSave.untakenGifts.Count > 0)
            LayOut(playerSave.untakenGifts.Select(static id => SettingsManager.LootItemsSettings[id]));
    }

    protected override IEnumerable<ILootItemSettingsItem?>? ChooseItems()
    {
        if (SettingsManager.LootBoxSettings[m_LootBoxID] is not { } box)
        {
            Log.Error($"There is no loot box '{m_LootBoxID}'; the gift tree has nothing to give.");
            return null;
        }
        var gifts = m_LootGenerator.GetLoots(box, isTestMode: false).ConvertAll(static row => row.LootItemSettingsItem!);
        // Saved together with the payout.
        playerSave.untakenGifts.AddRange(gifts.Select(static gift => gift.ID));
        return gifts;
    }

    protected override void OnSpawned(CollectableLootItem item) => item.Collected += _ =>
    {
        playerSave.untakenGifts.Remove(item.LootItem!.ID);
        playerSave.Save();
    };

    /// <summary>What found no place is not handed out later.</summary>
    private protected override void OnSpawnItemsDone(GameEventProgress progress)
    {
        State = SpawnerStateType.None;
        playerSave.untakenGifts.Clear();
        playerSave.untakenGifts.AddRange(
            FindAllBelow<CollectableLootItem>().Where(static gift => !gift.IsCollected).Select(static gift => gift.LootItem!.ID));
        playerSave.Save();
        if (!progress.HasPayoutsLeft && !progress.IsTerminated)
            SpawnFire(progress);
    }

    private protected override void OnUsedUp(GameEventProgress progress) => SpawnFire(progress);

    void SpawnFire(GameEventProgress progress)
    {
        progress.Terminate();
        m_FireWorks.Active = true;
        m_ChristmasTreeRocket.OrNull()?.Activated();
        State = SpawnerStateType.GameEventDone;
    }
}
