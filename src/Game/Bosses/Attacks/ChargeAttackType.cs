namespace App.Bosses;

/// <summary>A run at the hero, as its movement describes it.</summary>
public sealed class ChargeAttackType(BossChargeBehaviuor behaviour) : SpecialAttackTypeBase(behaviour.Id, behaviour)
{
    public override SpecialAttackAnimationType animationType => SpecialAttackAnimationType.Charge;

    public bool ContinuousTurningTowards { get; } = behaviour.ContinuousTurningTowards;
}
