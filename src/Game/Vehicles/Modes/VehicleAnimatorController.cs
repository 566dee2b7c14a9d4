namespace App.Vehicles;

/// <summary>Moves a vehicle's visible wheels while the camera is near.</summary>
public sealed class VehicleAnimatorController : Component
{
    public float minimalDistance = 20; // open
}
