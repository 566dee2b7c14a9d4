/*
 * Keeps a video button in step with whether the reward manager has an ad. The state is drawn once
 * at the start, then compared in each frame and drawn again on a change. A click gives the manager
 * a way to look up the reward and a callback that leaves the nested view.
 */
namespace App.GUI;

/// <summary>Watch a video, get what the screen offers.</summary>
public sealed class RewardedAdsOfferControl : IAPOfferControlBase
{
    const int OfferTextID = 4086, WatchTextID = 4015, MissingTextID = 4023, NoVideoTextID = 4026;

    public Label? textRewardedDescriptionText, textRewardedButtonText;

    RewardManagerBase? rewardManager;
    bool isAdAvailable;

    bool IsAdAvailable => rewardManager.OrNull()?.IsAdAvailable ?? false;

    protected override void OnStart()
    {
        base.OnStart();
        rewardManager = ServiceLocator.Get<RewardManagerBase>();
        Draw(IsAdAvailable);
    }

    protected override void OnFrame()
    {
        // Draw stores what it is given, so the opposite of the stored state is the new one, and
        // texts are looked up only on a change.
        if (IsAdAvailable != isAdAvailable)
            Draw(!isAdAvailable);
    }

    protected override void OnClick() => rewardManager.OrNull()?.EarnWithVideo(GetReward, () => ViewsManager.BackNestedView());

    /// <summary>
    /// Null when the offers screen or its controller is missing, or its context is no
    /// RewardBaseData.
    /// </summary>
    RewardBaseData? GetReward() =>
        ViewsManager.GetView(PanelType.NoIAPOffers).OrNull()?.GetController().OrNull()?.GetContext() as RewardBaseData;

    void Draw(bool isAvailable)
    {
        (isAdAvailable, button.interactable) = (isAvailable, isAvailable);
        // The button is already set here, so it works even if a label is missing.
        if (!textRewardedDescriptionText.Exists() || !textRewardedButtonText.Exists())
            return;
        textRewardedDescriptionText.text = LocalizationManager.GetLocalizedText(isAvailable ? OfferTextID : MissingTextID);
        textRewardedButtonText.text = LocalizationManager.GetLocalizedText(isAvailable ? WatchTextID : NoVideoTextID);
        textRewardedDescriptionText.color = textRewardedButtonText.color = isAvailable ? UiStyle.Text : UiStyle.Primary;
    }
}
