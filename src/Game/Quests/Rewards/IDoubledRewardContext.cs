namespace App.Quests;

/// <summary>What a mini game has paid the player, until he has read of it.</summary>
public interface IDoubledRewardContext : IEngineObject
{
    /// <summary>What the game says about it.</summary>
    string Message { get; set; }
    int RewardMoneyAmount { get; }
    int RewardXPAmount { get; }
    bool IsAdAvailable { get; }

    /// <param name="showAd">Once more for a video.</param>
    void Finish(bool showAd);
}
