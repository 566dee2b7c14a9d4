namespace App.Save;

/// <summary>The wait for the next day of trading.</summary>
public sealed class StockExchangeNextDaySaveEntity(string parentKey)
    : RecordSaveEntity<StockExchangeNextDaySaveEntity, ReuseActionSaveData>(parentKey, "stockExchangeNextDay")
{
    public ReuseActionSaveData ReuseData => Record;
}
