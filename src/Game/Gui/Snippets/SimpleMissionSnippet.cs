/*
 * Shows the mission's line and countdown; visibility is set on every refresh, the texts only after
 * a change.
 */
namespace App.GUI;

/// <summary>The line of the job under way, and its countdown.</summary>
public sealed class SimpleMissionSnippet : BaseSnippet
{
    public Label counterText = null!, missionText = null!;

    protected override void OnRefresh(bool force)
    {
        var mission = vars.simpleMission;
        counterText.Object.Active = mission.missionActive.Value && mission.counterActive.Value;
        missionText.Object.Active = mission.missionActive.Value;
        // 65 seconds read "01:05", and 3665 seconds read the same, since Padded drops the hour.
        if (VarIsDirty(mission.remainTime))
            counterText.text = ClockText.Padded(TimeSpan.FromSeconds(mission.remainTime.Value));
        if (VarIsDirty(mission.missionLabel))
            missionText.text = mission.missionLabel.Value!;
    }
}
