namespace App.Minigames.HairDressing;

public sealed class CustomerSpawnSettings
{
    /// <summary>Seconds since the customer before, not since the level began: the first one comes at once.</summary>
    public float spawnAfterStartLevel;

    public float SpawnDelay => spawnAfterStartLevel;
}
