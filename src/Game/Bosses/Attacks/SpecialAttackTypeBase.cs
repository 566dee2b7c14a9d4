namespace App.Bosses;

/// <summary>One special attack of a boss: its movement in the animator, and when he may choose it.</summary>
public abstract class SpecialAttackTypeBase(int animationID, BossConditableBaseBehaviour behaviour) : ISpecialAttackType
{
    public abstract SpecialAttackAnimationType animationType { get; }

    public And? attackConditions { get; set; } = behaviour.AttackConditions;

    public And? forceCheckWhen { get; set; } = behaviour.ForceCheckWhen;

    public int forceCheckPriority { get; set; } = behaviour.ForceCheckPriority;

    public float WaitAfterDelay { get; set; } = behaviour.WaitAfterDelay;

    public int GetAnimationID() => animationID;

    public override string ToString() => attackConditions?.Name ?? GetType().Name;
}
