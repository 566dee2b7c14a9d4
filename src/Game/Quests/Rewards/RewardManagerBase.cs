namespace App.Quests;

/// <summary>Pays the player, and offers him more for a video. What he has earned anyway never waits for a video.</summary>
public abstract class RewardManagerBase : Component, IRewardedAdsContext
{
    /// <summary>Cash, when nobody says what a video is worth.</summary>
    public int adRewardMoney = 1000;

    Reklamaa? adverts;

    public virtual bool IsAdAvailable => CanShowRewardedVideoAd(isAllowedAdForBuyedNoAds: true);

    public virtual Action<AdsShowResultType>? OnAdCompleted { get; set; }

    public RewardBaseData DefaultReward => new(adRewardMoney, CurrencyType.GameMoney);

    public bool IsInitAdverts => Adverts.Exists();

    /// <summary>Each scene has a save of its own, and a video may end in another one than it began.</summary>
    protected static PlayerSaveEntity PlayerSave => ServiceLocator.Get<SaveEntities>(showError: true)!.PlayerSave;

    /// <summary>It comes with the music from scene to scene.</summary>
    protected Reklamaa? Adverts => adverts.Exists() ? adverts
        : adverts = ServiceLocator.GetGameObject(Tags.MusicPlayer).OrNull()?.Find<Reklamaa>();

    public virtual void ShowAd() => Watch(OnAdResult);

    public virtual void AssignReward(RewardBaseData? reward) =>
        OnAssignReward(reward ?? DefaultReward);

    public virtual void OfferRewardedVideo(RewardBaseData? reward)
    {
        if (IsAdAvailable)
            ServiceLocator.SendMessage(MessageID.Reward.OfferRewardedAd, this, reward);
    }

    /// <summary>Shows a video if there is one. Only when it was watched to its end, the reward is paid, and then somebody told.</summary>
    public void EarnWithVideo(Func<RewardBaseData?> reward, Action paid)
    {
        if (!IsAdAvailable)
            return;
        OnAdCompleted = result =>
        {
            OnAdCompleted = null;
            if (result != AdsShowResultType.Completed)
                return;
            AssignReward(reward());
            paid();
        };
        ShowAd();
    }

    /// <param name="isAllowedAdForBuyedNoAds">Also for those who have paid for a game without advertising.</param>
    public bool CanShowRewardedVideoAd(bool isAllowedAdForBuyedNoAds) => CanShowAds(isAllowedAdForBuyedNoAds) && GetLoadedAdsCount() > 0;

    public bool CanShowInterestialAd(bool isAllowedAdForBuyedNoAds) => CanShowAds(isAllowedAdForBuyedNoAds)
        && Adverts.OrNull()?.GetFirstReadyAdItemLoadingInfo(AdType.Interstitial) is not null;

    public int GetLoadedAdsCount() => Adverts.OrNull()?.GetLoadedVideoRewardsCount() ?? 0;

    public void ShowInterstitialAd() => Adverts.OrNull()?.Reklam();

    protected override void OnCreated()
    {
        ServiceLocator.Begin();
        ServiceLocator.SubscribeMessage(MessageID.Shop.InsufficientFunds, this, OnInsufficientFunds);
    }

    protected virtual void OnAssignReward(RewardBaseData reward)
    {
        var save = PlayerSave;
        switch (reward.currencyType)
        {
            case CurrencyType.GameMoney:
                save.Earn(reward.money, autoSave: false);
                break;
            case CurrencyType.GameDepositMoney:
                save.bankDeposit = save.bankDeposit.PlusSaturated(reward.money);
                ServiceLocator.SendMessage(MessageID.GUI.ShowText, this, reward.currencyType.GetPlusFormat(reward.money));
                break;
            default:
                Log.Error(EnumErrors.GetEnumNotDefinedError(reward.currencyType));
                break;
        }
        save.Save();
    }

    protected virtual void OnAdResult(AdsShowResultType result) => OnAdCompleted?.Invoke(result);

    /// <summary>What was paid when it was earned is paid again for a video that is watched to its end.</summary>
    protected void PayAgain(bool showAd, Action pay)
    {
        if (showAd)
            Watch(result =>
            {
                if (result == AdsShowResultType.Completed)
                    pay();
            });
    }

    /// <summary>Nobody is told when there is no video, or when it is closed early.</summary>
    void Watch(Action<AdsShowResultType> onResult)
    {
        if (Adverts.OrNull() is not { } adverts)
            return;
        adverts.Result = result =>
        {
            adverts.Result = null;
            onResult(result);
        };
        adverts.reward();
    }

    static bool CanShowAds(bool isAllowedAdForBuyedNoAds) =>
        AdsUtils.CanShowAds(ServiceLocator.Get<SaveEntities>(), isAllowedAdForBuyedNoAds);

    void OnInsufficientFunds(object? sender, object? reward) => OfferRewardedVideo(reward as RewardBaseData);
}
