/*
 * Holds vehicle templates in one array per kind and looks one up by its tid among eight of those
 * arrays.
 */
namespace App.Spawn;

/// <summary>Vehicle templates by kind.</summary>
public sealed class VehiclePrefabsAsset : Asset
{
    public VehiclePrefabId[] prefabs = [];
    public VehiclePrefabId[] bikePrefabs = [];
    public VehiclePrefabId[] superSportPrefabs = [];
    public VehiclePrefabId[] policePrefabs = [];
    public VehiclePrefabId[] taxiPrefabs = [];
    public VehiclePrefabId[] ambulancePrefabs = [];
    public VehiclePrefabId[] firetruckPrefabs = [];
    public VehiclePrefabId[] garbageTruckPrefabs = [];
    public VehiclePrefabId[] skateboardPrefabs = [];
    public VehiclePrefabId[] airplanePrefabs = [];
    public VehiclePrefabId[] bicycles = [];
    public VehiclePrefabId[] gyroboards = [];

    /// <summary>Only among what drives on the road.</summary>
    public VehiclePrefabId? Find(string tid)
    {
        // Skateboards, airplanes, bicycles and gyroboards are left out, so a tid found only among
        // them gives null.
        VehiclePrefabId[][] searched =
            [prefabs, superSportPrefabs, policePrefabs, bikePrefabs, taxiPrefabs, ambulancePrefabs, firetruckPrefabs, garbageTruckPrefabs];
        // Should two templates share a tid, the earlier one in the order above wins.
        return searched.SelectMany(static kind => kind).FirstOrDefault(template => template.tid == tid);
    }
}
