namespace App.Spawn;

/// <summary>Takes a special vehicle away when the player has left it behind, and tells the place that made it.</summary>
public class RandomVehicleDestroyer : BaseBehaviour
{
    public float destroyDistance = 300;

    Transform? player;
    bool isInitialized;

    public RandomVehicleSpawnPoint? SpawnPoint { get; set; }

    /// <summary>Only the first call counts. A vehicle that is never told stays for good.</summary>
    public void Initialize(Transform player, RandomVehicleSpawnPoint? spawnPoint)
    {
        if (isInitialized)
            return;
        (this.player, SpawnPoint, isInitialized) = (player, spawnPoint, true);
    }

    protected override void OnFrame()
    {
        if (!isInitialized || !player.Exists() || Vector3.Distance(player.Position, Position) < destroyDistance)
            return;
        isInitialized = false;
        SpawnPoint.OrNull()?.SetLostDistant(Position);
        Object.Destroy();
    }
}
