namespace App.Bosses;

public sealed class ChargeAttackType(BossChargeBehaviuor behaviour) : SpecialAttackTypeBase(behaviour.Id, behaviour)
{
    public override SpecialAttackAnimationType animationType => SpecialAttackAnimationType.Charge;

    public bool ContinuousTurningTowards { get; } = behaviour.ContinuousTurningTowards;
}
