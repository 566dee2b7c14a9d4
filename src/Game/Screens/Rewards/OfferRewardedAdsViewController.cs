/*
 * Closing leaves the nested view; watching hands the reward manager a lambda that reads the
 * context, with the close method as its callback. Without a manager the watch button does nothing.
 */
namespace App.GUI;

/// <summary>A video for a reward.</summary>
public sealed class OfferRewardedAdsViewController : BaseController<OfferRewardedAdsView, RewardBaseData>
{
    RewardManagerBase? rewardManager;

    protected override void OnInitialize()
    {
        rewardManager = ServiceLocator.Get<RewardManagerBase>();
        (view.CloseClicked, view.WatchAdClicked) = (OnButtonCloseClicked, OnButtonWatchAdClicked);
    }

    void OnButtonCloseClicked() => viewsManager.BackNestedView();

    void OnButtonWatchAdClicked() => rewardManager.OrNull()?.EarnWithVideo(() => context, OnButtonCloseClicked);
}
