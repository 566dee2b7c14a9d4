namespace App.Spawn;

/// <summary>Keeps traffic on the streets around the player.</summary>
public sealed class VehicleSpawner : Component
{
    /// <summary>A vehicle without a driver, active and at the template's own rotation.</summary>
    public SceneObject? SpawnVehicle(Vector3 position, SceneObject? template)
    {
        if (!template.Exists())
            return null;
        var vehicle = template.Instantiate(position, template.Transform.Rotation);
        vehicle.Active = true;
        return vehicle;
    }

    /// <summary>A car of the traffic with a driver, on the nearest lane; null without a lane.</summary>
    public SceneObject? SpawnAIVehicle(SceneObject template, Vector3 position, Quaternion rotation) => null; // open

    /// <summary>A burning car on a street at least so far away.</summary>
    public SceneObject? SpawnCarInFire(Vector3 origin, float minimalDistance) => null; // open

    public SceneObject? GetRandomSportCarPrefab() =>
        ServiceLocator.Get<PrefabsManager>(showError: true).OrNull()?.GetRandomVehicle(VehicleCategory.SportCar);
}
