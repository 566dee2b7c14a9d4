namespace App.Weapons;

/// <summary>Where a rocket would sit, and on whom.</summary>
public struct TargetColliderInfo
{
    public bool isCar;
    public RayHit hit;

    /// <summary>The person on foot, or the rider.</summary>
    public RagdollHelper? ragdollHelper;
    public VehicleComponents? vehicleComponents;
}
