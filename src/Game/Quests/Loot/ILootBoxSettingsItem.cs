namespace App.Quests;

/// <summary>A kind of loot box: what it costs, how often it gives, and from which table.</summary>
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
