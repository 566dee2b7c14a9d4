namespace App.Bosses;

/// <summary>The target stands on the line of the boss's view. Walls do not hide anybody from him.</summary>
public sealed class RaycastCondition : AttackConditionBase
{
    /// <summary>Metres.</summary>
    public const float RAYCAST_RADIUS = 2;

    const float Farthest = 999;

    static readonly WhoIsItemDefinition[] targetsDef =
        WhoIsMasks.MergeMasks(WhoIs.Masks.AllHumans, WhoIs.Masks.AllAnimals, WhoIs.Masks.AllVehicles);

    readonly RayHit[] hits = new RayHit[8];

    public override bool ValidateInner(SceneObject? target) => SpecialManager?.SHARED_RaycastCondition
        ?? (target.Exists() && DoRaycast(target, Owner.Transform.Position));

    public bool DoRaycast(SceneObject target, Vector3 start)
    {
        var aim = target.Transform.Position + Vector3.UnitY;
        var direction = Maths.SafeNormalize(aim - (start + Owner.raycastStart.LocalPosition));
        // A ball that rolls from his feet, as steeply as he looks.
        var count = PhysicsQuery.SphereCastAll(start, RAYCAST_RADIUS, direction, hits, Farthest, Owner.RaycastMask, Triggers.Ignore);
        for (var i = 0; i < count; i++)
            if (hits[i].Collider.Exists() && WhoIs.Compare(hits[i].Collider, targetsDef) && IsPartOf(target, hits[i].Collider.Object))
                return true;
        return false;
    }

    static bool IsPartOf(SceneObject target, SceneObject hit) => hit == target || hit.IsBelow(target);
}
