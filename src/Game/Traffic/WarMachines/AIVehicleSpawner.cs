namespace App.Traffic;

/// <summary>Brings enemy war machines to where the player is.</summary>
public abstract class AIVehicleSpawner : Component
{
    public event Action? Spawned;

    public event Action? Despawned;

    /// <summary>Null when there is no room for one.</summary>
    public abstract AIController? SpawnRandomAI();

    public abstract void DespawnAll();

    protected void TellSpawned() => Spawned?.Invoke();

    protected void TellDespawned() => Despawned?.Invoke();
}
