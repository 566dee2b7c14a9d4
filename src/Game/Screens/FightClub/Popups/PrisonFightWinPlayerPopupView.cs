/*
 * Sets up the reward anew at each showing and goes on to the main menu once the reward's
 * controller reports that it is closed.
 */
namespace App.GUI;

/// <summary>What the fight has brought in.</summary>
public sealed class PrisonFightWinPlayerPopupView : PrisonFightPopupView
{
    public DoubledRewardView doubledRewardView = null!;
    public DoubledRewardViewController doubledRewardViewController = null!;

    protected override PanelType Next => PanelType.PrisonFightMainMenu;

    public override void OnShown()
    {
        // Comes before the forced refresh, which would otherwise draw the old reward.
        doubledRewardViewController.SetupRewards();
        doubledRewardView.ForceRefresh();
    }

    protected override void Initialize()
    {
        base.Initialize();
        doubledRewardViewController.Closed += (_, _) => GoOn();
    }
}
