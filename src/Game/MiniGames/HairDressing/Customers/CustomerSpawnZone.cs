namespace App.Minigames.HairDressing;

public sealed class CustomerSpawnZone : Component
{
    public List<CustomerSpawnPoint> spawnPoints = [];
    public CustomerSpawnPoint leavePoint = null!;

    public CustomerSpawnPoint RandomSpawnPoint => Chance.Of(spawnPoints);

    public CustomerSpawnPoint LeavePoint => leavePoint;
}
