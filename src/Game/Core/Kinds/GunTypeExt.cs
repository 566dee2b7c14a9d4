namespace App.Core;

using static GunType;

/// <summary>
/// Under what players find a weapon. Those with odd names: Cq16 is the short rifle, Qk47 the rifle. Those that are written in full share
/// their names with classes.
/// </summary>
public static class GunTypeExt
{
    public static bool IsGun(this GunType type) => GunTypeDefinition.GunTypes.Contains(type);

    public static bool IsMelee(this GunType type) => GunTypeDefinition.MeleeTypes.Contains(type);

    public static bool IsGrenade(this GunType type) => GunTypeDefinition.GrenadeTypes.Contains(type);

    public static bool IsBomb(this GunType type) => GunTypeDefinition.BombTypes.Contains(type);

    public static WeaponCategory GetCategory(this GunType type) => type switch
    {
        Pistol or Revolver => WeaponCategory.Pistols,
        Cq16 or Carbine or Qk47 or HeadCracker => WeaponCategory.Rifles,
        Rpg or Minigun or Flamethrower or SnowGun => WeaponCategory.Heavy,
        Shotgun => WeaponCategory.Shotguns,
        Grenade or Molotov => WeaponCategory.Grenades,
        GunType.StickyRocket => WeaponCategory.Bombs,
        GunType.DoubleKnives or Chainsaw or GunType.DoubleKatana => WeaponCategory.Melee,
        _ => WeaponCategory.Unknown,
    };
}
