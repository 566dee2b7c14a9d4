/*
 * Stores the market's day and share prices together as one record.
 */
namespace App.Save;

public sealed class StockExchangeMarketSaveEntity(string parentKey)
    : RecordSaveEntity<StockExchangeMarketSaveEntity, MarketSaveData>(parentKey, "stockExchangeMarket")
{
    public MarketSaveData MarketData => Record;
}
