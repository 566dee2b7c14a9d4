/*
 * Files a received box with LootSystemManager, keeping just its id and rarity. Both ways in, by
 * settings or by collectable item, end in the public Collect, which saves the player's progress
 * only when isSaveEntity is set.
 */
namespace App.Quests;

/// <summary>Puts a box that the player receives among those that he can open.</summary>
public sealed class LootBoxCollectService(PlayerSaveEntity playerSaveEntity)
    : CollectServiceBase<ICollectableLootBox>(playerSaveEntity)
{
    readonly LootSystemManager lootSystemManager = LootSystemManager.Instance;

    public void Collect(ILootBoxSettingsItem lootBoxSettingsItem, bool isSaveEntity)
    {
        lootSystemManager.Add(new() { lootBoxID = lootBoxSettingsItem.LootBoxID, rarityType = lootBoxSettingsItem.Rarity });
        Save(isSaveEntity);
    }

    protected override void Collect_Internal(ICollectableLootBox item, bool isSaveEntity) =>
        Collect(item.LootBoxSettingsItem, isSaveEntity);
}
