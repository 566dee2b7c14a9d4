namespace App.Vehicles;

/// <summary>Moves a mech.</summary>
public sealed class MechController : Component
{
    /// <summary>What it can do beyond walking.</summary>
    public bool CanFly => false; // open

    public bool IsFlying => false; // open
}
