namespace App.Quests;

/// <summary>Pays for quests and hacked cash machines, and offers three rewards after the hero's death, one a video.</summary>
public sealed class RewardManager : RewardManagerBase, IHackingRewardContext
{
    /// <summary>Of the rewards after a death: what he lost, a weapon, a vehicle.</summary>
    const int LostItems = 0, Weapon = 1, Vehicle = 2;

    public readonly WeaponReward weaponReward = new();
    public readonly VehicleReward vehicleReward = new();

    readonly RewardState[] rewardData = new RewardState[3];
    int currentRewardIndex;

    /// <summary>A video has brought one, or there are others to choose from.</summary>
    public event Action<int, RewardState>? DataChanged;

    /// <summary>One a reward.</summary>
    public RewardState[] RewardData => rewardData;

    /// <summary>What he has got since he came back, in words.</summary>
    public List<string> Rewards { get; } = new(4);

    /// <summary>What a hacked machine has paid, until the player has read of it.</summary>
    public int RewardAmount { get; private set; }

    /// <summary>Once until the quest is done, however often he gives it up and begins anew.</summary>
    public void AssignStartQuestReward(Quest quest)
    {
        if (quest.Settings.StartReward.Amount > 0 && PlayerSave.advancedQuests.Add(quest.QuestID))
            AssignQuestReward(quest.Settings.StartReward.Amount);
    }

    public void AssignQuestReward(int amount) => PayCash(amount);

    /// <summary>With the bonus of the hero's skills.</summary>
    public void AssignHackingReward(int reward)
    {
        RewardAmount = (int)Math.Min(
            int.MaxValue, SkillBonusProvider.GetResultWithSkillBonus<long>(reward, AttributeType.HackingReward, isPercentual: true));
        PayHacking(RewardAmount);
        ServiceLocator.SendMessage(MessageID.Reward.HackingFinished, this, this);
    }

    public void FinishHacking(bool showAd)
    {
        var amount = RewardAmount;
        RewardAmount = 0;
        PayAgain(showAd, () => PayHacking(amount));
    }

    public bool HasAnyRewardCompleted() => rewardData.Contains(RewardState.Finished);

    /// <summary>The hero comes back, and everything can be earned anew.</summary>
    public void ResetRewardStates()
    {
        vehicleReward.Forget();
        Rewards.Clear();
        var hasVideo = GetLoadedAdsCount() > 0;
        for (var i = 0; i < rewardData.Length; i++)
            SetState(i, hasVideo ? RewardState.Locked : RewardState.Unavailable);
        if (hasVideo)
            SetState(LostItems, RewardState.Ready);
    }

    /// <summary>The vehicle comes when he stands in the street again.</summary>
    public void AssignWaitingRewards() => vehicleReward.Deliver();

    public void OnRewardSelectionActivated()
    {
        if (Adverts.OrNull() is { } adverts)
            adverts.Result = OnRewardSelectionAdResult;
    }

    public void OnRewardSelectionDeactivated()
    {
        if (Adverts.OrNull() is { } adverts)
            adverts.Result = null;
    }

    /// <summary>For as many rewards as there are videos now.</summary>
    public void OnRewardSelectionRefreshRequest()
    {
        var (videos, state) = (GetLoadedAdsCount(), RewardState.Ready);
        for (var i = 0; i < rewardData.Length && videos > 0; i++)
            if (rewardData[i] == RewardState.Unavailable)
            {
                SetState(i, state);
                (videos, state) = (videos - 1, RewardState.Locked);
            }
    }

    public void RewardRequest(int index)
    {
        if (rewardData[index] != RewardState.Ready)
            return;
        currentRewardIndex = index;
        if (GetLoadedAdsCount() == 0)
            SetState(index, RewardState.Unavailable);
        else
            Adverts!.reward();
    }

    void OnRewardSelectionAdResult(AdsShowResultType result)
    {
        if (result != AdsShowResultType.Completed || rewardData[currentRewardIndex] != RewardState.Ready)
            return;
        // Nobody watches one to get nothing back: it brings the next reward.
        if (currentRewardIndex == LostItems && ServiceLocator.Get<PlayerRespawner>().OrNull()?.HasLostItems(true, true, true) == false)
            SetState(currentRewardIndex++, RewardState.Finished);
        Give(currentRewardIndex);
        SetState(currentRewardIndex, RewardState.Finished);
        if (currentRewardIndex + 1 < rewardData.Length)
            SetState(currentRewardIndex + 1, RewardState.Ready);
    }

    void Give(int reward)
    {
        if (reward == LostItems)
            ServiceLocator.Get<PlayerRespawner>().OrNull()?.ReturnLostItems(weapon: true, armor: true, money: true);
        else if ((reward == Weapon ? weaponReward.Give(PlayerSave) : vehicleReward.Choose()) is { } text)
            Rewards.Add(text);
    }

    void SetState(int index, RewardState state)
    {
        rewardData[index] = state;
        DataChanged?.Invoke(index, state);
    }

    void PayHacking(int amount)
    {
        PayCash(amount);
        ServiceLocator.SendMessage(MessageID.Reward.HackingRewardGained, this, amount);
    }

    static void PayCash(int amount) => PlayerSave.Earn(amount, autoSave: true);
}
