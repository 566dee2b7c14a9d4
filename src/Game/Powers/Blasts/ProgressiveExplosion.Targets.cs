/*
 * Collects what an explosion can affect at the moment Explode runs, after origin and maxRadius
 * have been set. One sphere query yields colliders, and Classify sorts them into four lists,
 * possibly raising maxRadius. OnFrame then works the lists off: health and props when the front
 * gets to them, plants and windows on its next pass. Impact marks skip the lists and appear during
 * the search itself.
 */
namespace App.Powers;

/// <summary>Everything in reach, found once when it begins. Whoever comes later is not hit.</summary>
public sealed partial class ProgressiveExplosion
{
    readonly List<Health> healthTargets = new(64);
    readonly List<IBreakableProp> propTargets = new(64);
    readonly List<DestroyableVegetation> destroyableVegetationTargets = new(64);
    readonly List<FragmentablePart> fragmentablePartTargets = new(64);
    readonly List<Collider> rayCastResults = new(256);

    void FindTargets()
    {
        // A second Explode during a running one drops the targets the front had not reached yet.
        ForgetTargets();
        PhysicsQuery.OverlapSphere(origin, Radius, rayCastResults, Layers.Everything);
        foreach (var collider in rayCastResults)
            if (collider.Object != Owner)
                Classify(collider);
        rayCastResults.Clear();
    }

    void ForgetTargets()
    {
        healthTargets.Clear();
        propTargets.Clear();
        destroyableVegetationTargets.Clear();
        fragmentablePartTargets.Clear();
    }

    void Classify(Collider collider)
    {
        var who = WhoIs.Resolve(collider, WhoIs.Masks.BulletImpactResolving);
        var victim = Victims.Of(who, collider);
        // The middle of something large may lie farther out than its edge: the front runs on until there.
        if ((who.Transform.OrNull() ?? victim.OrNull()?.Transform).OrNull() is { } thing)
            maxRadius = MathF.Max(maxRadius, Vector3.Distance(origin, thing.Position));
        // FindTargets skips only colliders on Owner itself; this also spares the vehicle he sits
        // below. Without an owner nobody is spared.
        if (victim.Exists() && Owner.OrNull()?.IsBelow(victim.Object) != true)
            Add(healthTargets, victim);
        if (Force > 0)
            Add(propTargets, who.Transform.OrNull()?.Find<IBreakableProp>());
        if (IsAllowedDetectVegetation && WhoIs.Compare(collider, WhoIs.Entities.DestroyableVegetation))
            Add(destroyableVegetationTargets, Plants.At(collider));
        // Stays null when windows are not wanted; Add ignores that, and the collider may then get
        // an impact mark instead.
        var window = IsAllowedDetectFragmentablePart ? Windows.At(collider) : null;
        Add(fragmentablePartTargets, window);
        if (IsAllowedDetectProjectilImpact && !window.Exists() && !who.IsEmpty)
            ShowImpact(collider, who);
    }

    /// <summary>
    /// A body with several colliders turns up several times but is entered once, so it is hurt
    /// once.
    /// </summary>
    static void Add<T>(List<T> targets, T? target) where T : class, IEngineObject
    {
        if (target.Exists() && !targets.Contains(target))
            targets.Add(target);
    }

    void ShowImpact(Collider collider, WhoIsResult who)
    {
        var template = ImpactTemplateHelper.ResolveImpactTemplate(collider, null, ImpactScheme, who, emitImpactParticles: true);
        if (!template.Exists() || ServiceLocator.Get<SmartPooler>().OrNull() is not { } pooler)
            return;
        var ahead = Owner.Exists() ? Owner.Transform.Forward : Vector3.UnitZ;
        var impact = pooler.Pop(template, collider.Transform.Position, Maths.LookRotation(ahead), out var poolable);
        // Parented so that the mark moves along with what was hit.
        impact.SetParent(collider.Object);
        // Leaves are blown far away.
        if (who.Compare(WhoIs.Entities.Foliage))
            foreach (var system in impact.FindAllBelow<ParticleSystem>())
                system.startSpeed = (Chance.Range(70, 100f), Chance.Range(120, 150f));
        if (poolable.IsNew && impact.TryFind(out DamageBase? damage))
            damage.smartPooler = pooler;
    }
}
