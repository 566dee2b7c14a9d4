namespace App.GUI;

/// <summary>A room of the hero's house that isn't his yet.</summary>
public sealed class HouseRoomShopView : DescribedPurchaseView
{
    public override PanelType GetViewType() => PanelType.HouseRoomShop;
}
