/*
 * Stores the held purchases and their slot limit as one record.
 */
namespace App.Save;

public sealed class StockExchangeTransactionsSaveEntity(string parentKey)
    : RecordSaveEntity<StockExchangeTransactionsSaveEntity, OwnedTransactionsSaveData>(parentKey, "stockExchangeTransactions")
{
    public OwnedTransactionsSaveData TransactionsData => Record;

    protected override void OnCloudDataMerge(StockExchangeTransactionsSaveEntity cloudData)
    {
        var other = cloudData.Record;
        // Read through SlotsQuantity, a saved 0 counts as 3 on either side.
        Record.slotsQuantity = Math.Max(Record.SlotsQuantity, other.SlotsQuantity);
        // Purchases are never mixed: only an empty list takes the other's.
        if (Record.transactions.Count == 0)
            Record.transactions = other.transactions;
    }
}
