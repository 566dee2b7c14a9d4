/*
 * Wraps one particle system or one trail so that both kinds can be switched alike through
 * EnableEffect. AllBelow gathers them under an object, inactive ones too, and gives an empty array
 * when there is no object.
 */
namespace App.Bosses;

/// <summary>Light and dust of an attack, switched on while it lasts.</summary>
public sealed class BossSpecialEffect
{
    public BossSpecialEffect(ParticleSystem particles) => (gameObject, particleSystem) = (particles.Object, particles);

    public BossSpecialEffect(TrailRenderer trail) => (gameObject, trailRenderer) = (trail.Object, trail);

    public SceneObject gameObject { get; }

    public ParticleSystem? particleSystem { get; }

    public TrailRenderer? trailRenderer { get; }

    /// <summary>All there are below an object.</summary>
    public static BossSpecialEffect[] AllBelow(SceneObject? parent) => !parent.Exists() ? [] :
    [
        .. parent.FindAllBelow<ParticleSystem>(includeInactive: true).Select(static particles => new BossSpecialEffect(particles)),
        .. parent.FindAllBelow<TrailRenderer>(includeInactive: true).Select(static trail => new BossSpecialEffect(trail)),
    ];

    /// <summary>
    /// Each constructor fills only one of the two, so the other branch is skipped. The gameObject
    /// itself is neither activated nor deactivated.
    /// </summary>
    public void EnableEffect(bool isOn)
    {
        if (particleSystem.Exists())
            particleSystem.emits = isOn;
        if (trailRenderer.Exists())
            trailRenderer.Enabled = isOn;
    }
}
