/*
 * Shows the entry fee and lets both buttons close the pop-up in the same way; only whether the
 * tournament has been entered decides where that leads.
 */
namespace App.GUI;

/// <summary>What it costs to enter the tournament.</summary>
public sealed class PrisonFightTournamentFeePopup : PrisonFightPopupView
{
    const int enterFeeTextId = 19233;

    public Button enterButton = null!, closeButton = null!;

    /// <summary>
    /// Read by the base class once the pop-up has closed, not when the button is set up.
    /// </summary>
    protected override PanelType Next => Fights.EnteredTournament ? PanelType.PrisonFightTournament : PanelType.PrisonFightMainMenu;

    protected override void Initialize()
    {
        base.Initialize();
        enterButton.FindBelow<Label>(includeInactive: true)!.text =
            string.Format(LocalizationManager.GetLocalizedText(enterFeeTextId), SettingsManager.PrisonFightSettings.TournamentEnterFee);
        enterButton.AddClickListener(Enter);
        closeButton.AddClickListener(GoOn);
    }

    void Enter()
    {
        // Has to come before GoOn, since Next asks for EnteredTournament after that.
        Fights.TryPayFee(SettingsManager.PrisonFightSettings.TournamentEnterFee, tournament: true);
        GoOn();
    }
}
