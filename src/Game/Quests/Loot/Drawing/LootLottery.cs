namespace App.Quests;

/// <summary>The rows of a table among which luck decides, laid end to end on a line, each as long as its weight.</summary>
sealed class LootLottery
{
    /// <summary>Between two rows.</summary>
    const float NEXT_ITEM_STEP = 0.000001f;

    readonly List<ILootTableItem> rows;

    /// <param name="given">What has come out before; of these, nothing that is unique comes again.</param>
    public LootLottery(ILootTableSettingsItem table, List<ILootTableItem> given)
    {
        rows = [.. table.FilledRows().Where(row => !row.IsAlways && !(row.IsUnique && given.Exists(row.GivesTheSame)))];
        LayOut();
    }

    public ILootTableItem? Pick()
    {
        if (rows.Count == 0)
            return null;
        var end = rows.Max(static row => row.ToProbability);
        // As one shakes a box: only the last draw counts.
        var target = 0f;
        for (var shake = Chance.Range(10, 50); shake >= 0; shake--)
            target = Chance.Range(0, end);
        return rows.Find(row => row.FromProbability <= target && target <= row.ToProbability);
    }

    /// <summary>The last row that gives the same.</summary>
    public void Remove(ILootTableItem row)
    {
        var last = rows.FindLastIndex(row.GivesTheSame);
        if (last < 0)
            return;
        rows.RemoveAt(last);
        LayOut();
    }

    void LayOut()
    {
        var next = 0f;
        foreach (var row in rows)
        {
            row.FromProbability = next;
            row.ToProbability = next + row.Probability;
            next = row.ToProbability + NEXT_ITEM_STEP;
        }
    }
}

static class SameLoot
{
    public static bool GivesTheSame(this ILootTableItem row, ILootTableItem other) =>
        row.LootItemSettingsItem!.ID == other.LootItemSettingsItem!.ID;
}
