namespace App.GUI;

/// <summary>Before a fight: the player sees both teams and, if he only watches, bets on one.</summary>
public sealed class PrisonFightPreFightViewController : BaseAnimatedController<PrisonFightPreFightView>
{
    PrisonFightManager fightManager = null!;
    BasePanelManager panelManager = null!;
    int bettedAmount;

    /// <param name="signedAmount">Below zero for the left team.</param>
    public void SetBettedAmount(int signedAmount) =>
        (bettedAmount, fightManager.BettedLeftTeam) = (Math.Abs(signedAmount), signedAmount < 0);

    protected override void OnInitialize()
    {
        fightManager = ServiceLocator.Get<PrisonFightManager>(showError: true)!;
        panelManager = ServiceLocator.Get<BasePanelManager>(showError: true)!;
        view.fightButton.AddClickListener(FightClick);
        view.backButton.AddClickListener(BackClick);
    }

    /// <summary>A bet stands from the first look on.</summary>
    protected override void OnShow(bool resume)
    {
        if (bettedAmount == 0)
            view.bettingTabs.SelectFirstTab();
    }

    void FightClick()
    {
        if (fightManager.CurrentFightSource == FightSource.Bet)
        {
            if (!fightManager.TryPayFee(bettedAmount, tournament: false))
                return;
            // The stake comes back with as much again.
            fightManager.SetupReward(bettedAmount * 2, exp: 0);
        }
        panelManager.CloseCurrentPanel(playOutro: true, () =>
        {
            view.TurnOffCameras();
            fightManager.StartFightEntrance();
            viewsManager.ShowView(PanelType.PrisonFightEntrance);
        });
    }

    void BackClick()
    {
        panelManager.OpenPanel(PanelType.PrisonFightMainMenu, playOutro: true);
        ServiceLocator.SendMessage(MessageID.PrisonFightClub.BackToMenu, this);
    }
}
