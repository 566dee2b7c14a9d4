/*
 * Lets a tail attack start if the special attacks manager's shared value says so; only when that
 * is null does it ask the boss's own tail manager, and a boss without one gets false.
 */
namespace App.Bosses;

/// <summary>Somebody is within reach of a free tail.</summary>
public sealed class TailsSpecialAttackCondition : AttackConditionBase
{
    BossTailsManager? tailsManager;

    public override void Initialize(
        Boss owner, ISpecialAttackType? relatedAttack, BossTargetManager targetManager, BossSpecialAttacksManager? specialManager)
    {
        base.Initialize(owner, relatedAttack, targetManager, specialManager);
        tailsManager = owner.Find<BossTailsManager>();
    }

    public override bool ValidateInner(SceneObject? target) =>
        SpecialManager?.SHARED_TailsSpecialAttackCondition ?? (tailsManager.Exists() && tailsManager.CanUse());
}
