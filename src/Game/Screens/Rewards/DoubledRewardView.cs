namespace App.GUI;

/// <summary>What a mini game has brought in, and a video that brings it again.</summary>
public sealed class DoubledRewardView : BaseView
{
    public readonly IntVar rewardMoney = new(), rewardExperience = new();
    public readonly BoolVar isAdAvailable = new(), isAdDisabled = new();
    public readonly StringVar Message = new();

    public Button? buttonClose, buttonWatchAd;
    public Label text = null!, textReward = null!;
    public SceneObject? textAdsUnavailable;

    /// <summary>Everything about the video.</summary>
    public SceneObject? adsControl;

    public Action? Close { get; set; }

    public Action? WatchAd { get; set; }

    public override PanelType GetViewType() => PanelType.DoubledRewardView;

    public override bool IsGameplayView() => false;

    /// <summary>For a window that shows it without the other screens knowing.</summary>
    public void ForceRefresh() => Refresh(force: true);

    protected override void OnInitialize()
    {
        Bind(buttonClose, () => Close);
        Bind(buttonWatchAd, () => WatchAd);
        Bind(isAdDisabled, isDisabled => adsControl.SetActiveSafe(!isDisabled));
        Bind(buttonWatchAd, isAdAvailable);
        Bind(isAdAvailable, isAvailable => textAdsUnavailable.SetActiveSafe(!isAvailable));
        Bind(text, Message);
        Bind(rewardMoney, _ => WriteReward());
        Bind(rewardExperience, _ => WriteReward());
    }

    void WriteReward() => textReward.text = $"${rewardMoney.Value}\n{rewardExperience.Value} XP";
}
