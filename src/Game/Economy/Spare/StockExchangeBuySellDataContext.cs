namespace App.StockExchange;

/// <summary>A company together with the market where it is traded.</summary>
public sealed class StockExchangeBuySellDataContext(StockExchangeMarketData stock, IStockExchangeManager manager)
{
    public StockExchangeMarketData StockExchangeDataHolder { get; } = stock;

    public IStockExchangeManager StockExchangeManager { get; } = manager;
}
