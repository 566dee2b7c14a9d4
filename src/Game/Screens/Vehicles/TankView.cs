/*
 * Shows the shared tank controls and chooses the weapon buttons from two flags, which
 * TankViewController fills from the hero's TankDriver when the screen is shown.
 */
namespace App.GUI;

/// <summary>At the controls of a tank.</summary>
public sealed class TankView : MovingView
{
    public readonly BoolVar hasMinigun = new(), hasRockets = new();

    /// <summary>Whatever has no minigun spits acid.</summary>
    public SceneObject? minigunButton, acidButton, rocketsButton;

    public override PanelType GetViewType() => PanelType.Tank;

    protected override void OnShow(bool resume) =>
        shared.Show(shared.scoreSnippet, shared.playerStatsSnippet, shared.crimeMeterSnippet, shared.pauseButton, shared.miniMap,
            shared.crosshair, shared.fastMissionSnippet, shared.vehicleButton, shared.vehicleControlButtons, shared.questInfo);

    protected override void OnRefresh(bool force)
    {
        minigunButton.SetActiveSafe(hasMinigun.Value);
        // Acid is the exact opposite of the minigun, while rockets are independent: without a
        // minigun but with rockets, acid and rockets are offered.
        acidButton.SetActiveSafe(!hasMinigun.Value);
        rocketsButton.SetActiveSafe(hasRockets.Value);
    }
}
