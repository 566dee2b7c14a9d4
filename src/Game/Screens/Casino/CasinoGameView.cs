/*
 * Picks the shared controls shown while walking: stats, pause, score, crosshair and left joystick,
 * without calling the base version.
 */
namespace App.GUI;

/// <summary>In the hall between the tables.</summary>
public sealed class CasinoGameView : WalkedPlaceViewBase
{
    public override PanelType GetViewType() => PanelType.CasinoGame;

    protected override void OnShow(bool resume) => shared.Show(
        shared.playerStatsSnippet, shared.pauseButton, shared.scoreSnippet, shared.crosshair, shared.leftJoystick);
}
