namespace App.Vehicles;

/// <summary>Carries the eye round a helicopter, so that the player looks up or down as far as he flies up or down.</summary>
public sealed class CameraPositionRotator : Component
{
    /// <summary>Degrees.</summary>
    public float maxVerticalAngle = 50, verticalAngleOffset;

    /// <summary>Goes round it as well, as the pad goes up and down. None of ours does.</summary>
    public bool supportYRotation;

    AccelerationJoystick? accelerationJoystick;

    protected override void OnCreated() => accelerationJoystick = ServiceLocator.Get<AccelerationJoystick>(showError: true);

    protected override void OnPhysicsStep()
    {
        if (!accelerationJoystick.Exists())
            return;
        var yaw = supportYRotation ? Transform.LocalEulerAngles.Y + InputUtils.ScreenPad.GetAxes().Y : 0;
        Transform.LocalEulerAngles = new(accelerationJoystick.GetVerticalAxis() * maxVerticalAngle + verticalAngleOffset, yaw, 0);
    }
}
