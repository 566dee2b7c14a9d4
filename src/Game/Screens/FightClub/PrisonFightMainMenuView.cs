namespace App.GUI;

/// <summary>In the ring hall: a tournament, a quick fight, a bet, or the way out.</summary>
public sealed class PrisonFightMainMenuView : PrisonFightPanel
{
    public Button? tournamenntButton, quickFightButton, placeBetButton, exitButton;

    public override PanelType GetViewType() => PanelType.PrisonFightMainMenu;
}
