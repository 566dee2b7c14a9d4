namespace App.Spawn;

/// <summary>
/// The dock of the player's aeroplanes. Some always stand there, and are replaced when they are lost; others come when he calls them, to
/// the first place with room. The places and those aeroplanes are below it.
/// </summary>
public sealed class AirplaneSpawner : Component
{
    /// <summary>Metres from the player at which an empty aeroplane is hidden, and at which one that may go is taken away.</summary>
    public float deactivationDistance = 200, destroyDistance = 400;

    /// <summary>Seconds.</summary>
    public float distanceCheckInterval = 5;

    /// <summary>Where the aeroplane is that was called, and why none came.</summary>
    const int ReadyText = 310030, NoRoomText = 310031;

    /// <summary>Metres from which nobody sees that an aeroplane appears.</summary>
    const float InSight = 400;

    /// <summary>Metres from the dock at which he has come back to it: before he sees it.</summary>
    const float Back = InSight + 100;

    static readonly int layerMask = Layers.Mask(Layers.Impact);

    readonly Collider[] colliders = new Collider[10];
    readonly List<AirplaneController> spawned = new(4), airplanesInDock = new(2);
    readonly List<AirplaneBerth> berths = new(2);
    readonly List<AirplaneSettingsItem?> settings = new(16);
    readonly DurationTimer distanceCheckTimer = new();
    SpawnPoint[] spawnPoints = [];
    PlayerModel player = null!;
    PrefabsManager? prefabs;

    /// <summary>What can be bought.</summary>
    public IReadOnlyList<AirplaneSettingsItem?> Settings => settings;

    protected override void OnCreated()
    {
        player = ServiceLocator.GetPlayerModel();
        prefabs = ServiceLocator.Get<PrefabsManager>(showError: true);
        foreach (var item in SettingsManager.VehicleSettings[VehicleCategory.Airplane] ?? [])
            settings.Add(item as AirplaneSettingsItem);
        spawnPoints = [.. FindAllBelow<SpawnPoint>()];
        FindAllBelow(airplanesInDock);
        foreach (var plane in airplanesInDock)
        {
            berths.Add(new(plane));
            plane.Initialize(enableDistanceDestroy: false);
            plane.Object.SetParent(null);
        }
        distanceCheckTimer.Run(distanceCheckInterval);
    }

    protected override void OnFrame()
    {
        if (!distanceCheckTimer.Done())
            return;
        CheckDistances(spawned);
        CheckDistances(airplanesInDock);
        foreach (var berth in berths)
            if (berth.IsOverdue() && IsNear(berth.Position) && IsFree(berth.Position, berth.Rotation, berth.Room)
                && !PlayerView.Sees(berth.Position, InSight, PlayerView.Car))
                airplanesInDock.Add(berth.Replace());
        distanceCheckTimer.Run(distanceCheckInterval);
    }

    /// <summary>Answers whether it came: nothing does when no place has room.</summary>
    public bool Spawn(string id)
    {
        if ((prefabs.OrNull()?.GetVehicle(VehicleCategory.Airplane, id)).OrNull() is not { } template
            || FindPlace(template.Find<AirplaneController>()!).OrNull() is not { } place)
            return false;
        var plane = template.Instantiate(place.Position, place.Transform.Rotation).Find<AirplaneController>()!;
        plane.Initialize(enableDistanceDestroy: true);
        plane.Spawn(place);
        plane.Destroyed += Forget;
        spawned.Add(plane);
        return true;
    }

    /// <summary>Brings back one that was called before; else it comes now. Answers whether it stands there.</summary>
    public bool Respawn(string? id)
    {
        if (string.IsNullOrEmpty(id))
            return false;
        if (spawned.Find(plane => (plane.OrNull()?.ID).OrNull()?.tid == id).OrNull() is not { } plane)
            return Spawn(id);
        if (FindPlace(plane).OrNull() is not { } place)
            return false;
        // Far from him it was hidden.
        plane.Object.Active = true;
        plane.Spawn(place);
        plane.Respawn(repair: false);
        return true;
    }

    /// <summary>Tells the player where it stands, or that nothing has room.</summary>
    SpawnPoint? FindPlace(AirplaneController plane)
    {
        var found = Array.Find(spawnPoints, place => IsFree(place.Position, place.Transform.Rotation, plane.Bounds, except: plane));
        ServiceLocator.SendMessage(MessageID.GUI.ShowText, this,
            LocalizationManager.GetLocalizedText(found.Exists() ? ReadyText : NoRoomText));
        return found;
    }

    /// <summary>Before that an aeroplane that he has left at his house waits there for him.</summary>
    bool IsNear(Vector3 place) => player.Transform.Exists() && Vector3.Distance(player.Transform.Position, place) < Back;

    bool IsFree(Vector3 position, Quaternion rotation, Bounds room, AirplaneController? except = null)
    {
        var count = PhysicsQuery.OverlapBox(position + room.Center, room.Extents, rotation, colliders, layerMask, Triggers.Ignore);
        for (var i = 0; i < count; i++)
            if (!except.Exists() || colliders[i].FindAbove<AirplaneController>() != except)
                return false;
        return true;
    }

    void CheckDistances(List<AirplaneController> planes)
    {
        if (!player.Transform.Exists())
            return;
        for (var i = planes.Count - 1; i >= 0; i--)
        {
            var plane = planes[i];
            if (!plane.Exists())
                planes.RemoveAt(i);
            if (!plane.Exists() || plane.IsActive)
                continue;
            var distance = Vector3.Distance(player.Transform.Position, plane.Transform.Position);
            if (plane.EnableDistanceDestroy && distance > destroyDistance)
            {
                plane.Object.Destroy();
                planes.RemoveAt(i);
            }
            // One that still comes down somewhere behind him goes on, unless it has left the world.
            else if (distance < deactivationDistance || distance > destroyDistance || !plane.IsMoving)
                plane.Object.Active = distance < deactivationDistance;
        }
    }

    void Forget(AirplaneController plane)
    {
        plane.Destroyed -= Forget;
        spawned.Remove(plane);
    }
}
