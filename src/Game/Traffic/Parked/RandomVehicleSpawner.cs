namespace App.Spawn;

/// <summary>Parks vehicles of one kind for the player to find, a few at a time.</summary>
public class RandomVehicleSpawner : Component
{
    public RandomVehicleSpawnPoint[] points = [];

    public event Action<RandomVehicleSpawnPoint>? OnSpawnPointActivated;
    public event Action<RandomVehicleSpawnPoint>? OnSpawnPointDeactivated;

    internal void Activate(RandomVehicleSpawnPoint point) => OnSpawnPointActivated?.Invoke(point); // open

    internal void Deactivate(RandomVehicleSpawnPoint point) => OnSpawnPointDeactivated?.Invoke(point); // open
}
