namespace App.Spawn;

/// <summary>Counts for nothing yet: how many people walk about stands in the spawner's own table.</summary>
public sealed class HumanSpawnScheme
{
    public int MaxSpawned;
    public int DespawnDistance;
}
