using Jitter2.Collision;

namespace Engine.Physics;

/// <summary>Finds the ground by moving the wheel's own outline down, so that kerbs are climbed and not hit.</summary>
internal static class WheelGround
{
    /// <summary>The tyre's half width in radii.</summary>
    const float HalfWidth = 0.25f;

    /// <summary>Steeper than this, it is a wall and the vehicle's own colliders deal with it.</summary>
    const float Steepest = 0.3f;

    static readonly DynamicTree.SweepCastFilterPre carries = static proxy =>
    {
        var collider = ((IColliderShape)proxy).Collider;
        return collider.Owner != vehicle && !collider.isTrigger && collider.Object.Layer != Layers.IgnoreRaycast
            && collider.Owner.OrNull()?.Rides(vehicle) != true;
    };

    static readonly DynamicTree.SweepCastFilterPost isGround = static hit =>
        hit.Lambda > 0 && -Vector3.Dot(hit.Normal, up) > Steepest;

    static Body vehicle = null!;
    static Vector3 up;

    /// <summary>How far the wheel hangs down; negative where the ground presses it beyond its highest place.</summary>
    public static bool Find(Wheel wheel, Body body, out float drop, out Collider ground, out Vector3 point, out Vector3 normal)
    {
        (vehicle, up) = (body, wheel.Transform.Up);
        var radius = MathF.Max(wheel.radius, 0.001f);
        // Starts above, for ground that has come too close: under a car that lies on its belly, say.
        var lift = radius * 2;
        var start = wheel.Transform.Position + up * lift;
        var axle = wheel.Transform.Rotation * Maths.Euler(0, wheel.steerAngle, 90);
        var found = PhysicsWorld.Simulation.DynamicTree.SweepCast(
            SupportPrimitives.CreateCylinder(radius, radius * HalfWidth), axle, start, -up, lift + wheel.travel,
            carries, isGround, out var proxy, out _, out _, out var way, out var distance);
        drop = found ? distance - lift : wheel.travel;
        ground = found ? ((IColliderShape)proxy!).Collider : null!;
        normal = -(Vector3)way;
        // On flat ground the sweep's own point lies anywhere under the tyre; the middle keeps the vehicle calm.
        var across = Vector3.Transform(Vector3.UnitY, axle);
        point = start - up * distance - Maths.SafeNormalize(normal - across * Vector3.Dot(normal, across)) * radius;
        return found;
    }
}
