namespace Content.Money;

/// <summary>
/// Whose shares are traded. A price moves by a few a day whatever it is, so cheap shares are the wild ones; below a hundred they would
/// be a machine that makes money.
/// </summary>
static class Companies
{
    public static readonly StockObject[] All =
    [
        Company(1, "Curl Up Salons", 110, 130, 100, 200), Company(2, "Orchard Groceries", 120, 150, 100, 240),
        Company(3, "Club Meteor", 140, 190, 100, 400), Company(4, "Comet Bay Railway", 160, 200, 120, 320),
        Company(5, "Ring Hall Promotions", 180, 260, 110, 560), Company(6, "Foundry Street Steel", 240, 300, 150, 540),
        Company(7, "Comet Bay Harbour", 420, 520, 280, 900), Company(8, "Casino Aurora", 700, 950, 350, 1900),
    ];

    static StockObject Company(byte id, string name, int from, int to, int least, int most) => new()
    {
        stockId = id, stockName = name, minStartPrice = from, maxStartPrice = to, minPrice = least, maxPrice = most,
    };

    [Asset("Settings/TradingDay")]
    static ReuseActionSetting TradingDay() => new()
    {
        reuseSetting = { duration = 10, durationType = DurationType.Minutes },
        rewardSetting = new() { duration = 5, durationType = DurationType.Minutes },
    };
}
