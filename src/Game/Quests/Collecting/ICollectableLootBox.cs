namespace App.Quests;

public interface ICollectableLootBox : ICollectableItem
{
    ILootBoxSettingsItem LootBoxSettingsItem { get; }
}
