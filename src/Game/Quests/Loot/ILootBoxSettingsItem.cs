namespace App.Quests;

public interface ILootBoxSettingsItem
{
    string LootBoxID { get; }

    /// <summary>None when no such table exists.</summary>
    ILootTableSettingsItem? LootTable { get; }
    RarityType Rarity { get; }
    int Price { get; }
    int LootCount { get; }
    string ResourcePath { get; }
    string Title { get; }
    BoxByUse BoxByUse { get; }
}
