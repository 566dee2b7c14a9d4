namespace App.Garages;

/// <summary>A parking place.</summary>
public class GarageSpawnPoint : SpawnPoint
{
    /// <summary>Kinds of vehicles that fit.</summary>
    public VehicleType[] types = [];

    public VehicleType[] Types => types;

    /// <summary>Will be put here.</summary>
    public VehicleSettingsItem? ReservedVehicle { get; set; }

    public bool IsReserved => ReservedVehicle is not null;

    public bool Contains(VehicleType type) => types.Contains(type);

    public void Clean() => ReservedVehicle = null;
}
