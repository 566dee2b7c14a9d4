namespace App.Spawn;

/// <summary>Distances in metres from the player.</summary>
public sealed class VehicleSpawnScheme
{
    public float minDistance;
    public float maxDistance;
    public float destroyDistance;
    public int maxBikeCount;
    public int maxVehicleCount1;
    public int maxVehicleCount2;
    public int maxVehicleCount3;
    public int minRouteCount1;
    public int minRouteCount2;
}
