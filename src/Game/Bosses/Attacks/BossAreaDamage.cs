/*
 * Deals one blow to all that lies in a sphere around this object. HitNow stores the centre and the
 * owner, has FindTargets sort the colliders in reach into four lists, works through these and
 * empties them again. Whatever has health goes through Hurt, which chooses push and multiplier and
 * ends in Damaged; props, plants and fragmentable parts get force calls of their own. The lists
 * and origin are shared by these methods and hold good only during one HitNow.
 */
namespace App.Bosses;

/// <summary>Hurts and pushes everything around it at once, when told to.</summary>
public sealed class BossAreaDamage : Component
{
    /// <summary>Windows of vehicles burst as well.</summary>
    public bool IsAllowedDetectFragmentablePart;
    public float FragmentPartExplosionForce = 50, FragmentPartExplosionRadius = 5;

    public bool IsAllowedDetectVegetation;
    /// <summary>
    /// Unlike Force and Radius, these two and the pair for fragmentable parts are not taken over by
    /// CopySettings: this point's own values stay in use.
    /// </summary>
    public float VegetationExplostionForce = 100, VegetationRadius = 5;

    /// <summary>Where to it pushes, in its own frame.</summary>
    public Vector3 HitDirection = new(0, 1, 1);

    /// <summary>Metres.</summary>
    public float Radius = 3;
    public float Force = 200;
    public float Damage = 500;

    /// <summary>The share of <see cref="Force"/> that each kilogram feels.</summary>
    public float HumanMassMod = 0.5f, VehicleMassMod = 1.5f, BreakableObjMassMod = 0.5f;

    /// <summary>The player and his dogs take the plain damage.</summary>
    public float NPCDamageMultiplier = 10, VehicleDamageMultiplier = 5, BreakableDamageMultiplier = 10;

    /// <summary>
    /// The lists are kept between hits so that each blow reuses their storage. They must be empty
    /// when FindTargets starts, or old targets would be struck again.
    /// </summary>
    readonly List<Health> healthTargets = new(64);
    readonly List<IBreakableProp> propTargets = new(64);
    readonly List<FragmentablePart> fragmentablePartTargets = new(64);
    readonly List<DestroyableVegetation> destroyableVegetationTargets = new(64);
    readonly List<Collider> rayCastResults = new(256);
    Vector3 origin;

    /// <summary>Answers for the damage, and is spared.</summary>
    public SceneObject? Owner { get; set; }

    /// <summary>Told of everybody who was hit.</summary>
    public Action<Health>? TargetHit { get; set; }

    /// <summary>Takes over how an attack hits. How far it reaches is up to the size of this point.</summary>
    public void CopySettings(BossAreaDamage template, float damage)
    {
        (HitDirection, Force) = (template.HitDirection, template.Force);
        (HumanMassMod, VehicleMassMod, BreakableObjMassMod) =
            (template.HumanMassMod, template.VehicleMassMod, template.BreakableObjMassMod);
        (IsAllowedDetectVegetation, IsAllowedDetectFragmentablePart) =
            (template.IsAllowedDetectVegetation, template.IsAllowedDetectFragmentablePart);
        (NPCDamageMultiplier, BreakableDamageMultiplier, VehicleDamageMultiplier) =
            (template.NPCDamageMultiplier, template.BreakableDamageMultiplier, template.VehicleDamageMultiplier);
        (Damage, Radius) = (damage, Transform.WorldScale.X);
    }

    public void HitNow(SceneObject owner)
    {
        (origin, Owner) = (Transform.Position, owner);
        FindTargets();
        // The sphere finds colliders, but here the target's own position must lie within Radius:
        // with a Radius of 3, a vehicle whose flank reaches in while its position is 4 m away goes
        // unhurt. Exists is asked because the damage to an earlier target, or its TargetHit
        // handler, may have destroyed this one.
        foreach (var health in healthTargets)
            if (health.Exists() && Vector3.Distance(health.Transform.Position, origin) <= Radius)
            {
                Hurt(health);
                TargetHit?.Invoke(health);
            }
        // Dividing by the physics step turns the push into the force that gives it within one
        // step: at 0.02 s, 200 becomes 10000.
        foreach (var prop in propTargets)
            prop.DestroyByForce(Push / Time.PhysicsStep, BreakableObjMassMod);
        foreach (var plant in destroyableVegetationTargets)
            plant.Explode(VegetationExplostionForce, origin, VegetationRadius, 0, isBurning: false);
        foreach (var part in fragmentablePartTargets)
            part.Explode(origin, FragmentPartExplosionForce, FragmentPartExplosionRadius);
        healthTargets.Clear();
        propTargets.Clear();
        destroyableVegetationTargets.Clear();
        fragmentablePartTargets.Clear();
    }

