namespace App.Minigames.TriggerZones;

/// <summary>Picks a zone by where it leads, or by where it stands.</summary>
public static class ZoneFinder
{
    /// <summary>
    /// The zone that fits best: scene, kind and id; else scene and kind; else the scene alone. The first of several.
    /// </summary>
    /// <param name="isToDirection">Compares where the zones lead instead of where they stand.</param>
    public static MiniGameTriggerZoneBase? FindZone(IEnumerable<MiniGameTriggerZoneBase> zones, SceneType sceneType,
        TeleportSpawnPointType type, bool isToDirection, byte? teleportID = null)
    {
        var ofScene = GetZoneBySceneType(zones, sceneType, isToDirection);
        var ofKind = GetZoneByMiniGameType(ofScene, type, isToDirection);
        return GetZoneByID(ofKind, teleportID).Concat(ofKind).Concat(ofScene).FirstOrDefault();
    }

    public static IEnumerable<MiniGameTriggerZoneBase> GetZoneBySceneType(IEnumerable<MiniGameTriggerZoneBase> zones,
        SceneType sceneType, bool isTo) => zones.Where(zone => Side(zone, isTo).sceneType == sceneType);

    public static IEnumerable<MiniGameTriggerZoneBase> GetZoneByMiniGameType(IEnumerable<MiniGameTriggerZoneBase> zones,
        TeleportSpawnPointType type, bool isTo) => zones.Where(zone => Side(zone, isTo).miniGameSpawnPointType == type);

    /// <summary>None without an id.</summary>
    public static IEnumerable<MiniGameTriggerZoneBase> GetZoneByID(IEnumerable<MiniGameTriggerZoneBase> zones,
        byte? teleportID) => zones.Where(zone => zone.TeleportData.teleportID == teleportID);

    static SpawnPointData Side(MiniGameTriggerZoneBase zone, bool isTo) =>
        isTo ? zone.TeleportData.to : zone.TeleportData.from;
}
