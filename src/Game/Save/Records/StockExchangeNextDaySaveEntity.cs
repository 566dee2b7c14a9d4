namespace App.Save;

public sealed class StockExchangeNextDaySaveEntity(string parentKey)
    : RecordSaveEntity<StockExchangeNextDaySaveEntity, ReuseActionSaveData>(parentKey, "stockExchangeNextDay")
{
    public ReuseActionSaveData ReuseData
    {
        get => Record;
        set => Record = value;
    }

    protected override ReuseActionSaveData CreateFresh() => new();
}
