/*
 * Passes three button clicks on to actions that the controller fills in, and lets canWithdraw
 * govern the withdraw button.
 */
namespace App.GUI;

/// <summary>Before a garage with vehicles in it: take some out, or bring another.</summary>
public sealed class GarageOfferView : BaseView
{
    public readonly BoolVar canWithdraw = new();

    public Button? buttonDeposit, buttonWithdraw, buttonClose;

    public Action? Deposit { get; set; }

    public Action? Withdraw { get; set; }

    public Action? Close { get; set; }

    public override PanelType GetViewType() => PanelType.GarageOffer;

    public override bool IsGameplayView() => false;

    protected override void OnInitialize()
    {
        // The lambda reads the property when it is called, so the controller may set its action
        // after this binding is made.
        Bind(buttonDeposit, () => Deposit);
        Bind(buttonWithdraw, () => Withdraw);
        Bind(buttonClose, () => Close);
        Bind(buttonWithdraw, canWithdraw);
    }
}
