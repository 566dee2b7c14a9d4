namespace App.Powers;

/// <summary>The last resort of a hero who is almost dead: ice bursts out of the ground around him.</summary>
public sealed class AbilityFrozenSpikes : Ability
{
    /// <summary>Share of the radius in which somebody has to stand.</summary>
    const float Closeness = 0.75f;

    /// <summary>Share of the full health.</summary>
    public float healthThreshold = 0.1f;

    readonly Collider[] colliders = new Collider[32];
    readonly int layerMask = Layers.Mask(Layers.Impact, Layers.Enemy);
    Health? health;
    ProgressiveExplosion explosion = null!;
    float checkRadius;

    protected override void OnInitialized()
    {
        health = Owner.Find<Health>();
        explosion = Find<ProgressiveExplosion>()!;
        (explosion.Radius, explosion.Damage) = (GetFinalRadius(), GetFinalDamage());
        checkRadius = Closeness * explosion.Radius;
    }

    protected override bool OnHasValidConditions() => IsRunning
        || health.Exists() && !health.Dead() && health.GetCurrentHealth() <= healthThreshold
        && IsAnybodyClose();

    /// <summary>But for what he rides, and his dog.</summary>
    bool IsAnybodyClose()
    {
        var count = PhysicsQuery.OverlapSphere(OwnersPlace, checkRadius, colliders, layerMask);
        for (var i = 0; i < count; i++)
            if (colliders[i].Object.Tag != Tags.Dog
                && !Owner.IsBelow((colliders[i].Body.OrNull()?.Object).OrNull() ?? colliders[i].Object))
                return true;
        return false;
    }

    protected override void OnActivated(Vector3 position)
    {
        Transform.Position = OwnersPlace;
        explosion.Explode(Transform.Position, Owner);
    }
}
