/*
 * Turns the stick, and for a forward lean the acceleration joystick too, into a local rotation
 * that is approached at a limited rate.
 */
namespace App.Vehicles;

/// <summary>Leans the model of a helicopter into its way.</summary>
public sealed class TiltController : Component
{
    /// <summary>Degrees.</summary>
    public float maxHorizontalAngle = 20, maxVerticalAngle = 20, verticalAngleOffset = 10;

    /// <summary>Degrees a second.</summary>
    public float speed = 50;

    AccelerationJoystick? accelerationJoystick;

    protected override void OnCreated() => accelerationJoystick = ServiceLocator.Get<AccelerationJoystick>(showError: true);

    protected override void OnPhysicsStep()
    {
        var stick = InputUtils.Joystick.GetAxes();
        var pitch = stick.Y * verticalAngleOffset;
        // Only a stick pushed forward gets this share: with both inputs at 1 the pitch is 10 + 20
        // = 30 degrees, with the stick at -1 just -10.
        if (stick.Y > 0 && accelerationJoystick.Exists())
            pitch += stick.Y * accelerationJoystick.GetVerticalAxis() * maxVerticalAngle;
        Transform.LocalRotation = Maths.RotateTowards(
            Transform.LocalRotation, Maths.Euler(pitch, 0, -stick.X * maxHorizontalAngle), speed * Time.PhysicsStep);
    }
}
