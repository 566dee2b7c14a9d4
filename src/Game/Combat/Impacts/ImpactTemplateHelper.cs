namespace App.Weapons;

/// <summary>Chooses what a hit looks like by what was hit.</summary>
public static class ImpactTemplateHelper
{
    public static SceneObject? ResolveImpactTemplate(Collider collider, SceneObject? explosion, ProjectileImpactScheme? scheme,
        WhoIsResult who, bool emitImpactParticles) =>
        scheme is null ? explosion : ResolveImpactTemplateRaw(who, explosion, scheme, emitImpactParticles);

    public static SceneObject? ResolveImpactTemplate(Collision collision, SceneObject? explosion, ProjectileImpactScheme? scheme,
        bool emitImpactParticles) => explosion; // open

    public static SceneObject? ResolveImpactTemplateRaw(WhoIsResult who, SceneObject? explosion, ProjectileImpactScheme? scheme,
        bool emitImpactParticles) => explosion; // open
}
