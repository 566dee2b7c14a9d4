/*
 * Carries a projectile from being enabled to going off. A timer, a touched street vehicle, a solid
 * collision or a silhouette ahead can set it off, and all of them end in Active, which shows the
 * effect, bursts if explosive and releases the object unless it is cyclic. Without an explosion,
 * the touch handlers hurt what was hit first. OnEnabled and OnDisabled clear what one flight
 * leaves behind, so that the object can be used again.
 */
namespace App.Weapons;

/// <summary>A projectile that hurts what it touches, or explodes.</summary>
public sealed class Damage : DamageBase
{
    public ProjectileImpactScheme? impactScheme;
    public bool Explosive;
    public float ExplosionRadius = 20;
    public float ExplosionForce = 1000;

    /// <summary>Metres a second given to a body that is thrown.</summary>
    public float RagdollExplosionForce = 50;

    /// <summary>Tags of what is pushed harder, by <see cref="multiplier"/>.</summary>
    public List<string> tagsForMultiplier = [];
    public float multiplier = 5;

    /// <summary>Goes off when it touches something.</summary>
    public bool HitedActive = true;

    /// <summary>Seconds after which it goes off by itself.</summary>
    public float TimeActive;

    public SceneObject? waterSplashEffect;
    public float waterSplashMinScale = 0.5f, waterSplashMaxScale = 8;

    /// <summary>Size of the splash for each metre of depth.</summary>
    public float waterSplashScaleCoeficient = 0.2f;

    /// <summary>Metres under water from which nothing of the explosion is seen.</summary>
    const float HiddenDepth = 4;

    readonly HashSet<Transform> checkedCollisionTransforms = [];
    readonly List<Collider> spared = [];
    Collider? waterCollider;
    float timetemp;
    bool isOwnerSpared;

    /// <summary>Goes off here.</summary>
    public void Active(SceneObject? effect)
    {
        if (effect.Exists() && DepthUnderWater <= HiddenDepth && Pooler.Exists())
            smartPooler!.Pop(effect, Transform.Position, effect.Transform.Rotation);
        if (Explosive)
        {
            Weapons.Explosion.Burst(this);
            // The splash doesn't heed HiddenDepth: a burst too deep for its effect to be seen
            // still breaks the surface.
            ShowSplash();
        }
        if (!cyclic)
            Object.Release();
    }

    protected override void OnEnabled()
    {
        timetemp = Time.Now;
        waterCollider = null;
        isOwnerSpared = false;
        checkedCollisionTransforms.Clear();
    }

    protected override void OnDisabled()
    {
        // The ignored pairs are undone, or the next flight would pass through the previous
        // shooter.
        foreach (var collider in spared)
            if (collider.Exists() && TryFind(out Collider? own))
                own.IgnoreCollision(collider, ignore: false);
        spared.Clear();
    }

    protected override void OnFrame()
    {
        // With TimeActive 3, enabled at 10, it goes off in the first frame at 13 or later. With
        // TimeActive 0 a touch-triggered one has no timer, while one that ignores touches goes off
        // at once.
        if ((!HitedActive || TimeActive > 0) && Time.Now >= timetemp + TimeActive)
            Active(Effect);
    }

    protected override void OnPhysicsStep()
    {
        checkedCollisionTransforms.Clear();
        // Owner is read here, once for each flight, so it has to be set before the first physics
        // step.
        if (!isOwnerSpared)
            SpareOwner();
        // ReachSilhouette moves the projectile to the point of impact, so it has to stay the last
        // condition.
        if (HitedActive && Explosive && ReachSilhouette())
            Active(Effect);
    }

    protected override void OnTriggerEnter(Contact contact)
    {
        if (!HitedActive)
            return;
        var vehicle = WhoIs.Resolve(contact.Other, WhoIs.Masks.AllStreetVehicles, checkedCollisionTransforms);
        if (vehicle.IsEmpty || !DoDamageCheck(vehicle.GameObject!))
            return;
        if (Explosive)
            Active(Effect);
        else
        {
            Hurt(vehicle.GameObject!);
            Active(impactScheme is null ? Effect : impactScheme.metalImpactPrefab);
        }
    }

    protected override void OnTriggerStay(Contact contact)
    {
        if (contact.Other.Object.Tag == Tags.Water)
            waterCollider = contact.Other;
    }

    protected override void OnTriggerExit(Contact contact)
    {
        if (contact.Other == waterCollider)
            waterCollider = null;
    }

    protected override void OnCollisionEnter(Collision collision)
    {
        var other = collision.OtherObject;
        // Things that share its tag, such as other projectiles, don't set it off.
        if (!HitedActive || !DoDamageCheck(other) || other.Tag == Object.Tag
            || WhoIs.ResolveCollision(collision, WhoIs.Masks.AllStreetVehicles, checkedCollisionTransforms).Skipped)
            return;
        if (Explosive)
            Active(Effect);
        else
        {
            Hurt(other);
            Active(ImpactTemplateHelper.ResolveImpactTemplate(collision, Effect, impactScheme, emitImpactParticles));
        }
    }

    /// <summary>
    /// Water surface at 10 and projectile at 7.5 give 2.5. Above the surface it is negative, and
    /// without water 0; both count as shallow.
    /// </summary>
    float DepthUnderWater => waterCollider.Exists() ? waterCollider.Bounds.Max.Y - Transform.Position.Y : 0;

    void Hurt(SceneObject target) => target.Find<Health>().OrNull()?.ApplyDamage(Damage, DamageTypes.Shot, Owner);

    void SpareOwner()
    {
        // Set before the checks, so that a projectile without a source or collider doesn't search
        // again in each step.
        isOwnerSpared = true;
        if (Source.OrNull() is not { } source || !TryFind(out Collider? own))
            return;
        source.FindAllBelow(spared, includeInactive: true);
        foreach (var collider in spared)
            own.IgnoreCollision(collider);
    }

    void ShowSplash()
    {
        if (!waterSplashEffect.Exists() || !waterCollider.Exists() || !Pooler.Exists()
            || WaterManager.IsInsideUnderwaterBlocker(Transform.Position))
            return;
        var surface = Transform.Position with { Y = waterCollider.Bounds.Max.Y };
        var splash = smartPooler!.Pop(waterSplashEffect, surface, waterSplashEffect.Transform.Rotation);
        // With the default values, 1 m of depth gives 0.2 and is raised to 0.5, 10 m gives 2, and
        // from 40 m on it stays at 8.
        splash.Transform.LocalScale = new(
            Math.Clamp(waterSplashScaleCoeficient * DepthUnderWater, waterSplashMinScale, waterSplashMaxScale));
    }
}
