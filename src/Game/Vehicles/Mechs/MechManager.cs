namespace App.Vehicles;

/// <summary>The state of a mech.</summary>
public sealed class MechManager : Component // open
{
    /// <summary>Somebody drives it now.</summary>
    public bool IsActive { get; set; }
}
