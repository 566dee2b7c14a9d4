/*
 * Holds the labels, input field and buttons of the purchase form and passes clicks on to the
 * actions Close, Buy and Reward. The controller sets those actions and writes the labels.
 */
namespace App.GUI;

/// <summary>How many shares of one company?</summary>
public sealed class StockExchangeBuyScreenView : BaseView
{
    public Button? buttonCancel, buyButton, rewardButton;
    public Label nameText = null!, pricePerUnitText = null!, depositMoneyText = null!;
    public Label quantityText = null!, totalPriceText = null!;
    public Label freeSlots = null!, nameValue = null!, pricePerUnitValue = null!, depositMoneyValue = null!;
    public Label maxQuantityValue = null!, totalPriceValue = null!;
    public InputField quantityValue = null!;

    public Action? Close { get; set; }

    public Action? Buy { get; set; }

    /// <summary>One more purchase at a time, for a video.</summary>
    public Action? Reward { get; set; }

    public override PanelType GetViewType() => PanelType.StockExchangeBuyTransaction;

    public override bool IsGameplayView() => false;

    protected override void OnInitialize()
    {
        // The lambdas read the properties when they are called, not now, so the controller may
        // assign its actions after this has run.
        Bind(buttonCancel, () => Close);
        Bind(buyButton, () => Buy);
        Bind(rewardButton, () => Reward);
    }
}
