namespace App.Spawn;

/// <summary>Lends the templates of vehicles and furniture and keeps them loaded.</summary>
public sealed class PrefabsManager : Component
{
    public bool loadAllVehicles;

    public SceneObject? GetVehicle(string id) => null; // open

    public SceneObject? GetVehicle(VehicleSettingsItem? item) => null; // open

    public SceneObject? GetVehicle(VehicleCategory category, string id) => null; // open

    public SceneObject? GetFurniture(string id) => null; // open

    /// <summary>Any of the category, one that is loaded first.</summary>
    public SceneObject? GetRandomVehicle(VehicleCategory category) => null; // open
}
