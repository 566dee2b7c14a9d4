namespace App.Weapons;

/// <summary>Gives the flamethrower beside it a localised name.</summary>
public sealed class LocalizationFlameThowerItems : LocalizedItemName<FlamethrowerWeapon>
{
    protected override ref string NameOf(FlamethrowerWeapon item) => ref item.gunName;
}
