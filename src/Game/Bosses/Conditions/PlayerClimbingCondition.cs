/*
 * Prefers the manager's shared answer; otherwise the target must be the player, and he must be
 * climbing, on a rope or not grounded.
 */
namespace App.Bosses;

/// <summary>The player is the target and has no ground under his feet.</summary>
public sealed class PlayerClimbingCondition : AttackConditionBase
{
    PlayerModel playerModel = null!;
    CharacterControl? playerController;

    public override void Initialize(
        Boss owner, ISpecialAttackType? relatedAttack, BossTargetManager targetManager, BossSpecialAttacksManager? specialManager)
    {
        base.Initialize(owner, relatedAttack, targetManager, specialManager);
        playerModel = ServiceLocator.GetPlayerModel();
        // Looked up once: a hero object that is replaced later is noticed only after another
        // Initialize.
        playerController = playerModel.HeroObject.OrNull()?.Find<CharacterControl>();
    }

    public override bool ValidateInner(SceneObject? target) =>
        SpecialManager?.SHARED_PlayerClimbingCondition ?? (IsPlayer(target) && IsOffTheGround());

    /// <summary>
    /// Any one of the three is enough, so a mere jump counts; a missing controller counts as no.
    /// </summary>
    bool IsOffTheGround() =>
        playerModel.ClimbController.OrNull()?.Running() == true || playerModel.RopeController.OrNull()?.Running() == true
        || playerController.OrNull() is { Grounded: false };
}
