/*
 * Shows the reward of the hack and tells its context whether the player wants the video.
 */
namespace App.GUI;

/// <summary>After a hack: a video brings the same again.</summary>
public sealed class HackingResultViewController : BaseController<HackingResultView, IHackingRewardContext>
{
    protected override void OnInitialize()
    {
        view.Close = () => Finish(showAd: false);
        view.WatchAd = () => Finish(showAd: true);
    }

    protected override void OnShow(bool resume) => view.reward.Value = context.OrNull()?.RewardAmount ?? 0;

    /// <summary>
    /// Without a context the comparison gives false, so no video is offered.
    /// </summary>
    protected override void OnRefresh(bool force) => view.OfferAd(context.OrNull()?.IsAdAvailable == true);

    void Finish(bool showAd)
    {
        // Kept in a local first, since the context may have changed once another view is shown.
        var reward = context;
        viewsManager.ShowLastGameplayView();
        reward.OrNull()?.FinishHacking(showAd);
    }
}
