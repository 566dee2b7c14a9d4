/*
 * Sells one weapon or the armour through the Buy and Upgrade of its base class, which play the
 * sounds and send the messages. BuyItem marks the thing as owned, while UpgradeItem adds
 * ammunition to a weapon that is owned already. Both take the money first, then change the saves,
 * write them, and put a weapon in the hero's hand. OnCreated has to run before anything else,
 * since it fetches the saves.
 */
namespace App.Shop.Slider;

/// <summary>A weapon, or the armour. Whoever owns the weapon buys ammunition for it.</summary>
public sealed class GunShopItem : AbstractShopItem
{
    /// <summary>Rounds, or pieces, that come with each further purchase.</summary>
    public int ammo = 10;

    /// <summary>Unknown for the armour.</summary>
    public GunType gunType;
    public bool isArmor;

    PlayerSaveEntity playerSave = null!;
    GunSaveEntity? gunSave;
    IWeapon? prefabWeaponLauncher;
    PlayerModel player = null!;

    public bool IsGun => gunType.IsGun();

    /// <summary>
    /// Armour that has fallen below 1 no longer counts as owned, so it can be bought again.
    /// </summary>
    public override bool IsBuyed() => isArmor ? playerSave.armor >= 1 : gunSave is { buyed: true };

    public override bool IsSelected() => false;

    public override bool IsLocked() => false;

    protected override void OnCreated()
    {
        base.OnCreated();
        playerSave = ServiceLocator.Get<SaveEntities>(showError: true)!.PlayerSave;
        player = ServiceLocator.GetPlayerModel();
        gunSave = gunType == GunType.Unknown ? null : playerSave.GetGunSave(gunType);
        if (IsGun && ServiceLocator.Get<PrefabsContainer>(showError: true).OrNull() is { } templates)
            prefabWeaponLauncher = templates.gunPrefabs.GetSortedWeaponLauncherPrefabs().GetValueOrDefault(gunType)
                .OrNull()?.Find<IWeapon>();
    }

    protected override int GetUpgradeLevel() => 0;

    protected override bool SelectItem() => false;

    protected override int GetFinalPrice() =>
        SkillBonusProvider.GetResultWithSkillBonus(price, AttributeType.WeaponsCost, isPercentual: true);

    protected override bool BuyItem()
    {
        // Pay stands last, so nothing is charged for a thing that is owned already or a weapon
        // without a save. It doesn't save by itself; the Save below writes money and armour
        // together.
        if (IsBuyed() || !isArmor && gunSave is null || !playerSave.Pay(GetFinalPrice(), autoSave: false))
            return false;
        if (isArmor)
            playerSave.armor = 1;
        else
            HandOver(gunSave!);
        playerSave.Save();
        return true;
    }

    protected override bool UpgradeItem()
    {
        // Upgrade calls this only when IsUpgradable holds, which at level 0 means at least one
        // upgrade price; the index relies on that.
        if (isArmor || gunSave is not { buyed: true } || !playerSave.Pay(upgradePrices[0], autoSave: false))
            return false;
        // Synchronised before the rounds are added, so that they are added to the synchronised
        // numbers.
        player.WeaponInventory.OrNull()?.SynchronizeGunSave(gunSave);
        // Guns get rounds in reserve, 25 and 10 making 35; other weapons count their pieces in
        // ammo itself.
        if (gunSave.IsGun)
            gunSave.ammoReserve = gunSave.ammoReserve.PlusSaturated(ammo);
        else
            gunSave.ammo = gunSave.ammo.PlusSaturated(ammo);
        gunSave.Save();
        playerSave.Save();
        TakeInHand();
        return true;
    }

    /// <summary>Blades come without rounds.</summary>
    void HandOver(GunSaveEntity gun)
    {
        // Only guns have a prefab launcher to take the first rounds from; without one both counts
        // start at 0.
        gun.buyed = true;
        (gun.ammo, gun.ammoReserve) = prefabWeaponLauncher.Exists()
            ? (prefabWeaponLauncher.GetAmmo(), prefabWeaponLauncher.GetAmmoCommonReserve()) : (0, 0);
        gun.Save();
        TakeInHand();
    }

    void TakeInHand()
    {
        if (gunType.IsGrenade() && player.GrenadeThrowController.OrNull() is { } thrower)
            thrower.grenadeType = gunType;
        else if (gunType.IsGun() || gunType.IsMelee())
            player.WeaponInventory.OrNull()?.SetControllers(gunType);
    }
}
