namespace App.Weapons;

/// <summary>Makes ammunition for the weapons of those who lose it. Callers put it where it belongs.</summary>
public sealed class CollectableGunLoadFactory : Component
{
    IReadOnlyDictionary<GunType, SceneObject> pickupTemplates = new Dictionary<GunType, SceneObject>();
    IReadOnlyDictionary<GunType, SceneObject> weaponLauncherTemplates = new Dictionary<GunType, SceneObject>();

    /// <summary>Null, and an error in the log, where the catalogue lacks the gun or its ammunition.</summary>
    public SceneObject? Create(GunType gunType)
    {
        if (!pickupTemplates.TryGetValue(gunType, out var template)
            || !weaponLauncherTemplates.TryGetValue(gunType, out var gun))
        {
            Log.Error($"Prefabs for gun type '{gunType}' not found");
            return null;
        }
        var pickup = template.Instantiate();
        var (ammunition, launcher) = (pickup.GetComponentSafe<CollectableGunLoad>(), gun.GetComponentSafe<WeaponLauncher>());
        if (ammunition.Exists() && launcher.Exists())
            ammunition.gunLoad = new(gunType, launcher.AmmoMax, launcher.AmmoCommonReserve);
        return pickup;
    }

    protected override void OnCreated()
    {
        if (ServiceLocator.Get<PrefabsContainer>(showError: true).OrNull()?.gunPrefabs is not { } catalogue)
            return;
        pickupTemplates = catalogue.GetSortedCollectableGunLoadPrefabs();
        weaponLauncherTemplates = catalogue.GetSortedWeaponLauncherPrefabs();
    }
}
