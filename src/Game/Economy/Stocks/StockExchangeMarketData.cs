namespace App.StockExchange;

/// <summary>A row of the market: one company, its price today, and what the player has of it.</summary>
public sealed class StockExchangeMarketData(StockObject stock, StockExchangeSaveData saved, int quantity) : IDataHolder
{
    public byte StockId => stock.stockId;

    public string StockName => stock.stockName;

    public int MarketPrice => saved.marketPrice;

    /// <summary>Against yesterday.</summary>
    public int ChangePrice => saved.changePrice;

    public int Quantity { get; private set; } = quantity;

    public void Refresh(int quantity) => Quantity = quantity;
}
