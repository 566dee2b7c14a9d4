/*
 * Turns a box's loot table into sorted lines for display. BuildInfo weighs all rows together,
 * makes a line for each row or each group of like rows, and refills the caller's list.
 * LootItemInfoBuilder words the name on each line.
 */
namespace App.Quests;

public enum InfoType
{
    OneItemOneRow = 0,
    GroupByNameRarity = 1,
}

/// <summary>Tells honestly what a box can hold, before anybody pays for it.</summary>
public static class LootBoxInfoBuilder
{
    public static void BuildInfo(LootBox box, List<LootItemDataRowHolder> info, InfoType infoType)
    {
        info.Clear();
        ILootTableItem[] rows = [.. box.LootBoxSettings?.LootTable?.FilledRows() ?? []];
        // Rows that give nothing count here though their lines are dropped below: weights 6, 3 and
        // 1 for nothing leave two lines, both measured against 10.
        var total = rows.Sum(static row => row.Probability);
        if (infoType is not (InfoType.OneItemOneRow or InfoType.GroupByNameRarity))
            Log.Error(EnumErrors.GetEnumNotDefinedError(infoType));
        // An undefined type is listed row by row. Grouped, two rows alike in category and rarity
        // with weights 2 and 3 become one line of 5, but stay two lines if always given.
        var lines = infoType == InfoType.GroupByNameRarity ? Group(rows, total)
            : rows.Select(row => new LootItemDataRowHolder(row, total, row.Probability, LootItemInfoBuilder.GetName(row)));
        info.AddRange(lines.Where(static line => line.ItemType != LootItemType.Nothing)
            .OrderByDescending(static line => line.IsAlways).ThenByDescending(static line => line.Chance)
            .ThenByDescending(static line => line.Rarity));
    }

    /// <summary>What is always given keeps a line of its own.</summary>
    static IEnumerable<LootItemDataRowHolder> Group(ILootTableItem[] rows, float total) =>
        from row in rows
        group row by (row.LootItemSettingsItem!.Category, row.LootItemSettingsItem.Rarity, row.IsAlways) into alike
        let first = alike.First()
        let name = LootItemInfoBuilder.GetName(first)
        from weight in alike.Key.IsAlways ? alike.Select(static row => row.Probability) : [alike.Sum(static row => row.Probability)]
        select new LootItemDataRowHolder(first, total, weight, name);
}

public static class LootItemInfoBuilder
{
    public static string GetName(ILootTableItem row)
    {
        var item = row.LootItemSettingsItem!;
        var name = LocalizationManager.GetEnumText(item.Category);
        // Some are written as they stand behind a number, and one kind has none.
        if (name != "")
            name = char.ToUpperInvariant(name[0]) + name[1..];
        // A range of 5 to 10 turns "Coins" into "Coins (5-10)".
        return item.HasRange ? $"{name} ({item.Min}-{item.Max})" : name;
    }
}
