namespace App.Quests;

/// <summary>What a kind of box can give, each with its chance.</summary>
public interface ILootTableSettingsItem
{
    string LootTableID { get; }
    RarityType Rarity { get; }
    LootTableItem?[] Rows { get; }
}

public static class LootTables
{
    /// <summary>Without those that a designer has yet to fill.</summary>
    public static IEnumerable<ILootTableItem> FilledRows(this ILootTableSettingsItem table) =>
        table.Rows.Where(static row => row?.LootItemSettingsItem is not null)!;
}
