namespace App.Shop;

/// <summary>Before the shop for boxes full of surprises.</summary>
public sealed class LootShoppingZone : ShoppingZone
{
    public override PanelType GetPanelType() => PanelType.LootShop;

    protected override string GetShoppingMessageID() => MessageID.InputSignal.LootShopClicked;
}
