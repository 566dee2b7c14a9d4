/*
 * Holds what the boss is doing, for the states that read it to decide whether they are valid.
 * Setting ActiveSpecialAttack drives the rest: it updates the animation number, tells the attack's
 * conditions that it has begun, and on clearing starts the pause after it.
 * CannotInterruptAnimation sums all this up and keeps him from walking.
 */
namespace App.Bosses;

/// <summary>What a boss is busy with.</summary>
public sealed class BossBlackboard : Blackboard
{
    readonly DurationTimer waitAfterSpecialAttackTimer = new();
    ISpecialAttackType? activeSpecialAttack;

    /// <summary>A plain blow is under way.</summary>
    public bool IsAttacking { get; set; }

    /// <summary>He roars, or is about to.</summary>
    public bool IsRoaring { get; set; }

    /// <summary>He rests after the special attack.</summary>
    public bool WaitAfterDelayEnabled { get; set; } = true;

    /// <summary>Selects the animator's state; 0 without a special attack.</summary>
    public int AnimationID { get; private set; }

    public ISpecialAttackType? ActiveSpecialAttack
    {
        get => activeSpecialAttack;
        set
        {
            // Must run before the field is overwritten, as the delay belongs to the ended attack.
            // Replacing one attack directly by another starts no pause.
            if (value is null && activeSpecialAttack is { WaitAfterDelay: not 0 } ended && WaitAfterDelayEnabled)
                waitAfterSpecialAttackTimer.Run(ended.WaitAfterDelay);
            activeSpecialAttack = value;
            AnimationID = value?.GetAnimationID() ?? 0;
            value?.forceCheckWhen?.OnConditionAccepted();
            value?.attackConditions?.OnConditionAccepted();
        }
    }

    public bool IsSpecialAttack => activeSpecialAttack is not null;

    public bool IsMagic => activeSpecialAttack is { animationType: SpecialAttackAnimationType.Magic };

    public bool IsCharging => activeSpecialAttack is { animationType: SpecialAttackAnimationType.Charge };

    public bool IsTailAttack => activeSpecialAttack is { animationType: SpecialAttackAnimationType.TailAttack };

    /// <summary>
    /// Stays true after the attack is cleared: with a WaitAfterDelay of 3, until that pause has run
    /// out.
    /// </summary>
    public bool CannotInterruptAnimation =>
        IsAttacking || IsRoaring || IsSpecialAttack || waitAfterSpecialAttackTimer.InProgress();

    protected override void OnReset()
    {
        IsAttacking = IsRoaring = false;
        ActiveSpecialAttack = null;
        // Comes after the clearing above, which may itself have started this timer.
        waitAfterSpecialAttackTimer.Stop();
    }
}
