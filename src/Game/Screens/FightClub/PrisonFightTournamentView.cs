namespace App.GUI;

/// <summary>The board with all bouts.</summary>
public sealed class PrisonFightTournamentView : PrisonFightPanel
{
    public Button? startButton, exitButton;

    public override PanelType GetViewType() => PanelType.PrisonFightTournament;
}
