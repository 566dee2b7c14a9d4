namespace Content.Festivals;

/// <summary>When there is something to celebrate.</summary>
static class FeastCalendar
{
    const int FirstYear = 2026, Years = 15;

    /// <summary>The gift tree stands there some days before the feast.</summary>
    const int DaysAhead = 3;

    /// <summary>With the gift tree on the beach.</summary>
    public static readonly Feast Winter = Tree("winterLights", (12, 12), 32), Spring = Tree("springLights", (3, 20), 24),
        Midsummer = Tree("midsummerLights", (6, 15), 26), Harvest = Tree("harvestLights", (10, 10), 30);

    /// <summary>Snow falls in a corner of the park, in the height of summer as well.</summary>
    public static readonly Feast SnowDays = Snow("snowDays", (12, 20), 55), Heatwave = Snow("heatwave", (7, 20), 35);

    static readonly Feast[] trees = [Winter, Spring, Midsummer, Harvest], snows = [SnowDays, Heatwave];

    /// <summary>What the city prepares for. Those who met the last feast in time may finish it, so
    /// it counts until the next one is near.</summary>
    public static (Feast Feast, GameEventSettingsItem Event) TreeFeast => Latest(trees, DaysAhead);

    public static (Feast Feast, GameEventSettingsItem Event) SnowFeast => Latest(snows, 0);

    [Asset(SettingsManager.GameEventSettings)]
    static GameEventItemsSettingsAsset Events() => new()
    {
        items = [.. trees.Concat(snows).SelectMany(static feast => Enumerable.Range(FirstYear, Years).Select(feast.In))],
    };

    static (Feast, GameEventSettingsItem) Latest(Feast[] feasts, int daysAhead)
    {
        var day = Clock.LocalNow.AddDays(daysAhead);
        return feasts.SelectMany(feast => new[] { (feast, feast.In(day.Year - 1)), (feast, feast.In(day.Year)) })
            .Where(dated => dated.Item2.Start <= day).MaxBy(static dated => dated.Item2.Start);
    }

    /// <summary>Three times, a day apart.</summary>
    static Feast Tree(string name, (int, int) start, int days) => new(name, start, days, Payouts: 3);

    /// <summary>Every two hours for as many days.</summary>
    static Feast Snow(string name, (int, int) start, int days) => new(name, start, days, Payouts: days * 12);
}
