/*
 * Shows the price and name of the board in front through bound variables. The price has no
 * thousands separator: 1500 reads $1500.
 */
namespace App.GUI;

/// <summary>The skateboard in front.</summary>
public sealed class SkateShopView : BaseView
{
    public readonly IntVar price = new();
    public readonly StringVar itemName = new();

    public Label priceLabel = null!;
    public Label? nameLabel;

    public override PanelType GetViewType() => PanelType.SkateShop;

    public override bool IsGameplayView() => true;

    protected override void OnInitialize()
    {
        Bind(price, amount => priceLabel.text = $"${amount}");
        Bind(nameLabel, itemName);
    }
}
