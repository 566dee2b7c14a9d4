namespace App.Quests;

/// <summary>Money or chips that the player can be given.</summary>
public interface ICollectableCurrency : ICollectableItem
{
    RewardBaseData RewardBaseData { get; }
}
