/*
 * Tells whether shapes overlap, and wakes sleeping bodies inside given bounds. A collider without
 * a SolidShape is taken for a mesh: its triangles come out of the simulation's tree and go through
 * the narrow phase one by one. Mesh tests and WakeAround fill the same candidate list, so neither
 * may run while the other still walks it.
 */
using Jitter2.Collision;
using Jitter2.Collision.Shapes;
using Jitter2.Dynamics;
using Jitter2.LinearMath;

namespace Engine.Physics;

/// <summary>Exact tests between single shapes.</summary>
internal static class ShapeTests
{
    static readonly List<IDynamicTreeProxy> near = new(4096);

    /// <summary>
    /// Two meshes give false, since one side needs a SolidShape to test triangles against.
    /// </summary>
    public static bool Overlap(Collider one, Collider other)
    {
        // Of a mesh only the triangles near the other one matter; there can be thousands.
        if (one.SolidShape is not { } first)
            return other.SolidShape is { } only && OverlapsMesh(only, one);
        if (other.SolidShape is not { } second)
            return OverlapsMesh(first, other);
        return !JBoundingBox.Disjoint(first.WorldBoundingBox, second.WorldBoundingBox) && Overlap(first, second);
    }

    /// <summary>Does a free shape, not part of the simulation, overlap one that is?</summary>
    public static bool Overlap<T>(in T free, Quaternion rotation, Vector3 position, RigidBodyShape shape)
        where T : ISupportMappable =>
        NarrowPhase.Overlap(free, shape, rotation, shape.RigidBody.Orientation, position, shape.RigidBody.Position);

    /// <summary>
    /// Goes by bounding boxes alone, so a sleeper whose box reaches into the bounds wakes even if
    /// its shape does not.
    /// </summary>
    public static void WakeAround(Bounds bounds)
    {
        near.Clear();
        PhysicsWorld.Simulation.DynamicTree.Query(near, new JBoundingBox(bounds.Min, bounds.Max));
        foreach (var candidate in near)
            if (((RigidBodyShape)candidate).RigidBody is { MotionType: MotionType.Dynamic, IsActive: false } sleeping)
                sleeping.SetActivationState(true);
    }

    static bool OverlapsMesh(RigidBodyShape shape, Collider mesh)
    {
        near.Clear();
        PhysicsWorld.Simulation.DynamicTree.Query(near, shape.WorldBoundingBox);
        // The tree returns neighbours of other colliders too, hence the owner check before the
        // costlier exact test.
        foreach (var candidate in near)
            if (((IColliderShape)candidate).Collider == mesh && Overlap(shape, (RigidBodyShape)candidate))
                return true;
        return false;
    }

    static bool Overlap(RigidBodyShape one, RigidBodyShape other) => NarrowPhase.Overlap(
        one, other, one.RigidBody.Orientation, other.RigidBody.Orientation, one.RigidBody.Position, other.RigidBody.Position);
}
