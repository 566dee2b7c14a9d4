namespace App.StockExchange;

/// <summary>What shares cost, are worth and bring in. Sums beyond the largest number stop there.</summary>
public interface IStockExchangeCalculationProvider
{
    /// <summary>As much as the savings pay for.</summary>
    short GetMaxBuyQuantity(byte stockID);

    int GetOwnedQuantity(byte stockID);

    int GetMarketPrice(int quantity, byte stockID);

    int GetMarketPrice(TransactionSaveData transaction);

    /// <param name="quantity">0 or less: all of it.</param>
    int GetGainLoss(TransactionSaveData transaction, int quantity);

    /// <summary>What was paid.</summary>
    /// <param name="quantity">0 or less: all of it.</param>
    int GetNetPrice(TransactionSaveData transaction, int quantity);

    int GetTotalMarketPrice();

    int GetTotalGainLoss();

    int GetTotalNetPrice();
}
