namespace App.Spawn;

/// <summary>Where someone stands who comes through a zone.</summary>
public sealed class TeleportSpawnPoint
{
    public TeleportDirectionType teleportSpawnPointType;
    public SpawnPoint? spawnPoint;
}
