namespace App.Spawn;

/// <summary>Fills the parking places near the player, also near the door through which he comes in. The places are its children.</summary>
[CreationOrder(WakeOrder.Arrivals + 1)]
public sealed class EmptyCarSpawner : Component
{
    public float spawnDistance = 200;

    /// <summary>Seconds away from the player until a parked car is given up.</summary>
    public float despawnTime = 60;
    public float scanInterval = 2;
    public ProbabilityData[] probability = [];

    /// <summary>Metres around a player who has just arrived, in which cars may appear before his eyes.</summary>
    const float OpeningDistance = 45;

    /// <summary>Metres; buses don't fit between the others.</summary>
    const float LongestParked = 6;

    static readonly VehicleCategory[] parked = [VehicleCategory.CommonCar, VehicleCategory.SportCar, VehicleCategory.TaxiCar];
    static readonly int layerMask = Layers.Mask(Layers.Impact, Layers.Player);

    readonly DurationTimer scanTimer = new();
    readonly Collider[] colliders = new Collider[10];
    readonly List<CarSpawnPoint> spawnPoints = new(16);
    readonly List<ProbabilityData> probabilityList = new(4);
    PlayerModel player = null!;
    VehicleSpawner? spawner;
    PrefabsManager? prefabs;
    VehiclePool? vehicles;
    int nextPoint;

    public enum CarType
    {
        Common = 0,
        Taxi = 1,
        Sport = 2,
    }

    protected override void OnCreated()
    {
        player = ServiceLocator.GetPlayerModel();
        spawner = ServiceLocator.Get<VehicleSpawner>(showError: true);
        prefabs = ServiceLocator.Get<PrefabsManager>(showError: true);
        vehicles = ServiceLocator.Get<VehiclePool>(showError: true);
        FindAllBelow(spawnPoints);
        probabilityList.AddRange(probability);
        scanTimer.Run(scanInterval);
        nextPoint = spawnPoints.Count;
    }

    protected override void OnFirstFrame()
    {
        Arrive();
        if (ServiceLocator.Get<Journey>().OrNull() is { } journey)
            journey.OnArrived += Arrive;
    }

    protected override void OnFrame()
    {
        if (!player.Transform.Exists())
            return;
        if (scanTimer.Done())
        {
            scanTimer.Run(scanInterval);
            nextPoint = 0;
        }
        // One new car a frame: a whole street of them would make a long one.
        for (var isFree = true; isFree && nextPoint < spawnPoints.Count; nextPoint++)
        {
            var point = spawnPoints[nextPoint];
            var distance = Vector3.Distance(player.Transform.Position, point.Position);
            if (point.Vehicle.Exists())
                TryRelease(point, point.Vehicle, distance);
            else if (distance <= spawnDistance && !PlayerView.Sees(point.Position, girth: PlayerView.Car))
                isFree = !TrySpawn(point);
        }
    }

    /// <summary>Whoever opens his eyes in a place finds the cars before him there already.</summary>
    void Arrive()
    {
        if (!player.Transform.Exists())
            return;
        foreach (var point in spawnPoints)
            if (!point.Vehicle.Exists() && Vector3.Distance(player.Transform.Position, point.Position) < OpeningDistance)
                TrySpawn(point);
    }

    bool TrySpawn(CarSpawnPoint point)
    {
        // Twice the place's own size, turned as the whole car park is.
        if (PhysicsQuery.OverlapBox(point.Position + point.Bounds.Center, point.Bounds.Size, Transform.Rotation, colliders, layerMask,
                Triggers.Ignore) > 0
            || (spawner.OrNull()?.SpawnVehicle(point.Position, Choose(point))).OrNull() is not { } vehicle)
            return false;
        vehicle.Transform.Rotation = point.Transform.Rotation;
        point.Vehicle = vehicle;
        return true;
    }

    SceneObject? Choose(CarSpawnPoint point)
    {
        if (!prefabs.Exists())
            return null;
        if (point.VehicleID != "")
            return prefabs.GetVehicle(point.VehicleID);
        var vehicle = point.MotorbikesOnly ? vehicles.OrNull()?.Draw(VehicleCategory.Motorbike)
            : vehicles.OrNull()?.DrawSpare(DrawCategory(), parked);
        return vehicle.Exists() && vehicle.Find<BoxCollider>().OrNull()?.size.Z > LongestParked ? null : vehicle;
    }

    /// <summary>Of equal thresholds any may come first.</summary>
    VehicleCategory DrawCategory()
    {
        var luck = Chance.Value;
        ProbabilityData? drawn = null;
        var equals = 0;
        foreach (var data in probabilityList)
        {
            if (luck > data.Probability || drawn is not null && data.Probability > drawn.Probability)
                continue;
            equals = drawn is not null && data.Probability == drawn.Probability ? equals + 1 : 1;
            if (Chance.OneIn(equals))
                drawn = data;
        }
        return drawn?.Type switch
        {
            CarType.Taxi => VehicleCategory.TaxiCar,
            CarType.Sport => VehicleCategory.SportCar,
            _ => VehicleCategory.CommonCar,
        };
    }

    void TryRelease(CarSpawnPoint point, SceneObject vehicle, float distance)
    {
        if (distance < spawnDistance)
        {
            point.DespawnTimer.Run(despawnTime);
        }
        else if (point.DespawnTimer.Done())
        {
            point.DespawnTimer.Stop();
            vehicle.BelongsToTraffic = true;
            point.Vehicle = null;
        }
    }

    /// <summary>The first whose threshold, 0 to 1, isn't below the number drawn decides.</summary>
    public sealed record ProbabilityData(CarType Type, float Probability);
}
