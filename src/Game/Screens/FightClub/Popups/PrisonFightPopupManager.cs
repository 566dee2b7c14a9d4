/*
 * Opens the pop-ups of the fight club in two ways: questions go straight on top of what is there,
 * while news first brings up the entrance view and then the pop-up. The offer of a retry is a view
 * of its own and goes through the views manager alone.
 */
namespace App.GUI;

/// <summary>The questions before a fight, and the news after it.</summary>
public sealed class PrisonFightPopupManager : PopupManager, IFightClubScreens
{
    public PrisonFightDifficultyPopupView quickFightDifficultyPopup = null!;
    public PrisonFightWinPlayerPopupView winMoneyPopup = null!;
    public PrisonFightLostPopupView lostPopup = null!;
    public PrisonFightTournamentFeePopup tournamentEnterPopup = null!;
    public PrisonFightTournamentContinuePopup tournamentContinuePopup = null!;

    public void ShowQuickFightPopup() => Show(quickFightDifficultyPopup);

    public void ShowTournamentEnterPopup() => Show(tournamentEnterPopup);

    public void ShowWinMoneyPopup() => ShowNews(winMoneyPopup);

    public void ShowLostPopup(FightSource fight)
    {
        // The text is set first, so that the pop-up does not appear with that of an earlier fight.
        lostPopup.Explain(fight);
        ShowNews(lostPopup);
    }

    public void ShowTournamentContinuePopup() => ShowNews(tournamentContinuePopup);

    public void OfferRetry() => ServiceLocator.Get<ViewsManager>(showError: true)!.ShowView(PanelType.PrisonFightAdContinue);

    /// <summary>The controls of the fight go first, and with them their grip on the mouse.</summary>
    void ShowNews(BasePopupView popup)
    {
        ServiceLocator.Get<ViewsManager>(showError: true)!.ShowView(PanelType.PrisonFightEntrance);
        Show(popup);
    }

    /// <summary>
    /// Pop-ups are opened by their animation, so each needs a UiPanelAnimation that Find can reach.
    /// </summary>
    void Show(BasePopupView popup) => ShowPopup(popup.Find<UiPanelAnimation>()!);
}
