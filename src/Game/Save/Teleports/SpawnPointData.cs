namespace App.Save;

/// <summary>Where a trip between scenes starts or ends.</summary>
public sealed class SpawnPointData
{
    public Vector3 position;
    public TeleportSpawnPointType miniGameSpawnPointType;
    public SceneType sceneType;
    public byte id;

    /// <summary>A position that is set already stays.</summary>
    public void SetPosition(Vector3 position)
    {
        if (this.position == Vector3.Zero)
            this.position = position;
    }

    public SpawnPointData Copy() => (SpawnPointData)MemberwiseClone();
}
