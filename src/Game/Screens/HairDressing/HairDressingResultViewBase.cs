/*
 * Holds what both result windows share: the stars, the reward line and two buttons, whose clicks
 * go to the actions Ok and Reward. The controller fills in the actions and the labels, and the
 * stars are hidden along with the window.
 */
namespace App.GUI;

/// <summary>Stars and what they bring, and a video that brings it again.</summary>
public abstract class HairDressingResultViewBase : BaseView
{
    public StarsControl starsControl = null!;
    public Label rewardTextCaption = null!, rewardTextValue = null!;
    public Button okButton = null!, rewardAdsButton = null!;

    public Action? Ok { get; set; }

    public Action? Reward { get; set; }

    public override bool IsGameplayView() => false;

    protected override void OnInitialize()
    {
        Bind(okButton, () => Ok);
        Bind(rewardAdsButton, () => Reward);
    }

    protected override void OnHide(bool suspend) => starsControl.Hide();
}
