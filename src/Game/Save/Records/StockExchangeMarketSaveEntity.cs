namespace App.Save;

public sealed class StockExchangeMarketSaveEntity(string parentKey)
    : RecordSaveEntity<StockExchangeMarketSaveEntity, MarketSaveData>(parentKey, "stockExchangeMarket")
{
    public MarketSaveData MarketData
    {
        get => Record;
        set => Record = value;
    }

    protected override MarketSaveData CreateFresh() => new();
}
