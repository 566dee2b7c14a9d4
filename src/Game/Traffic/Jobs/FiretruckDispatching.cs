namespace App.Traffic;

/// <summary>Sends the player to a burning car.</summary>
public sealed class FiretruckDispatching : VehicleDispatching
{
    const int JobTextID = 5009;

    /// <summary>Metres to the fire, at least, and from the truck at which the player has given up.</summary>
    const float NearestFire = 200, LostDistance = 30;

    /// <summary>Stands over the fire, to be seen from afar.</summary>
    public GameplayEffect? mark;

    /// <summary>Out of the engine, which by itself only smokes.</summary>
    public SceneObject? flames;

    /// <summary>For the straight way to the fire.</summary>
    public float coinsPerMetre;

    VehicleSpawner? vehicleSpawner;
    FireManager? targetFireManager;
    GameplayEffect? light;
    SceneObject? fire;

    /// <summary>It takes a moment until flames are seen.</summary>
    bool hasBurned;

    static Health? PlayerHealth => ServiceLocator.GetPlayerModel().Health;

    protected override void OnCreated()
    {
        base.OnCreated();
        vehicleSpawner = ServiceLocator.Get<VehicleSpawner>();
    }

    protected override void OnDisabled() => LoseTruck();

    public void AbortMission() => MissionManager.OrNull()?.FinishMission(MissionKey, success: false);

    protected override void Watch()
    {
        if (!targetFireManager.Exists() || PlayerHealth.OrNull() is not { } hero || hero.Dead())
            AbortMission();
        else if (Vector3.Distance(hero.Transform.Position, Transform.Position) > LostDistance)
            LoseTruck();
    }

    protected override void Order(MissionManager missions)
    {
        if ((vehicleSpawner.OrNull()?.SpawnCarInFire(Transform.Position, NearestFire)).OrNull() is not { } car)
            return;
        MissionKey = missions.StartMission(LocalizationManager.GetLocalizedText(JobTextID), LeaveCar);
        (targetFireManager, hasBurned) = (car.Find<FireManager>(), false);
        Mark(car);
        missions.SetMapTarget(MissionKey, car.Transform.Position, TargetCursorType.Fire);
        var distance = Vector3.Distance(Transform.Position, car.Transform.Position);
        missions.SetRewards(MissionKey, (int)MathF.Ceiling(distance * coinsPerMetre));
        missions.SetRemainTime(MissionKey, JobTime.For(distance, share: 0.6f));
    }

    protected override void Work(MissionManager missions)
    {
        var isInFire = targetFireManager.OrNull()?.IsInFire == true;
        if (hasBurned && !isInFire)
            missions.FinishMission(MissionKey, success: true);
        hasBurned |= isInFire;
    }

    void LoseTruck() => MissionManager.OrNull()?.FailMission(MissionKey, JobFailure.VehicleLost);

    void Mark(SceneObject car)
    {
        light = ServiceLocator.Get<EffectsManager>().OrNull()?.GetEffect(mark);
        light.OrNull()?.Activate(car.Transform.Position, car);
        // They go out with the smoke.
        if ((car.Find<VehicleExplosion>().OrNull()?.engineFire1).OrNull() is { } smoke)
            fire = flames.OrNull()?.Instantiate(smoke.Transform.Position, smoke.Transform.Rotation, smoke);
    }

    /// <summary>To the city, which takes it away when the player has left.</summary>
    void LeaveCar()
    {
        light.OrNull()?.Deactivate();
        // With the next dent it only smokes again, like any other.
        if (targetFireManager.OrNull()?.IsInFire == false)
            fire.OrNull()?.Destroy();
        targetFireManager.OrNull()?.Object.BelongsToTraffic = true;
        (targetFireManager, light, fire) = (null, null, null);
    }
}
