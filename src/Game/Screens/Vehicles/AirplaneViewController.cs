/*
 * Runs the airplane screen: showing it takes the ridden plane's controller and camera, and hiding
 * it drops the controller. Border messages set or clear one countdown, which refreshes lower by
 * the frame time and copy to the view.
 */
namespace App.GUI;

/// <summary>Also counts down the time that a pilot has to come back to the city.</summary>
public sealed class AirplaneViewController : RideViewController<AirplaneView>
{
    AirplaneController? controller;
    float countdown;

    protected override void OnInitialize()
    {
        base.OnInitialize();
        Hear(MessageID.Airplane.BorderEnter, OnAirplaneBorderEnter);
        Hear(MessageID.Airplane.BorderLeave, OnAirplaneBorderLeave);
    }

    protected override void OnShow(VehicleComponents vehicle)
    {
        controller = vehicle.Find<AirplaneController>();
        if (vehicle.cameraTarget.Exists())
            cameraManager.OrNull()?.SetAircraftCamera(vehicle.cameraTarget);
    }

    protected override void OnHide(bool suspend) => controller = null;

    protected override void OnRefresh(bool force)
    {
        view.isRespawnActive.Value = controller.OrNull()?.IsStucked ?? false;
        view.isWarningActive.Value = countdown > 0;
        // The warning flag is set before the subtraction, so the refresh that reaches 0 still
        // shows "00" and the next one hides it.
        if (countdown <= 0)
            return;
        countdown = Math.Max(0, countdown - Time.Delta);
        view.countdown.Value = countdown.ToString("00");
    }

    void OnAirplaneBorderEnter() => countdown = 0;

    /// <summary>
    /// A message whose value is not exactly a float counts as 0 and starts no warning.
    /// </summary>
    void OnAirplaneBorderLeave(object? seconds) => countdown = seconds as float? ?? 0;
}
