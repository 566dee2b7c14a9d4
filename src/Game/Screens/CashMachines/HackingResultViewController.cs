namespace App.GUI;

public sealed class HackingResultViewController : BaseController<HackingResultView, IHackingRewardContext>
{
    SaveEntities? saveEntities;

    protected override void OnInitialize()
    {
        saveEntities = ServiceLocator.Get<SaveEntities>(showError: true);
        view.Close = () => Finish(showAd: false);
        view.WatchAd = () => Finish(showAd: true);
    }

    protected override void OnShow(bool resume) => view.reward.Value = context.OrNull()?.RewardAmount ?? 0;

    protected override void OnRefresh(bool force)
    {
        view.isAdDisabled.Value = !AdsUtils.IsRewardedAdsEnabled || !AdsUtils.CanShowAds(saveEntities, isAllowedAdForBuyedNoAds: true);
        view.isAdAvailable.Value = !view.isAdDisabled.Value && context.OrNull()?.IsAdAvailable == true;
    }

    void Finish(bool showAd)
    {
        var reward = context;
        viewsManager.ShowLastGameplayView();
        reward.OrNull()?.FinishHacking(showAd);
    }
}
