namespace App.Save;

/// <summary>Remembers the trips between scenes until the game is closed, so that the player returns to where he left.</summary>
public static class SaveEnterPoint
{
    static readonly Kept<List<TeleportData>> usedTeleports = new(() => []);
    static readonly Kept<TeleportData?> lastUsedTeleport = new(() => null);

    /// <summary>The trip made last.</summary>
    public static TeleportData? LastUsedTeleport
    {
        get => lastUsedTeleport.Value;
        set => lastUsedTeleport.Value = value;
    }

    public static void SaveUsedTeleport(TeleportData teleport) => usedTeleports.Value.AddUnique(teleport);

    public static void RemoveUsedTeleport(TeleportData teleport) => usedTeleports.Value.Remove(teleport);

    /// <summary>The player begins at his usual place again.</summary>
    public static void Forget()
    {
        usedTeleports.Value.Clear();
        LastUsedTeleport = null;
    }

    /// <summary>The first trip that began where the last one ended.</summary>
    public static TeleportData? FindUsedTeleportByArrival() => LastUsedTeleport?.to is not { } arrival
        ? null
        : usedTeleports.Value.Find(used =>
            used.from.sceneType == arrival.sceneType && used.from.miniGameSpawnPointType == arrival.miniGameSpawnPointType);
}
