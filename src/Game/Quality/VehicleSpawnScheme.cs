namespace App.Spawn;

/// <summary>How much traffic a computer can bear around the player.</summary>
public sealed class VehicleSpawnScheme
{
    /// <summary>Metres from the player between which vehicles come, and beyond which they go.</summary>
    public float minDistance;
    public float maxDistance;
    public float destroyDistance;
    public int maxBikeCount;

    /// <summary>There are never more than this.</summary>
    public int maxVehicleCount1;

    /// <summary>
    /// With so many, more come only where <see cref="minRouteCount1"/> pieces of road are near: few roads would be jammed.
    /// </summary>
    public int maxVehicleCount2;

    /// <summary>The same, with <see cref="minRouteCount2"/>.</summary>
    public int maxVehicleCount3;
    public int minRouteCount1;
    public int minRouteCount2;
}
