namespace App.Weapons;

/// <summary>
/// Keeps the rounds in the guns and in the save in step. Guns fire without touching the save; so what others change there is
/// added to what the guns have, instead of bringing fired rounds back.
/// </summary>
public sealed partial class WeaponInventory
{
    /// <summary>What gun and save agreed on last.</summary>
    readonly Dictionary<GunType, (int Ammo, int Reserve)> agreed = [];

    /// <summary>Books a load into the weapon that it is for.</summary>
    public void AddLoad(GunLoad load)
    {
        if (shotController.GetWeapon(load.gunType).OrNull() is not { } weapon
            || playerSave.GetGunSave(load.gunType) is not { } save)
            return;
        if (save.IsOwned)
        {
            weapon.SetAmmoReserve(weapon.GetAmmoReserve().PlusSaturated(load.GetTotalAmmo()));
            OnCollectAmmo?.Invoke(load, weapon);
        }
        else
        {
            save.isFromGameEvent = load.isFromGameEvent;
            weapon.SetAmmoReserve(load.reserveAmmo);
            weapon.SetAmmo(load.ammo);
            OnCollectWeapon?.Invoke(load, weapon);
        }
        save.buyed |= !load.isFromGameEvent;
        SynchronizeGunSave(save);
    }

    /// <summary>Writes the rounds of a gun into the save, when they have changed.</summary>
    /// <param name="isForced">Counts for nothing yet.</param>
    public void SynchronizeGunSave(GunSaveEntity save, bool isForced = false)
    {
        if (!save.IsGun || !save.IsOwned || shotController.GetWeapon(save.GunType).OrNull() is not { } weapon)
            return;
        var (ammo, reserve) = agreed[save.GunType] = (weapon.GetAmmo(), weapon.GetAmmoReserve());
        if (save.ammo == ammo && save.ammoReserve == reserve)
            return;
        (save.ammo, save.ammoReserve) = (ammo, reserve);
        save.Save();
    }

    protected override void OnTriggerStay(Contact contact)
    {
        if (contact.Other.Object.Tag != Tags.GunLoad || !contact.Other.TryFindAbove(out CollectableGunLoad? pickup)
            || !pickup.Object.Active)
            return;
        pickup.Collect();
        AddLoad(pickup.GunLoad);
        // It is still there until the end of the frame, and must not be taken twice.
        pickup.Object.Active = false;
        pickup.Object.Destroy();
        audioSource.OrNull()?.Play();
    }

    void LoadGuns()
    {
        foreach (var gun in playerSave.guns)
        {
            var save = gun.SaveEntity;
            if (save.IsOwned && (save.IsGun || save.IsMelee)
                && SettingsManager.WeaponSettings.FindWeaponSettingsItemByGunType(gun.Type) is null)
                Log.Warning($"The weapon '{gun.Type}' stands in no catalogue: it stays in the save, but can't be held.");
            if (!save.IsGun || shotController.GetWeapon(gun.Type).OrNull() is not { } weapon)
                continue;
            weapon.SetAmmo(save.ammo);
            weapon.SetAmmoReserve(save.ammoReserve);
            agreed[gun.Type] = (save.ammo, save.ammoReserve);
        }
    }

    void WriteBack()
    {
        foreach (var gun in playerSave.guns)
            SynchronizeGunSave(gun.SaveEntity);
    }

    void OnGunSave(AbstractSaveEntity entity)
    {
        if (entity is not GunSaveEntity { IsGun: true } save || !agreed.TryGetValue(save.GunType, out var before)
            || shotController.GetWeapon(save.GunType).OrNull() is not { } weapon)
            return;
        if (save.ammo != before.Ammo)
            weapon.SetAmmo(Math.Max(0, weapon.GetAmmo() + save.ammo - before.Ammo));
        if (save.ammoReserve != before.Reserve)
            weapon.SetAmmoReserve(Math.Max(0, weapon.GetAmmoReserve() + save.ammoReserve - before.Reserve));
        agreed[save.GunType] = (save.ammo, save.ammoReserve);
    }
}
