using Jitter2.LinearMath;

namespace Engine.Physics;

/// <summary>Pushes and turns. They add up and act in the next physics step; kinematic bodies ignore them.</summary>
public sealed partial class Body
{
    Vector3 impulse;
    Vector3 velocityChange;
    Vector3 turningImpulse;
    Vector3 spinChange;

    public void AddForce(Vector3 force, ForceMode mode = ForceMode.Force)
    {
        force *= Duration(mode);
        if (IgnoresMass(mode))
            velocityChange += force;
        else
            impulse += force;
    }

    /// <summary>A force along the body's own axes.</summary>
    public void AddRelativeForce(Vector3 force, ForceMode mode = ForceMode.Force) =>
        AddForce(Vector3.Transform(force, ExactPose.Rotation), mode);

    /// <summary>A force at a world point, which also turns the body.</summary>
    public void AddForceAt(Vector3 force, Vector3 point, ForceMode mode = ForceMode.Force)
    {
        AddForce(force, mode);
        var push = force * Duration(mode) * (IgnoresMass(mode) ? mass : 1);
        turningImpulse += Vector3.Cross(point - WorldCenterOfMass, push);
    }

    public void AddTorque(Vector3 torque, ForceMode mode = ForceMode.Force)
    {
        torque *= Duration(mode);
        if (IgnoresMass(mode))
            spinChange += torque;
        else
            turningImpulse += torque;
    }

    /// <summary>A torque about the body's own axes.</summary>
    public void AddRelativeTorque(Vector3 torque, ForceMode mode = ForceMode.Force) =>
        AddTorque(Vector3.Transform(torque, ExactPose.Rotation), mode);

    /// <summary>
    /// Pushes away from a point, less with the distance and not at all beyond the radius (0: everywhere the same).
    /// The upward modifier lowers the point for the direction only, so that things fly up.
    /// </summary>
    public void AddExplosionForce(float force, Vector3 point, float radius, float upwardModifier = 0,
        ForceMode mode = ForceMode.Force)
    {
        var nearest = ClosestPoint(point);
        var distance = Vector3.Distance(nearest, point);
        if (radius > 0 && distance >= radius)
            return;
        var away = Maths.SafeNormalize(WorldCenterOfMass - point + Vector3.UnitY * upwardModifier);
        if (away == Vector3.Zero)
            away = Vector3.UnitY;
        AddForceAt(away * force * (radius > 0 ? 1 - distance / radius : 1), nearest, mode);
    }

    /// <summary>The nearest point on the bounds of the body's colliders; the point itself where it lies inside.</summary>
    public Vector3 ClosestPoint(Vector3 point)
    {
        PhysicsWorld.Sync();
        SmoothMotion.Reveal(Object);
        var bounds = Bounds.Empty;
        foreach (var collider in Colliders)
            if (!collider.isTrigger)
                bounds = bounds.With(collider.Bounds);
        SmoothMotion.Cover();
        return bounds.IsEmpty ? WorldCenterOfMass : bounds.ClosestPoint(point);
    }

    void ApplyForces()
    {
        if (impulse == default && velocityChange == default && turningImpulse == default && spinChange == default)
            return;
        var push = impulse / mass + velocityChange;
        if (push != default)
            Velocity += push;
        var turn = JVector.Transform(turningImpulse, Rigid!.Data.InverseInertiaWorld) + (JVector)spinChange;
        if (turn != default)
            AngularVelocity += turn;
        ForgetForces();
    }

    void ForgetForces() => impulse = velocityChange = turningImpulse = spinChange = default;

    static float Duration(ForceMode mode) => mode is ForceMode.Force or ForceMode.Acceleration ? Time.PhysicsStep : 1;

    static bool IgnoresMass(ForceMode mode) => mode is ForceMode.Acceleration or ForceMode.VelocityChange;
}
