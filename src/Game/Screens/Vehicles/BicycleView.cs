/*
 * Shows the shared riding controls and a jump button that follows canJump, which
 * BicycleViewController sets from the vehicle's type when the screen is shown.
 */
namespace App.GUI;

/// <summary>On a bicycle, a gyroboard or a skateboard.</summary>
public sealed class BicycleView : MovingView
{
    public readonly BoolVar canJump = new();

    public SceneObject? vehicleJumpButton;

    public override PanelType GetViewType() => PanelType.Bicycle;

    protected override void OnShow(bool resume) =>
        shared.Show(shared.scoreSnippet, shared.playerStatsSnippet, shared.crimeMeterSnippet, shared.pauseButton, shared.miniMap,
            shared.fastMissionSnippet, shared.vehicleButton, shared.vehicleControlButtons, shared.questInfo);

    /// <summary>
    /// Reads the flag in each refresh, so a change needs no event.
    /// </summary>
    protected override void OnRefresh(bool force) => vehicleJumpButton.SetActiveSafe(canJump.Value);
}
