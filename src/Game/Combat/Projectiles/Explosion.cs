/*
 * Deals out one blast in a single call. Burst reports it, shakes the camera, gathers the colliders
 * within the blast radius and passes those that meet the projectile's damage check to Reach. Reach
 * tries one collider as victim, window, prop and plant, and Throw moves a victim that has just
 * been hurt. The set and the list are static and shared between blasts, so Burst empties them
 * around its work.
 */
namespace App.Weapons;

/// <summary>Hurts and throws everything around a projectile that goes off.</summary>
static class Explosion
{
    const float Upward = 3;

    /// <summary>Metres that the picture shakes close by, and the distance from which on nothing is felt.</summary>
    const float Shake = 0.3f, ShakeReach = 45;

    /// <summary>Metres a second that a lamp or a crate gets.</summary>
    const float PropPush = 6;

    static readonly HashSet<Transform> handled = [];
    static readonly List<Collider> around = new(256);

    public static void Burst(Damage projectile)
    {
        handled.Clear();
        if (projectile.Owner.CompareTagSafe(Tags.Player))
            Noise.Make();
        Scares.Add(projectile.Transform.Position, isGreat: true);
        // Full strength at no distance, none from 45 metres on: at 15 metres a third is lost and
        // 0.3 becomes 0.2.
        if (Camera.Main.Exists())
            CameraShake.Begin(Shake * (1 - Maths.InverseLerp(0, ShakeReach,
                Vector3.Distance(Camera.Main.Transform.Position, projectile.Transform.Position))));
        PhysicsQuery.OverlapSphere(projectile.Transform.Position, projectile.ExplosionRadius, around, Layers.Everything);
        for (var i = 0; i < around.Count; i++)
            if (around[i].Exists() && projectile.DoDamageCheck(around[i].Object))
                Reach(projectile, around[i]);
        // Static collections would otherwise hold on to scene objects until the next blast.
        around.Clear();
        handled.Clear();
    }

    static void Reach(Damage projectile, Collider collider)
    {
        var center = projectile.Transform.Position;
        var who = WhoIs.Resolve(collider, WhoIs.Masks.BulletImpactResolving, handled);
        // A victim may have several colliders. Add returns false for a health already in the set,
        // so another limb that leads to it does no second damage; a health on the resolved
        // transform itself skips that test.
        if (Victims.Of(who, collider).OrNull() is { } health && (health.Transform == who.Transform || handled.Add(health.Transform)))
        {
            // Damage goes first, since Throw asks whether the victim is dead.
            health.ApplyDamage(projectile.Damage, DamageTypes.Explosion, projectile.Owner);
            Throw(projectile, health);
        }
        if (Windows.At(collider).OrNull() is { } window)
            window.Explode(center, projectile.ExplosionForce, projectile.ExplosionRadius);
        if (!who.IsEmpty && who.Transform!.TryFind(out IBreakableProp? prop))
            prop.FlyFrom(center, PropPush);
        if (who.IsEmpty && WhoIs.Compare(collider, WhoIs.Entities.DestroyableVegetation))
            Plants.At(collider).OrNull()?.Explode(projectile.ExplosionForce, center, projectile.ExplosionRadius, 0, isBurning: true);
    }

    /// <summary>
    /// With a MaxHealth of 100, damage of 51 knocks the victim down and 50 does not. A body on the
    /// health's own object is pushed either way.
    /// </summary>
    static void Throw(Damage projectile, Health health)
    {
        var center = projectile.Transform.Position;
        // Whom it costs less than half of his health keeps his feet, unless a single blow throws him down.
        if (health.TryFind(out RagdollHelper? ragdoll)
            && (health.MaxHealth / 2 < projectile.Damage || health.Dead() || health.TryFind<FallsWhenStruck>(out _)))
        {
            ragdoll.Ragdolled = true;
            if (ragdoll.pelvis.OrNull() is { } pelvis && pelvis.TryFind(out Body? hips))
                hips.AddForce(Maths.SafeNormalize(pelvis.Position - center) * projectile.RagdollExplosionForce,
                    ForceMode.VelocityChange);
            ragdoll.Explosion(center);
        }
        if (health.TryFind(out Body? body))
            body.AddExplosionForce(projectile.ExplosionForce
                * (projectile.tagsForMultiplier.Contains(health.Object.Tag) ? projectile.multiplier : 1),
                center, projectile.ExplosionRadius, Upward);
    }
}
