using App.AirTracks.Rewards;

namespace App.GUI;

/// <summary>Whoever falls from a track again and again may pass the place for a video.</summary>
public sealed class AirTracksAdSkipViewController : BaseController<AirTracksAdSkipView, AirTracksAdSkipContext>
{
    protected override void OnInitialize() => (view.Close, view.WatchAd) = (OnClose, OnWatchAd);

    protected override void OnShow(bool resume) => context = ServiceLocator.Get<AirTracksAdSkipManager>(showError: true);

    protected override void OnRefresh(bool force) => view.OfferAd(context.OrNull()?.IsAdAvailable == true);

    void OnClose() => Close(watchesAd: false);

    void OnWatchAd() => Close(watchesAd: true);

    void Close(bool watchesAd)
    {
        viewsManager.ShowLastGameplayView();
        context.OrNull()?.Finish(watchesAd);
    }
}
