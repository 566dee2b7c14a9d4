using System.Diagnostics.CodeAnalysis;

namespace App.Util;

/// <summary>Tells a fighter who stands within his reach: the nearest living target.</summary>
public sealed class AttackZone : Component
{
    /// <summary>Seconds.</summary>
    const float UnrootedLife = 3;

    /// <summary>Colliders with one of these tags count.</summary>
    public string[] targetTags = [Tags.Player];

    readonly TriggerMonitor targetTrigger = new();
    Health? targetHealth;

    public bool IsIn => targetTrigger.IsTriggered();

    public Health? TargetHealth => IsIn ? targetHealth : null;

    protected override void OnFirstFrame() => Invoke(DeactivateUnlessUnderRoot, UnrootedLife);

    /// <summary>When it is switched on again, either of them may be in another street.</summary>
    protected override void OnDisabled() => targetTrigger.MarkTriggerExit();

    protected override void OnPhysicsStep() => targetTrigger.FixedUpdate();

    protected override void OnTriggerStay(Contact contact)
    {
        // His own body reaches into the zone, too.
        if (!targetTags.Contains(contact.Other.Object.Tag) || !TryGetHealth(contact.Other, out var candidate) || candidate.Dead()
            || Object.IsBelow(candidate.Object))
            return;
        var nearest = targetTrigger.GetMarketTrigger();
        if (nearest.Exists() && DistanceTo(candidate) > DistanceTo(nearest))
            return;
        targetHealth = candidate;
        targetTrigger.MarkTrigger(candidate);
    }

    static bool TryGetHealth(Collider collider, [NotNullWhen(true)] out Health? health)
    {
        if (!collider.TryFind(out health) && collider.TryFind(out ApplyDamageRedirect? redirect))
            health = redirect.GetHealth();
        return health.Exists();
    }

    /// <summary>Heights don't count.</summary>
    float DistanceTo(Component target) => Maths.Flat(target.Transform.Position - Transform.Position).Length();

    /// <summary>Zones in the depths of a body are left-overs of its model. Whoever hangs below something loses his, too.</summary>
    void DeactivateUnlessUnderRoot()
    {
        if (Object.Parent != Object.Root)
            Object.Active = false;
    }
}
