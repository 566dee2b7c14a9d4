namespace App.Minigames.HairDressing;

/// <summary>The doors of the salon: customers come in at any, and leave by one.</summary>
public sealed class CustomerSpawnZone : Component
{
    public List<CustomerSpawnPoint> spawnPoints = [];
    public CustomerSpawnPoint leavePoint = null!;

    public CustomerSpawnPoint RandomSpawnPoint => Chance.Of(spawnPoints);

    public CustomerSpawnPoint LeavePoint => leavePoint;
}
