/*
 * Numbers the weapon kinds and ties those other than Unknown to a localisation id, which is 21000
 * plus the kind's number. GunTypeDefinition sorts kinds into lists, and GunTypeExt answers from
 * these and maps kinds to shop categories.
 */
namespace App.Core;

/// <summary>The weapon kinds. Catalogues hold the values and saves the names, so both are fixed.</summary>
public enum GunType
{
    /// <summary>Bare hands.</summary>
    Unknown = 0,
    [LocalizedEnumValue(21001)] Pistol = 1,
    [LocalizedEnumValue(21002)] Cq16 = 2,
    [LocalizedEnumValue(21003)] Rpg = 3,
    [LocalizedEnumValue(21004)] Revolver = 4,
    [LocalizedEnumValue(21005)] Carbine = 5,
    [LocalizedEnumValue(21006)] Qk47 = 6,
    [LocalizedEnumValue(21007)] Minigun = 7,
    [LocalizedEnumValue(21008)] Shotgun = 8,
    [LocalizedEnumValue(21009)] Grenade = 9,
    [LocalizedEnumValue(21010)] Molotov = 10,
    [LocalizedEnumValue(21011)] Flamethrower = 11,
    [LocalizedEnumValue(21012)] AcidCannon = 12,
    [LocalizedEnumValue(21013)] Beam = 13,
    [LocalizedEnumValue(21014)] StickyRocket = 14,
    [LocalizedEnumValue(21015)] SnowGun = 15,
    /// <summary>
    /// Numbers jump from here on: after 15 come 29, 32, 34 and 76, so a value in between has no
    /// name.
    /// </summary>
    [LocalizedEnumValue(21029)] DoubleKnives = 29,
    [LocalizedEnumValue(21032)] HeadCracker = 32,
    [LocalizedEnumValue(21034)] Chainsaw = 34,
    [LocalizedEnumValue(21076)] DoubleKatana = 76,
}
