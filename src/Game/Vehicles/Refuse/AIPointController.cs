namespace App.Vehicles;

/// <summary>Where a garbage truck of the traffic begins to line up with a dumpster.</summary>
public sealed class AIPointController : Component
{
    /// <summary>Wrong places around the dumpster. Counts for nothing yet: our truck backs out and tries again.</summary>
    public Transform? virtualBack, virtualLeft, virtualRight;

    /// <summary>Where the truck stops; it looks the way the truck does.</summary>
    public Transform finish = null!;

    /// <summary>Somebody is on his way here.</summary>
    public bool IsFull { get; set; }
}
