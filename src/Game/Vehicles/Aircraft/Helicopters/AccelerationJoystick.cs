namespace App.Vehicles;

/// <summary>How far the nose of a helicopter is held up or down. The look pad moves it, and it stays where it was left.</summary>
public sealed class AccelerationJoystick : Component
{
    /// <summary>Of the look pad, for the whole way.</summary>
    public float maxVerticalDeviceAngle = 10;

    float verticalAxis;

    /// <summary>-1 to 1.</summary>
    public float GetVerticalAxis() => verticalAxis;

    protected override void OnPhysicsStep() =>
        verticalAxis = Math.Clamp(verticalAxis - InputUtils.ScreenPad.GetAxes().Y / maxVerticalDeviceAngle, -1, 1);
}
