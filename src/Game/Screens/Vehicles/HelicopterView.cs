/*
 * Shows the shared flying controls; HelicopterViewController writes both flags, of which isLanding
 * is bound to the landing note once and canLand is read in each refresh.
 */
namespace App.GUI;

/// <summary>At the stick of a helicopter.</summary>
public sealed class HelicopterView : MovingView
{
    public readonly BoolVar canLand = new(), isLanding = new();

    /// <summary>The ground takes its time to come.</summary>
    public SceneObject? landingNote;

    public override PanelType GetViewType() => PanelType.Helicopter;

    protected override void OnInitialize()
    {
        base.OnInitialize();
        Bind(landingNote, isLanding);
    }

    protected override void OnShow(bool resume) =>
        shared.Show(shared.scoreSnippet, shared.playerStatsSnippet, shared.crimeMeterSnippet, shared.pauseButton, shared.miniMap,
            shared.leftJoystick, shared.crosshair, shared.fastMissionSnippet, shared.questInfo);

    /// <summary>
    /// OnShow leaves this button out of its list, so its visibility rests on canLand here.
    /// </summary>
    protected override void OnRefresh(bool force) => shared.vehicleButton.Active = canLand.Value;
}
