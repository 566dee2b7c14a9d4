namespace App.Quests;

/// <summary>What a cash machine has paid the player, until he has read of it.</summary>
public interface IHackingRewardContext : IEngineObject
{
    int RewardAmount { get; }
    bool IsAdAvailable { get; }

    /// <param name="showAd">Once more for a video.</param>
    void FinishHacking(bool showAd);
}
