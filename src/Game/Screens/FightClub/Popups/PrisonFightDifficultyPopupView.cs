/*
 * Writes the fee of each difficulty on its button and, on a click, takes the fee, prepares that
 * fight and goes on to the pre-fight panel. If the fee cannot be paid, the pop-up closes and
 * nothing is prepared.
 */
namespace App.GUI;

/// <summary>How hard a quick fight shall be. Each has its price.</summary>
public sealed class PrisonFightDifficultyPopupView : PrisonFightPopupView
{
    const int easyButtonTextId = 19206, moderateButtonTextId = 19207, hardButtonTextId = 19208;

    public Button easyButton = null!, moderateButton = null!, hardButton = null!, closeButton = null!;

    protected override PanelType Next => PanelType.PrisonFightPreFight;

    protected override void Initialize()
    {
        // Must come first: it fetches Fights, whose methods are handed to Offer below.
        base.Initialize();
        var fees = SettingsManager.PrisonFightSettings;
        Offer(easyButton, easyButtonTextId, fees.QuickFight_EasyEnterFee, Fights.QuickFightEasy);
        Offer(moderateButton, moderateButtonTextId, fees.QuickFight_ModerateEnterFee, Fights.QuickFightModerate);
        Offer(hardButton, hardButtonTextId, fees.QuickFight_HardEnterFee, Fights.QuickFightHard);
        closeButton.AddClickListener(Leave);
    }

    void Offer(Button button, int textID, int fee, Action prepare)
    {
        button.FindBelow<Label>(includeInactive: true)!.text = string.Format(LocalizationManager.GetLocalizedText(textID), fee);
        button.AddClickListener(() =>
        {
            if (!Fights.TryPayFee(fee, tournament: false))
            {
                Leave();
                return;
            }
            // Runs before GoOn, so that the fight is ready when the next panel opens.
            prepare();
            GoOn();
        });
    }

    /// <summary>
    /// Passes no closing event, unlike GoOn, so the panel in Next is not opened.
    /// </summary>
    void Leave() => m_popupManager!.ClosePopup(this);
}
