namespace App.Bosses;

public sealed class MagicAttackType(BossMagicBehaviour behaviour) : SpecialAttackTypeBase(behaviour.Id, behaviour)
{
    public override SpecialAttackAnimationType animationType => SpecialAttackAnimationType.Magic;
}
