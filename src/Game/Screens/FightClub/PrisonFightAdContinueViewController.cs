/*
 * Offers a video for another try at a lost bout. Declining resets the tournament and leads to the
 * main menu; watching uses up the chance and leads back to the tournament. Either way the context
 * is told to finish, with or without the video, before the panel opens.
 */
namespace App.GUI;

/// <summary>A lost bout of the tournament can be fought again for a video. Without one the tournament is over.</summary>
public sealed class PrisonFightAdContinueViewController : BaseController<PrisonFightAdContinueView, PrisonFightAdSkipContext>
{
    PrisonFightManager fightManager = null!;
    BasePanelManager panelManager = null!;

    protected override void OnInitialize()
    {
        fightManager = ServiceLocator.Get<PrisonFightManager>(showError: true)!;
        panelManager = ServiceLocator.Get<BasePanelManager>(showError: true)!;
        (view.Close, view.WatchAd) = (OnClose, OnWatchAd);
    }

    /// <summary>
    /// The context is fetched at each showing, so whoever opens this view need not pass one.
    /// </summary>
    protected override void OnShow(bool resume) => context = ServiceLocator.Get<PrisonFightAdSkipManager>(showError: true);

    protected override void OnRefresh(bool force) => view.OfferAd(context.OrNull()?.IsAdAvailable == true);

    void OnClose()
    {
        fightManager.ResetTournament();
        context.OrNull()?.Finish(showAd: false);
        panelManager.OpenPanel(PanelType.PrisonFightMainMenu, playOutro: true);
    }

    void OnWatchAd()
    {
        // Cleared before the video and the panel, so that both already find the chance used.
        fightManager.CanContinueViaAd = false;
        context.OrNull()?.Finish(showAd: true);
        panelManager.OpenPanel(PanelType.PrisonFightTournament, playOutro: true);
    }
}
