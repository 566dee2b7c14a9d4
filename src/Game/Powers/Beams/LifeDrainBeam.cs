/*
 * Drains people lying or standing in the ray as well as riders of open vehicles, in each physics
 * step. Both searches share the struck set, so that many limbs count as one person.
 */
namespace App.Powers;

/// <summary>What people lose in it, its owner gets half of.</summary>
public sealed class LifeDrainBeam : Beam
{
    const float HealedShare = 0.5f;

    /// <summary>Flows back to the owner.</summary>
    public DrainParticles? drainParticles;

    protected override void OnActivate() => drainParticles.SetActiveSafe(false);

    protected override void OnDeactivate() => drainParticles.SetActiveSafe(false);

    protected override void OnTriggerStay(Contact contact)
    {
        Drain(WhoIs.Resolve(contact.Other, WhoIs.Entities.RagdollableEnemy, struck).GameObject);
        Drain(LaserHits.FindRider(contact.Other, struck));
    }

    void Drain(SceneObject? person)
    {
        if (!person.Exists() || !person.TryFind(out Health? health) || health.Dead())
            return;
        if (drainParticles.Exists() && Owner.Exists())
        {
            // Flow comes before switching on: it restarts the drops' clock only while their object
            // is still inactive.
            drainParticles.Flow(health.GetTargetBone(), Owner.Object);
            drainParticles.Object.Active = true;
        }
        health.ApplyNamelessDamage(Damage, DamageTypes.Internal);
        // Damage of 10 heals 5, even if the person had less than that left.
        Owner.OrNull()?.Find<Health>().OrNull()?.Heal(Damage * HealedShare);
    }
}
