namespace App.Spawn;

/// <summary>Remembers the player's trips between scenes, and sets him down where they end.</summary>
public sealed class PlayerSpawnPointManager
{
    PlayerSpawnPointManager() { }

    public static PlayerSpawnPointManager Instance { get; } = new();

    /// <summary>Nothing but his position changes; without a player nothing does.</summary>
    public void SetPlayerPosition(Vector3 position)
    {
        if (ServiceLocator.GetGameObject(Tags.Player).OrNull() is { } player)
            player.Transform.Position = position;
    }

    /// <summary>The trip that begins now: the scene to which it leads looks up where he arrives.</summary>
    public void SetArrivalTeleportData(TeleportData teleport) => SaveEnterPoint.LastUsedTeleport = teleport;

    public void SaveUsedTeleport(TeleportData teleport) => SaveEnterPoint.SaveUsedTeleport(teleport);

    /// <summary>The trip made last, which <see cref="SetArrivalTeleportData"/> has set.</summary>
    public TeleportData? GetLastUsedTeleport() => SaveEnterPoint.LastUsedTeleport;

    /// <summary>The trip that began where the last one ended: the player is on his way back from it.</summary>
    public TeleportData? FindUsedTeleportByArrival() => SaveEnterPoint.FindUsedTeleportByArrival();

    public void RemoveUsedTeleport(TeleportData teleport) => SaveEnterPoint.RemoveUsedTeleport(teleport);
}
