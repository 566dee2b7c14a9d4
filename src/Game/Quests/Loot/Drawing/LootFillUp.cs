namespace App.Quests;

/// <summary>Makes up for draws that gave nothing.</summary>
static class LootFillUp
{
    /// <summary>Tables in tables beyond this count give nothing here.</summary>
    const int allowedRecursedDeep = 2;

    public static ILootTableItem? Pick(ILootTableSettingsItem table, List<ILootTableItem> loots)
    {
        var all = new List<ILootTableItem>();
        Flatten(table, 0, all);
        // Where the box gives more than there is, things come again.
        if (loots.Count < all.Count)
            all.RemoveAll(row => loots.Exists(row.GivesTheSame));
        // Plain rows come first; the first row of another kind ends the search for them.
        var special = all.FindIndex(static row => row.IsAlways || row.IsUnique);
        var plain = special < 0 ? all.Count : special;
        return plain switch
        {
            0 => special < 0 ? null : all[special],
            1 => all[0],
            _ => all[Chance.Range(0, plain)],
        };
    }

    static void Flatten(ILootTableSettingsItem table, int depth, List<ILootTableItem> into)
    {
        foreach (var row in table.FilledRows())
            if (row.LootItemSettingsItem is not { ItemType: LootItemType.Table } item)
                into.Add(row);
            else
            {
                // Tables that stand in the same one count as well.
                depth++;
                if (depth <= allowedRecursedDeep && SettingsManager.LootTablesSettings[item.LootTableID] is { } nested)
                    Flatten(nested, depth, into);
            }
    }
}
