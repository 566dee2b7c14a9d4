namespace App.Quests;

public sealed class LootBoxSettingsItem : SettingsItem, ILootBoxSettingsItem, ICollectableLootBox
{
    public string lootTableID = "";
    public RarityType rarity;
    public int price;

    /// <summary>Items that one opening gives.</summary>
    public int lootCount;
    public int titleID;
    public string resourcePath = "";
    public BoxByUse boxByUse;

    public string LootBoxID => id;

    public RarityType Rarity => rarity;

    public string CollectResultMessage { get; set; } = "";

    ILootBoxSettingsItem ICollectableLootBox.LootBoxSettingsItem => this;
}
