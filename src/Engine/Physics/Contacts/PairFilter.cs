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
            return one.Owner is not { } body || other.Owner is not { } otherBody || !body.Passes(otherBody);
        TriggerWorld.Consider(one, other);
        return false;
    }

    /// <summary>Static things never meet each other, nor do the parts of one body.</summary>
    public static bool CanMeet(Collider one, Collider other) =>
        one.Owner != other.Owner
        && (one.Owner is not { } body || body.detectCollisions)
        && (other.Owner is not { } otherBody || otherBody.detectCollisions)
        && !one.Ignores(other);
}
