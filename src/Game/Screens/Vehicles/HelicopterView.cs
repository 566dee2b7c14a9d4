namespace App.GUI;

public sealed class HelicopterView : BaseView
{
    public readonly BoolVar canLand = new();

    public override PanelType GetViewType() => PanelType.Helicopter;

    public override bool IsGameplayView() => true;

    protected override void OnShow(bool resume) =>
        shared.Show(shared.scoreSnippet, shared.playerStatsSnippet, shared.crimeMeterSnippet, shared.pauseButton, shared.miniMap,
            shared.leftJoystick, shared.crosshair, shared.fastMissionSnippet, shared.questInfo);

    protected override void OnRefresh(bool force) => shared.vehicleButton.Active = canLand.Value;
}
