/*
 * Runs a result window from the first look to the booking. A derived class calls ShowResult when
 * it is shown and says in GiveReward what a watched video brings. OK returns to the salon and
 * sends ResultAccept with the context; the end of the game sends the same message. Nothing is
 * booked here: that is up to whoever hears it.
 */
namespace App.GUI;

/// <summary>Shows what was earned, offers it again for a video, and has it booked.</summary>
public abstract class HairDressingResultControllerBase<ViewType, ContextType> : BaseController<ViewType, ContextType>
    where ViewType : HairDressingResultViewBase where ContextType : class
{
    const int RewardText = 6006;
    protected const string labelFormat = "{0}:", valueFormat = "{0}$";

    public AudioClip? clickSound;

    protected IRewardedAdsContext? rewards;
    protected CameraSounds? sounds;

    /// <summary>
    /// Asked when the window is drawn and again at the click, so an override adds its condition to
    /// both.
    /// </summary>
    protected virtual bool IsAdOffered => rewards.OrNull()?.IsAdAvailable == true;

    protected override void OnInitialize()
    {
        rewards = ServiceLocator.Get<RewardManagerBase>(showError: true);
        sounds = ServiceLocator.Get<CameraSounds>(showError: true);
        (view.Ok, view.Reward) = (OnOK, OnReward);
        // Whoever closes the window while he still reads has earned it all the same.
        Hear(MessageID.Game.Ending, Accept);
    }

    protected void ShowResult(int stars)
    {
        view.rewardTextCaption.text = labelFormat.FormatWith(LocalizationManager.GetLocalizedText(RewardText));
        view.starsControl.Show(stars);
        view.rewardAdsButton.Object.Active = view.rewardAdsButton.interactable = IsAdOffered;
    }

    protected abstract void GiveReward();

    void OnOK()
    {
        sounds.OrNull()?.PlayOneShot(clickSound);
        // Two keys at once book it once.
        if (viewsManager.ShowView(PanelType.HairDresseingGame))
            Accept();
    }

    void Accept() => ServiceLocator.SendMessage(MessageID.HairDressing.ResultAccept, this, context);

    void OnReward()
    {
        // The video may have become unavailable since the button was drawn.
        if (!IsAdOffered)
            return;
        // Set before the video starts, so that even an immediate end is heard.
        rewards!.OnAdCompleted = Event_OnAdCompleted;
        rewards.ShowAd();
        // Locked until the next ShowResult, so one window starts one video.
        view.rewardAdsButton.interactable = false;
    }

    void Event_OnAdCompleted(AdsShowResultType result)
    {
        rewards!.OnAdCompleted = null;
        // A video that ended in another way brings nothing.
        if (result == AdsShowResultType.Completed)
            GiveReward();
    }
}
