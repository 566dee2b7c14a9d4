/*
 * Shows one purchase with its costs, its market price and its coloured gain or loss. The base
 * class handles the click, which sends the message for selling with this purchase.
 */
namespace App.GUI;

/// <summary>Shares that the player bought at one go.</summary>
public sealed class StockTransactionDataRowHolder : StockDataRowHolder<StockExchangeOwnedTransactionData>
{
    public Label name = null!, quantity = null!, netCostsPerUnit = null!, netCosts = null!, marketPrice = null!, gainLoss = null!;

    protected override string Opens => MessageID.StockExchange.SellTransaction;

    protected override void OnRefresh()
    {
        // A row without an item keeps its labels as they are.
        if (HolderItem is not { } held)
            return;
        name.text = held.Name;
        quantity.text = held.Quantity.ToString();
        netCostsPerUnit.text = held.NetCostsPerUnit.ToString();
        netCosts.text = held.NetCosts.ToString();
        marketPrice.text = held.MarketPrice.ToString();
        ShowChange(gainLoss, held.GainLoss);
    }
}
