namespace App.GUI;

/// <summary>Nothing but the show, and a way to skip its beginning.</summary>
public sealed class PrisonFightEntranceView : PrisonFightPanel
{
    public Button skipButton = null!;

    public override PanelType GetViewType() => PanelType.PrisonFightEntrance;
}
