namespace App.Quests;

/// <summary>What the player gets after his death, one reward a video.</summary>
public sealed class RewardManager : Component
{
    /// <summary>One a reward: what he lost, a weapon, a vehicle.</summary>
    readonly RewardState[] rewardData = new RewardState[3];

    public event Action<int, RewardState>? DataChanged { add { } remove { } } // open

    public RewardState[] RewardData => rewardData;

    /// <summary>What he has got since he came back, in words.</summary>
    public List<string> Rewards { get; } = new(4);

    /// <summary>A video could be shown now.</summary>
    public bool IsAdAvailable => false; // open

    public bool HasAnyRewardCompleted() => rewardData.Contains(RewardState.Finished);

    /// <summary>Asks the player whether he wants to earn something with a video; without a reward it is cash.</summary>
    public void OfferRewardedVideo(object? reward)
    {
        if (IsAdAvailable)
            ServiceLocator.SendMessage(MessageID.Reward.OfferRewardedAd, this, reward);
    }

    public void ResetRewardStates() => Rewards.Clear(); // open

    public void AssignWaitingRewards() { } // open

    public void OnRewardSelectionActivated() { } // open

    public void OnRewardSelectionDeactivated() { } // open

    public void OnRewardSelectionRefreshRequest() { } // open

    public void RewardRequest(int index) { } // open
}
