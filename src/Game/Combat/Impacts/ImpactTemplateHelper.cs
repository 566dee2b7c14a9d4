/*
 * Maps what was hit to one prefab of a ProjectileImpactScheme, or to the explosion where there is
 * no scheme. Both overloads lead to ResolveImpactTemplateRaw, where the first matching test wins,
 * so the order of the tests is part of the rule. Null means that there is no template for this
 * hit.
 */
namespace App.Weapons;

/// <summary>Chooses what a hit looks like by what was hit.</summary>
public static class ImpactTemplateHelper
{
    public static SceneObject? ResolveImpactTemplate(Collider collider, SceneObject? explosion, ProjectileImpactScheme? scheme,
        WhoIsResult who, bool emitImpactParticles) =>
        ResolveImpactTemplateRaw(who, explosion, scheme, emitImpactParticles);

    /// <summary>
    /// Without a scheme the collision needs no resolving.
    /// </summary>
    public static SceneObject? ResolveImpactTemplate(Collision collision, SceneObject? explosion, ProjectileImpactScheme? scheme,
        bool emitImpactParticles) => scheme is null
        ? explosion
        : ResolveImpactTemplateRaw(WhoIs.ResolveCollision(collision, WhoIs.Masks.BulletImpactResolving), explosion, scheme,
            emitImpactParticles);

    /// <param name="explosion">For projectiles without a scheme.</param>
    /// <param name="emitImpactParticles">Off: only blood is shown.</param>
    public static SceneObject? ResolveImpactTemplateRaw(WhoIsResult who, SceneObject? explosion, ProjectileImpactScheme? scheme,
        bool emitImpactParticles)
    {
        if (scheme is null)
            return explosion;
        // Stands before the check of emitImpactParticles, so that bullets whose marks are thinned
        // out still draw blood.
        if (who.Compare(WhoIs.Masks.AllHumans) || who.Compare(WhoIs.Entities.RagdollPart) || who.Compare(WhoIs.Masks.AllAnimals))
            return scheme.bloodImpactPrefab;
        if (!emitImpactParticles || who.Compare(WhoIs.Entities.UnderwaterBlocker))
            return null;
        if (who.Compare(WhoIs.Masks.AllVehicles) || who.Compare(WhoIs.Entities.Breakable)
            || who.Compare(WhoIs.Entities.FallenVehiclePart))
            return scheme.metalImpactPrefab;
        if (who.Compare(WhoIs.Entities.Foliage))
            return scheme.foliageImpactPrefab;
        if (who.Compare(WhoIs.Entities.Water))
            return scheme.waterImpactPrefab;
        // Whatever matched nothing above counts as concrete; Grass, which Surfaces.At reports for
        // soft ground, throws up dirt.
        return who.Compare(WhoIs.Entities.Grass) ? scheme.dirtImpactPrefab : scheme.concreteImpactPrefab;
    }
}
