namespace App.Save;

/// <summary>Where a trip between scenes starts or ends.</summary>
public sealed class SpawnPointData
{
    public Vector3 position;
    public TeleportSpawnPointType miniGameSpawnPointType;
    public SceneType sceneType;
    public byte id;

    public SpawnPointData() { }

    public SpawnPointData(SpawnPointData other)
        : this(other.position, other.miniGameSpawnPointType, other.sceneType, other.id) { }

    public SpawnPointData(Vector3 position, TeleportSpawnPointType spawnPointType, SceneType sceneType, byte id)
    {
        this.position = position;
        miniGameSpawnPointType = spawnPointType;
        this.sceneType = sceneType;
        this.id = id;
    }

    public Vector3 Position => position;
    public TeleportSpawnPointType TeleportSpawnPointType => miniGameSpawnPointType;
    public SceneType SceneType => sceneType;
    public byte ID => id;

    /// <summary>A position that is set already stays.</summary>
    public void SetPosition(Vector3 position)
    {
        if (this.position == Vector3.Zero)
            this.position = position;
    }
}
