namespace App.Spawn;

/// <summary>A helipad on which a helicopter may stand.</summary>
public sealed class HelicopterSpawnPoint : RandomVehicleSpawnPoint
{
    protected override void OnVehicleSpawned(SceneObject vehicle) => Log.Info($"Helicopter Spawned: {Object.Name}");
}
