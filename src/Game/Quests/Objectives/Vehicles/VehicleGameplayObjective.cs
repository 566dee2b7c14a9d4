/*
 * Supplies derived objectives with a vehicle: the one in the scene unless it is gone or dead, else
 * a new one from the catalogue. They call SpawnVehicle, which also subscribes to the vehicle's
 * death, and override OnVehicleDestroyed to react to it. The subscribed health is remembered, so
 * that the handler can be taken off at the next spawn, on death or when the objective turns
 * inactive.
 */
namespace App.Quests;

/// <summary>An objective that brings a vehicle: one that stands in the scene, or a new one when that is gone.</summary>
public abstract class VehicleGameplayObjective : GameplayObjective
{
    public VehicleComponents? inSceneVehicle;

    /// <summary>Of the catalogue.</summary>
    [VehicleID] public string vehicleToSpawnID = "";

    /// <summary>Where it comes, and which way it looks; else the objective's own place.</summary>
    public Transform? spawnPosition;

    protected VehicleComponents? vehicle;

    Health? health;

    protected void SpawnVehicle()
    {
        // Otherwise the death of the former vehicle would still be reported after a new one has
        // taken its place.
        StopListening();
        // A vehicle in the scene without a health counts as alive and is taken.
        vehicle = inSceneVehicle.Exists() && inSceneVehicle.health.OrNull()?.Dead() != true ? inSceneVehicle : SpawnFromTemplate();
        if (!vehicle.Exists())
            return;
        vehicle.Object.Active = true;
        health = vehicle.health.OrNull() ?? vehicle.Find<Health>();
        if (health.Exists())
            health.OnDie += OnVehicleDestroyed;
    }

    protected virtual void OnVehicleDestroyed(SceneObject? killer, int damageType) => StopListening();

    protected override void OnStateChanged()
    {
        // The vehicle may outlive the objective, and its later wreck must not reach one that is
        // switched off.
        if (currentState == State.Inactive)
            StopListening();
    }

    protected override bool OnValidate() => base.OnValidate() && (inSceneVehicle.Exists() || vehicleToSpawnID != "");

    void StopListening()
    {
        if (health.Exists())
            health.OnDie -= OnVehicleDestroyed;
        health = null;
    }

    VehicleComponents? SpawnFromTemplate()
    {
        if ((ServiceLocator.Get<PrefabsManager>().OrNull()?.GetVehicle(vehicleToSpawnID)).OrNull() is not { } template)
            return null;
        var type = template.Find<VehicleComponents>()!.type;
        // A template with an AIController takes its own path, which knows only tanks and mechs.
        if (template.TryFind(out AIController? enemy))
            return SpawnEnemy(enemy, type);
        var place = spawnPosition.OrNull() ?? Transform;
        // A tank without a spawn position comes near the player; a car without one comes near the
        // objective itself.
        var position = type is VehicleType.Tank or VehicleType.Mech && !spawnPosition.Exists() && Player.Transform.Exists()
            ? FreeSpot.Around(Player.Transform) : FreeSpot.Near(place);
        var spawned = type switch
        {
            VehicleType.Tank => ServiceLocator.Get<TankSpawner>().OrNull()?.SpawnVehicle(position, template),
            VehicleType.Mech => ServiceLocator.Get<MechSpawner>().OrNull()?.SpawnVehicle(position, template),
            _ => ServiceLocator.Get<VehicleSpawner>().OrNull()?.SpawnVehicle(position, template),
        };
        // The rotation is that of the place, even where the position was found around the player.
        spawned.OrNull()?.Transform.SetPose(position, place.Rotation);
        return spawned.OrNull()?.Find<VehicleComponents>();
    }

    /// <summary>Without a place of its own it comes to where the hero is.</summary>
    VehicleComponents? SpawnEnemy(AIController template, VehicleType type)
    {
        if (type is not (VehicleType.Tank or VehicleType.Mech))
        {
            Log.Error($"Not supported Vehicle AI type {type}");
            return null;
        }
        AIVehicleSpawner? spawner = type == VehicleType.Tank ? ServiceLocator.Get<AITankSpawner>() : ServiceLocator.Get<AIMechSpawner>();
        return (spawner.OrNull()?.Spawn(template, spawnPosition.OrNull()?.Position ?? Vector3.Zero)).OrNull()?.Find<VehicleComponents>();
    }
}
