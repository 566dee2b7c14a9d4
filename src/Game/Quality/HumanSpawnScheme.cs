namespace App.Spawn;

/// <summary>Nobody reads it: how many people walk about stands in the spawner's own table.</summary>
public sealed class HumanSpawnScheme
{
    public int MaxSpawned;
    public int DespawnDistance;
}
