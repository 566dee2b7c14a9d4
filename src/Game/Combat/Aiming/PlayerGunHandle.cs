namespace App.Weapons;

/// <summary>The trigger of a gun on a vehicle that the player drives.</summary>
public sealed class PlayerGunHandle : Component
{
    public string buttonName = "MiniGunButton";
    public VehicleType VehicleType;
    public bool limitFixAngle;

    /// <summary>Degrees from where the gun points at rest.</summary>
    public float maxFixAngle = 5;
}
