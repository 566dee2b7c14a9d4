namespace App.Bosses;

/// <summary>The target is the player, on foot.</summary>
public sealed class OnlyPlayerCondition : AttackConditionBase
{
    public override bool ValidateInner(SceneObject? target) => SpecialManager?.SHARED_OnlyPlayerCondition ?? IsPlayer(target);
}
