/*
 * Passes presses of its three buttons on to handlers that the controller sets, and holds the
 * labels and the slider that the controller fills.
 */
namespace App.GUI;

/// <summary>Cash for chips, or chips for cash. The table behind it goes on.</summary>
public sealed class CurrencyExchangeScreenView : BaseView
{
    public QuantityControl quantityControl = null!;
    public Button buyButton = null!, cancelButton = null!, switchButton = null!;
    public Label exchangeText = null!, exchangeRateText = null!, costsText = null!;

    public Action? Buy { get; set; }

    public Action? Cancel { get; set; }

    public Action? Switch { get; set; }

    public override PanelType GetViewType() => PanelType.CurrencyExchange;

    public override bool IsGameplayView() => true;

    protected override void OnInitialize()
    {
        // Bound through a getter, not its present value, so the handler may be set later.
        Bind(buyButton, () => Buy);
        Bind(cancelButton, () => Cancel);
        Bind(switchButton, () => Switch);
    }
}
