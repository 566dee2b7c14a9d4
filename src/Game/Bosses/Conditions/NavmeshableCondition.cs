namespace App.Bosses;

/// <summary>The boss can walk up to the target.</summary>
public sealed class NavmeshableCondition : AttackConditionBase
{
    readonly NavigationPath testPath = new();

    public override bool ValidateInner(SceneObject? target) => SpecialManager?.SHARED_NavmeshableCondition
        ?? (target.Exists() && Owner.CanReach(target.Transform.Position, testPath));
}
