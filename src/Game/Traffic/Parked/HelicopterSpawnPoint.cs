namespace App.Spawn;

public sealed class HelicopterSpawnPoint : RandomVehicleSpawnPoint
{
    protected override void OnVehicleSpawned(SceneObject vehicle) => Log.Info($"Helicopter Spawned: {Object.Name}");
}
