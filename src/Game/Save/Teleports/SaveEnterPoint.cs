namespace App.Save;

/// <summary>Remembers the trips between scenes until the game is closed, so that the player returns to where he left.</summary>
public static class SaveEnterPoint
{
    static readonly List<ITeleportData> availableUsedTeleportData = [];
    static ITeleportData? arrivalTeleportData;

    public static void SaveUsedTeleport(ITeleportData teleportData) => availableUsedTeleportData.AddUnique(teleportData);

    public static void RemoveUsedTeleport(ITeleportData teleport) => availableUsedTeleportData.Remove(teleport);

    /// <summary>The trip just made.</summary>
    public static void SetArrivalTeleportData(ITeleportData? teleportData) => arrivalTeleportData = teleportData;

    public static ITeleportData? GetLastUsedTeleport() => arrivalTeleportData;

    /// <summary>The first trip that began where the last one ended.</summary>
    public static ITeleportData? FindUsedTeleportByArrival() => arrivalTeleportData?.To is not { } arrival
        ? null
        : availableUsedTeleportData.Find(used =>
            used.From.SceneType == arrival.SceneType && used.From.TeleportSpawnPointType == arrival.TeleportSpawnPointType);
}
