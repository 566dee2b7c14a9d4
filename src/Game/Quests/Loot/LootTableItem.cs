namespace App.Quests;

/// <summary>One row of a loot table.</summary>
public sealed class LootTableItem : ILootTableItem
{
    [SettingsID(typeof(LootItemsSettingsAsset))] public string lootItemID = "";

    /// <summary>The row's weight against the others'.</summary>
    public float probability = 100;

    /// <summary>Given every time, outside the draw.</summary>
    public bool isAlways;

    /// <summary>Given at most once an opening.</summary>
    public bool isUnique = true;

    LootItemSettingsItem? lootItemSettingsItem;

    public ILootItemSettingsItem? LootItemSettingsItem => lootItemSettingsItem ??= SettingsManager.LootItemsSettings[lootItemID];

    public float Probability => probability;

    public bool IsAlways => isAlways;

    public bool IsUnique => isUnique;

    public float FromProbability { get; set; }

    public float ToProbability { get; set; }

    public int PositionID { get; set; }

    public override string ToString() =>
        $"ID: {LootItemSettingsItem?.ID}; RareType: {LootItemSettingsItem?.Rarity}; Category: {LootItemSettingsItem?.Category}; "
        + $"ItemType: {LootItemSettingsItem?.ItemType}; Probability: {FromProbability} - {ToProbability};";
}
