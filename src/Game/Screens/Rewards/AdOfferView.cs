namespace App.GUI;

/// <summary>A screen that can be left, or left with a video that brings more.</summary>
public abstract class AdOfferView : BaseView
{
    public readonly BoolVar isAdAvailable = new(), isAdDisabled = new();

    public Button? buttonClose, buttonWatchAd;
    public SceneObject? textAdsUnavailable;

    /// <summary>Everything about the video.</summary>
    public SceneObject? adsControl;

    public Action? Close { get; set; }

    public Action? WatchAd { get; set; }

    public override bool IsGameplayView() => false;

    /// <param name="hasVideo">There is one to watch now.</param>
    public void OfferAd(bool hasVideo)
    {
        isAdDisabled.Value = !AdsUtils.IsRewardedAdsEnabled
            || !AdsUtils.CanShowAds(ServiceLocator.Get<SaveEntities>(), isAllowedAdForBuyedNoAds: true);
        isAdAvailable.Value = !isAdDisabled.Value && hasVideo;
    }

    protected override void OnInitialize()
    {
        ComesByItself = true;
        Bind(buttonClose, () => Close);
        Bind(buttonWatchAd, () => WatchAd);
        Bind(buttonWatchAd, isAdAvailable);
        Bind(isAdAvailable, isAvailable => textAdsUnavailable.SetActiveSafe(!isAvailable));
        Bind(isAdDisabled, isDisabled => adsControl.SetActiveSafe(!isDisabled));
    }
}
