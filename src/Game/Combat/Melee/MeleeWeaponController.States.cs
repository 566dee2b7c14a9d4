namespace App.Weapons;

/// <summary>What the holder is doing, as his animator has it.</summary>
public sealed partial class MeleeWeaponController
{
    /// <summary>Speed from which he runs.</summary>
    const float RunSpeed = 0.1f;

    public bool IsAnimatorInTransition => animator.IsInTransition();

    public bool IsInIdleState => Plays(animatorHandler.MeleeAttackIdleState);

    public bool IsInRunState => animatorHandler.Forward > RunSpeed && !IsAnimatorInTransition;

    public bool IsInAttackState => IsCutting || IsInRemoteAttackState;

    public bool IsInRemoteAttackState => Plays(animatorHandler.MeleeAttackRemoteState);

    /// <summary>The blade is sharp.</summary>
    public bool CanApplyHit => IsCutting && health.GetCurrentHealth() > 0;

    /// <summary>The movement may turn the holder.</summary>
    public bool IsPossibleRotation => IsInIdleState || IsInAttackState;

    public bool IsCrawling => animatorHandler.Crawl;

    bool IsCutting => Plays(animatorHandler.MeleeAttackBaseState) || Plays(animatorHandler.MeleeAttackExtraState)
        || Plays(animatorHandler.MeleeAttackGroundState);

    bool Plays(AnimatorState state) => state.Running && !IsAnimatorInTransition;
}
