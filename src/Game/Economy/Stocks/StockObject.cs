namespace App.StockExchange;

/// <summary>A company whose shares can be bought.</summary>
public sealed class StockObject : Asset
{
    /// <summary>Under which the player's shares are saved.</summary>
    public byte stockId;
    public string stockName = "";

    /// <summary>Between them the first price is drawn; the upper one is excluded.</summary>
    public int minStartPrice, maxStartPrice;

    /// <summary>No price ever leaves them.</summary>
    public int minPrice, maxPrice;

    public int Bounded(int price) => Math.Clamp(price, minPrice, maxPrice);
}
