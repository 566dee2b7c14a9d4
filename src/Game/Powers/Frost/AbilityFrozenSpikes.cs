namespace App.Powers;

/// <summary>The last resort of a hero who is almost dead: ice bursts out of the ground around him.</summary>
public sealed class AbilityFrozenSpikes : Ability
{
    /// <summary>Share of the radius in which somebody has to stand.</summary>
    const float Closeness = 0.75f;

    /// <summary>Share of the full health.</summary>
    public float healthThreshold = 0.1f;

    readonly Collider[] colliders = new Collider[8];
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
        && PhysicsQuery.OverlapSphere(Owner.Transform.Position, checkRadius, colliders, layerMask) > 0;

    protected override void OnActivated(Vector3 position)
    {
        Transform.Position = Owner.Transform.Position;
        explosion.Explode(Transform.Position, Owner);
    }
}
