using Jitter2.Collision;

namespace Engine.Physics;

/// <summary>
/// Moving a shape through the world. The nearest hit leaves out what the shape overlaps at the start; all hits report that
/// with distance 0.
/// </summary>
public static partial class PhysicsQuery
{
    static readonly DynamicTree.SweepCastFilterPre wantedInSweep = QueryFilter.Wants;
    static readonly DynamicTree.SweepCastFilterPost startsApart = static hit => hit.Lambda > 0;
    static readonly DynamicTree.SweepCastFilterPost noteSweepHit = static hit =>
    {
        HitList.Add(HitOf(hit));
        return false;
    };

    public static bool SphereCast(Vector3 origin, float radius, Vector3 direction, out RayHit hit, float distance = Farthest,
        int mask = Layers.Seen, Triggers triggers = Triggers.Include) =>
        Nearest(Sphere(radius), Quaternion.Identity, origin, direction, out hit, distance, mask, triggers);

    public static int SphereCastAll(Vector3 origin, float radius, Vector3 direction, Span<RayHit> into, float distance = Farthest,
        int mask = Layers.Seen, Triggers triggers = Triggers.Include)
    {
        Collect(Sphere(radius), Quaternion.Identity, origin, direction, distance, mask, triggers);
        return HitList.CopyTo(into);
    }

    public static int SphereCastAll(Vector3 origin, float radius, Vector3 direction, List<RayHit> into, float distance = Farthest,
        int mask = Layers.Seen, Triggers triggers = Triggers.Include)
    {
        Collect(Sphere(radius), Quaternion.Identity, origin, direction, distance, mask, triggers);
        return HitList.CopyTo(into);
    }

    public static bool BoxCast(Vector3 center, Vector3 halfSize, Quaternion rotation, Vector3 direction, out RayHit hit,
        float distance = Farthest, int mask = Layers.Seen, Triggers triggers = Triggers.Include) =>
        Nearest(Box(halfSize), rotation, center, direction, out hit, distance, mask, triggers);

    public static int BoxCastAll(Vector3 center, Vector3 halfSize, Quaternion rotation, Vector3 direction, Span<RayHit> into,
        float distance = Farthest, int mask = Layers.Seen, Triggers triggers = Triggers.Include)
    {
        Collect(Box(halfSize), rotation, center, direction, distance, mask, triggers);
        return HitList.CopyTo(into);
    }

    /// <summary>A capsule given by the centres of its round ends.</summary>
    public static bool CapsuleCast(Vector3 one, Vector3 other, float radius, Vector3 direction, out RayHit hit,
        float distance = Farthest, int mask = Layers.Seen, Triggers triggers = Triggers.Include) =>
        Nearest(Capsule(one, other, radius), Along(one, other), (one + other) / 2, direction, out hit, distance, mask, triggers);

    public static int CapsuleCastAll(Vector3 one, Vector3 other, float radius, Vector3 direction, Span<RayHit> into,
        float distance = Farthest, int mask = Layers.Seen, Triggers triggers = Triggers.Include)
    {
        Collect(Capsule(one, other, radius), Along(one, other), (one + other) / 2, direction, distance, mask, triggers);
        return HitList.CopyTo(into);
    }

    static bool Nearest<T>(T shape, Quaternion rotation, Vector3 position, Vector3 direction, out RayHit hit,
        float distance, int mask, Triggers triggers) where T : ISupportMappable
    {
        hit = default;
        if (!Prepare(position, direction, ref distance, mask, triggers) || !PhysicsWorld.Simulation.DynamicTree.SweepCast(
                shape, rotation, position, along, distance, wantedInSweep, startsApart,
                out var proxy, out var own, out var other, out var normal, out var way))
            return false;
        hit = HitOf(new() { Entity = proxy, PointA = own, PointB = other, Normal = normal, Lambda = way });
        return true;
    }

    static void Collect<T>(T shape, Quaternion rotation, Vector3 position, Vector3 direction,
        float distance, int mask, Triggers triggers) where T : ISupportMappable
    {
        HitList.Clear();
        if (Prepare(position, direction, ref distance, mask, triggers))
            PhysicsWorld.Simulation.DynamicTree.SweepCast(
                shape, rotation, position, along, distance, wantedInSweep, noteSweepHit, out _, out _, out _, out _, out _);
    }

    static RayHit HitOf(in DynamicTree.SweepCastResult hit) => hit.Lambda > 0
        ? new(((IColliderShape)hit.Entity!).Collider, hit.PointB, -(Vector3)hit.Normal, hit.Lambda)
        : new(((IColliderShape)hit.Entity!).Collider, from, -along, 0);

    static SupportPrimitives.Sphere Sphere(float radius) => SupportPrimitives.CreateSphere(MathF.Max(radius, Thinnest));

    static SupportPrimitives.Box Box(Vector3 halfSize) =>
        SupportPrimitives.CreateBox(Vector3.Max(halfSize, new Vector3(Thinnest)));

    static SupportPrimitives.Capsule Capsule(Vector3 one, Vector3 other, float radius) =>
        SupportPrimitives.CreateCapsule(MathF.Max(radius, Thinnest), MathF.Max(Vector3.Distance(one, other) / 2, Thinnest));

    static Quaternion Along(Vector3 one, Vector3 other) => Maths.FromTo(Vector3.UnitY, one == other ? Vector3.UnitY : other - one);
}
