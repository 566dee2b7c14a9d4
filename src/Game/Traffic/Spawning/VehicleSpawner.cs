namespace App.Spawn;

/// <summary>Keeps traffic on the streets around the player, with drivers from the pools.</summary>
public sealed class VehicleSpawner : Component
{
    /// <summary>Seconds between two tries, the longer one where there are few lanes.</summary>
    const float MinCheckInterval = 0.7f, MaxCheckInterval = 2, VehicleCountInterval = 2.6f;

    /// <summary>Seconds without traffic at the beginning, and without fire engines.</summary>
    const float FirstCheckDelay = 5, FiretruckDelay = 10;

    /// <summary>Where the player has just arrived the streets fill faster: seconds between two tries, and how many there are.</summary>
    const float ArrivalInterval = 0.1f;
    const int TriesAtArrival = 30;

    /// <summary>One place in so many is kept free for those who come to help.</summary>
    const int EmergencyShare = 8;

    readonly DurationTimer checkTimer = new(), vehicleCountTimer = new(), delayFiretruckTimer = new();
    readonly List<Resetor> resetors = new(256);
    readonly List<SceneObject> found = new(256);
    readonly EmergencyCalls calls = new();
    readonly SceneObject inactiveParent = new("~VehicleSpawnerHelper") { Active = false };
    TrafficManager? trafficManager;
    RoadsContainer? roadsContainer;
    EnemyPooler? enemyPooler;
    PrefabsManager? prefabs;
    VehiclePool? vehicles;
    QualitySchemeManager quality = null!;
    SceneObject? prefab;
    TrafficRoll roll;
    int vehicleCount, bikeCount, hurriedTries;

    /// <summary>The next one comes to help, and has to be there.</summary>
    bool isCalled;

    VehicleSpawnScheme Scheme => quality.GetScheme().vehicleSpawn;

    protected override void OnCreated()
    {
        prefabs = ServiceLocator.Get<PrefabsManager>(showError: true);
        trafficManager = ServiceLocator.Get<TrafficManager>(showError: true);
        roadsContainer = ServiceLocator.Get<RoadsContainer>(showError: true);
        enemyPooler = ServiceLocator.Get<EnemyPooler>(showError: true);
        vehicles = ServiceLocator.Get<VehiclePool>(showError: true);
        quality = ServiceLocator.Get<QualitySchemeManager>(showError: true)!;
        if (trafficManager.Exists())
            trafficManager.OnPositionFound += OnSpawnPositionFound;
        World.Place(inactiveParent);
    }

    protected override void OnFirstFrame()
    {
        checkTimer.Run(FirstCheckDelay);
        delayFiretruckTimer.Run(FiretruckDelay);
        vehicleCountTimer.Run(VehicleCountInterval);
        if (ServiceLocator.Get<Journey>().OrNull() is { } journey)
            journey.OnArrived += () => hurriedTries = TriesAtArrival;
    }

    protected override void OnFrame()
    {
        if (checkTimer.Done())
        {
            checkTimer.Run(hurriedTries > 0 ? ArrivalInterval : MinCheckInterval);
            if (hurriedTries > 0)
            {
                hurriedTries--;
                Count();
            }
            TrySpawn();
        }
        if (vehicleCountTimer.Done())
        {
            vehicleCountTimer.Run(VehicleCountInterval);
            Count();
            Thin();
        }
    }

    protected override void OnDestroyed()
    {
        if (trafficManager.Exists())
            trafficManager.OnPositionFound -= OnSpawnPositionFound;
        inactiveParent.Destroy();
    }

    /// <summary>A vehicle without a driver that waits for the player, active and at the template's own rotation.</summary>
    public SceneObject? SpawnVehicle(Vector3 position, SceneObject? template)
    {
        if (!template.Exists())
            return null;
        var vehicle = vehicles!.Take(template, position, template.Transform.Rotation);
        vehicle.Active = true;
        vehicle.BelongsToTraffic = false;
        return vehicle;
    }

    /// <summary>A car of the traffic with a civilian at the wheel, on the nearest lane; null without a lane.</summary>
    public SceneObject? SpawnAIVehicle(SceneObject template, Vector3 position, Quaternion rotation) =>
        NearestLane.Find(position, Scheme.maxDistance) is var (segment, route)
            ? Create(template, new(segment, route, position, rotation), VehicleSpawnType.Default) : null;

    /// <summary>A burning car on a street at least so far away.</summary>
    public SceneObject? SpawnCarInFire(Vector3 origin, float minimalDistance)
    {
        if (!roadsContainer.Exists() || !roadsContainer.GetCarInFirePosition(origin, minimalDistance, out var pose)
            || (prefabs.OrNull()?.GetRandomVehicle(VehicleCategory.CommonCar)).OrNull() is not { } template)
            return null;
        // It is set up before it comes alive.
        var vehicle = template.Instantiate(pose.Position, pose.Rotation, inactiveParent);
        vehicle.FindBelow<RoadSeeker>(includeInactive: true).OrNull()?.Connect(pose.Segment!, pose.Route!);
        vehicle.BelongsToTraffic = false;
        vehicle.SetParent(null);
        if (vehicle.TryFind(out Health? health))
            // Half broken: its engine burns.
            health.ApplyDamage(health.MaxHealth / 2, 0, null);
        vehicleCount++;
        return vehicle;
    }

    public SceneObject? GetRandomSportCarPrefab() => prefabs.OrNull()?.GetRandomVehicle(VehicleCategory.SportCar);

    void OnSpawnPositionFound(LanePose pose)
    {
        // The search took a while, and others may have got in and driven off.
        Count();
        if (!prefab.Exists() || vehicleCount >= Scheme.maxVehicleCount1)
            return;
        if (!vehicles!.HasWaiting(prefab) || prefabs.OrNull()?.IsVehicleLoaded(prefab) != true)
            prefab = vehicles.Draw(roll.Category, isCalled);
        if (prefab.Exists())
            Create(prefab, pose, roll.Type);
    }

