/*
 * Groups what the screens know of the hero, with weapon and grenade as nested groups. VarsManager
 * writes the values; until then each holds its start value.
 */
namespace App.GUI;

/// <summary>The hero. Health, energy and oxygen are parts of a whole, 0 to 1.</summary>
public sealed class PlayerVars
{
    public readonly WeaponVars weapon = new();
    public readonly GrenadeVars grenade = new();
    public readonly IntVar score = new(10);
    public readonly IntVar level = new();
    public readonly FloatVar health = new(1);
    public readonly FloatVar energy = new();
    public readonly FloatVar oxygen = new();
    public readonly FloatVar armor = new();
    public readonly BoolVar inWater = new();
    /// <summary>
    /// Written as true only while inWater is true as well.
    /// </summary>
    public readonly BoolVar underWater = new();
}

public sealed class WeaponVars
{
    public readonly BoolVar hasWeapon = new();
    public readonly StringVar name = new("~Weapon~");
    public readonly EnumVar type = new(GunType.Unknown);
    public readonly IntVar ammo = new();
    public readonly IntVar ammoReserve = new();
    public readonly BoolVar isMeleeWeapon = new();
}

public sealed class GrenadeVars
{
    /// <summary>
    /// Read this first: when false, type and ammo still hold the last grenade's values.
    /// </summary>
    public readonly BoolVar hasGrenade = new();
    public readonly EnumVar type = new(GunType.Unknown);
    public readonly IntVar ammo = new();
}
