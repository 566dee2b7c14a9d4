namespace App.Vehicles;

/// <summary>The state of a tank.</summary>
public sealed class TankManager : Component // open
{
    /// <summary>Somebody drives it now.</summary>
    public bool Active { get; set; }
}
