/*
 * Listens to the boss's damage event and compares the time of the last blow with the present:
 * struck at 10, it holds until just before 12 by default.
 */
namespace App.Bosses;

/// <summary>Somebody hurt the boss a moment ago.</summary>
public sealed class BeingAttackedCondition : AttackConditionBase
{
    /// <summary>Seconds.</summary>
    public float AcceptableTimeSinceDamage = 2;

    float lastDamageTime;

    public override void Initialize(
        Boss owner, ISpecialAttackType? relatedAttack, BossTargetManager targetManager, BossSpecialAttacksManager? specialManager)
    {
        // Unsubscribes from the former owner while Owner still names him; otherwise a second call
        // would subscribe twice.
        Deinitialize();
        base.Initialize(owner, relatedAttack, targetManager, specialManager);
        owner.Health!.OnDamage += Remember;
    }

    public override void Deinitialize()
    {
        // Owner is null until the first Initialize, so the flag is asked first.
        if (Initialized && Owner.Health.Exists())
            Owner.Health.OnDamage -= Remember;
        base.Deinitialize();
    }

    public override bool ValidateInner(SceneObject? target) => target.Exists() && Time.Now < lastDamageTime + AcceptableTimeSinceDamage;

    void Remember(float damage, int damageType, SceneObject? agressor) => lastDamageTime = Time.Now;
}
