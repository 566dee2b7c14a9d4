namespace App.Bosses;

/// <summary>The boss has to do with the player.</summary>
public sealed class AbilityActiveCondition : AttackConditionBase
{
    public override bool ValidateInner(SceneObject? target) => IsPlayer(target);
}
