/*
 * When a grounded wheel's trigger meets an ImpactDeformable, a ray finds the point to dent.
 */
namespace App.Vehicles;

/// <summary>Lets a heavy wheel dent what it rolls over.</summary>
public sealed class WheelColliderCollision : Component
{
    const float Reach = 5;

    public float force = 0.3f;

    Wheel wheel = null!;

    protected override void OnCreated() => wheel = this.GetComponentSafe<Wheel>()!;

    protected override void OnTriggerEnter(Contact contact)
    {
        if (wheel.IsGrounded && contact.Other.TryFind(out ImpactDeformable? part))
            Process(contact.Other, part);
    }

    /// <summary>
    /// The ray runs from the wheel towards the other's position; if it hits nothing within Reach,
    /// no dent is made. The push is straight down in world space.
    /// </summary>
    public void Process(Collider other, ImpactDeformable part)
    {
        if (PhysicsQuery.Ray(Transform.Position, other.Transform.Position - Transform.Position, out var hit, Reach))
            part.Deform(hit.Point, -Vector3.UnitY * force);
    }
}
