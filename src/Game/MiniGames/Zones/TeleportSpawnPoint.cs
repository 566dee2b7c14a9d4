namespace App.Spawn;

/// <summary>Where someone stands who comes through a zone.</summary>
public sealed class TeleportSpawnPoint
{
    /// <summary>Counts for nothing yet.</summary>
    public TeleportDirectionType teleportSpawnPointType;

    public SpawnPoint? spawnPoint;
}
