/*
 * Leads from the ring hall to the tournament, a quick fight, a bet or the exit. A pop-up asks
 * first where there is a fee to pay, for a quick fight or for entering the tournament; the other
 * ways lead on directly. Each showing also clears the source of the last fight.
 */
namespace App.GUI;

/// <summary>In the ring hall: a tournament, a quick fight, a bet, or the way out.</summary>
public sealed class PrisonFightMainMenuViewController : BaseAnimatedController<PrisonFightMainMenuView>
{
    PrisonFightManager fightManager = null!;
    PrisonFightPopupManager popups = null!;
    BasePanelManager panelManager = null!;

    protected override void OnInitialize()
    {
        fightManager = ServiceLocator.Get<PrisonFightManager>(showError: true)!;
        popups = ServiceLocator.Get<PrisonFightPopupManager>(showError: true)!;
        panelManager = ServiceLocator.Get<BasePanelManager>(showError: true)!;
        view.tournamenntButton.AddClickListener(TournamentClick);
        view.quickFightButton.AddClickListener(QuickFightClick);
        view.placeBetButton.AddClickListener(PlaceBetClick);
        view.exitButton.AddClickListener(ExitButtonClick);
    }

    /// <summary>
    /// Nothing is chosen yet in this menu, so the source of an earlier fight must not linger.
    /// </summary>
    protected override void OnShow(bool resume) => fightManager.CurrentFightSource = FightSource.Unknow;

    void TournamentClick()
    {
        // Whoever has already entered goes straight to the board and is not asked for the fee
        // again.
        if (fightManager.EnteredTournament)
            panelManager.OpenPanel(PanelType.PrisonFightTournament, playOutro: true);
        else
            popups.ShowTournamentEnterPopup();
    }

    void QuickFightClick() => popups.ShowQuickFightPopup();

    void PlaceBetClick()
    {
        // The bet is set up first, so that the pre-fight panel opens on a fight that is ready.
        fightManager.BetFight();
        panelManager.OpenPanel(PanelType.PrisonFightPreFight, playOutro: true);
    }

    static void ExitButtonClick() => LeaveButton.Leave();
}
