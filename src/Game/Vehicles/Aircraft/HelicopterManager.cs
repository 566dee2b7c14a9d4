namespace App.Vehicles;

/// <summary>The state of a helicopter.</summary>
public sealed class HelicopterManager : Component // open
{
    /// <summary>Somebody drives it now.</summary>
    public bool Active { get; set; }
}
