/*
 * Fixes the outer shape of a vehicle spawner: public calls to list or release vehicles pass
 * straight to protected methods that a subclass fills in, and a low memory warning reaches it by
 * message.
 */
namespace App.Spawn;

/// <summary>Something that makes vehicles and gives them up when memory is short.</summary>
public abstract class VehicleSpawnerBase : Component
{
    public virtual bool CanSpawn { get; set; } = true;

    public abstract VehicleComponents? SpawnVehicle(SceneObject template, Vector3 position, Quaternion rotation, SceneObject? parent);

    public void GetSpawnedVehicles(List<VehicleComponents> into) => OnGetSpawnedVehicles(into);

    public void ReleaseAllVehicles() => OnReleaseAllVehicles();

    protected abstract void OnLowMemoryWarning();

    protected abstract void OnGetSpawnedVehicles(List<VehicleComponents> into);

    protected abstract void OnReleaseAllVehicles();

    protected override void OnCreated()
    {
        ServiceLocator.Begin();
        // A subclass that overrides this method must call the base, or its OnLowMemoryWarning is
        // not subscribed here.
        ServiceLocator.SubscribeMessage(MessageID.Game.LowMemoryWarning, this, OnLowMemoryWarning);
    }
}
