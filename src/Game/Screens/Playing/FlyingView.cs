/*
 * Hands the parts of the HUD that belong to flying to shared.Show when the screen opens. The
 * joystick, the laser and the grenade parts are named here, whereas GameView switches those in its
 * refresh.
 */
namespace App.GUI;

/// <summary>In the air, by the hero's own power.</summary>
public sealed class FlyingView : MovingView
{
    public override PanelType GetViewType() => PanelType.Flying;

    protected override void OnShow(bool resume) =>
        shared.Show(shared.scoreSnippet, shared.playerStatsSnippet, shared.crimeMeterSnippet, shared.pauseButton, shared.miniMap,
            shared.leftJoystick, shared.crosshair, shared.fastMissionSnippet, shared.flyButton, shared.grenadeBarSnippet,
            shared.grenadeButton, shared.laserButton, shared.oxygenSnippet, shared.questInfo);
}
