namespace App.Player;

/// <summary>
/// For somebody who stands firm: he neither reels nor strikes back, so the first blow, bullet or flame throws him down. When he has got
/// up nobody can push him about either.
/// </summary>
public sealed class FallsWhenStruck : Component
{
    Health health = null!;
    RagdollHelper ragdoll = null!;

    protected override void OnCreated()
    {
        (health, ragdoll) = (this.GetComponentSafe<Health>()!, this.GetComponentSafe<RagdollHelper>()!);
        health.OnDamage += Fall;
        this.GetComponentSafe<RigidbodyHelper>()!.SetKinematic(true, this);
    }

    protected override void OnDestroyed() => health.OnDamage -= Fall;

    void Fall(float damage, int damageType, SceneObject? aggressor)
    {
        if (damageType is DamageTypes.Punch or DamageTypes.Shot or DamageTypes.Laser or DamageTypes.Burn or DamageTypes.Acid)
            ragdoll.Ragdolled = true;
    }
}
