namespace App.Quests;

public interface ICollectableCurrency : ICollectableItem
{
    RewardBaseData RewardBaseData { get; }
}
