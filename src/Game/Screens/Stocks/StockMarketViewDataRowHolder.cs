/*
 * Shows one stock of the market with its price, quantity and coloured price change. The base class
 * handles the click, which sends the message for buying with this stock.
 */
namespace App.GUI;

/// <summary>A company on the market.</summary>
public sealed class StockMarketViewDataRowHolder : StockDataRowHolder<StockExchangeMarketData>
{
    public Label name = null!, currentPrice = null!, quantity = null!, growthPrice = null!;

    protected override string Opens => MessageID.StockExchange.BuyTransaction;

    protected override void OnRefresh()
    {
        if (HolderItem is not { } stock)
            return;
        name.text = stock.StockName;
        currentPrice.text = stock.MarketPrice.ToString();
        quantity.text = stock.Quantity.ToString();
        ShowChange(growthPrice, stock.ChangePrice);
    }
}
