namespace App.Weapons;

/// <summary>The weapon kinds. Catalogues hold the values and saves the names, so both are fixed.</summary>
public enum GunType
{
    /// <summary>Bare hands.</summary>
    Unknown = 0,
    Pistol = 1,
    Cq16 = 2,
    Rpg = 3,
    Revolver = 4,
    Carbine = 5,
    Qk47 = 6,
    Minigun = 7,
    Shotgun = 8,
    Grenade = 9,
    Molotov = 10,
    Flamethrower = 11,
    AcidCannon = 12,
    Beam = 13,
    StickyRocket = 14,
    SnowGun = 15,
    DoubleKnives = 29,
    HeadCracker = 32,
    Chainsaw = 34,
    DoubleKatana = 76,
}
