/*
 * Connects the common search and show methods to PlennixSDK. Initialize fills the list and starts
 * the network, whose callback sets IsInitialized, reports success and marks the items ready. A
 * rewarded video reports when it comes up, and again if it is watched to its end; an interstitial
 * reports nothing.
 */
namespace App.Ads;

/// <summary>Speaks for the publisher's network, which loads its advertising by itself.</summary>
public sealed class PLENNIXAdsListener : AdsListenerBase
{
    PlennixSDK? plennixSDK;

    public override AdsProviderType AdsProviderType => AdsProviderType.Plennix;

    public void Initialize(PLENNIXAdsSettings settings)
    {
        if (IsInitialized)
            return;
        // A second try after a failure begins anew.
        LoadingInfoItems.Clear();
        // The list must be full before Init, because PlennixSDK calls OnInitialized before Init
        // returns, and that marks only the items already here.
        foreach (var item in settings.adItems)
            LoadingInfoItems.Add(new(item, AdsProviderType));
        // Null when the settings switch advertising off; IsInitialized then stays false, and the
        // search by type gives null.
        plennixSDK = PlennixSDK.GetInstance();
        plennixSDK?.Init(OnInitialized, OnInitializedFailed);
    }

    /// <summary>
    /// An item stays marked Ready after a showing, so the network's present stock decides: with one
    /// video left, Rewarded is ready, but Interstitial, which needs two, is not.
    /// </summary>
    protected override bool IsReady_Internal(AdItemLoadingInfo item) => plennixSDK!.IsAdsEnabled && base.IsReady_Internal(item)
        && item.AdItem.AdType switch
        {
            AdType.Rewarded => plennixSDK.HasVideo,
            AdType.Interstitial => plennixSDK.HasInterruption,
            _ => true,
        };

    protected override void Show_Internal(AdItemLoadingInfo item)
    {
        if (item.AdItem.AdType == AdType.Rewarded)
            plennixSDK!.RewardedVideoAd(OnRewardedAdsLoaded, OnRewardedAdsShowCompleted);
        else if (item.AdItem.AdType == AdType.Interstitial)
            plennixSDK!.InterstitialAd();
    }

    protected override void LoadAds_Internal()
    {
        foreach (var item in LoadingInfoItems)
            item.SetLoadingState(AdItemLoadState.Ready);
    }

    void OnInitialized()
    {
        IsInitialized = true;
        AdsListenersProvider?.FireOnAdsInitialize(CreateOrInitializeResult(AdsInitializeResultType.Success));
        LoadAds();
    }

    void OnInitializedFailed(string message) =>
        AdsListenersProvider?.FireOnAdsInitialize(CreateOrInitializeResult(AdsInitializeResultType.Failed, message));

    void OnRewardedAdsLoaded() => AdsListenersProvider?.FireOnAdsLoad(CreateOrInitializeResult(AdsLoadResultType.Success));

    void OnRewardedAdsShowCompleted()
    {
        AdsListenersProvider?.FireOnAdsShow(CreateOrInitializeResult(AdsShowResultType.Completed, AdType.Rewarded));
        LoadAds();
    }
}
