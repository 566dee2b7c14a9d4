namespace App.Vehicles;

/// <summary>The player's keys at the wheel of a car.</summary>
public sealed class PlayerCarControl : Component, IPlayerVehicleController
{
    /// <summary>Metres a second; while the car rolls faster the other way, the pedal brakes.</summary>
    const float FastestToTurnBack = 2;

    /// <summary>The share of the full lock that keys reach at the given speed in metres a second; they have no half-way.</summary>
    public float fastSteering = 0.3f;
    public float fastSpeed = 32;

    CarController car = null!;
    Body body = null!;
    float horizontalInput;

    protected override void OnCreated()
    {
        car = this.GetComponentSafe<CarController>()!;
        body = this.GetComponentSafe<Body>()!;
    }

    protected override void OnEnabled() => horizontalInput = 0;

    protected override void OnPhysicsStep()
    {
        horizontalInput = VehicleInputsHelper.GetHorizontalInput(horizontalInput);
        var speed = Vector3.Dot(body.Velocity, Transform.Forward);
        var (accel, brake) = Pedals(VehicleInputsHelper.GetVerticalInput(), speed);
        car.Move(horizontalInput * Maths.Lerp(1, fastSteering, MathF.Abs(speed) / fastSpeed), accel, -brake, 0);
    }

    /// <summary>Pulling back brakes a car that rolls forward and drives a slow one backwards; likewise the other way.</summary>
    internal static (float Accel, float Brake) Pedals(float input, float speed) =>
        input * speed < 0 && MathF.Abs(speed) > FastestToTurnBack ? (0, MathF.Abs(input)) : (input, 0);
}
