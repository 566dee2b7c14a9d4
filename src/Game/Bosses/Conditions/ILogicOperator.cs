namespace App.Bosses;

public interface ILogicOperator
{
    AttackConditionBase[] GetConditions();

    void SetConditons(AttackConditionBase[] conditions);
}
