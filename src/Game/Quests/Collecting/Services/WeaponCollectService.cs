/*
 * Books a weapon into the player's saved record for its gun type. Collect_Internal looks up that
 * record, fills it through TakeWeapon if the gun is not owned yet, and otherwise adds ammunition
 * through AddAmmo. Then it settles whether the gun is the player's for good, may select a grenade,
 * and saves last so that all of this is included. Both branches leave the text for the player in
 * CollectResultMessage.
 */
namespace App.Quests;

/// <summary>The first weapon of a kind is kept; any further one gives its ammunition.</summary>
public sealed class WeaponCollectService(PlayerSaveEntity playerSaveEntity)
    : CollectServiceBase<ICollectableWeapon>(playerSaveEntity)
{
    const int OwnedText = 310032;

    /// <summary>
    /// Falls back to the text of the gun type when the item's name id yields none.
    /// </summary>
    public string GetWeaponName(ICollectableWeapon item)
    {
        var name = LocalizationManager.GetLocalizedText(item.NameID);
        return name.HasValue() ? name : LocalizationManager.GetEnumText(item.GunLoad.gunType);
    }

    public bool IsGrenadeOrBomb(GunSaveEntity gun) => gun.GunType.IsGrenade() || gun.GunType.IsBomb();

    /// <summary>
    /// False both for missing settings and for an amount of zero; an owned gun then gets the
    /// ammunition of the item's load instead.
    /// </summary>
    public bool IsDefineAmmoSettings(ICollectableWeapon item) => item.AmmoSettings is { ammo: not 0 };

    /// <summary>Grenades and bombs are carried; rounds go to the reserve.</summary>
    public void AddAmmo(GunSaveEntity gun, ICollectableWeapon item, int ammo, string weaponName)
    {
        if (IsGrenadeOrBomb(gun))
        {
            gun.ammo = gun.ammo.PlusSaturated(ammo);
            item.CollectResultMessage = CommonHud.GetCollectGrenadeTypeText(ammo, weaponName);
        }
        else
        {
            gun.ammoReserve = gun.ammoReserve.PlusSaturated(ammo);
            // Blades take none.
            item.CollectResultMessage = ammo == 0 ? LocalizationManager.GetLocalizedText(OwnedText)
                : CommonHud.GetCollectAmmoText(ammo, weaponName);
        }
    }

    protected override void Collect_Internal(ICollectableWeapon item, bool isSaveEntity)
    {
        var load = item.GunLoad;
        // Leaves before anything is changed, so there is neither a message nor a save.
        if (PlayerSaveEntity.GetGunSave(load.gunType) is not { } gun)
        {
            Log.Error($"Weapons of the kind {load.gunType} cannot be owned; the one that was found is lost.");
            return;
        }

        var name = GetWeaponName(item);
        // For an owned gun, ammo settings of 40 add 40 rounds to the reserve. Without them a
        // grenade or bomb adds load.ammo alone, and other guns the load's total.
        if (!gun.IsOwned)
            TakeWeapon(gun, item, name);
        else if (IsDefineAmmoSettings(item))
            AddAmmo(gun, item, item.AmmoSettings!.ammo, name);
        else
            AddAmmo(gun, item, IsGrenadeOrBomb(gun) ? load.ammo : load.GetTotalAmmo(), name);
        // Also when he had only borrowed one: what he has won stays.
        gun.buyed |= !load.isFromGameEvent;

        // In other scenes the grenade is booked but not selected.
        if (gun.IsGrenade && SceneLoader.ActiveScene.Name == SceneNames.GameScene)
            SelectGrenade(gun.GunType);
        Save(isSaveEntity);
    }

    static void SelectGrenade(GunType type)
    {
        var thrower = ServiceLocator.GetPlayerModel().GrenadeThrowController;
        if (thrower.Exists())
            thrower.grenadeType = type;
    }

    void TakeWeapon(GunSaveEntity gun, ICollectableWeapon item, string name)
    {
        var load = item.GunLoad;
        // For a gun lent by an event this is true, and the caller then leaves buyed as it was.
        gun.isFromGameEvent = load.isFromGameEvent;
        // Set, not added: what the record held before is replaced.
        gun.ammo = load.ammo;
        gun.ammoReserve = load.reserveAmmo;
        item.CollectResultMessage = IsGrenadeOrBomb(gun) ? CommonHud.GetCollectGrenadeTypeText(load.ammo, name) : name;
    }
}
