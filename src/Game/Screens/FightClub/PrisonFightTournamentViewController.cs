/*
 * Leads from the tournament board either into the next bout or back to the fight club's menu. The
 * board is filled from the manager's standings at each showing, so results of a bout show up on
 * return. Both buttons open another panel with the outro played.
 */
namespace App.GUI;

/// <summary>Between two bouts of the tournament.</summary>
public sealed class PrisonFightTournamentViewController : BaseAnimatedController<PrisonFightTournamentView>
{
    PrisonFightManager manager = null!;
    BasePanelManager panelManager = null!;
    TournamentLeaderboard leaderboard = null!;

    protected override void OnInitialize()
    {
        manager = ServiceLocator.Get<PrisonFightManager>(showError: true)!;
        panelManager = ServiceLocator.Get<BasePanelManager>(showError: true)!;
        leaderboard = FindBelow<TournamentLeaderboard>(includeInactive: true)!;
        view.startButton.AddClickListener(StartButtonClick);
        view.exitButton.AddClickListener(ExitButtonClick);
    }

    protected override void OnShow(bool resume) => leaderboard.Refresh(manager.TournamentLeaderboard);

    void StartButtonClick()
    {
        // Comes before the panel opens, because the pre-fight screen reads the teams and the
        // source of the fight from this same manager when it is shown.
        manager.TournamentFight();
        panelManager.OpenPanel(PanelType.PrisonFightPreFight, playOutro: true);
    }

    void ExitButtonClick()
    {
        panelManager.OpenPanel(PanelType.PrisonFightMainMenu, playOutro: true);
        ServiceLocator.SendMessage(MessageID.PrisonFightClub.BackToMenu, this);
    }
}
