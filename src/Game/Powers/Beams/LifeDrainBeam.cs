namespace App.Powers;

/// <summary>What people lose in it, its owner gets half of.</summary>
public sealed class LifeDrainBeam : Beam
{
    const float HealedShare = 0.5f;

    /// <summary>Flows back to the owner.</summary>
    public DrainParticles? drainParticles;

    protected override void OnActivate() => drainParticles.SetActiveSafe(false);

    protected override void OnDeactivate() => drainParticles.SetActiveSafe(false);

    protected override void OnTriggerStay(Contact contact) => TryHitEnemy(contact.Other);

    bool TryHitEnemy(Collider collider) =>
        WhoIs.Resolve(collider, WhoIs.Entities.RagdollableEnemy, struck) is { IsEmpty: false } enemy && TryApplyDamage(enemy.GameObject!, Damage);

    bool TryApplyDamage(SceneObject target, float damage)
    {
        if (target.Find<Health>().OrNull() is not { } health || health.Dead())
            return false;
        if (drainParticles.Exists() && Owner.Exists())
        {
            drainParticles.Flow(health.GetTargetBone(), Owner.Object);
            drainParticles.Object.Active = true;
        }
        health.ApplyDamage(damage, DamageTypes.Internal, null);
        Owner.OrNull()?.Find<Health>().OrNull()?.Heal(damage * HealedShare);
        return true;
    }
}
