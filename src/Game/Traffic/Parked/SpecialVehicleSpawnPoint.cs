namespace App.Spawn;

/// <summary>Its vehicles come from the traffic, and are kept longer than that.</summary>
public sealed class SpecialVehicleSpawnPoint : RandomVehicleSpawnPoint
{
    /// <summary>The vehicle stays: only the part goes that would take it away with the traffic.</summary>
    protected override void OnVehicleSpawned(SceneObject vehicle) => vehicle.Find<DestroyGameObject>().OrNull()?.DestroyNow();

    protected override RandomVehicleDestroyer GetDistantDestroyer(SceneObject vehicle) =>
        vehicle.Find<RandomVehicleDestroyer>().OrNull() ?? vehicle.Add<RandomVehicleDestroyer>();
}
