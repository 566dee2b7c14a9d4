namespace App.Spawn;

/// <summary>Parks vehicles of one kind for the player to find, two at a time, and never where he is.</summary>
public class RandomVehicleSpawner : Component
{
    public RandomVehicleSpawnPoint[] points = [];

    /// <summary>Seconds.</summary>
    const float CheckInterval = 1.9f;

    readonly DurationTimer checkTimer = new();

    public event Action<RandomVehicleSpawnPoint>? OnSpawnPointActivated;
    public event Action<RandomVehicleSpawnPoint>? OnSpawnPointDeactivated;

    protected virtual VehicleCategory Category => VehicleCategory.Tank;

    protected virtual int MaxVehicleCount => 2;

    /// <summary>Metres from the player.</summary>
    protected virtual float MinActivationDistance => 200;

    protected override void OnCreated()
    {
        foreach (var point in points)
            if (point.Exists())
            {
                point.OnActivated += TellActivated;
                point.OnDeactivated += TellDeactivated;
            }
    }

    protected override void OnFirstFrame()
    {
        checkTimer.Run(CheckInterval);
        if (ServiceLocator.Get<Journey>().OrNull() is { } journey)
            journey.OnArrived += Arrive;
    }

    protected override void OnFrame()
    {
        if (!checkTimer.Done())
            return;
        checkTimer.Run(CheckInterval);
        if (points.Count(static point => point.Exists() && point.Activated) < MaxVehicleCount)
            ActivateAny();
    }

    protected override void OnDestroyed()
    {
        foreach (var point in points)
            if (point.Exists())
            {
                point.OnActivated -= TellActivated;
                point.OnDeactivated -= TellDeactivated;
            }
    }

    /// <summary>For quests and rewards, which need one at once.</summary>
    public SceneObject? SpawnVehicle(Vector3 position, SceneObject? template)
    {
        if (!template.Exists())
            return null;
        var vehicle = template.Instantiate(position, template.Transform.Rotation);
        vehicle.Active = true;
        return vehicle;
    }

    /// <summary>The first suitable one from a random one on.</summary>
    void ActivateAny()
    {
        if (points.Length == 0)
            return;
        var first = Chance.Range(0, points.Length);
        for (var i = 0; i < points.Length; i++)
            if (points[(first + i) % points.Length] is var point && point.Exists() && !point.Activated
                && point.GetPlayerDistance() > MinActivationDistance)
            {
                Activate(point);
                return;
            }
    }

    /// <summary>Without any vehicle of the kind nothing happens.</summary>
    protected void Activate(RandomVehicleSpawnPoint point)
    {
        if (SettingsManager.VehicleSettings[Category] is { Length: > 0 } vehicles)
            point.Activate(Chance.Of(vehicles));
    }

    /// <summary>Whoever opens his eyes close to a vehicle finds it there already.</summary>
    void Arrive()
    {
        foreach (var point in points)
            if (point.Exists() && point.Activated)
                point.TrySpawn();
    }

    void TellActivated(RandomVehicleSpawnPoint point) => OnSpawnPointActivated?.Invoke(point);

    void TellDeactivated(RandomVehicleSpawnPoint point) => OnSpawnPointDeactivated?.Invoke(point);
}
