namespace App.Shop.Slider;

/// <summary>Gives the shop item beside it a localised name.</summary>
public sealed class LocalizationShopItems : LocalizedItemName<AbstractShopItem>
{
    protected override ref string NameOf(AbstractShopItem item) => ref item.itemLabel;
}
