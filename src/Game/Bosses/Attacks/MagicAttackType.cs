namespace App.Bosses;

/// <summary>A power that is cast, as its movement describes it.</summary>
public sealed class MagicAttackType(BossMagicBehaviour behaviour) : SpecialAttackTypeBase(behaviour.Id, behaviour)
{
    public override SpecialAttackAnimationType animationType => SpecialAttackAnimationType.Magic;
}
