/*
 * Keeps the salon's level and earnings display up to date and offers the guide for a while. The
 * numbers are redrawn when a progress message arrives, not at each refresh, and the bars stand at
 * zero until the first one. The guide button goes away on a click or when the timer has run out,
 * both through HideGuideButton. The controller is itself the context with the pages that the guide
 * shows.
 */
using App.Minigames.HairDressing;

namespace App.GUI;

/// <summary>While the player walks around the salon: what he has taken in, and how far the next level is.</summary>
public sealed class HairDresseingGameViewController : WalkedPlaceControllerBase<HairDresseingGameView>, IPlayersGuideContext
{
    const int LevelText = 4039, ExperienceText = 4043, CostsText = 11012;
    /// <summary>
    /// Money earned reads "150/400 $" for 150 of 400; for experience a localized word takes the
    /// place of the dollar sign.
    /// </summary>
    const string formatExp = "{0}/{1} {2}";

    public List<PlayersGuide.Page> guidePages = [];

    /// <summary>Seconds in which the guide is offered.</summary>
    public float guideTimerDuration = 10;

    readonly DurationTimer guideTimer = new();
    LevelManager levelManager = null!;
    SaloonManager saloonManager = null!;

    public List<IPlayersGuidePage> Pages { get; private set; } = [];

    /// <summary>
    /// A guide opened with this context therefore counts as the main one and is marked as read.
    /// </summary>
    public bool IsMinorGuide => false;

    protected override void OnInitialize()
    {
        base.OnInitialize();
        levelManager = ServiceLocator.Get<LevelManager>(showError: true)!;
        saloonManager = ServiceLocator.Get<SaloonManager>(showError: true)!;
        view.progressBarlevel.SetProgress(0);
        view.progressBarCosts.SetProgress(0);
        // A page listed twice in guidePages is shown once.
        Pages = [.. guidePages.Distinct()];
        view.hairDresserPlayerGuideButton.AddClickListener(OnHairDresserPlayerGuideClick);
        guideTimer.Run(guideTimerDuration);
        // Also while another screen is open: the last haircut is booked behind it.
        ServiceLocator.SubscribeMessage(MessageID.HairDressing.ProgressDataChange, this, UpdateViewData);
    }

    protected override void OnRefresh(bool force)
    {
        // Outside play nothing here is refreshed, so a guide offer that has run out is withdrawn
        // at the first refresh back in play.
        if (saloonManager.GameState != GameState.Play)
            return;
        base.OnRefresh(force);
        if (guideTimer.Done())
            HideGuideButton();
    }

    void UpdateViewData()
    {
        var (progress, level) = (levelManager.LevelProgress, levelManager.LevelSettings!);
        view.textCostsCaptionText.text = LocalizationManager.GetLocalizedText(CostsText);
        // The cast stands before the division: 150 of 400 gives 0.375, where whole numbers would
        // give 0 until the goal is reached.
        view.progressBarCosts.SetProgress((float)progress.CostsEarned / level.requiredCosts);
        view.textCostsProgressValue.text = formatExp.FormatWith(progress.CostsEarned, level.requiredCosts, "$");
        view.textLevelCaptionText.text = $"{LocalizationManager.GetLocalizedText(LevelText)} {level.levelID}";
        view.progressBarlevel.SetProgress((float)progress.Experience / level.requiredExperience);
        view.textLevelProgressValue.text = formatExp.FormatWith(
            progress.Experience, level.requiredExperience, LocalizationManager.GetLocalizedText(ExperienceText));
    }

    void OnHairDresserPlayerGuideClick()
    {
        HideGuideButton();
        // The first argument after the message is the sender, the second the guide's context; this
        // object is both.
        ServiceLocator.SendMessage(MessageID.Game.ShowPlayersGuide, this, this);
    }

    void HideGuideButton()
    {
        guideTimer.Stop();
        view.hairDresserPlayerGuideButton.SetActiveSafe(false);
    }
}
