namespace App.Quests;

/// <summary>Pays the player for watching a video.</summary>
public interface IRewardedAdsContext : IEngineObject
{
    bool IsAdAvailable { get; }

    /// <summary>Told how the next video ended. There is room for one: set it right before
    /// <see cref="ShowAd"/>, and take it off when told.</summary>
    Action<AdsShowResultType>? OnAdCompleted { get; set; }

    void ShowAd();

    /// <summary>Without a reward it is the usual sum of cash.</summary>
    void AssignReward(RewardBaseData? reward);

    /// <summary>Asks the player, if there is a video.</summary>
    void OfferRewardedVideo(RewardBaseData? reward);
}
