/*
 * Sells rockets solely as an upgrade: BuyItem refuses, and UpgradeItem adds count rockets once the
 * save is marked as bought. The price therefore comes from upgradePrices, not from price.
 */
namespace App.Shop.Slider;

/// <summary>Rockets to stick on things. Everybody has what it takes to stick them.</summary>
public sealed class StickyRocketShopItem : AbstractShopItem
{
    /// <summary>Rockets a purchase.</summary>
    public int count = 5;

    PlayerSaveEntity playerSave = null!;
    GunSaveEntity? save;

    public override bool IsBuyed() => save is { buyed: true };

    public override bool IsSelected() => false;

    public override bool IsLocked() => false;

    protected override void OnCreated()
    {
        base.OnCreated();
        playerSave = ServiceLocator.Get<SaveEntities>(showError: true)!.PlayerSave;
        save = playerSave.GetGunSave(GunType.StickyRocket);
    }

    protected override int GetUpgradeLevel() => 0;

    protected override bool SelectItem() => false;

    protected override bool BuyItem() => false;

    protected override bool UpgradeItem()
    {
        // Unlike in GunShopItem, the payment saves itself, because only the rockets' own save is
        // written below.
        if (save is not { buyed: true } || !playerSave.Pay(GetFinalPrice(), autoSave: true))
            return false;
        // With 3 rockets left and a count of 5 he has 8.
        save.ammo = save.ammo.PlusSaturated(count);
        save.Save();
        return true;
    }

    /// <summary>
    /// Needs at least one entry in upgradePrices, even when Price is merely read.
    /// </summary>
    protected override int GetFinalPrice() =>
        SkillBonusProvider.GetResultWithSkillBonus(upgradePrices[0], AttributeType.WeaponsCost, isPercentual: true);
}
