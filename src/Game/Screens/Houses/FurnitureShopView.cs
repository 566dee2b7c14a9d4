namespace App.GUI;

/// <summary>A piece of furniture for one spot.</summary>
public sealed class FurnitureShopView : DescribedPurchaseView
{
    public override PanelType GetViewType() => PanelType.FurnitureShop;
}
