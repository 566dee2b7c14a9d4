namespace App.Vehicles;

/// <summary>The player's keys on a motorbike.</summary>
public sealed class PlayerMotorbikeController : Component, IPlayerVehicleController
{
    /// <summary>Metres a second at which a handlebar turned by 45 degrees turns the bike as fast as it turns at any speed.</summary>
    const float Nimble = 2.9f;

    readonly KeyPedals foot = new();
    readonly KeySteering handlebar = new(0.2f);
    readonly TurningOnTheSpot turning = new(2);
    readonly StraightOn straight = new(wheelbase: 1.5f);
    MotorbikeControl motorbikeControl = null!;
    Body body = null!;

    protected override void OnCreated()
    {
        motorbikeControl = this.GetComponentSafe<MotorbikeControl>()!;
        body = this.GetComponentSafe<Body>()!;
    }

    protected override void OnEnabled()
    {
        handlebar.Reset();
        SetClimbing(true);
        body.material = PlayerCarControl.SheetMetal;
    }

    protected override void OnDisabled()
    {
        SetClimbing(false);
        body.material = null;
    }

    protected override void OnPhysicsStep()
    {
        motorbikeControl.AiOptimized = false;
        var speed = Vector3.Dot(body.Velocity, Transform.Forward);
        var (_, throttle, brake) = foot.Press(speed);
        handlebar.Step(speed);
        // Keys have no half-way, and nobody could tell how long to press if each speed turned it at another rate.
        var most = MathF.Atan(Nimble / MathF.Max(speed, 1)) * Maths.RadiansToDegrees;
        var lockShare = MathF.Min(1, most / motorbikeControl.maxSteerAngle);
        var correction = straight.Step(body, handlebar.IsHeld, speed, motorbikeControl.backWheel!) / motorbikeControl.maxSteerAngle;
        motorbikeControl.Control(handlebar.Turned * lockShare + correction, throttle, brake, 0);
        foot.Slow(body, speed, handlebar.Turned, motorbikeControl.backWheel!);
        turning.Step(body, handlebar.Input, motorbikeControl.AccelInput, speed, motorbikeControl.backWheel!);
    }

    protected override void OnCollisionStay(Collision collision) => turning.Feel(body, collision);

    /// <summary>Up a kerb, also from a standstill.</summary>
    void SetClimbing(bool isOn) => motorbikeControl.frontWheel!.climbsSteps = motorbikeControl.backWheel!.climbsSteps = isOn;
}
