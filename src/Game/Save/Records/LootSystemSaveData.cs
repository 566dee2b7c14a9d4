namespace App.Save;

public sealed class LootSystemSaveData
{
    /// <summary>Missing in a record without boxes; then the start reward is given again as well.</summary>
    public OwnedLootBoxesSaveData? ownedLootBoxesSaveData;
    public LootRewardSystemSaveData lootRewardSystemSaveData = new();

    public OwnedLootBoxesSaveData OwnedLootBoxesSaveData => ownedLootBoxesSaveData!;

    public LootRewardSystemSaveData LootRewardSystemSaveData => lootRewardSystemSaveData;

    public void Initialize()
    {
        ownedLootBoxesSaveData = new OwnedLootBoxesSaveData();
        lootRewardSystemSaveData = new LootRewardSystemSaveData();
    }
}
