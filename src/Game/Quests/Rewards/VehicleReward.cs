namespace App.Quests;

/// <summary>A sports car, with much luck something of the army. It is chosen first and comes later, near the hero.</summary>
public sealed class VehicleReward
{
    /// <summary>0 to 1.</summary>
    public float armyRewardChance = 0.01f;

    /// <summary>Ids in the catalogue.</summary>
    public string[] armyVehicles = [];
    public string fallbackVehicleName = "Rare Car";

    SceneObject? waiting;

    /// <summary>Answers its name; null when there is none to be had.</summary>
    public string? Choose()
    {
        waiting = armyVehicles.Length > 0 && Chance.Value <= armyRewardChance
            ? ServiceLocator.Get<PrefabsManager>().OrNull()?.GetVehicle(Chance.Of(armyVehicles))
            : ServiceLocator.Get<VehicleSpawner>().OrNull()?.GetRandomSportCarPrefab();
        if (!waiting.Exists())
            return null;
        var vehicle = waiting.Find<VehicleComponents>()!;
        var name = vehicle.displayName != "" ? vehicle.displayName : vehicle.GetSettings()?.name;
        return string.IsNullOrEmpty(name) ? fallbackVehicleName : name;
    }

    public void Forget() => waiting = null;

    public void Deliver()
    {
        if (waiting.OrNull() is not { } template)
            return;
        Forget();
        var vehicle = template.Find<VehicleComponents>()!.type switch
        {
            VehicleType.Car => ServiceLocator.Get<VehicleSpawner>().OrNull()?.SpawnVehicle(FindRoom(), template),
            VehicleType.Helicopter => ServiceLocator.Get<HelicopterSpawner>().OrNull()?.SpawnVehicle(
                FindRoom(radius: 12, farthest: 40, step: 3), template),
            VehicleType.Tank => ServiceLocator.Get<TankSpawner>().OrNull()?.SpawnVehicle(FindRoom(), template),
            VehicleType.Mech => ServiceLocator.Get<MechSpawner>().OrNull()?.SpawnVehicle(FindRoom(), template),
            _ => null,
        };
        vehicle.OrNull()?.Find<VehiclePaint>().OrNull()?.PaintAsOwned();
    }

    /// <summary>Straight ahead of the hero, if there is room. All in metres.</summary>
    static Vector3 FindRoom(float radius = 6, float farthest = 30, float step = 1) => FreeSpot.Search(
        ServiceLocator.GetGameObject(Tags.Player, showError: true)!.Transform, radius, radius + 0.5f, farthest, angle: 30, step);
}
