namespace App.Core;

using static GunType;

/// <summary>
/// Which weapon kinds are guns, melee weapons, grenades and bombs, in shop and save order. Those that are written in full share their
/// names with classes.
/// </summary>
public static class GunTypeDefinition
{
    public static readonly GunType[] GunTypes =
        [Pistol, Revolver, Cq16, Qk47, Carbine, Shotgun, Minigun, Rpg, Flamethrower, SnowGun];

    public static readonly GunType[] MeleeTypes = [Chainsaw, GunType.DoubleKatana, GunType.DoubleKnives];

    public static readonly GunType[] GrenadeTypes = [Grenade, Molotov];

    public static readonly GunType[] BombTypes = [GunType.StickyRocket];

    public static readonly GunType[] AlwaysAvailableTypes = [Unknown];
}
