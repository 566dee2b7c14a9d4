using Jitter2.Collision;
using Jitter2.LinearMath;

namespace Engine.Physics;

/// <summary>
/// Questions about what is where. They see every change made before, in the same call too. Without a mask they skip
/// <see cref="Layers.IgnoreRaycast"/>; triggers count unless told otherwise. Buffers that are too small get the nearest hits.
/// </summary>
public static partial class PhysicsQuery
{
    /// <summary>Longer ways are cut off here, so that endless rays stay exact.</summary>
    const float Farthest = 100_000;

    /// <summary>Half a millimetre is as good as nothing, and can be computed with.</summary>
    const float Thinnest = 0.0005f;

    static readonly DynamicTree.RayCastFilterPre wanted = QueryFilter.Wants;

    // A ray never reports what it starts in.
    static readonly DynamicTree.RayCastFilterPost startsOutside = static hit => hit.Lambda > 0;

    static Vector3 from;
    static Vector3 along;
    static readonly DynamicTree.RayCastFilterPost noteRayHit = static hit =>
    {
        if (hit.Lambda > 0)
            HitList.Add(HitOf(hit.Entity, hit.Lambda, hit.Normal));
        return false;
    };

    /// <summary>The nearest thing in a direction.</summary>
    public static bool Ray(Vector3 origin, Vector3 direction, out RayHit hit, float distance = Farthest,
        int mask = Layers.Seen, Triggers triggers = Triggers.Include)
    {
        hit = default;
        if (!Prepare(origin, direction, ref distance, mask, triggers) || !PhysicsWorld.Simulation.DynamicTree.RayCast(
                origin, along, distance, wanted, startsOutside, out var proxy, out var normal, out var way))
            return false;
        hit = HitOf(proxy, way, normal);
        return true;
    }

    public static bool Ray(Ray ray, out RayHit hit, float distance = Farthest,
        int mask = Layers.Seen, Triggers triggers = Triggers.Include) =>
        Ray(ray.Origin, ray.Direction, out hit, distance, mask, triggers);

    /// <summary>Everything in a direction, nearest first, into the caller's buffer; answers how many.</summary>
    public static int RayAll(Vector3 origin, Vector3 direction, Span<RayHit> into, float distance = Farthest,
        int mask = Layers.Seen, Triggers triggers = Triggers.Include)
    {
        CollectRay(origin, direction, distance, mask, triggers);
        return HitList.CopyTo(into);
    }

    public static int RayAll(Vector3 origin, Vector3 direction, List<RayHit> into, float distance = Farthest,
        int mask = Layers.Seen, Triggers triggers = Triggers.Include)
    {
        CollectRay(origin, direction, distance, mask, triggers);
        return HitList.CopyTo(into);
    }

    /// <summary>The first thing between two points.</summary>
    public static bool Line(Vector3 start, Vector3 end, out RayHit hit,
        int mask = Layers.Seen, Triggers triggers = Triggers.Include) =>
        Ray(start, end - start, out hit, Vector3.Distance(start, end), mask, triggers);

    static void CollectRay(Vector3 origin, Vector3 direction, float distance, int mask, Triggers triggers)
    {
        HitList.Clear();
        if (Prepare(origin, direction, ref distance, mask, triggers))
            PhysicsWorld.Simulation.DynamicTree.RayCast(origin, along, distance, wanted, noteRayHit, out _, out _, out _);
    }

    static bool Prepare(Vector3 origin, Vector3 direction, ref float distance, int mask, Triggers triggers)
    {
        QueryFilter.Set(mask, triggers);
        from = origin;
        along = Maths.SafeNormalize(direction);
        distance = MathF.Min(distance, Farthest);
        return along != Vector3.Zero && distance > 0;
    }

    static RayHit HitOf(IDynamicTreeProxy? proxy, float distance, JVector normal) =>
        new(((IColliderShape)proxy!).Collider, from + along * distance, normal, distance);
}
