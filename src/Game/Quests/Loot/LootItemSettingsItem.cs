namespace App.Quests;

/// <summary>Something that a loot box can hold.</summary>
public sealed class LootItemSettingsItem : SettingsItem, ILootItemSettingsItem
{
    public int titleID;
    public int descriptionID;
    public LootCategory category;
    public LootItemType itemType;

    /// <summary>The table to draw from, for an item of that type.</summary>
    [SettingsID(typeof(LootTablesSettingsAsset))] public string lootTableID = "";
    public RarityType rarity;
    public int amount = 1;

    /// <summary>Both ends included; they count when <see cref="hasRange"/> is set.</summary>
    public int min = 1;
    public int max = 1;
    public bool hasRange;
    public string resourcePath = "";

    public int TitleID => titleID;
    public int DescriptionID => descriptionID;
    public LootCategory Category => category;
    public LootItemType ItemType => itemType;
    public RarityType Rarity => rarity;
    public int Amount => amount;
    public int Min => min;
    public int Max => max;
    public string ResourcePath => resourcePath;

    public string Title => field ??= LocalizationManager.GetLocalizedText(titleID);

    public string Description => field ??= LocalizationManager.GetLocalizedText(descriptionID);

    public string LootTableID => lootTableID;
    public bool HasRange => hasRange;

    public void SetTitleID(int titleID) => this.titleID = titleID;

    /// <summary>Everybody who reads this entry sees the new amount, until the next roll.</summary>
    public void SetAmount(int amount) => this.amount = amount;
}
