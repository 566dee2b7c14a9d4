using Jitter2.Collision;

namespace Engine.Physics;

/// <summary>Which colliders the running query is after. One query at a time, on the main thread.</summary>
internal static class QueryFilter
{
    static int mask;
    static Triggers triggers;

    public static void Set(int layers, Triggers also)
    {
        PhysicsWorld.Sync();
        mask = layers;
        triggers = also;
    }

    public static bool Wants(IDynamicTreeProxy proxy)
    {
        var collider = ((IColliderShape)proxy).Collider;
        return (mask >> collider.Object.Layer & 1) != 0 && (triggers == Triggers.Include || !collider.isTrigger);
    }
}
