/*
 * Finds the thing that a collider or scene object belongs to by comparing tags with definitions.
 * Resolve can climb from a child collider to the thing's root, while ResolveGameObject and
 * ResolveCollision look at the given object only. The Compare methods reduce the same answers to
 * yes or no. Matches end in CreateResult, where the caller's used set decides whether the thing
 * still counts. Masks must be built from the current Entities, because it holds those very
 * definition objects.
 */
using Used = System.Collections.Generic.HashSet<Engine.Scenes.Transform>;

namespace App.Core;

/// <summary>
/// Tells by tags alone what a collider belongs to. With a set of used transforms, each thing is found once only: for
/// explosions that must hurt everybody once.
/// </summary>
public static class WhoIs
{
    public static WhoIsEntities Entities { get; internal set; } = new();

    /// <summary>
    /// Static initializers run in the order they are written, so this must stay below Entities, or
    /// it would be given null.
    /// </summary>
    public static WhoIsMasks Masks { get; internal set; } = new(Entities);

    /// <summary>Builds both tables anew. What was taken from the old ones equals nothing in the new ones.</summary>
    public static void Initialize()
    {
        Entities = new();
        Masks = new(Entities);
    }

    public static WhoIsResult Resolve(Collider collider, WhoIsItemDefinition definition, Used? used = null)
    {
        var own = collider.Object;
        if (definition.HasColliderOnRoot && own.Tag == definition.RootTag)
            return CreateResult(own.Transform, definition, used);
        // A child collider needs a listed tag on itself and the root tag on some parent; the
        // nearest such parent is the result. A collider tagged VehicleCollider two levels below a
        // Vehicle object yields that object's transform.
        if (definition.ChildTags.Contains(own.Tag))
            for (var above = own.Parent; above.Exists(); above = above.Parent)
                if (above.Tag == definition.RootTag)
                    return CreateResult(above.Transform, definition, used);
        return default;
    }

    public static WhoIsResult Resolve(Collider collider, WhoIsItemDefinition[] mask, Used? used = null)
    {
        // A skipped thing is empty too, so the search goes on with the later definitions.
        foreach (var definition in mask)
            if (Resolve(collider, definition, used) is { IsEmpty: false } found)
                return found;
        return default;
    }

    public static WhoIsResult ResolveGameObject(SceneObject gameObject, WhoIsItemDefinition definition, Used? used = null) =>
        gameObject.Tag == definition.RootTag ? CreateResult(gameObject.Transform, definition, used) : default;

    public static WhoIsResult ResolveGameObject(SceneObject gameObject, WhoIsItemDefinition[] mask, Used? used = null)
    {
        // The first root tag that fits ends the search, even when the thing is skipped.
        foreach (var definition in mask)
            if (gameObject.Tag == definition.RootTag)
                return CreateResult(gameObject.Transform, definition, used);
        return default;
    }

    public static WhoIsResult ResolveCollision(in Collision collision, WhoIsItemDefinition definition, Used? used = null) =>
        ResolveGameObject(collision.OtherObject, definition, used);

    public static WhoIsResult ResolveCollision(in Collision collision, WhoIsItemDefinition[] mask, Used? used = null) =>
        ResolveGameObject(collision.OtherObject, mask, used);

    /// <summary>
    /// With a used set, asking also marks the thing: a second call for it with the same set gives
    /// false.
    /// </summary>
    public static bool Compare(Collider collider, WhoIsItemDefinition definition, Used? used = null) =>
        !Resolve(collider, definition, used).IsEmpty;

    public static bool Compare(Collider collider, WhoIsItemDefinition[] mask, Used? used = null) =>
        !Resolve(collider, mask, used).IsEmpty;

    public static bool CompareCollision(in Collision collision, WhoIsItemDefinition definition, Used? used = null) =>
        !ResolveCollision(collision, definition, used).IsEmpty;

    public static bool CompareCollision(in Collision collision, WhoIsItemDefinition[] mask, Used? used = null) =>
        !ResolveCollision(collision, mask, used).IsEmpty;

    public static bool CompareGameObject(SceneObject gameObject, WhoIsItemDefinition definition, Used? used = null) =>
        !ResolveGameObject(gameObject, definition, used).IsEmpty;

    public static bool CompareGameObject(SceneObject gameObject, WhoIsItemDefinition[] mask, Used? used = null) =>
        !ResolveGameObject(gameObject, mask, used).IsEmpty;

    /// <summary>
    /// Add returns false for a transform already in the set; the result then carries no transform,
    /// so IsEmpty holds. Without a set nothing is skipped.
    /// </summary>
    public static WhoIsResult CreateResult(Transform transform, WhoIsItemDefinition definition, Used? used = null) =>
        used is null || used.Add(transform)
            ? new(transform, definition, isSkipped: false)
            : new(null, definition, isSkipped: true);
}
