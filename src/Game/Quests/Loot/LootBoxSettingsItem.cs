/*
 * Serves one designer's entry both as the settings of a box and as the collectable box itself,
 * which hands itself out when asked for its settings.
 */
namespace App.Quests;

/// <summary>A kind of loot box, as designers fill it in.</summary>
public sealed class LootBoxSettingsItem : SettingsItem, ILootBoxSettingsItem, ICollectableLootBox
{
    [SettingsID(typeof(LootTablesSettingsAsset))] public string lootTableID = "";
    public RarityType rarity;
    public int price;

    /// <summary>Items that one opening gives.</summary>
    public int lootCount;
    public int titleID;
    public string resourcePath = "";
    public BoxByUse boxByUse;

    LootTableSettingsItem? lootTableSettingsItem;

    public string LootBoxID => id;

    /// <summary>
    /// Looked up at the first read and then kept, so a later change of lootTableID has no effect. A
    /// lookup that finds nothing is tried again at the next read.
    /// </summary>
    public ILootTableSettingsItem? LootTable => lootTableSettingsItem ??= SettingsManager.LootTablesSettings[lootTableID];

    public RarityType Rarity => rarity;

    public int Price => price;

    public int LootCount => lootCount;

    public string ResourcePath => resourcePath;

    public string Title => LocalizationManager.GetLocalizedText(titleID);

    public BoxByUse BoxByUse => boxByUse;

    public string CollectResultMessage { get; set; } = "";

    ILootBoxSettingsItem ICollectableLootBox.LootBoxSettingsItem => this;
}
