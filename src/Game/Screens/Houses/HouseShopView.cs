namespace App.GUI;

/// <summary>The price of a house.</summary>
public sealed class HouseShopView : PurchaseView
{
    public override PanelType GetViewType() => PanelType.HouseShop;
}
