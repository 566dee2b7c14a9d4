namespace App.Save;

/// <summary>Remembers the trips between scenes until the game is closed, so that the player returns to where he left.</summary>
public static class SaveEnterPoint
{
    static readonly List<TeleportData> usedTeleports = [];

    /// <summary>The trip made last.</summary>
    public static TeleportData? LastUsedTeleport { get; set; }

    public static void SaveUsedTeleport(TeleportData teleport) => usedTeleports.AddUnique(teleport);

    public static void RemoveUsedTeleport(TeleportData teleport) => usedTeleports.Remove(teleport);

    /// <summary>The first trip that began where the last one ended.</summary>
    public static TeleportData? FindUsedTeleportByArrival() => LastUsedTeleport?.to is not { } arrival
        ? null
        : usedTeleports.Find(used =>
            used.from.sceneType == arrival.sceneType && used.from.miniGameSpawnPointType == arrival.miniGameSpawnPointType);
}
