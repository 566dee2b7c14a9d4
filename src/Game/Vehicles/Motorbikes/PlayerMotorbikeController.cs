namespace App.Vehicles;

/// <summary>The player's keys on a motorbike.</summary>
public sealed class PlayerMotorbikeController : Component, IPlayerVehicleController
{
    /// <summary>Metres a second up to which keys turn the handlebar fully.</summary>
    const float FullLock = 8;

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
        // Keys have no half-way, and the faster he is, the sooner a turned front wheel only slides.
        var lockShare = MathF.Pow(FullLock / MathF.Max(FullLock, speed), 1.7f);
        var correction = straight.Step(body, handlebar.IsHeld, speed, motorbikeControl.backWheel!) / motorbikeControl.maxSteerAngle;
        motorbikeControl.Control(handlebar.Turned * lockShare + correction, throttle, brake, 0);
        foot.Slow(body, speed, handlebar.Turned, motorbikeControl.backWheel!);
        turning.Step(body, handlebar.Input, motorbikeControl.AccelInput, speed, motorbikeControl.backWheel!);
    }

    protected override void OnCollisionStay(Collision collision) => turning.Feel(body, collision);

    /// <summary>Up a kerb, also from a standstill.</summary>
    void SetClimbing(bool isOn) => motorbikeControl.frontWheel!.climbsSteps = motorbikeControl.backWheel!.climbsSteps = isOn;
}
