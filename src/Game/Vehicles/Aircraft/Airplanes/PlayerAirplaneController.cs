namespace App.Vehicles;

/// <summary>
/// Flies an aeroplane as the player steers: the pad is its stick, the joystick its pedals and, like two buttons, its throttle.
/// </summary>
public sealed class PlayerAirplaneController : Component
{
    /// <summary>So far back the stick opens the air brakes.</summary>
    const float Brakes = -0.8f;

    AirplaneController controller = null!;
    AirplaneManager manager = null!;

    protected override void OnCreated()
    {
        controller = this.GetComponentSafe<AirplaneController>()!;
        manager = this.GetComponentSafe<AirplaneManager>()!;
    }

    protected override void OnPhysicsStep()
    {
        if (!manager.IsActive)
            return;
        var (pad, stick) = (InputUtils.ScreenPad.GetAxes(), InputUtils.Joystick.GetAxes());
        var throttle = stick.Y + (InputUtils.VehicleForward.IsPressed ? 1 : 0) - (InputUtils.VehicleBack.IsPressed ? 1 : 0);
        controller.Move(pad.X, pad.Y, stick.X, throttle, throttle < Brakes);
    }

    protected override void OnFrame()
    {
        if (manager.IsActive && InputUtils.AirplaneReset.IsDown)
            controller.Respawn(repair: false);
    }
}
