namespace App.Weapons;

/// <summary>Gives the gun beside it a localised name.</summary>
public sealed class LocalizationGunItems : LocalizedItemName<WeaponLauncher>
{
    protected override ref string NameOf(WeaponLauncher item) => ref item.gunName;
}
