/*
 * Drives the single wheel's motor and turns the board from the player's input, once each physics
 * step.
 */
namespace App.Vehicles;

/// <summary>The player on a gyroboard.</summary>
public sealed class PlayerGyroboardController : Component
{
    public Wheel? wheel;
    public float motorPower = 60;

    /// <summary>Degrees a second.</summary>
    public float rotationSpeed = 30;

    float horizontalInput;

    protected override void OnEnabled() => horizontalInput = 0;

    protected override void OnPhysicsStep()
    {
        horizontalInput = VehicleInputsHelper.GetHorizontalInput(horizontalInput);
        wheel!.motorTorque = VehicleInputsHelper.GetVerticalInput() * motorPower;
        // Rebuilt from the heading alone, so any tilt is wiped out each step and the board stays
        // upright.
        Transform.Rotation = Maths.Euler(0, Transform.EulerAngles.Y + rotationSpeed * Time.PhysicsStep * horizontalInput);
    }
}
