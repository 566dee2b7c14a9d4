namespace App.Spawn;

public sealed class HumanSpawnScheme
{
    public int MaxSpawned;
    public int DespawnDistance;
}
