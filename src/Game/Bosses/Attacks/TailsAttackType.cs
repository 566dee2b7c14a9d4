namespace App.Bosses;

public sealed class TailsAttackType(BossTailsAttackBehaviour behaviour) : SpecialAttackTypeBase(behaviour.Id, behaviour)
{
    public override SpecialAttackAnimationType animationType => SpecialAttackAnimationType.TailAttack;
}
