/*
 * Offers sphere, box and capsule casts, each as a nearest hit or as all hits. Every public method
 * builds a support shape with its rotation and centre, then goes through the private Nearest or
 * Collect, which call Prepare and hand over to the Sweep of that shape's type. All hits gather in
 * the shared HitList and are copied out straight afterwards, so no other query may come in
 * between.
 */
using Jitter2.Collision;

namespace Engine.Physics;

/// <summary>
/// Moving a shape through the world. The nearest hit leaves out what the shape overlaps at the start; all hits report that
/// with distance 0.
/// </summary>
public static partial class PhysicsQuery
{
    /// <summary>
    /// The hit's distance is how far the centre travels, not how far away the point is: a sphere of
    /// radius 0.5 dropped from 2 above a wide floor reports 1.5.
    /// </summary>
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

    /// <summary>
    /// The box extends by halfSize to both sides of the centre, along its own rotated axes.
    /// </summary>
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

    /// <summary>
    /// Prepare has to come first: it may refuse the query or change the distance, and the sweep
    /// uses along instead of the direction passed in. The hit is cleared beforehand because a
    /// refusal skips the sweep.
    /// </summary>
    static bool Nearest<T>(T shape, Quaternion rotation, Vector3 position, Vector3 direction, out RayHit hit,
        float distance, int mask, Triggers triggers) where T : struct, ISupportMappable
    {
        hit = default;
        return Prepare(position, direction, ref distance, mask, triggers)
            && Sweep<T>.Nearest(shape, rotation, position, along, distance, out hit);
    }

    static void Collect<T>(T shape, Quaternion rotation, Vector3 position, Vector3 direction,
        float distance, int mask, Triggers triggers) where T : struct, ISupportMappable
    {
        // Emptied even if Prepare then refuses, or the caller would be given the hits of an
        // earlier query.
        HitList.Clear();
        if (Prepare(position, direction, ref distance, mask, triggers))
            Sweep<T>.Collect(shape, rotation, position, along, distance);
    }

    /// <summary>
    /// A radius of zero or less is raised to Thinnest, so the shape always has some thickness.
    /// </summary>
    static SupportPrimitives.Sphere Sphere(float radius) => SupportPrimitives.CreateSphere(MathF.Max(radius, Thinnest));

    /// <summary>
    /// Raised on each axis by itself: half sizes of (1, 0, 1) become (1, Thinnest, 1), a thin
    /// plate.
    /// </summary>
    static SupportPrimitives.Box Box(Vector3 halfSize) =>
        SupportPrimitives.CreateBox(Vector3.Max(halfSize, new Vector3(Thinnest)));

    /// <summary>
    /// Takes half the distance between the centres, without the round ends: centres at heights 0
    /// and 2 give 1, placed around height 1. Coinciding centres give Thinnest, which is practically
    /// a sphere.
    /// </summary>
    static SupportPrimitives.Capsule Capsule(Vector3 one, Vector3 other, float radius) =>
        SupportPrimitives.CreateCapsule(MathF.Max(radius, Thinnest), MathF.Max(Vector3.Distance(one, other) / 2, Thinnest));

    /// <summary>
    /// The capsule's own axis is Y, so this turns Y towards the other end. Coinciding ends have no
    /// direction, and Y is left where it is.
    /// </summary>
    static Quaternion Along(Vector3 one, Vector3 other) =>
        Maths.FromTo(Vector3.UnitY, one == other ? Vector3.UnitY : other - one);
}
