/*
 * Each late frame passes the vehicle's animator the camera's nearness first, then the frame's
 * time.
 */
namespace App.Vehicles;

/// <summary>Moves a vehicle's visible wheels while the camera is near.</summary>
public sealed class VehicleAnimatorController : Component
{
    /// <summary>Metres.</summary>
    public float minimalDistance = 20;

    IVehicleAnimator animator = null!;

    protected override void OnCreated() => animator = this.GetComponentSafe<IVehicleAnimator>()!;

    protected override void OnLateFrame()
    {
        // Without a camera it counts as far.
        animator.SetAnimated(ServiceLocator.GetCamera().OrNull() is { } camera
            && Vector3.DistanceSquared(camera.Transform.Position, Transform.Position) < minimalDistance * minimalDistance);
        // Called from afar too: a motorbike's lean still needs a second to go back.
        animator.Animate(Time.Delta);
    }
}
