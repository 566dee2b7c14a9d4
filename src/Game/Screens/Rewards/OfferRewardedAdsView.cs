/*
 * Two buttons run whatever actions the properties hold: the bindings get lambdas that read
 * WatchAdClicked and CloseClicked, not their values at the time of binding.
 */
namespace App.GUI;

/// <summary>A video for a reward, and nothing else.</summary>
public sealed class OfferRewardedAdsView : BaseView
{
    public Button? buttonWatch, buttonClose;

    public Action? WatchAdClicked { get; set; }

    public Action? CloseClicked { get; set; }

    public override PanelType GetViewType() => PanelType.OfferRewardedAds;

    public override bool IsGameplayView() => false;

    protected override void OnInitialize()
    {
        Bind(buttonWatch, () => WatchAdClicked);
        Bind(buttonClose, () => CloseClicked);
    }
}
