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

    public ChristmasGiftGenerator() => m_RequiredFreePositions = 3;

    protected override string CheckMessage => MessageID.Gifts.CheckGifts;

    protected override float SpawnDelay => 1;

    protected override List<string> Untaken => PlayerSave.untakenGifts;

    private protected override void CheckOnStart(GameEventProgress progress)
    {
        State = SpawnerStateType.WaitingToSpawnTime;
        LayOutUntaken();
    }

    protected override IEnumerable<ILootItemSettingsItem>? ChooseItems()
    {
        if (SettingsManager.LootBoxSettings[m_LootBoxID] is not { } box)
        {
            Log.Error($"There is no loot box '{m_LootBoxID}'; the gift tree has nothing to give.");
            return null;
        }
        // The tree would hide those on its other side.
        if (ServiceLocator.GetPlayerModel().Transform.OrNull() is { } hero)
            m_SpawnPositions = [.. m_SpawnPositions.OrderBy(place => Vector3.Distance(place.Transform.Position, hero.Position))];
        return m_LootGenerator.GetLoots(box, isTestMode: false).ConvertAll(static row => row.LootItemSettingsItem!);
    }

    private protected override void OnSpawnItemsDone(GameEventProgress progress)
    {
        State = SpawnerStateType.None;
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
