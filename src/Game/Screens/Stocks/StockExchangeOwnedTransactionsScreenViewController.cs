namespace App.GUI;

/// <summary>The shares that the player has bought and not sold yet.</summary>
public sealed class StockExchangeOwnedTransactionsScreenViewController
    : StockExchangeScreenController<StockExchangeOwnedTransactionsScreenView, object>
{
    protected override void OnInitialize()
    {
        base.OnInitialize();
        view.Close = () => GoTo(PanelType.StockExchangeMarket);
    }

    protected override void OnShow(bool resume) =>
        view.SetDataContext(new StockExchangeOwnedTransactionsDataContext(manager.OwnedTransactionData));
}
