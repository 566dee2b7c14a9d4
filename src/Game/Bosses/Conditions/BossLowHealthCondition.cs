/*
 * Takes the manager's shared answer if there is one; otherwise a health of 0.25 counts as 25
 * percent.
 */
namespace App.Bosses;

/// <summary>The boss is badly hurt.</summary>
public sealed class BossLowHealthCondition : AttackConditionBase
{
    public float LowHealthPercentage = 30;

    public override bool ValidateInner(SceneObject? target) =>
        SpecialManager?.SHARED_BossLowHealthCondition ?? Owner.Health!.GetCurrentHealth() * 100 < LowHealthPercentage;
}
