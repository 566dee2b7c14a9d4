namespace App.Vehicles;

/// <summary>The player's keys on a motorbike.</summary>
public sealed class PlayerMotorbikeController : Component, IPlayerVehicleController
{
    /// <summary>Metres a second at which a handlebar turned by 45 degrees turns the bike as fast as it turns at any speed.</summary>
    const float Nimble = 2.9f;

    /// <summary>Degrees by which he turns it at most while he sets off: the same press counts as on the way.</summary>
    const float Swing = 55;

    /// <summary>Metres a second up to which its engine gets help, and how many more it gains in a second at first.</summary>
    const float SetOff = 4, Eagerness = 8;

    /// <summary>Metres a second from which it rolls ahead.</summary>
    const float Rolling = 1;

    readonly KeyPedals foot = new(held: 0.45f);
    readonly KeySteering handlebar = new(0.13f);
    readonly TurningOnTheSpot turning = new(1.5f, pivot: 0.7f);
    readonly StraightOn straight = new(wheelbase: 1.5f);
    readonly IntoStreet corner = new(wheelbase: 1.5f);
    readonly BesideWall walls = new();
    readonly LooseThings looseThings = new();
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
        corner.Reset();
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
        // Ahead the keys turn the handlebar at any slower pace as they do in traffic.
        handlebar.Step(speed < 0 ? speed : MathF.Max(speed, KeySteering.City));
        var turned = walls.Ease(handlebar.Turned);
        var (_, throttle, brake) = foot.Press(speed, turned);
        // Keys have no half-way, and nobody could tell how long to press if each speed turned it at another rate.
        var most = MathF.Atan(Nimble / MathF.Max(speed, 1)) * Maths.RadiansToDegrees;
        var lockShare = MathF.Min(1, most / motorbikeControl.maxSteerAngle);
        var correction = straight.Step(body, handlebar.IsHeld, speed, motorbikeControl.backWheel!) / motorbikeControl.maxSteerAngle;
        var steering = corner.Steer(body, handlebar.IsHeld ? MathF.Sign(handlebar.Input) : 0, speed,
            (turned * lockShare + correction) * motorbikeControl.maxSteerAngle) / motorbikeControl.maxSteerAngle;
        foot.Bend = corner.Bend;
        motorbikeControl.Control(Math.Clamp(steering, -1, 1), throttle, brake, 0);
        if (throttle > 0 && speed >= 0)
            HelpOff(speed, most, turned);
        foot.Slow(body, speed, handlebar.Turned, motorbikeControl.backWheel!);
        if (speed > Rolling)
            BesideWall.KeepElbowsFree(body, handlebar.IsHeld);
        walls.MakeRoom(body, speed, handlebar.Turned);
        turning.Step(body, handlebar.Input, motorbikeControl.AccelInput, speed, motorbikeControl.backWheel!);
        looseThings.Step(body, motorbikeControl.AccelInput);
    }

    protected override void OnCollisionEnter(Collision collision)
    {
        if (Enabled)
            looseThings.Feel(body, collision);
    }

    protected override void OnCollisionStay(Collision collision)
    {
        if (!Enabled)
            return;
        turning.Feel(body, collision);
        walls.Feel(body, collision);
        looseThings.Feel(body, collision);
    }

    /// <param name="most">Degrees by which the front wheel may be turned at this speed.</param>
    void HelpOff(float speed, float most, float turned)
    {
        if (most > motorbikeControl.maxSteerAngle)
            motorbikeControl.frontWheel!.steerAngle = turned * MathF.Min(most, Swing);
        if (speed > SetOff || !motorbikeControl.backWheel!.IsGrounded || turning.IsHeld)
            return;
        var share = motorbikeControl.AccelInput * (1 - MathF.Abs(turned)) * (1 - speed / SetOff);
        body.AddForce(Transform.Forward * (share * Eagerness), ForceMode.Acceleration);
    }

    /// <summary>Up a kerb, also from a standstill.</summary>
    void SetClimbing(bool isOn) => motorbikeControl.frontWheel!.climbsSteps = motorbikeControl.backWheel!.climbsSteps = isOn;
}
