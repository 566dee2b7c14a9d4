namespace App.Shop;

/// <summary>Before the shop for boxes full of surprises.</summary>
public sealed class LootShoppingZone : ShoppingZone
{
    /// <summary>Where they stand.</summary>
    public Transform boxes = null!;

    public override PanelType GetPanelType() => PanelType.LootShop;

    protected override Transform Counter => boxes;

    protected override string GetShoppingMessageID() => MessageID.InputSignal.LootShopClicked;
}
