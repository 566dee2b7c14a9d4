namespace App.Quests;

/// <summary>What a kind of box can give, as designers fill it in.</summary>
public sealed class LootTableSettingsItem : SettingsItem, ILootTableSettingsItem
{
    public RarityType rareType;
    public LootTableItem?[] lootTableItems = new LootTableItem?[1];

    public string LootTableID => id;

    public RarityType Rarity => rareType;

    public LootTableItem?[] Rows => lootTableItems;
}
