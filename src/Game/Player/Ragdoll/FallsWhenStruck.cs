namespace App.Player;

/// <summary>For somebody who belongs to a place: he neither reels nor strikes back, so the first blow throws him down.</summary>
public sealed class FallsWhenStruck : Component
{
    Health health = null!;
    RagdollHelper ragdoll = null!;

    protected override void OnCreated()
    {
        (health, ragdoll) = (this.GetComponentSafe<Health>()!, this.GetComponentSafe<RagdollHelper>()!);
        health.OnDamage += Fall;
    }

    protected override void OnDestroyed() => health.OnDamage -= Fall;

    void Fall(float damage, int damageType, SceneObject? aggressor)
    {
        if (damageType == DamageTypes.Punch)
            ragdoll.Ragdolled = true;
    }
}
