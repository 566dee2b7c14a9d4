namespace App.GUI;

/// <summary>What a hacked machine gave out.</summary>
public sealed class HackingResultView : BaseView
{
    public readonly IntVar reward = new();
    public readonly BoolVar isAdAvailable = new(), isAdDisabled = new();

    public Button? buttonClose, buttonWatchAd;
    public Label textReward = null!;
    public Label? textAdsUnavailable;

    /// <summary>All about videos.</summary>
    public SceneObject? adsControl;

    public Action? Close { get; set; }

    public Action? WatchAd { get; set; }

    public override PanelType GetViewType() => PanelType.HackingResult;

    public override bool IsGameplayView() => false;

    protected override void OnInitialize()
    {
        Bind(buttonClose, () => Close);
        Bind(buttonWatchAd, () => WatchAd);
        Bind(reward, amount => textReward.text = $"${amount}");
        Bind(isAdDisabled, isDisabled => adsControl.SetActiveSafe(!isDisabled));
        Bind(buttonWatchAd, isAdAvailable);
        Bind(isAdAvailable, isAvailable => textAdsUnavailable.SetActiveSafe(!isAvailable));
    }
}
