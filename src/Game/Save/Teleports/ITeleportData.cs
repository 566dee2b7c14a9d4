namespace App.Save;

/// <summary>A trip between scenes.</summary>
public interface ITeleportData
{
    SpawnPointData From { get; }
    SpawnPointData To { get; }
    byte TeleportID { get; }

    /// <summary>Leads back to where the player came from.</summary>
    bool IsPingPongPortal { get; }

    void SetFrom(SpawnPointData from);
    void SetTo(SpawnPointData to);

    /// <summary>Turns the trip around.</summary>
    void Switch();
}
