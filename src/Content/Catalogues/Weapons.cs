/*
 * Lists the weapons with the ammunition they come with, their names and their icons. Gun turns
 * each line of the table into a settings item, so firearms, blades and things to throw all have
 * the same shape.
 */
using Content.Ui;

namespace Content.Catalogues;

static class Weapons
{
    /// <summary>
    /// Blades and the chainsaw have 0 in both places, as they use no rounds. Things to throw have
    /// all their pieces in the magazine and none in reserve. The flamethrower alone sets more, so
    /// it gets ammoSettings with 1, while for the others ammoSettings stays null. Each weapon has
    /// its own GunType, but an icon may serve twice, like Rocket for rpg and stickyRocket.
    /// </summary>
    [Asset(SettingsManager.WeaponSettingsPath)]
    static WeaponSettings Catalogue() => new()
    {
        items =
        [
            Gun("pistol", GunType.Pistol, 21001, "Pistol", magazine: 12, reserve: 48),
            Gun("revolver", GunType.Revolver, 21004, "Revolver", magazine: 6, reserve: 30),
            Gun("cq16", GunType.Cq16, 21002, "ShortRifle", magazine: 30, reserve: 90),
            Gun("qk47", GunType.Qk47, 21006, "Rifle", magazine: 30, reserve: 90),
            Gun("carbine", GunType.Carbine, 21005, "LongRifle", magazine: 24, reserve: 72),
            Gun("shotgun", GunType.Shotgun, 21008, "Shotgun", magazine: 8, reserve: 32),
            Gun("minigun", GunType.Minigun, 21007, "Minigun", magazine: 200, reserve: 400),
            Gun("rpg", GunType.Rpg, 21003, "Rocket", magazine: 1, reserve: 5),
            Gun("flamethrower", GunType.Flamethrower, 21011, "Flame", magazine: 100, reserve: 10, more: 1),
            Gun("snowGun", GunType.SnowGun, 21015, "Snow", magazine: 20, reserve: 60),
            Gun("chainsaw", GunType.Chainsaw, 21034, "Chainsaw", magazine: 0, reserve: 0),
            Gun("katanas", GunType.DoubleKatana, 21076, "Katanas", magazine: 0, reserve: 0),
            Gun("knives", GunType.DoubleKnives, 21029, "Knife", magazine: 0, reserve: 0),
            Gun("grenade", GunType.Grenade, 21009, "Bomb", magazine: 3, reserve: 0),
            Gun("molotov", GunType.Molotov, 21010, "FireBottle", magazine: 3, reserve: 0),
            Gun("stickyRocket", GunType.StickyRocket, 21014, "Rocket", magazine: 2, reserve: 0),
        ],
    };

    /// <param name="magazine">The rounds in it when somebody gets it. How many fit in stands with the gun itself.</param>
    /// <param name="more">What whoever has one already gets; 0 for as much as it came with.</param>
    static WeaponSettingsItem Gun(string id, GunType type, int nameID, string icon, int magazine, int reserve, int more = 0) => new()
    {
        id = id,
        gunLoad = new(type, magazine, reserve),
        ammoSettings = more > 0 ? new() { ammo = more } : null,
        nameID = nameID,
        icon = UiKit.Icon(icon),
    };
}
