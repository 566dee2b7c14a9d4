/*
 * Shows a price and passes presses of its two buttons to the Buy and Back delegates, which
 * PurchaseViewController sets.
 */
namespace App.GUI;

/// <summary>One thing, its price, and whether to buy it.</summary>
public abstract class PurchaseView : BaseView
{
    public readonly IntVar price = new();

    public Label? textPrice;
    public Button? buttonBack, buttonBuy;

    public Action? Buy { get; set; }

    public Action? Back { get; set; }

    public override bool IsGameplayView() => false;

    protected override void OnInitialize()
    {
        Bind(price, amount => textPrice.OrNull()?.text = $"{amount}");
        // Handed over as a lambda, so the property is read when the lambda runs, not here.
        Bind(buttonBuy, () => Buy);
        Bind(buttonBack, () => Back);
    }
}
