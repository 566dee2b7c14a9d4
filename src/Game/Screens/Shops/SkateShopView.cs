namespace App.GUI;

/// <summary>The skateboard in front.</summary>
public sealed class SkateShopView : BaseView
{
    public readonly IntVar price = new();

    public Label priceLabel = null!;

    public override PanelType GetViewType() => PanelType.SkateShop;

    public override bool IsGameplayView() => true;

    protected override void OnInitialize() => Bind(price, amount => priceLabel.text = $"${amount}");
}
