/*
 * Works out what shares cost, are worth and have gained, straight from the player's save at every
 * call, so no result can go stale. Prices come from the saved market through PriceOf, and
 * purchases come from Held. The totals add up the figures of the single purchases.
 */
namespace App.StockExchange;

/// <summary>What shares cost, what the player paid for his, and what he has won or lost. Sums stop at the largest number.</summary>
public sealed class StockExchangeCalculationProvider(PlayerSaveEntity playerSave) : IStockExchangeCalculationProvider
{
    public const short maxBuyedQuantity = 9999;

    public int BankDeposit => playerSave.bankDeposit;

    List<TransactionSaveData> Held => playerSave.stockExchangeTransactionsSaveEntity.TransactionsData.transactions;

    public short GetMaxBuyQuantity(byte stockID)
    {
        var price = PriceOf(stockID);
        // A price of 0 is caught before the division. Savings of 1000 at a price of 300 give 3,
        // and the clamp keeps the result within what a short can hold.
        return price > 0 ? (short)Math.Clamp(BankDeposit / price, 0, maxBuyedQuantity) : (short)0;
    }

    public int GetOwnedQuantity(byte stockID) => Held.Sum(held => held.stockID == stockID ? held.quantity : 0);

    public int GetMarketPrice(int quantity, byte stockID) => quantity.TimesSaturated(PriceOf(stockID));

    public int GetMarketPrice(TransactionSaveData transaction) => GetMarketPrice(transaction.quantity, transaction.stockID);

    /// <summary>
    /// Both halves must cover the same number of shares. For 4 shares bought at 50 and now priced
    /// at 60, this is 240 - 200 = 40.
    /// </summary>
    public int GetGainLoss(TransactionSaveData transaction, int quantity) =>
        GetMarketPrice(quantity > 0 ? quantity : transaction.quantity, transaction.stockID) - GetNetPrice(transaction, quantity);

    public int GetNetPrice(TransactionSaveData transaction, int quantity) =>
        quantity > 0 ? quantity.TimesSaturated(transaction.netCostPerUnit) : transaction.NetCosts;

    public int GetTotalMarketPrice() => Held.Aggregate(0, (sum, held) => sum.PlusSaturated(GetMarketPrice(held)));

    public int GetTotalGainLoss() => GetTotalMarketPrice() - GetTotalNetPrice();

    public int GetTotalNetPrice() => Held.Aggregate(0, (sum, held) => sum.PlusSaturated(held.NetCosts));

    /// <summary>
    /// A company that the saved market does not know counts as worth 0, so none of its shares can
    /// be bought.
    /// </summary>
    int PriceOf(byte stockID) =>
        playerSave.stockExchangeMarketSaveEntity.MarketData.StockExchangeData
            .Find(stock => stock.stockID == stockID)?.marketPrice ?? 0;
}
