namespace App.GUI;

/// <summary>Today's prices, the player's savings, and when the next day comes.</summary>
public sealed class StockExchangeMarketScreenView : BaseView
{
    public Label textDay = null!, textNextDayText = null!, textNextDayValue = null!, textRewardTimeValue = null!;
    public Label textDeposit = null!, textBalance = null!, textGainLoss = null!;
    public Button? buttonCancel, buttonReduceTime, buttonShowOwnedTransactions;

    /// <summary>Draws the eye to the player's shares.</summary>
    public Effects.UISelectableColorMultiplierEffect? transactionEffect;
    public RowsContainerView rowsContainerView = null!;

    public RowsContainerView RowsContainerView => rowsContainerView;

    public Action? Close { get; set; }

    public Action? ReduceTime { get; set; }

    public Action? ShowOwnedTransactions { get; set; }

    /// <summary>Lets a day pass at once. No button does it yet.</summary>
    public Action? NextDay { get; set; }

    public override PanelType GetViewType() => PanelType.StockExchangeMarket;

    public override bool IsGameplayView() => false;

    protected override void OnInitialize()
    {
        Bind(buttonCancel, () => Close);
        Bind(buttonReduceTime, () => ReduceTime);
        Bind(buttonShowOwnedTransactions, () => ShowOwnedTransactions);
    }

    protected override void OnShow(bool resume) => rowsContainerView.OnShow();
}
