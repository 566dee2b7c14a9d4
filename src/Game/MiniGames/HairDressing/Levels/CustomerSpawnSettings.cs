namespace App.Minigames.HairDressing;

/// <summary>When one customer of a level comes.</summary>
public sealed class CustomerSpawnSettings
{
    /// <summary>Seconds since the customer before, not since the level began: the first one comes at once.</summary>
    public float spawnAfterStartLevel;

    public float SpawnDelay => spawnAfterStartLevel;
}
