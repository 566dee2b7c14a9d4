namespace App.Bosses;

/// <summary>A grab with a tail, as its movement describes it.</summary>
public sealed class TailsAttackType(BossTailsAttackBehaviour behaviour) : SpecialAttackTypeBase(behaviour.Id, behaviour)
{
    public override SpecialAttackAnimationType animationType => SpecialAttackAnimationType.TailAttack;
}
