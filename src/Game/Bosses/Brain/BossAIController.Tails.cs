/*
 * Links the tails manager to the brain: a catch becomes the target, a bite asks for a blow, and
 * the end restarts the pause before the next special attack. The snap's damage is prepared both at
 * the catch and on entering the animator's state, since either can come first.
 */
namespace App.Bosses;

/// <summary>What the tails have caught.</summary>
public sealed partial class BossAIController
{
    void InitializeTails()
    {
        if (!TailsManager.Exists())
            return;
        TailsManager.Initialize(Boss, BossBlackboard);
        TailsManager.OnAttackStart += OnTailAttackStart;
        TailsManager.OnAttackEnd += OnTailAttackEnd;
        TailsManager.OnEating += OnTailAttackEating;
    }

    void OnTailAttackStart(BossTailController tail, SceneObject victim)
    {
        BossTargetManager.SetTarget(victim);
        // The animator may still play a blow, and both tails can grab at once.
        if (BossBlackboard.IsTailAttack)
            PrepareSnap(BossBlackboard.AnimationID, tail);
    }

    /// <summary>He bites.</summary>
    void OnTailAttackEating(BossTailController tail)
    {
        isAttack = true;
        // Reaches the animator without waiting for the next TellAnimator.
        animator.OrNull()?.SetBool(attackParameter, true);
    }

    void OnTailAttackEnd(BossTailController tail) => ResetSpecialAttackTimer();

    void OnTailAttackEnter(int id)
    {
        if ((TailsManager.OrNull()?.ActiveTail).OrNull() is { } tail)
            PrepareSnap(id, tail);
    }

    /// <summary>
    /// The id must belong to a tail state, or the lookup throws.
    /// </summary>
    void PrepareSnap(int id, BossTailController tail) => Prepare(tailAttacks[id].SnapHitType, tail.IKTargetAreaDamage);

    void OnTailAttackEnd(int id) => ResetSpecialAttackTimer();
}
