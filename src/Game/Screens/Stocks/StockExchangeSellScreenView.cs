/*
 * Holds the labels, input field and buttons of the form for selling from one purchase, and passes
 * clicks on to Close and Sell. The controller sets both actions and fills the labels.
 */
namespace App.GUI;

/// <summary>How many shares of one purchase?</summary>
public sealed class StockExchangeSellScreenView : BaseView
{
    public Button? buttonCancel, sellButton;
    public Label nameText = null!, pricePerUnitText = null!, netCostPerUnitText = null!, quantityText = null!;
    public Label netCostsText = null!, gainLossText = null!, totalSellPriceText = null!;
    public Label nameValue = null!, pricePerUnitValue = null!, netCostPerUnitValue = null!, maxQuantityValue = null!;
    public Label netCostsValue = null!, gainLossValue = null!, totalPriceValue = null!;
    public InputField quantityValue = null!;

    public Action? Close { get; set; }

    public Action? Sell { get; set; }

    public override PanelType GetViewType() => PanelType.StockExchageSellTransaction;

    public override bool IsGameplayView() => false;

    protected override void OnInitialize()
    {
        // Each lambda looks its property up when called, so an action that is assigned or replaced
        // later still takes effect.
        Bind(buttonCancel, () => Close);
        Bind(sellButton, () => Sell);
    }
}
