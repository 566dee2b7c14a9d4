namespace App.StockExchange;

/// <summary>All purchases that the player still holds, for the screen that lists them.</summary>
public sealed class StockExchangeOwnedTransactionsDataContext(IEnumerable<StockExchangeOwnedTransactionData> transactions)
{
    public IEnumerable<StockExchangeOwnedTransactionData> TransactionsData { get; } = transactions;
}
