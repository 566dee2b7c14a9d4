namespace App.StockExchange;

/// <summary>The shares of the bay, their prices from day to day, and what the player holds of them.</summary>
public interface IStockExchangeManager : IEngineObject
{
    /// <summary>The savings, from which shares are paid.</summary>
    int BankDeposit { get; }

    int CurrentDayID { get; }

    /// <summary>So many purchases can be held at a time.</summary>
    short AvailableSlotsQuantity { get; }

    List<StockExchangeMarketData> MarketData { get; }

    List<StockExchangeOwnedTransactionData> OwnedTransactionData { get; }

    /// <summary>When the next day comes.</summary>
    ReuseActionSaveData ReuseActionSaveData { get; }

    IStockExchangeCalculationProvider CalculationProvider { get; }

    /// <summary>False, and nothing changes, when it cannot be paid.</summary>
    bool Buy(TransactionSaveData transaction);

    void Sell(TransactionSaveData transaction, int quantity);

    bool CanBuy(int price);

    bool CanSell(TransactionSaveData transaction, int quantity);

    bool IsAvailableSlot();

    void GenerateNextDay();

    void SaveReuseTime();

    void AddSlots(short increment);
}
