namespace App.StockExchange;

/// <summary>Today's prices.</summary>
public sealed class MarketSaveData
{
    /// <summary>0 while the market was never started.</summary>
    public int dayID;
    public List<StockExchangeSaveData> StockExchangeData = [];
}
