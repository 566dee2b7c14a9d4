namespace App.Quests;

/// <summary>How much of something a loot box gives.</summary>
public static class AmountRandomizer
{
    /// <summary>Both ends included.</summary>
    public static int GetRandomAmount(ILootItemSettingsItem item)
    {
        // As one shakes a box: only the last draw counts.
        var amount = item.Min;
        for (var shake = Chance.Range(5, 21); shake > 0; shake--)
            amount = Chance.Range(item.Min, item.Max + 1);
        return amount;
    }
}
