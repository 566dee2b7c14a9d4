namespace App.Minigames.HairDressing;

public sealed class CustomerSpawnSettings
{
    /// <summary>Seconds since the customer before.</summary>
    public float spawnAfterStartLevel;

    public float SpawnDelay => spawnAfterStartLevel;
}
