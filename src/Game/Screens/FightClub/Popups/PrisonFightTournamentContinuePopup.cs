/*
 * Says how many rounds of the tournament are left and leads on to its board. With 4 rounds and a
 * level of 1 it says 3.
 */
namespace App.GUI;

/// <summary>A bout is won, and so many are left.</summary>
public sealed class PrisonFightTournamentContinuePopup : PrisonFightPopupView
{
    const int messageTextId = 19228;

    public Button closeButton = null!;
    public Label message = null!;

    protected override PanelType Next => PanelType.PrisonFightTournament;

    /// <summary>
    /// Worked out at each showing, because the level may differ from the last time.
    /// </summary>
    public override void OnShown() => message.text = string.Format(
        LocalizationManager.GetLocalizedText(messageTextId), Fights.TournamentLeaderboard.Length - Fights.LeaderboardLevel);

    protected override void Initialize()
    {
        base.Initialize();
        closeButton.AddClickListener(GoOn);
    }
}
