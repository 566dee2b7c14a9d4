/*
 * Gathers the weapons into two settings that the rest of the game loads by path. Templates lists
 * guns, swords, ammunition and grenades; Arms copies from it what a person carries. Grips says
 * where the right hand holds each gun, and Arms gives that to the ShotController.
 */
namespace Content.Weapons;

/// <summary>All weapons as the rest of the game finds them.</summary>
static class Armoury
{
    [Asset("Settings/GunPrefabs")]
    static GunPrefabsAsset Templates()
    {
        // Read once, so that the launchers and the boxes of ammunition come from the same list. A
        // template without an IWeapon would fail below.
        var guns = Guns.All;
        return new()
        {
            weaponLauncherPrefabs = [.. guns, .. Swords.All],
            collectableGunLoadPrefabs =
                [.. guns.Select(gun => gun.Find<IWeapon>()!.GetGunType()).Where(static type => type.IsGun()).Select(Ammunition.Box)],
            grenadePrefabs = Grenades.All,
        };
    }

    /// <summary>Where the right hand is against the shoulder: the gun points straight ahead.</summary>
    [Asset("Settings/GunGrips")]
    static GunIKMappingsAsset Grips() => new()
    {
        mappings =
        [
            Grip(GunType.Pistol, new(0.27f, 0.03f, 0.44f)), Grip(GunType.Revolver, new(0.27f, 0.03f, 0.44f)),
            .. ((GunType[])[GunType.Cq16, GunType.Qk47, GunType.Carbine, GunType.Shotgun]).Select(gun => Grip(gun,
                new(0.29f, -0.03f, 0.22f))),
            Grip(GunType.Rpg, new(0.3f, 0.02f, 0.18f)), Grip(GunType.Minigun, new(0.36f, -0.34f, 0.14f)),
            Grip(GunType.Flamethrower, new(0.34f, -0.28f, 0.14f)), Grip(GunType.SnowGun, new(0.34f, -0.26f, 0.16f)),
            Grip(GunType.Beam, new(0.34f, -0.26f, 0.16f)), Grip(GunType.HeadCracker, new(0.34f, -0.26f, 0.16f)),
        ],
    };

    /// <summary>
    /// The turn of -90 degrees undoes the 90 by which Arms turns the weapons in the palm, so change
    /// both together.
    /// </summary>
    static GunIKMapping Grip(GunType gun, Vector3 place) => new()
    {
        gunType = gun, useRightHandIK = true, rightHandIKLocalPosition = place, rightHandIKLocalRotation = Maths.Euler(-90, 0),
    };
}
