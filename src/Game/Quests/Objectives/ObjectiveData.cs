namespace App.Quests;

/// <summary>What the objectives of one quest share: a vehicle, a person, and enemies.</summary>
public sealed class ObjectiveData
{
    /// <summary>Metres over the feet, and over the wheels.</summary>
    const float MarkHeight = 2.25f, ArrowHeight = 2;

    static readonly Kept<List<EnemyData>> enemyDataCache = new(() => new(8));

    readonly List<EnemyData> enemies = new(4);
    readonly Stranding stranding = new();
    VehicleComponents? vehicle;
    Health? vehicleHealth, npc;
    bool hasVehicle, hasNPC, isParked;

    public bool IsVehicleKilled { get; private set; }

    public bool IsNPCKilled { get; private set; }

    /// <summary>It is a wreck, or something has taken it out of the world.</summary>
    public bool IsVehicleLost => IsVehicleKilled || hasVehicle && vehicle.OrNull()?.Object.ActiveInHierarchy != true;

    /// <summary>For those who need this very one: it is lost, or has come to rest on its doors or under water.</summary>
    public bool IsVehicleUseless => IsVehicleLost || stranding.IsForGood;

    /// <summary>Dead, or gone back to those of whom the city takes its people.</summary>
    public bool IsNPCLost => IsNPCKilled || hasNPC && npc.OrNull()?.Object.ActiveInHierarchy != true;

    /// <summary>Over the vehicle, while the hero doesn't drive it.</summary>
    public GameplayEffect? VehicleArrow { get; private set; }

    /// <summary>Over the person, until he sits in the vehicle.</summary>
    public GameplayEffect? NPCMark { get; private set; }

    public IReadOnlyList<EnemyData> Enemies => enemies;

    public VehicleComponents? Vehicle
    {
        get => vehicle;
        set => SetVehicle(value);
    }

    public Health? NPC
    {
        get => npc;
        set => SetNPC(value);
    }

    /// <summary>One who is an enemy already stays as he is.</summary>
    public void AddEnemy(Health enemy, GameplayEffect? mark)
    {
        if (enemies.Exists(known => known.Health == enemy))
            return;
        var spare = enemyDataCache.Value;
        var data = spare.Count > 0 ? spare.GetAndRemoveAt(spare.Count - 1)! : new EnemyData();
        (data.Health, data.Transform, data.Mark) = (enemy, enemy.Transform, mark);
        data.AITransitions = enemy.FindBelow<AITransitions>(includeInactive: true);
        Hang(mark, enemy.Transform);
        enemy.OnDie += OnEnemyDied;
        enemies.Add(data);
    }

    /// <param name="destroy">Takes it out of the world; else it goes back to the city.</param>
    public void CleanVehicle(bool destroy)
    {
        if (vehicleHealth.Exists())
            vehicleHealth.OnDie -= OnVehicleDied;
        Release(VehicleArrow);
        if (vehicle.Exists())
        {
            vehicle.Object.BelongsToTraffic = true;
            vehicle.IsAskedFor = false;
            if (destroy)
            {
                vehicle.KickOffEverybody();
                vehicle.Object.Destroy();
            }
        }
        (vehicle, vehicleHealth, VehicleArrow, IsVehicleKilled, hasVehicle, isParked) = (null, null, null, false, false, false);
    }

    /// <summary>It stays where it is until the quest needs it no longer, and nothing points to it.</summary>
    public void ParkVehicle()
    {
        vehicle.OrNull()?.Object.BelongsToTraffic = false;
        isParked = true;
    }

    /// <summary>A car waits where its driver has come to himself: the clock may run, and he wouldn't know where he left it.</summary>
    public void BringVehicle(Transform driver)
    {
        const float InSight = 25;
        if (isParked || IsVehicleLost || vehicle.OrNull() is not { type: VehicleType.Car or VehicleType.Bike } car || car.Driver.Exists()
            || !Stranding.IsStranded(car) && Vector3.Distance(car.Transform.Position, driver.Position) < InSight)
            return;
        car.Transform.SetPose(FreeSpot.Before(driver), Maths.LookRotation(driver.Right));
        car.Find<Body>().OrNull()?.Velocity = Vector3.Zero;
    }

    public void CleanNPC()
    {
        if (npc.Exists())
            npc.OnDie -= OnNPCDied;
        Release(NPCMark);
        (npc, NPCMark, IsNPCKilled, hasNPC) = (null, null, false, false);
    }

