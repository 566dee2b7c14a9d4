namespace App.Quests;

/// <summary>A line in the list of what a box can hold.</summary>
public sealed class LootItemDataRowHolder(ILootTableItem row, float total, float probability, string name) : IDataHolder
{
    public string Name => name;

    /// <summary>The weight of everything that the line stands for.</summary>
    public float Probability => probability;

    public RarityType Rarity => row.LootItemSettingsItem!.Rarity;

    public LootItemType ItemType => row.LootItemSettingsItem!.ItemType;

    public bool IsAlways => row.IsAlways;

    /// <summary>In percent.</summary>
    public float Chance => IsAlways ? 100 : Probability / total * 100;
}
