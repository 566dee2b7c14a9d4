namespace App.Bosses;

/// <summary>A condition made of others.</summary>
public interface ILogicOperator
{
    AttackConditionBase[] GetConditions();

    void SetConditons(AttackConditionBase[] conditions);
}