    void FindTargets()
    {
        PhysicsQuery.OverlapSphere(origin, Radius, rayCastResults, Layers.Everything);
        foreach (var collider in rayCastResults)
        {
            if (collider.Object == Owner)
                continue;
            // Several colliders can resolve to one target; AddUnique keeps it from being hurt once
            // for each of them.
            if (WhoIs.Resolve(collider, WhoIs.Masks.BulletImpactResolving) is { IsEmpty: false } found)
            {
                if (found.Transform!.TryFind(out Health? health))
                    healthTargets.AddUnique(health);
                // A rush hits in every step: what already flies is left alone.
                if (found.Transform.TryFind(out IBreakableProp? prop) && !found.Transform.Find<Body>().Exists())
                    propTargets.AddUnique(prop);
            }
            if (IsAllowedDetectVegetation && WhoIs.Compare(collider, WhoIs.Entities.DestroyableVegetation)
                && Plants.At(collider).OrNull() is { } plant)
                destroyableVegetationTargets.AddUnique(plant);
            if (IsAllowedDetectFragmentablePart && PartOf(collider).OrNull() is { } part)
                fragmentablePartTargets.AddUnique(part);
        }
        rayCastResults.Clear();
    }

    static FragmentablePart? PartOf(Collider collider) => FragmentablePart.TryGetFragmentablePart(collider).OrNull()
        ?? (collider.Object.Tag == Tags.VehicleCollider ? collider.Find<FragmentablePart>() : null);

    /// <summary>
    /// Normalizing makes the length depend on Force alone: (0, 1, 1) with a Force of 200 gives
    /// about (0, 141, 141) while the object is not turned.
    /// </summary>
    Vector3 Push => Maths.SafeNormalize(Transform.TransformDirection(HitDirection)) * Force;

    /// <summary>
    /// Calls itself for the driver of an open vehicle and then goes on with the vehicle, so one
    /// blow can hurt both.
    /// </summary>
    void Hurt(Health target)
    {
        // The block is tested against the plain Damage, before any multiplier, and ends
        // everything: no push, no ragdoll, no driver thrown off.
        if (target.IsBlockingDamage(Damage))
            return;
        // Whoever rides in the open is struck himself, and not as hard as what he rides.
        if (target.TryFind(out VehicleComponents? ridden) && ridden.IsOpen
            && ridden.KickOffCurrentDriver(relocateCharacter: false, relocateForward: false).OrNull() is { } driver
            && driver.TryFind(out Health? rider))
            Hurt(rider);
        var push = Push;
        if (push != default && target.TryFind(out RagdollHelper? ragdoll) && (ragdoll.pelvis.OrNull()?.Find<Body>()).OrNull() is { } pelvis)
        {
            ragdoll.Ragdolled = true;
            pelvis.AddForce(push * pelvis.mass * HumanMassMod, ForceMode.VelocityChange);
            // With the defaults the player is dealt 500 here and any other ragdoll 5000.
            Damaged(target, target == ServiceLocator.GetPlayerModel().Health ? 1 : NPCDamageMultiplier);
        }
        else if (push != default && target.Find<VehicleComponents>().Exists() && target.TryFind(out Body? body))
        {
            // An impulse is divided by the mass, so multiplying by it first gives vehicles of any
            // weight the same change of speed: 200 * 1.5 = 300.
            body.AddForce(push * body.mass * VehicleMassMod, ForceMode.Impulse);
            Damaged(target, VehicleDamageMultiplier);
        }
        else
            Damaged(target, target.Object.Tag == Tags.Dog ? 1 : BreakableDamageMultiplier);
    }

    void Damaged(Health target, float multiplier) => target.ApplyDamage(Damage * multiplier, DamageTypes.Punch, Owner);
}
