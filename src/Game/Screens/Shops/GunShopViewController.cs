using App.Shop.Slider;

namespace App.GUI;

/// <summary>In the weapon shop: describes what lies in front.</summary>
public sealed class GunShopViewController : SliderShopController<GunShopView>
{
    [LocalizeID]
    public int buyTextID, ownedTextID;

    protected override void ShowItem(AbstractShopItem item)
    {
        view.price.Value = item.Price;
        view.upgradePrice.Value = item.GetUpgradePrice();
        view.itemIsUpgradable.Value = item.IsUpgradable();
        view.itemBuyed.Value = item.IsBuyed();
        view.itemName.Value = item.itemLabel;
        if (item is GunShopItem gun)
            (view.ammo.Value, view.itemIsArmor.Value, view.itemIsGun.Value) = (gun.ammo, gun.isArmor, gun.IsGun);
        else if (item is StickyRocketShopItem rockets)
        {
            (view.ammo.Value, view.itemIsArmor.Value, view.itemIsGun.Value) = (rockets.count, false, false);
            // Each purchase counts as an upgrade, but other than for ammunition, good customers pay less than the list says.
            view.upgradePrice.Value = rockets.Price;
        }
        // Armour and blades need no more of anything.
        var caption = item.IsBuyed() && !item.IsUpgradable() ? ownedTextID : buyTextID;
        view.buyText.Value = LocalizationManager.GetLocalizedText(caption).ToUpperInvariant();
    }
}
