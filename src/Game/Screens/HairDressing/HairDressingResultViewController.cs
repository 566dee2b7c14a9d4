/*
 * Shows what one haircut brought and, after a completed video, adds the same amounts again.
 * Captions and stars are set once per showing, while the amounts are read from the context at each
 * refresh. GiveReward therefore just changes the context, and the new numbers appear by
 * themselves. The same context goes out with ResultAccept when the player agrees.
 */
using App.Minigames.HairDressing;

namespace App.GUI;

/// <summary>After each haircut: stars, tip and experience, and for a good one a video that doubles them.</summary>
public sealed class HairDressingResultViewController : HairDressingResultControllerBase<HairDressingResultView, ResultViewDataContext>
{
    const int TipText = 11013, ExperienceCaption = 11014, ExperienceText = 4043, DoubledText = 4034;

    /// <summary>For fewer nobody doubles anything.</summary>
    public byte minRequiredStarsForReward = 4;
    public AudioClip? rewardSound;

    /// <summary>
    /// With the default of 4, three stars get no offer even if a video is ready, and four get one
    /// if it is.
    /// </summary>
    protected override bool IsAdOffered => context!.StarsCount >= minRequiredStarsForReward && base.IsAdOffered;

    protected override void OnShow(bool resume)
    {
        view.privateBonusTextCaption.text = labelFormat.FormatWith(LocalizationManager.GetLocalizedText(TipText));
        view.experienceTextCaption.text = labelFormat.FormatWith(LocalizationManager.GetLocalizedText(ExperienceCaption));
        ShowResult(context!.StarsCount);
    }

    protected override void OnRefresh(bool force)
    {
        view.rewardTextValue.text = valueFormat.FormatWith(context!.RewardMoney);
        view.privateBonusTextValue.text = valueFormat.FormatWith(context.PrivateBonus);
        view.experienceTextValue.text = $"{context.Experience}{LocalizationManager.GetLocalizedText(ExperienceText)}";
    }

    protected override void GiveReward()
    {
        // Each amount is passed back to its own context: a reward of 50 is added as another 50.
        context!.AddRewards(context.RewardMoney);
        context.AddExperience(context.Experience);
        context.AddPrivateBonus(context.PrivateBonus);
        sounds.OrNull()?.PlayOneShot(rewardSound);
        ServiceLocator.SendMessage(
            MessageID.GUI.ShowText, this, LocalizationManager.Instance.GetColoredText(DoubledText, TextColor.Green));
        // Takes the offer away altogether, where the base class merely locks the button once the
        // video starts.
        view.rewardAdsButton.Object.Active = false;
    }
}
