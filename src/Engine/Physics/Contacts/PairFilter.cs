using Jitter2.Collision;

namespace Engine.Physics;

/// <summary>Decides which of the pairs that come near each other may collide. Pairs with a trigger are only noted.</summary>
internal sealed class PairFilter : IBroadPhaseFilter
{
    public bool Filter(IDynamicTreeProxy first, IDynamicTreeProxy second)
    {
        var (one, other) = (((IColliderShape)first).Collider, ((IColliderShape)second).Collider);
        if (!CanMeet(one, other))
            return false;
        if (!one.isTrigger && !other.isTrigger)
            return (GivesWay(one.Owner) || GivesWay(other.Owner)) && (!one.Owner.Exists() || !other.Owner.Exists()
                || !one.Owner.Passes(other.Owner) && !one.Owner.Rides(other.Owner) && !other.Owner.Rides(one.Owner));
        TriggerWorld.Consider(one, other);
        return false;
    }

    /// <summary>
    /// The parts of one body never meet, nor does who detects nothing: a storm full of arms and legs would be thousands of pairs. Roads
    /// and silhouettes are only looked up.
    /// </summary>
    public static bool MayEverMeet(IDynamicTreeProxy first, IDynamicTreeProxy second)
    {
        var (one, other) = (((IColliderShape)first).Collider, ((IColliderShape)second).Collider);
        return one.Owner != other.Owner && Detects(one.Owner) && Detects(other.Owner)
            && !IsOnlyLookedUp(one) && !IsOnlyLookedUp(other) && !FallsThrough(one, other) && !FallsThrough(other, one);
    }

    public static bool CanMeet(Collider one, Collider other) =>
        one.Owner != other.Owner
        && Detects(one.Owner) && Detects(other.Owner)
        && !one.Ignores(other);

    static bool IsOnlyLookedUp(Collider collider) => collider.Object.Layer is Layers.Road or Layers.Silhouette;

    static bool FallsThrough(Collider splinter, Collider other) => splinter.Object.Layer == Layers.Splinters && other.Owner.Exists();

    /// <summary>Two of which neither can be pushed away have nothing to settle; trying to would divide by nothing.</summary>
    static bool GivesWay(Body? body) => body.Exists() && !body.isKinematic && !body.IsPinned;

    static bool Detects(Body? body) => !body.Exists() || body.detectCollisions;
}
