using Jitter2.Collision;

namespace Engine.Physics;

/// <summary>Finds the ground by moving the wheel's own outline down, so that kerbs are climbed and not hit.</summary>
internal static class WheelGround
{
    /// <summary>The tyre's half width in radii.</summary>
    const float HalfWidth = 0.25f;

    /// <summary>Steeper than this, it is a wall and the vehicle's own colliders deal with it.</summary>
    const float Steepest = 0.3f;

    /// <summary>Metres that a wheel rises at most on what it flattens.</summary>
    const float HighestBump = 0.08f;

    /// <summary>Of the vehicle's mass. Even a motorbike is not thrown up by a fallen tree, which
    /// weighs so many kilogrammes at most.</summary>
    const float HeaviestFlattened = 0.25f, HeaviestUnderBikes = 0.75f, FallenTree = 190;

    /// <summary>With more, it is no bike.</summary>
    const int MostWheelsFlattened = 2;

    /// <summary>Metres from where a wheel touches the ground to where one sees whether that is an edge.</summary>
    const float Beyond = 0.03f;

    /// <summary>
    /// Metres beyond its highest place by which a wheel gets up on people and vehicles. It can land on a roof, but drives against a
    /// bumper as against a wall.
    /// </summary>
    const float HighestClimb = 0.03f;

    static readonly DynamicTree.SweepCastFilterPre carries = static proxy =>
    {
        var collider = ((IColliderShape)proxy).Collider;
        return collider.Owner != vehicle && !collider.isTrigger && collider.Object.Layer is not (Layers.IgnoreRaycast or Layers.Splinters)
            && collider.Owner.OrNull()?.Rides(vehicle) != true;
    };

    static readonly DynamicTree.SweepCastFilterPre carriesFirmly = static proxy =>
        !Flattens(vehicle!, ((IColliderShape)proxy).Collider.Owner) && carries!(proxy);

    static readonly DynamicTree.SweepCastFilterPost isGround = static hit =>
        hit.Lambda > 0 && -Vector3.Dot(hit.Normal, up) > Steepest
        && (hit.Lambda > lift - HighestClimb || !StandsItsGround(((IColliderShape)hit.Entity!).Collider.Owner));

    static readonly DynamicTree.RayCastFilterPre isSlope = static proxy => ((IColliderShape)proxy).Collider == slope;

    static Body vehicle = null!;
    static Collider slope = null!;
    static Body? carrier;
    static Vector3 up;
    static float lift;

    /// <summary>
    /// Fallen posts, trunks, loose parts and motorbikes are too light to carry a vehicle. As rigid as they are, they would prop it up
    /// like a rock, or throw it over, when they get between it and the road. People on their feet and cars stand their ground.
    /// </summary>
    public static bool Flattens(Body vehicle, Body? other) =>
        vehicle.Wheels.Count > 0 && other.Exists() && other.Wheels.Count <= MostWheelsFlattened && !other.isKinematic && !other.IsUpright
        && other.mass <= (other.Wheels.Count > 0 ? vehicle.mass
            : MathF.Max(vehicle.mass * HeaviestFlattened, MathF.Min(vehicle.mass * HeaviestUnderBikes, FallenTree)));

    /// <summary>How far the wheel hangs down; negative where the ground presses it beyond its highest place.</summary>
    public static bool Find(Wheel wheel, Body body, out float drop, out Collider ground, out Vector3 point, out Vector3 normal)
    {
        (vehicle, up, carrier) = (body, wheel.Transform.Up, wheel.Ground.Collider.OrNull()?.Owner);
        var found = Sweep(wheel, carries, out drop, out ground, out point, out normal);
        if (!found || !Flattens(body, ground.Owner))
            return found;
        var top = drop;
        found = Sweep(wheel, carriesFirmly, out drop, out ground, out point, out normal);
        var bump = MathF.Min(drop - top, HighestBump);
        drop -= bump;
        point += up * bump;
        return found;
    }

    /// <summary>
    /// Whether the ground goes on beyond the wheel as steep as where that touches it: a ramp, or a road on which a leaning
    /// vehicle comes down. On the edge of a step it does not.
    /// </summary>
    /// <param name="alike">The cosine of what its direction may differ by.</param>
    public static bool IsSlope(Collider ground, Vector3 point, Vector3 normal, Vector3 up, float alike)
    {
        slope = ground;
        var uphill = Maths.SafeNormalize(up - normal * Vector3.Dot(up, normal));
        return PhysicsWorld.Simulation.DynamicTree.RayCast(point + uphill * Beyond + normal * Beyond, -normal, Beyond * 2, isSlope, null,
            out _, out var face, out _) && Vector3.Dot(normal, face) > alike;
    }

    /// <summary>What a wheel stands on already goes on carrying it, however hard it is pressed.</summary>
    static bool StandsItsGround(Body? other) => other.Exists() && other != carrier && (other.Wheels.Count > 0 || other.IsUpright);

    static bool Sweep(Wheel wheel, DynamicTree.SweepCastFilterPre filter,
        out float drop, out Collider ground, out Vector3 point, out Vector3 normal)
    {
        var radius = MathF.Max(wheel.radius, 0.001f);
        // Starts above, for ground that has come too close: under a car that lies on its belly, say.
        lift = radius * 2;
        var start = wheel.Transform.Position + up * lift;
        var axle = wheel.Transform.Rotation * Maths.Euler(0, wheel.steerAngle, 90);
        var found = PhysicsWorld.Simulation.DynamicTree.SweepCast(
            SupportPrimitives.CreateCylinder(radius, radius * HalfWidth), axle, start, -up, lift + wheel.travel,
            filter, isGround, out var proxy, out _, out _, out var way, out var distance);
        drop = found ? distance - lift : wheel.travel;
        ground = found ? ((IColliderShape)proxy!).Collider : null!;
        normal = -(Vector3)way;
        // On flat ground the sweep's own point lies anywhere under the tyre; the middle keeps the vehicle calm.
        var across = Vector3.Transform(Vector3.UnitY, axle);
        point = start - up * distance - Maths.SafeNormalize(normal - across * Vector3.Dot(normal, across)) * radius;
        return found;
    }
}
