namespace App.Quests;

/// <summary>
/// Draws by weight from a box's table, after the rows that are always given. What luck leaves open is filled up from everything
/// that the table leads to.
/// </summary>
public sealed class RandomDropLootGenerator : ILootGenerator
{
    /// <summary>A row may stand for a draw from another table, and that one's row for one more.</summary>
    const int DrawsInDraws = 2;

    public List<ILootTableItem> GetLoots(ILootBoxSettingsItem? box, bool isTestMode)
    {
        if (box?.LootTable is not { } table)
            return [];
        ILootTableItem[] always = [.. table.FilledRows().Where(static row => row.IsAlways)];
        var loots = new List<ILootTableItem>(box.LootCount);
        foreach (var row in always.Concat(Draw(new(table, []), box.LootCount - always.Length)))
            if (Resolve(row, loots) is { } given)
                loots.Add(given);
        for (var missing = box.LootCount - loots.Count; missing > 0; missing--)
            if (LootFillUp.Pick(table, loots) is { } more)
                loots.Add(more);
        return loots;
    }

    /// <summary>A draw that hits nothing counts as well.</summary>
    static List<ILootTableItem> Draw(LootLottery lottery, int times)
    {
        var drawn = new List<ILootTableItem>();
        for (var draw = 0; draw < times; draw++)
        {
            if (lottery.Pick() is not { } row)
                continue;
            if (row.IsUnique)
            {
                drawn.AddUnique(row);
                lottery.Remove(row);
            }
            else if (row.LootItemSettingsItem!.ItemType != LootItemType.Nothing)
                drawn.Add(row);
        }
        return drawn;
    }

    /// <summary>The row itself or, where it stands for another table, what that one gives.</summary>
    static ILootTableItem? Resolve(ILootTableItem row, List<ILootTableItem> loots)
    {
        var given = row;
        for (var draw = 0; draw < DrawsInDraws && given?.LootItemSettingsItem is { ItemType: LootItemType.Table } item; draw++)
            given = SettingsManager.LootTablesSettings[item.LootTableID] is { } table ? new LootLottery(table, loots).Pick() : null;
        return given;
    }
}
