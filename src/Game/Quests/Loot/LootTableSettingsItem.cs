namespace App.Quests;

public sealed class LootTableSettingsItem : SettingsItem
{
    public RarityType rareType;
    public LootTableItem[] lootTableItems = [];
}
