/*
 * Turns the view by the screen pad from a fixed seat. Enabling snaps to CameraPosition and reads
 * the sensitivities, so changed settings count from the next enabling; without settings they stay
 * 0 and nothing turns.
 */
namespace App.Player;

/// <summary>Looks about from a bench or a bed.</summary>
public sealed class RestPlaceCamera : Component
{
    /// <summary>Degrees up and down.</summary>
    public float clampVerticalAngle = 60;

    SettingsSaveEntity? settings;
    float verticalSensitivity, horizontalSensitivity;

    public Transform? CameraPosition { get; set; }

    protected override void OnCreated() => settings = ServiceLocator.Get<SaveEntities>().OrNull()?.SettingsSave;

    protected override void OnEnabled()
    {
        Transform.SnapTo(CameraPosition);
        if (settings is not null)
            (horizontalSensitivity, verticalSensitivity) = (settings.screenSensitivyX, settings.screenSensitivyY);
    }

    protected override void OnFrame()
    {
        var look = InputUtils.ScreenPad.GetAxes();
        if (look == default)
            return;
        var angles = Transform.EulerAngles;
        // DeltaAngle makes 350 degrees -10, so that the clamp works on both sides of level. With
        // look.Y 4 and sensitivity 0.5 the pitch becomes -12.
        var pitch = Maths.DeltaAngle(0, angles.X) - look.Y * Math.Clamp(verticalSensitivity, 0, 1);
        Transform.EulerAngles = new(Math.Clamp(pitch, -clampVerticalAngle, clampVerticalAngle),
            angles.Y + look.X * Math.Clamp(horizontalSensitivity, 0, 1), angles.Z);
    }
}
