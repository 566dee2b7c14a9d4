namespace Content.Money;

/// <summary>Whose shares are traded. A price moves by a few a day whatever it is, so cheap shares are the wild ones.</summary>
static class Companies
{
    public static readonly StockObject[] All =
    [
        Company(1, "Curl Up Salons", 15, 30, 4, 90),
        Company(2, "Orchard Groceries", 35, 55, 15, 130),
        Company(3, "Club Meteor", 50, 90, 10, 260),
        Company(4, "Old Town Tramways", 90, 120, 50, 220),
        Company(5, "Ring Hall Promotions", 110, 190, 30, 480),
        Company(6, "Foundry Street Steel", 220, 280, 140, 520),
        Company(7, "Comet Bay Harbour", 420, 520, 280, 900),
        Company(8, "Casino Aurora", 700, 950, 350, 1900),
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
