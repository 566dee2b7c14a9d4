/*
 * Finds the colliders that a sphere, box or capsule overlaps. Each public method passes Find a
 * shape, its pose and a box around it; Find asks the simulation's tree what is near that box, then
 * tests the shape itself. The result stands in a static list that the next query clears, so
 * CopyInto hands it to the caller at once, and two queries must not run at the same time.
 */
using Jitter2.Collision;
using Jitter2.Collision.Shapes;

namespace Engine.Physics;

/// <summary>What lies in a region, oldest collider first. Answers how many were found, or fit into the buffer.</summary>
public static partial class PhysicsQuery
{
    static readonly List<IDynamicTreeProxy> near = new(32_768);
    static readonly List<Collider> found = new(1024);
    static readonly Comparison<Collider> byAge = static (a, b) => a.Number.CompareTo(b.Number);

    public static int OverlapSphere(Vector3 center, float radius, Span<Collider> into,
        int mask = Layers.Seen, Triggers triggers = Triggers.Include) =>
        Find(Sphere(radius), Quaternion.Identity, center, BoundsOf(center, new(radius), Quaternion.Identity), mask, triggers)
            .CopyInto(into);

    public static int OverlapSphere(Vector3 center, float radius, List<Collider> into,
        int mask = Layers.Seen, Triggers triggers = Triggers.Include) =>
        Find(Sphere(radius), Quaternion.Identity, center, BoundsOf(center, new(radius), Quaternion.Identity), mask, triggers)
            .CopyInto(into);

    public static int OverlapBox(Vector3 center, Vector3 halfSize, Quaternion rotation, Span<Collider> into,
        int mask = Layers.Seen, Triggers triggers = Triggers.Include) =>
        Find(Box(halfSize), rotation, center, BoundsOf(center, halfSize, rotation), mask, triggers).CopyInto(into);

    public static int OverlapBox(Vector3 center, Vector3 halfSize, Quaternion rotation, List<Collider> into,
        int mask = Layers.Seen, Triggers triggers = Triggers.Include) =>
        Find(Box(halfSize), rotation, center, BoundsOf(center, halfSize, rotation), mask, triggers).CopyInto(into);

    /// <summary>A capsule given by the centres of its round ends.</summary>
    public static int OverlapCapsule(Vector3 one, Vector3 other, float radius, Span<Collider> into,
        int mask = Layers.Seen, Triggers triggers = Triggers.Include) => Find(Capsule(one, other, radius), Along(one, other),
            (one + other) / 2, Bounds.Of([one, other]).Grown(radius), mask, triggers).CopyInto(into);

    /// <summary>
    /// The shape sits midway between the two centres: (0, 0, 0) and (0, 2, 0) put it at (0, 1, 0).
    /// The box spans the centres only, so it has to grow by the radius to take in the round ends.
    /// </summary>
    public static int OverlapCapsule(Vector3 one, Vector3 other, float radius, List<Collider> into,
        int mask = Layers.Seen, Triggers triggers = Triggers.Include) => Find(Capsule(one, other, radius), Along(one, other),
            (one + other) / 2, Bounds.Of([one, other]).Grown(radius), mask, triggers).CopyInto(into);

    /// <summary>
    /// What lies outside the given box is never tested, so it has to enclose the whole shape.
    /// </summary>
    static List<Collider> Find<T>(T shape, Quaternion rotation, Vector3 position, Bounds around, int mask, Triggers triggers)
        where T : ISupportMappable
    {
        QueryFilter.Set(mask, triggers);
        near.Clear();
        found.Clear();
        PhysicsWorld.Simulation.DynamicTree.Query(near, new Jitter2.LinearMath.JBoundingBox(around.Min, around.Max));
        foreach (var proxy in near)
        {
            var collider = ((IColliderShape)proxy).Collider;
            // The shape test comes last, after the mask and the search for duplicates have spared
            // it what they can. A collider with several shapes is listed once, and a miss on one
            // shape still leaves the others to be tried.
            if (QueryFilter.Wants(proxy) && !found.Contains(collider)
                && ShapeTests.Overlap(shape, rotation, position, (RigidBodyShape)proxy))
                found.Add(collider);
        }
        found.Sort(byAge);
        return found;
    }

    /// <summary>
    /// Turned about the origin first and moved afterwards; the other way round, the box would swing
    /// away from its centre.
    /// </summary>
    static Bounds BoundsOf(Vector3 center, Vector3 halfSize, Quaternion rotation) =>
        Bounds.Around(default, halfSize * 2).Transformed(
            Matrix4x4.CreateFromQuaternion(rotation) * Matrix4x4.CreateTranslation(center));

    static int CopyInto(this List<Collider> from, Span<Collider> buffer)
    {
        // Five found and room for three give the three oldest and the answer 3; entries beyond the
        // count keep what they held.
        var count = Math.Min(from.Count, buffer.Length);
        for (var i = 0; i < count; i++)
            buffer[i] = from[i];
        return count;
    }

    static int CopyInto(this List<Collider> from, List<Collider> list)
    {
        list.Clear();
        list.AddRange(from);
        return from.Count;
    }
}
