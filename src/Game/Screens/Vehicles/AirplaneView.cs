/*
 * Shows the controls for flying, the reset button and the warning with its countdown. Other code
 * sets the three variables, and OnRefresh carries a value over to the scene when its variable is
 * dirty.
 */
namespace App.GUI;

/// <summary>At the stick of an aeroplane. Whoever flies too far out is warned, and has some seconds to turn back.</summary>
public sealed class AirplaneView : MovingView
{
    public readonly BoolVar isRespawnActive = new(), isWarningActive = new();
    public readonly StringVar countdown = new();

    public SceneObject? buttonReset;
    public Label? textWarning, textCountdown;

    public override PanelType GetViewType() => PanelType.Airplane;

    protected override void OnShow(bool resume) =>
        shared.Show(shared.pauseButton, shared.miniMap, shared.leftJoystick, shared.crosshair, shared.vehicleButton,
            shared.questInfo);

    protected override void OnRefresh(bool force)
    {
        if (VarIsDirty(isRespawnActive))
            buttonReset.SetActiveSafe(isRespawnActive.Value);
        if (VarIsDirty(isWarningActive))
        {
            // One check serves both labels, so warning and countdown appear and vanish together.
            textWarning.SetActiveSafe(isWarningActive.Value);
            textCountdown.SetActiveSafe(isWarningActive.Value);
        }
        // The label is tested first, so without one the variable isn't queried at all.
        if (textCountdown.Exists() && VarIsDirty(countdown))
            textCountdown.text = countdown.Value!;
    }
}
