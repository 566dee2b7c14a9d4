namespace App.Spawn;

/// <summary>A parking place.</summary>
public sealed class CarSpawnPoint : SpawnPoint
{
    /// <summary>Always this vehicle; empty for any.</summary>
    [VehicleID] public string vehicleID = "";
    public bool motorbikesOnly;

    /// <summary>The room it takes, in the point's own frame.</summary>
    public Bounds bounds;

    public string VehicleID => vehicleID;
    public bool MotorbikesOnly => motorbikesOnly;
    public Bounds Bounds => bounds;

    /// <summary>What stands here now.</summary>
    public SceneObject? Vehicle { get; set; }

    public DurationTimer DespawnTimer { get; } = new();
}
