namespace Content.Weapons;

/// <summary>All weapons as the rest of the game finds them.</summary>
static class Armoury
{
    [Asset("Settings/GunPrefabs")]
    static GunPrefabsAsset Templates()
    {
        var guns = Guns.All;
        return new()
        {
            weaponLauncherPrefabs = [.. guns, .. Swords.All],
            collectableGunLoadPrefabs = [.. guns.Select(gun => Ammunition.Box(gun.Find<IWeapon>()!.GetGunType()))],
            grenadePrefabs = Grenades.All,
        };
    }

    /// <summary>Where the right hand is against the shoulder: the gun points straight ahead.</summary>
    [Asset("Settings/GunGrips")]
    static GunIKMappingsAsset Grips() => new()
    {
        mappings =
        [
            Grip(GunType.Pistol, new(0.02f, 0, 0.5f)), Grip(GunType.Revolver, new(0.02f, 0, 0.5f)),
            .. ((GunType[])[GunType.Cq16, GunType.Qk47, GunType.Carbine, GunType.Shotgun]).Select(gun => Grip(gun, new(0.12f, -0.08f, 0.3f))),
            Grip(GunType.Rpg, new(0.16f, 0, 0.2f)), Grip(GunType.Minigun, new(0.22f, -0.42f, 0.16f)),
            Grip(GunType.Flamethrower, new(0.2f, -0.36f, 0.16f)), Grip(GunType.SnowGun, new(0.2f, -0.34f, 0.18f)),
        ],
    };

    static GunIKMapping Grip(GunType gun, Vector3 place) => new()
    {
        gunType = gun, useRightHandIK = true, rightHandIKLocalPosition = place, rightHandIKLocalRotation = Maths.Euler(-90, 0),
    };
}
