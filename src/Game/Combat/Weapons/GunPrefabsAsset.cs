namespace App.Weapons;

/// <summary>The templates of weapons, of the rounds that lie about for them, and of grenades: one a weapon kind.</summary>
public sealed class GunPrefabsAsset : Asset
{
    /// <summary>Each with an <see cref="IWeapon"/>.</summary>
    public SceneObject[] weaponLauncherPrefabs = [];

    /// <summary>Each with an <see cref="ICollectableWeapon"/>.</summary>
    public SceneObject[] collectableGunLoadPrefabs = [];
    public WeaponInfo[] grenadePrefabs = [];

    Dictionary<GunType, SceneObject>? sortedWeaponLauncherPrefabs;
    Dictionary<GunType, SceneObject>? sortedCollectableGunLoadPrefabs;
    Dictionary<GunType, WeaponInfo>? sortedGrenadePrefabs;

    public IReadOnlyDictionary<GunType, SceneObject> GetSortedWeaponLauncherPrefabs() =>
        sortedWeaponLauncherPrefabs ??= weaponLauncherPrefabs.ToDictionary(template => template.Find<IWeapon>()!.GetGunType());

    public IReadOnlyDictionary<GunType, SceneObject> GetSortedCollectableGunLoadPrefabs() =>
        sortedCollectableGunLoadPrefabs ??=
            collectableGunLoadPrefabs.ToDictionary(template => template.Find<ICollectableWeapon>()!.GunLoad.gunType);

    public IReadOnlyDictionary<GunType, WeaponInfo> GetSortedGrenadePrefabs() =>
        sortedGrenadePrefabs ??= grenadePrefabs.ToDictionary(grenade => grenade.gunType);
}
