/*
 * Drops icicles from above the aim and lets the first particle hit stand for the volley.
 * OnActivated hooks Strike to the monitor; Strike unhooks itself, sets off one explosion and
 * starts Patter, which only plays sounds. OnDeactivated stops both.
 */
using System.Collections;

namespace App.Powers;

/// <summary>A volley of icicles out of the sky.</summary>
public sealed class AbilityIceArrows : Ability
{
    /// <summary>Metres above the aim from which they come.</summary>
    public float verticalOffset = 5;
    public int numberOfHits = 10;

    /// <summary>Seconds.</summary>
    public FloatRange hitInterval = new(0.1f, 0.3f);
    public AudioClip[] hitSounds = [];

    ProgressiveExplosion explosion = null!;
    CollisionMonitor monitor = null!;
    Routine? hits;

    public override float GetFinalDamage() =>
        Settings.baseDamage * (1 + PlayerOwner.GetAttributeValuePercentual(AttributeType.IceArrowsDamage));

    protected override void OnInitialized()
    {
        // Inactive objects are included because the explosion is switched off between uses.
        explosion = FindBelow<ProgressiveExplosion>(includeInactive: true)!;
        monitor = FindBelow<CollisionMonitor>(includeInactive: true)!;
        explosion.Object.Active = false;
    }

    protected override void OnActivated(Vector3 position)
    {
        Transform.Position = position + Vector3.UnitY * verticalOffset;
        monitor.ParticleCollision = Strike;
    }

    protected override void OnDeactivated()
    {
        base.OnDeactivated();
        hits?.Stop();
        hits = null;
        explosion.Object.Active = false;
    }

    protected override float GetEnergyConsumationModifier() =>
        PlayerOwner.GetAttributeValuePercentual(AttributeType.IceArrowsEnergyCost);

    /// <summary>The first one to arrive counts for all.</summary>
    void Strike(SceneObject struck, ParticleSystem arrows)
    {
        // Later icicles find no handler, so the damage is dealt once per activation.
        monitor.ParticleCollision = null;
        (explosion.Damage, explosion.Radius) = (GetFinalDamage(), GetFinalRadius());
        // Only the height comes from the hit; X and Z stay. A first hit at height 1, far off to
        // the side, still bursts at the explosion's own X and Z, at height 1.
        explosion.Transform.Position = explosion.Transform.Position with { Y = monitor.ParticlePoint.Y };
        explosion.Object.Active = true;
        explosion.Explode(explosion.Transform.Position, Owner);
        hits?.Stop();
        hits = StartRoutine(Patter());
    }

    IEnumerator Patter()
    {
        // Ten hits at 0.1 to 0.3 seconds each last between 1 and 3 seconds.
        for (var i = 0; i < numberOfHits; i++)
        {
            PlaySound(Chance.Of(hitSounds));
            yield return new WaitSeconds(hitInterval.GetRandomValue());
        }
        hits = null;
    }
}
