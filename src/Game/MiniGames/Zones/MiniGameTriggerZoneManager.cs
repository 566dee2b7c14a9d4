namespace App.Minigames.TriggerZones;

/// <summary>
/// Knows the scene's zones, takes away those that lead where this edition does not go, and puts a player who arrives at his zone.
/// </summary>
[CreationOrder(WakeOrder.Arrivals)]
public class MiniGameTriggerZoneManager : Component, IOnStartInitialize, IOnStartChildsInitialize
{
    /// <summary>Those that lie elsewhere than below the manager.</summary>
    public List<MiniGameTriggerZoneBase?> externalZones = new(1);

    readonly List<MiniGameTriggerZoneBase> zones = new(4);
    bool isOnStartInititalized, isChildOnStartInititalized;

    public bool IsOnStartInitialized => isOnStartInititalized && IsChildsInitialized;

    /// <summary>The scene asks until it is true. From then on nobody looks again; before, the log names the first that is late.</summary>
    public bool IsChildsInitialized => isChildOnStartInititalized = isChildOnStartInititalized || HaveZonesStarted();

    static PlayerSpawnPointManager Journey => PlayerSpawnPointManager.Instance;

    /// <summary>The zone that leads there, or with <paramref name="isTo"/> off the one that stands there.</summary>
    public MiniGameTriggerZoneBase? GetZone(SceneType sceneType, TeleportSpawnPointType type, bool isTo) =>
        ZoneFinder.FindZone(zones, sceneType, type, isTo);

    /// <summary>The way back out of this scene.</summary>
    public MiniGameTriggerZoneBase? GetPingPongExitZone() =>
        zones.Find(static zone => zone is PingPongExitTriggerZone).OrNull() ?? zones.FirstOrDefault();

    public TeleportData? GetLastUsedTeleportData() => Journey.GetLastUsedTeleport();

    /// <summary>All that belong to the manager; a zone can be named twice.</summary>
    public IEnumerable<MiniGameTriggerZoneBase> GetZones() =>
        externalZones.Where(static zone => zone.Exists()).Concat(FindAllBelow<MiniGameTriggerZoneBase>())!;

    public void AddZones(IEnumerable<MiniGameTriggerZoneBase> added)
    {
        foreach (var zone in added)
            AddZone(zone);
    }

    public void AddZone(MiniGameTriggerZoneBase zone)
    {
        if (!IsAllowed(zone))
            zone.Object.Destroy();
        else if (zones.AddUnique(zone))
            zone.RegisterZone();
    }

    /// <summary>Whether this edition has the scene to which the zone leads.</summary>
    public bool IsAllowed(MiniGameTriggerZoneBase zone)
    {
        var goal = zone.TeleportData.to.sceneType;
        return goal.IsAlwaysAllowedSceneType() || GameConfigProvider.Instance.GameConfig.AllowedMiniGameScenes.Contains(goal);
    }

    public void RegisterZone(object? sender, object? data)
    {
        if (data is MiniGameTriggerZoneBase zone)
            AddZone(zone);
    }

    public void OnStartInitialize()
    {
        if (isOnStartInititalized)
            return;
        // A scene comes in over several frames: some zones have spoken when nobody listened yet.
        AddZones(GetZones().Concat(World.FindAll<MiniGameTriggerZoneBase>()));
        SetPlayerOnPosition();
        isOnStartInititalized = true;
    }

    protected override void OnCreated()
    {
        ServiceLocator.Begin();
        ServiceLocator.SubscribeMessage(MessageID.SpawnSystem.RegisterZone, this, RegisterZone);
    }

    protected override void OnFirstFrame() => OnStartInitialize();

    /// <summary>Who comes back stands where he left; who is new here, where his way leads.</summary>
    void SetPlayerOnPosition()
    {
        zones.RemoveAll(static zone => !zone.Exists());
        var arrival = Journey.GetLastUsedTeleport();
        var leadsHere = arrival?.to.sceneType == SceneHelper.GetActiveSceneType();
        if (leadsHere && arrival!.IsPingPongPortal)
        {
            Journey.SetPlayerPosition(arrival.to.position);
            Journey.RemoveUsedTeleport(arrival);
            return;
        }
        if (Journey.FindUsedTeleportByArrival() is { } departure && Arrive(departure.from, departure.teleportID))
            Journey.RemoveUsedTeleport(departure);
        else if (leadsHere)
            Arrive(arrival!.to, arrival.to.id);
    }

    bool Arrive(SpawnPointData at, byte teleportID)
    {
        var zone = ZoneFinder.FindZone(zones, at.sceneType, at.miniGameSpawnPointType, isToDirection: false, teleportID);
        if (!zone.Exists())
            return false;
        Journey.SetPlayerPosition(zone.GetArrivalPosition());
        return true;
    }

    bool HaveZonesStarted()
    {
        if (zones.Find(static zone => !zone.IsOnStartInitialized).OrNull() is not { } late)
            return true;
        Log.Error($"Child is not initialized {late.Object.Name}.");
        return false;
    }
}
