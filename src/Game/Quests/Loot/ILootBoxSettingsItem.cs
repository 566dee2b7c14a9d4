namespace App.Quests;

public interface ILootBoxSettingsItem
{
    string LootBoxID { get; }
    RarityType Rarity { get; }
}