    void TrySpawn()
    {
        var most = Scheme.maxVehicleCount1;
        if (vehicleCount >= most || !trafficManager.Exists() || trafficManager.LookingForSpawnPosition())
            return;
        isCalled = false;
        if (calls.Next() is { } help)
            (roll, isCalled) = (help, true);
        else if (vehicleCount < most - most / EmergencyShare)
            roll = TrafficRoll.Draw(hasFiretrucks: !delayFiretruckTimer.InProgress(), hasBikes: bikeCount < Scheme.maxBikeCount,
                hasPolice: EmergencyCalls.HasPatrols);
        else
            return;
        prefab = vehicles.OrNull()?.Draw(roll.Category, isCalled);
        if (!prefab.Exists() || !enemyPooler.Exists() || !enemyPooler.HasEnemy(roll.Driver, includeReserved: true))
            return;
        // The more are out, the more lanes there have to be for another one.
        var minRouteCount = vehicleCount < Scheme.maxVehicleCount3 ? 0
            : vehicleCount < Scheme.maxVehicleCount2 ? Scheme.minRouteCount2 : Scheme.minRouteCount1;
        if (trafficManager.FindSpawnPosition(minRouteCount, firstCall: true, isCalled && EmergencyCalls.IsPursuit))
            enemyPooler.ReserveItem(roll.Driver);
        else
            checkTimer.Run(MaxCheckInterval);
    }

    /// <summary>Cars at the kerb leave room for those that drive.</summary>
    void Count()
    {
        World.FindAllByTag(Tags.Vehicle, found);
        vehicleCount = bikeCount = 0;
        calls.Clear();
        foreach (var vehicle in found)
        {
            if (vehicle.Find<VehicleComponents>().OrNull() is not { } hub)
                continue;
            calls.Count(hub);
            if (hub.Driver.Exists())
            {
                vehicleCount++;
                if (vehicle.Find<MotorbikeControl>().Exists())
                    bikeCount++;
            }
        }
    }

    /// <summary>After a change to a lower quality those whom the player doesn't see drive no farther.</summary>
    void Thin()
    {
        for (var i = 0; i < found.Count && vehicleCount > Scheme.maxVehicleCount1; i++)
            if (found[i].Find<VehicleComponents>().OrNull()?.Driver.Exists() == true
                && found[i].FindBelow<TowAway>().OrNull()?.TryRemove() == true)
                vehicleCount--;
    }

    SceneObject? Create(SceneObject template, LanePose pose, VehicleSpawnType type)
    {
        enemyPooler!.ClearReservation();
        if (TakeDriver(TrafficRoll.DriverOf(type)).OrNull() is not { } driver)
            return null;
        var vehicle = vehicles!.Take(template, pose.Position, pose.Rotation);
        vehicle.Active = true;
        vehicle.FindBelow<RoadSeeker>(includeInactive: true).OrNull()?.Connect(pose.Segment!, pose.Route!);
        var hub = vehicle.GetComponentSafe<VehicleComponents>()!;
        Seat(driver, hub, type);
        vehicle.Find<VehicleModesHandler>().OrNull()?.SetMode(VehicleMode.AI);
        vehicle.FindBelow<AIVehicleModesHandler>(includeInactive: true).OrNull()?.SetMode(AIVehicleMode.Common);
        // Makes room for the next one when it has driven away.
        vehicle.BelongsToTraffic = true;
        vehicleCount++;
        calls.Count(hub);
        return vehicle;
    }

    /// <summary>From the pool, or a civilian off the pavement whom nobody misses there.</summary>
    Resetor? TakeDriver(EnemyType type)
    {
        if (enemyPooler!.Pop(type).OrNull() is { } driver)
            return driver;
        resetors.Clear();
        enemyPooler.GetPooler(EnemyType.Civil)!.GetSpawned(resetors, includeHumansInOtherObjects: false);
        resetors.RemoveAll(static walker => !PassersBy.CouldLeave(walker.Object) || !PlayerView.Overlooks(walker.Transform.Position));
        var walker = resetors.GetRandomElement();
        walker.OrNull()?.ResetStates();
        return walker;
    }

    void Seat(Resetor driver, VehicleComponents hub, VehicleSpawnType type)
    {
        if (driver.FindBelow<FreeWalkAIModule>(includeInactive: true).OrNull() is { } freeWalk)
            freeWalk.Enabled = false;
        if (driver.TryFind(out NavigationAgent? agent))
            agent.Enabled = false;
        if (type is VehicleSpawnType.Police or VehicleSpawnType.Ambulance
            && driver.FindBelow<CrewAIModule>(includeInactive: true).OrNull() is { } crew)
            crew.MyVehicle = hub;
        if (hub.type == VehicleType.Bike)
        {
            bikeCount++;
            SetOnDuty(hub, type == VehicleSpawnType.Police);
        }
        VehicleDrivers.Of(driver, hub.type == VehicleType.Bike ? VehicleType.Bike : VehicleType.Car).OrNull()
            ?.RunDirectlySitting(hub);
    }

    /// <summary>Motorbikes all come from one template, that of the police.</summary>
    static void SetOnDuty(VehicleComponents hub, bool isOnDuty)
    {
        hub.policeCarAI.OrNull()?.Enabled = isOnDuty;
        hub.Find<VehiclePaint>().OrNull()?.SetOnDuty(isOnDuty);
        if (hub.FindBelow<AIScanner>().OrNull() is { } scanner)
            scanner.Enabled = isOnDuty;
    }
}
