/*
 * Lets the code that draws and spawns loot read an entry without knowing its settings class.
 */
namespace App.Quests;

/// <summary>A thing that loot boxes can give.</summary>
public interface ILootItemSettingsItem
{
    string ID { get; }
    int TitleID { get; }
    int DescriptionID { get; }
    LootCategory Category { get; }
    LootItemType ItemType { get; }
    RarityType Rarity { get; }
    int Amount { get; }
    int Min { get; }
    int Max { get; }
    string ResourcePath { get; }
    string Title { get; }
    string Description { get; }
    /// <summary>
    /// Read where ItemType is Table: a draw then goes on in the table with this ID.
    /// </summary>
    string LootTableID { get; }
    bool HasRange { get; }
    void SetAmount(int amount);
}
