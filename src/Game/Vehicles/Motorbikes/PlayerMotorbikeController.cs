namespace App.Vehicles;

/// <summary>The player's keys on a motorbike.</summary>
public sealed class PlayerMotorbikeController : Component, IPlayerVehicleController
{
    MotorbikeControl motorbikeControl = null!;
    Body body = null!;
    float horizontalInput;

    protected override void OnCreated()
    {
        motorbikeControl = this.GetComponentSafe<MotorbikeControl>()!;
        body = this.GetComponentSafe<Body>()!;
    }

    protected override void OnEnabled() => horizontalInput = 0;

    protected override void OnPhysicsStep()
    {
        motorbikeControl.AiOptimized = false;
        horizontalInput = VehicleInputsHelper.GetHorizontalInput(horizontalInput);
        var (throttle, brake) = PlayerCarControl.Pedals(VehicleInputsHelper.GetVerticalInput(),
            Vector3.Dot(body.Velocity, Transform.Forward));
        motorbikeControl.Control(horizontalInput, throttle, brake, 0);
    }
}
