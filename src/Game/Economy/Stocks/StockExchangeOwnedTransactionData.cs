/*
 * Joins a purchase with its company and values it for display. Quantity and paid sums are read
 * from Transaction at each access, whereas the market figures are computed in Refresh and stay as
 * they are until it runs again. It therefore has to be called after a price or the quantity
 * changes, unless the row is replaced by a new one.
 */
namespace App.StockExchange;

/// <summary>One purchase that the player still holds, and what it is worth today.</summary>
public sealed class StockExchangeOwnedTransactionData : IDataHolder
{
    readonly StockObject stock;
    readonly IStockExchangeCalculationProvider calculation;

    public StockExchangeOwnedTransactionData(
        StockObject stock, TransactionSaveData transaction, IStockExchangeCalculationProvider calculation)
    {
        (this.stock, this.calculation, Transaction) = (stock, calculation, transaction);
        // Comes after the assignments because it already uses calculation; thus a new row has its
        // market figures at once.
        Refresh(transaction);
    }

    public TransactionSaveData Transaction { get; private set; }

    public byte StockId => stock.stockId;

    public string Name => stock.stockName;

    public int Quantity => Transaction.quantity;

    /// <summary>Paid for one share.</summary>
    public int NetCostsPerUnit => Transaction.netCostPerUnit;

    /// <summary>Paid for all.</summary>
    public int NetCosts => Transaction.NetCosts;

    public int MarketPrice { get; private set; }

    public int GainLoss { get; private set; }

    public int MarketPricePerUnit { get; private set; }

    public void Refresh(TransactionSaveData transaction)
    {
        Transaction = transaction;
        MarketPrice = calculation.GetMarketPrice(transaction);
        GainLoss = calculation.GetGainLoss(transaction, transaction.quantity);
        MarketPricePerUnit = calculation.GetMarketPrice(1, transaction.stockID);
    }
}
