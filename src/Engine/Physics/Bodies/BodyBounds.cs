using Jitter2.Collision;

namespace Engine.Physics;

/// <summary>
/// Keeps a body on its side of the world. Fast ones are swept, but what a hit or a joint hurls away in the midst of a step was slow
/// when the step began.
/// </summary>
public sealed partial class Body
{
    static readonly DynamicTree.RayCastFilterPre isWall = static proxy =>
    {
        var thing = ((IColliderShape)proxy).Collider;
        return !thing.isTrigger && !thing.Owner.Exists() && !thing.Ignores(hurled!);
    };

    /// <summary>What it stands in already doesn't hold it.</summary>
    static readonly DynamicTree.RayCastFilterPost isAhead = static hit => hit.Lambda > 0;

    /// <summary>The one that is looked after.</summary>
    static Collider? hurled;

    /// <summary>Whoever got through something solid stays where he was, without the speed that took him there.</summary>
    void StayBeforeWalls()
    {
        var from = ExactCenter;
        var way = Rigid!.Position - from;
        if (!IsFar(way) || !detectCollisions || !Maths.IsFinite(way))
            return;
        hurled = FirstSolid();
        if (!hurled.Exists())
            return;
        if (PhysicsWorld.Simulation.DynamicTree.RayCast(from, way, 1, isWall, isAhead, out _, out var face, out _))
        {
            Vector3 normal = face, speed = Rigid.Velocity;
            Rigid.Position = from;
            Rigid.Velocity = speed - normal * MathF.Min(0, Vector3.Dot(speed, normal));
        }
        hurled = null;
    }
}
