namespace App.Spawn;

/// <summary>Fills the car parks near the player. The places are its children.</summary>
public sealed class EmptyCarSpawner : Component
{
    public float spawnDistance = 200;

    /// <summary>Seconds away from the player until a parked car is given up.</summary>
    public float despawnTime = 60;
    public float scanInterval = 2;
    public ProbabilityData[] probability = [];

    public enum CarType
    {
        Common = 0,
        Taxi = 1,
        Sport = 2,
    }

    /// <summary>The first whose threshold, 0 to 1, isn't below the number drawn decides.</summary>
    public sealed record ProbabilityData(CarType Type, float Probability);
}
