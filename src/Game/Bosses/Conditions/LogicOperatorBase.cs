/*
 * Passes initialization, its undoing and the start of an attack down to the child conditions,
 * while subclasses decide how the answers combine. Initialize gives the same attack to the whole
 * tree, which ResetCooldowns later relies on.
 */
namespace App.Bosses;

/// <summary>A branch of the tree of conditions on which an attack depends.</summary>
public abstract class LogicOperatorBase : AttackConditionBase, ILogicOperator
{
    public AttackConditionBase[] conditions = [];

    public AttackConditionBase[] GetConditions() => conditions;

    /// <summary>
    /// Keeps the array itself and initializes nothing, so set the children before Initialize runs.
    /// </summary>
    public void SetConditons(AttackConditionBase[] conditions) => this.conditions = conditions;

    public override void Initialize(
        Boss owner, ISpecialAttackType? relatedAttack, BossTargetManager targetManager, BossSpecialAttacksManager? specialManager)
    {
        base.Initialize(owner, relatedAttack, targetManager, specialManager);
        foreach (var condition in conditions)
            condition.Initialize(owner, relatedAttack, targetManager, specialManager);
    }

    public override void Deinitialize()
    {
        base.Deinitialize();
        foreach (var condition in conditions)
            condition.Deinitialize();
    }

    public override void OnConditionAccepted()
    {
        // Cooldowns do not react to OnConditionAccepted themselves; their branch has to restart
        // them.
        ResetCooldowns(RelatedAttack);
        foreach (var condition in conditions)
            condition.OnConditionAccepted();
    }

    /// <summary>Lets all pauses begin anew, if the tree belongs to that attack.</summary>
    public void ResetCooldowns(ISpecialAttackType? attack)
    {
        // Nested branches repeat this test and pass it, having received the same attack.
        if (attack != RelatedAttack)
            return;
        foreach (var condition in conditions)
            if (condition is CooldownCondition cooldown)
                cooldown.ResetCooldown();
            else if (condition is LogicOperatorBase branch)
                branch.ResetCooldowns(attack);
    }

    /// <summary>
    /// Gives, for example, "And: [CooldownCondition,DistanceCondition,]", with a comma after the
    /// last one too.
    /// </summary>
    public override string ToString() => $"{GetType().Name}: [{string.Concat(conditions.Select(static condition => $"{condition},"))}]";
}
