namespace App.Spawn;

/// <summary>Which vehicle of the catalogue this is.</summary>
public sealed class VehiclePrefabId : Component
{
    [VehicleID] public string tid = "";
}
