/*
 * Runs the form for selling all or part of the purchase given as context. OnShow writes what stays
 * fixed while the form is open, OnRefresh works out price, cost and gain for the typed quantity,
 * and Sell checks that quantity again before it hands it to the manager. Without a context there
 * are captions and no sale.
 */
namespace App.GUI;

/// <summary>Begins with the whole purchase.</summary>
public sealed class StockExchangeSellScreenViewController
    : StockExchangeScreenController<StockExchangeSellScreenView, StockExchangeOwnedTransactionData>
{
    public ColorTypes colorTypes = new();

    protected override void OnInitialize()
    {
        base.OnInitialize();
        view.Close = () => GoTo(PanelType.StockExchageOwnedTransactions);
        view.Sell = Sell;
    }

    protected override void OnShow(bool resume)
    {
        Caption(view.nameText, 4059);
        Caption(view.pricePerUnitText, 4071);
        Caption(view.netCostPerUnitText, 4076);
        Caption(view.quantityText, 4061);
        Caption(view.netCostsText, 4062);
        Caption(view.gainLossText, 4064);
        Caption(view.totalSellPriceText, 4074);
        if (context is null)
            return;
        Most(view.maxQuantityValue, context.Quantity);
        // Starts with everything held and is not touched by OnRefresh, so a smaller number typed
        // by the player stays.
        view.quantityValue.text = context.Quantity.ToString();
        view.nameValue.text = context.Name;
        view.netCostPerUnitValue.text = context.NetCostsPerUnit.ToString();
        view.pricePerUnitValue.text = context.MarketPricePerUnit.ToString();
    }

    protected override void OnRefresh(bool force)
    {
        if (context is null)
            return;
        var (quantity, calculation) = (Read(view.quantityValue), manager.CalculationProvider);
        var gainLoss = calculation.GetGainLoss(context.Transaction, quantity);
        // Zero, which also stands for unreadable text, switches the button off, and so does a
        // quantity the manager refuses.
        view.sellButton!.interactable = quantity > 0 && manager.CanSell(context.Transaction, quantity);
        view.totalPriceValue.text = calculation.GetMarketPrice(quantity, context.StockId).ToString();
        view.netCostsValue.text = calculation.GetNetPrice(context.Transaction, quantity).ToString();
        (view.gainLossValue.text, view.gainLossValue.color) = (gainLoss.ToString(), colorTypes.ColorOf(gainLoss));
    }

    void Sell()
    {
        if (context is null)
            return;
        var quantity = Read(view.quantityValue);
        // The text is read and tested afresh, because the button's state comes from the last
        // refresh and the text may have changed since.
        if (quantity <= 0 || !manager.CanSell(context.Transaction, quantity))
        {
            Play(failedSound);
            return;
        }
        Play(cashSound);
        manager.Sell(context.Transaction, quantity);
        viewsManager.ShowView(PanelType.StockExchageOwnedTransactions);
    }
}
