namespace App.Core;

/// <summary>The shelves of the gun shop.</summary>
public enum WeaponCategory
{
    Unknown = 0,
    Grenades = 1,
    Melee = 2,
    Pistols = 3,
    Shotguns = 4,
    SMGs = 5,
    Rifles = 6,
    Heavy = 7,
    Bombs = 8,
}
