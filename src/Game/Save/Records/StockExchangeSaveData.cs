namespace App.StockExchange;

/// <summary>One share on one day.</summary>
public sealed class StockExchangeSaveData
{
    public byte stockID;
    public int marketPrice;

    /// <summary>Today's price minus yesterday's.</summary>
    public int changePrice;
}
