namespace App.Save;

/// <summary>A trip between scenes.</summary>
public sealed class TeleportData
{
    public SpawnPointData from = new();
    public SpawnPointData to = new();
    public byte teleportID;

    /// <summary>Leads back to where the player came from.</summary>
    public bool IsPingPongPortal { get; private init; }

    /// <summary>The same trip the other way. Its goal can be changed without touching this one's start.</summary>
    public TeleportData WayBack() => new()
    {
        from = to,
        to = from.Copy(),
        teleportID = teleportID,
        IsPingPongPortal = true,
    };
}
