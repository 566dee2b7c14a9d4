namespace App.Save;

public sealed class StockExchangeTransactionsSaveEntity(string parentKey)
    : RecordSaveEntity<StockExchangeTransactionsSaveEntity, OwnedTransactionsSaveData>(parentKey, "stockExchangeTransactions")
{
    public OwnedTransactionsSaveData TransactionsData
    {
        get => Record;
        set => Record = value;
    }

    protected override OwnedTransactionsSaveData CreateFresh() => new();

    protected override void OnCloudDataMerge(StockExchangeTransactionsSaveEntity cloudData)
    {
        var other = cloudData.TransactionsData;
        if (TransactionsData.SlotsQuantity < other.SlotsQuantity)
            TransactionsData.slotsQuantity = other.SlotsQuantity;
        if (TransactionsData.transactions.Count == 0)
            TransactionsData.transactions = other.transactions;
    }
}
