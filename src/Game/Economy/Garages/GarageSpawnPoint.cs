namespace App.Garages;

/// <summary>A parking place.</summary>
public class GarageSpawnPoint : SpawnPoint
{
    /// <summary>Kinds of vehicles that fit.</summary>
    public VehicleType[] types = [];

    /// <summary>
    /// Metres of the longest vehicle that fits. A shorter one stands back by half of what it leaves free, so that people get past it
    /// to its doors; with 0, each stands in the middle.
    /// </summary>
    public float length;

    public VehicleType[] Types => types;

    /// <summary>Will be put here.</summary>
    public VehicleSettingsItem? ReservedVehicle { get; set; }

    public bool IsReserved => ReservedVehicle is not null;

    public bool Contains(VehicleType type) => types.Contains(type);

    public void Clean() => ReservedVehicle = null;

    public Vector3 PlaceFor(SceneObject vehicle) => Transform.Position
        - Transform.Forward * MathF.Max(0, (length - (vehicle.Find<NavigationObstacle>().OrNull()?.size.Z ?? length)) / 4);
}
