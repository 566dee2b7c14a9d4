namespace App.GUI;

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