    /// <summary>Those who are left go home: on foot, where the hero would see them vanish.</summary>
    public void CleanEnemies()
    {
        var spawner = ServiceLocator.Get<HumanSpawner>();
        for (var i = enemies.Count - 1; i >= 0; i--)
        {
            var (person, mind) = (enemies[i].Transform, enemies[i].AITransitions);
            Forget(i);
            if (!person.Exists())
                continue;
            if (mind.Exists() && !PlayerView.Overlooks(person.Object.Whereabouts))
                mind.AggressionTracker.ClearAggresion();
            else
                spawner.OrNull()?.Despawn(person.Object, despawnRelatedVehicle: false);
        }
    }

    /// <summary>The quest was given up.</summary>
    public void DestroyRelatedObjects()
    {
        CleanVehicle(destroy: true);
        CleanNPC();
        CleanEnemies();
    }

    public void OnQuestFinished()
    {
        CleanVehicle(destroy: false);
        CleanNPC();
        CleanEnemies();
    }

    /// <summary>Each frame of an active objective.</summary>
    public void WatchVehicle() => stranding.Watch(vehicle);

    /// <summary>Each frame of an active objective.</summary>
    public void UpdateVehicleArrowEffect(GameplayObjective objective)
    {
        var isShown = vehicle.Exists() && !IsVehicleKilled && !isParked && vehicle.Driver != objective.Player.Transform;
        VehicleArrow = Show(isShown, VehicleArrow, objective.EffectManager.OrNull()?.arrowEffectPrefab, objective,
            vehicle.OrNull()?.Transform, ArrowHeight);
    }

    /// <summary>Each frame of an active objective.</summary>
    public void UpdateNPCMarkEffect(GameplayObjective objective)
    {
        var isShown = npc.Exists() && !IsNPCKilled && !(vehicle.Exists() && vehicle.Passenger == npc.Transform);
        NPCMark = Show(isShown, NPCMark, objective.EffectManager.OrNull()?.npcMarkEffectPrefab, objective, npc.OrNull()?.Transform,
            MarkHeight);
    }

    void SetVehicle(VehicleComponents? value)
    {
        CleanVehicle(destroy: false);
        (vehicle, hasVehicle) = (value, value.Exists());
        if (!value.Exists())
            return;
        vehicleHealth = value.health.OrNull() ?? value.Find<Health>();
        if (vehicleHealth.Exists())
            vehicleHealth.OnDie += OnVehicleDied;
        value.Object.BelongsToTraffic = false;
    }

    void SetNPC(Health? value)
    {
        CleanNPC();
        npc = value;
        hasNPC = value.Exists();
        if (value.Exists())
            value.OnDie += OnNPCDied;
    }

    void OnVehicleDied(SceneObject? killer, int damageType)
    {
        vehicleHealth!.OnDie -= OnVehicleDied;
        IsVehicleKilled = true;
    }

    void OnNPCDied(SceneObject? killer, int damageType)
    {
        npc!.OnDie -= OnNPCDied;
        IsNPCKilled = true;
    }

    /// <summary>His body is left to the city.</summary>
    void OnEnemyDied(SceneObject? killer, int damageType)
    {
        for (var i = enemies.Count - 1; i >= 0; i--)
            if (enemies[i].Health.OrNull()?.Dead() != false)
                Forget(i);
    }

    void Forget(int index)
    {
        var enemy = enemies[index];
        enemies.RemoveAt(index);
        if (enemy.Health.Exists())
            enemy.Health.OnDie -= OnEnemyDied;
        // Whoever is brought back to life later has no orders any more.
        enemy.AITransitions.OrNull()?.Blackboard.Reset();
        Release(enemy.Mark);
        (enemy.Health, enemy.Transform, enemy.Mark, enemy.AITransitions) = (null, null, null, null);
        enemyDataCache.Value.Add(enemy);
    }

    static GameplayEffect? Show(bool isShown, GameplayEffect? mark, GameplayEffect? template, GameplayObjective objective, Transform? over,
        float height)
    {
        if (isShown && !mark.Exists())
        {
            mark = objective.EffectManager.OrNull()?.GetEffect(template);
            Hang(mark, over!, height);
        }
        else if (!isShown && mark.Exists())
        {
            Release(mark);
            mark = null;
        }
        return mark;
    }

    internal static void Hang(GameplayEffect? mark, Transform over, float height = MarkHeight)
    {
        if (!mark.Exists())
            return;
        mark.Activate(over.Position, over.Object);
        mark.Transform.SetLocalPose(new(0, height, 0), Quaternion.Identity);
    }

    static void Release(GameplayEffect? mark) => mark.OrNull()?.Deactivate();
}
