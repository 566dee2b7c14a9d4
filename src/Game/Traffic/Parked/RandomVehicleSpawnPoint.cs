namespace App.Spawn;

/// <summary>
/// A place where a special vehicle waits. It is there when the player comes near, also again and again, until somebody drives it
/// away. The place's object is active as long as it is one of those that have a vehicle.
/// </summary>
public class RandomVehicleSpawnPoint : BaseBehaviour
{
    /// <summary>Seconds.</summary>
    const float CheckInterval = 1.7f;

    /// <summary>Metres within which a lost vehicle still stood in its place.</summary>
    const float PlaceRadius = 15;

    /// <summary>Metres around the place in which nothing else may stand.</summary>
    const float Room = 4;

    /// <summary>Metres up to which a player would see it appear.</summary>
    const float Noticed = 90;

    static readonly int obstacles = Layers.Mask(Layers.Impact, Layers.Player);

    readonly DurationTimer checkTimer = new();
    PlayerModel player = null!;
    VehicleSettingsItem? settings;
    SceneObject? vehicle;
    Vector3? lostPosition;
    bool isSpawned;

    public event Action<RandomVehicleSpawnPoint>? OnActivated;
    public event Action<RandomVehicleSpawnPoint>? OnDeactivated;

    public bool Activated => Object.Active;

    /// <summary>Metres from the player.</summary>
    protected virtual float SpawnDistance => 250;

    protected override void OnCreated()
    {
        player = ServiceLocator.GetPlayerModel();
        Object.Active = false;
    }

    protected override void OnDisabled() => OnDeactivated?.Invoke(this);

    protected override void OnFrame()
    {
        if (!checkTimer.Done())
            return;
        checkTimer.Run(CheckInterval);
        if (isSpawned && !vehicle.Exists())
            GiveUpOrWait();
        else if (!PlayerView.Sees(Position, Noticed, PlayerView.Car))
            TrySpawn();
        lostPosition = null;
    }

    /// <summary>Only for a player who is near, and not into the car that he has left there.</summary>
    public void TrySpawn()
    {
        if (!isSpawned && GetPlayerDistance() < SpawnDistance && PhysicsUtils.IsValidPosition(Position, Room, obstacles))
            Spawn();
    }

    public float GetPlayerDistance() =>
        player.Transform.Exists() ? Vector3.Distance(player.Transform.Position, Position) : float.MaxValue;

    /// <param name="settings">Which vehicle it will be.</param>
    public void Activate(VehicleSettingsItem settings)
    {
        (this.settings, vehicle, isSpawned, lostPosition) = (settings, null, false, null);
        checkTimer.FakeDone(CheckInterval);
        Object.Active = true;
        OnActivated?.Invoke(this);
    }

    /// <summary>Where the vehicle was when the player lost it.</summary>
    public void SetLostDistant(Vector3 position) => lostPosition = position;

    protected virtual void OnVehicleSpawned(SceneObject vehicle) { }

    protected virtual RandomVehicleDestroyer? GetDistantDestroyer(SceneObject vehicle) => vehicle.Find<RandomVehicleDestroyer>();

    void GiveUpOrWait()
    {
        if (lostPosition is { } lost && Vector3.Distance(lost, Position) < PlaceRadius)
            isSpawned = false;
        else
            Object.Active = false;
    }

    void Spawn()
    {
        isSpawned = true;
        if ((ServiceLocator.Get<PrefabsManager>(showError: true).OrNull()?.GetVehicle(settings)).OrNull() is not { } template)
            return;
        vehicle = template.Instantiate(Position, Transform.Rotation);
        GetDistantDestroyer(vehicle).OrNull()?.Initialize(player.Transform!, this);
        OnVehicleSpawned(vehicle);
    }
}
