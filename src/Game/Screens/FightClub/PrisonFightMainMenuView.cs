namespace App.GUI;

public sealed class PrisonFightMainMenuView : PrisonFightPanel
{
    public Button? tournamenntButton, quickFightButton, placeBetButton, exitButton;

    public override PanelType GetViewType() => PanelType.PrisonFightMainMenu;
}
