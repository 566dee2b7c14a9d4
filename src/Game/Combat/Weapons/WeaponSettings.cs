/*
 * Searches the catalogue's items one by one for a weapon kind.
 */
namespace App.Weapons;

public sealed class WeaponSettings : SettingsAsset<WeaponSettingsItem>
{
    public WeaponSettingsItem? FindWeaponSettingsItemByGunType(GunType type) => items.Find(item => item.GunType == type);
}
