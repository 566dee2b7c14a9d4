namespace App.StockExchange;

public sealed class StockExchangeSaveData
{
    public byte stockID;
    public int marketPrice;

    /// <summary>Today's price minus yesterday's.</summary>
    public int changePrice;
}
