namespace App.GUI;

/// <summary>In the air, by the hero's own power.</summary>
public sealed class FlyingView : BaseView
{
    public override PanelType GetViewType() => PanelType.Flying;

    public override bool IsGameplayView() => true;

    protected override void OnShow(bool resume) =>
        shared.Show(shared.scoreSnippet, shared.playerStatsSnippet, shared.crimeMeterSnippet, shared.pauseButton, shared.miniMap,
            shared.leftJoystick, shared.crosshair, shared.fastMissionSnippet, shared.flyButton, shared.grenadeBarSnippet,
            shared.grenadeButton, shared.laserButton, shared.oxygenSnippet, shared.questInfo);
}
