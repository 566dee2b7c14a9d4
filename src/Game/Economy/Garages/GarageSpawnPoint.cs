namespace App.Garages;

/// <summary>A parking place.</summary>
public class GarageSpawnPoint : SpawnPoint
{
    /// <summary>Kinds of vehicles that fit.</summary>
    public VehicleType[] types = [];

    /// <summary>
    /// Metres of the longest vehicle that fits. Shorter ones stand back, so that people get past them to their doors; with 0, each
    /// stands in the middle.
    /// </summary>
    public float length;

    /// <summary>Metres before the middle at which vehicles begin, if there is room behind them.</summary>
    const float Front = 1.45f;

    public VehicleType[] Types => types;

    /// <summary>Will be put here.</summary>
    public VehicleSettingsItem? ReservedVehicle { get; set; }

    public bool IsReserved => ReservedVehicle is not null;

    public bool Contains(VehicleType type) => types.Contains(type);

    public void Clean() => ReservedVehicle = null;

    public Vector3 PlaceFor(SceneObject vehicle)
    {
        var own = vehicle.Find<NavigationObstacle>().OrNull()?.size.Z ?? length;
        return Transform.Position - Transform.Forward * Math.Clamp(own / 2 - Front, 0, MathF.Max(0, (length - own) / 2));
    }
}
