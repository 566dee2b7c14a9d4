/*
 * Puts up the shared controls for swimming when shown, then on refresh lets two player variables
 * switch the fly button and the rope button.
 */
namespace App.GUI;

/// <summary>In the water.</summary>
public sealed class SwimingView : MovingView
{
    public SceneObject? ropeButton;

    public override PanelType GetViewType() => PanelType.Swiming;

    protected override void OnShow(bool resume)
    {
        shared.Show(shared.scoreSnippet, shared.playerStatsSnippet, shared.crimeMeterSnippet, shared.pauseButton, shared.miniMap,
            shared.leftJoystick, shared.crosshair, shared.fastMissionSnippet, shared.laserButton, shared.oxygenSnippet, shared.questInfo);
        shared.grenadeBarSnippet.Active = shared.grenadeButton.Active = false;
    }

    protected override void OnRefresh(bool force)
    {
        if (VarIsDirty(vars.player.inWater))
            shared.flyButton.Active = vars.player.inWater.Value;
        // The rope button goes away while the hero is under water and comes back when he is up
        // again.
        if (VarIsDirty(vars.player.underWater))
            ropeButton.SetActiveSafe(!vars.player.underWater.Value);
    }
}
