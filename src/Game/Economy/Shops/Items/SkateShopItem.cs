namespace App.Shop.Slider;

/// <summary>A skateboard. It stands beside the shop as soon as it is paid.</summary>
public sealed class SkateShopItem : AbstractShopItem
{
    /// <summary>In the catalogue of vehicles.</summary>
    public string tid = "";

    SkateShoppingZone? zone;

    public string ID => tid;

    public void Initialize(SkateShoppingZone zone) => this.zone = zone;

    /// <summary>One can have any number of them.</summary>
    public override bool IsBuyed() => false;

    public override bool IsSelected() => false;

    public override bool IsLocked() => false;

    protected override int GetUpgradeLevel() => 0;

    protected override bool SelectItem() => true;

    protected override bool BuyItem() => zone.OrNull()?.BuyItem(this) ?? false;

    protected override bool UpgradeItem() => true;

    protected override int GetFinalPrice() =>
        (int)(price - ServiceLocator.GetPlayerModel().Agent.GetAttributeValuePercentual(AttributeType.SkatesCost) * price);
}
