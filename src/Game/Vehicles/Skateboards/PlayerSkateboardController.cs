namespace App.Vehicles;

/// <summary>
/// The player on a skateboard. It rolls on one wheel in the middle; where its deck points is worked out from the ground, so
/// that it sticks to ramps and comes back to them from the air.
/// </summary>
public sealed partial class PlayerSkateboardController : Component
{
    /// <summary>Metres a second from which it has a way of its own, from which its rider pushes off, and below which it stands.</summary>
    const float SlowestWay = 0.1f, SlowestPush = 1, StandsStill = 0.02f;

    /// <summary>Steeper ground only carries on loops.</summary>
    const float SteepestNormal = 0.02f;

    /// <summary>Degrees from straight up, and metres a second, of a board that leaves a ramp upwards.</summary>
    const float RisingAngle = 80, RisingSpeed = 1;

    /// <summary>Shares of the board's own up in a jump.</summary>
    const float JumpLean = 0.6f;

    /// <summary>Seconds from one movement to the next.</summary>
    const float JumpFade = 0.15f, FallFade = 0.3f;

    /// <summary>So many times it is pressed down when it lands, or it would bounce.</summary>
    const float LandingForce = 10;

    public Transform? rootBone;
    public Wheel? wheel;
    public float motorPower = 60, brakeTorque = 100;

    /// <summary>Metres a second.</summary>
    public float maxSpeed = 15, worstSteerSpeed = 10, fixVertAirSpeed = 10;

    /// <summary>Degrees a second.</summary>
    public float minRotationSpeed = 30, maxRotationSpeed = 150, jumpRotationSpeed = 100;

    /// <summary>Accelerations for one physics step.</summary>
    public float minJumpForce = 100, maxJumpForce = 150, vertJumpForce = 20;

    /// <summary>Seconds.</summary>
    public float preventCrashDuration = 0.1f, durationBeforeFall = 0.5f, changeDirectionDelay = 0.1f;
    public float downForce = 500;

    /// <summary>What is left of a sideways slide after a physics step, and the most that is lost, in metres a second.</summary>
    public float sideVelocityCoeff = 0.95f, maxSideVelocityDamp = 0.5f;
    public SkateboardRotationFix rotationFix = new();

    /// <summary>Metres a second: in a leap the nose comes down from the first on, and fastest from the second on.</summary>
    public float minBigAirSpeed = 2, maxBigAirSpeed = 15;

    /// <summary>Radians a second by which it comes down at most.</summary>
    public float bigAirRotationFixSpeed = 0.6f;

    readonly DurationTimer pushTimer = new(), fallTimer = new(), changeDirectionTimer = new();
    Body body = null!;
    SkateboardAnimatorHandler board = null!;
    PlayerAnimatorHandler? rider;
    RampTracker rampTracker = null!;
    StreetVehicleCrasher crasher = null!;
    (Vector3 Position, Quaternion Rotation) initialRoot;
    float horizontalInput;
    Vector3 groundNormal = Vector3.UnitY;

    /// <summary>Looks along the board and stands on the ground below it.</summary>
    Quaternion ground = Quaternion.Identity;

    public bool InAir { get; private set; }

    public bool IsVertJumping { get; private set; }

    /// <summary>1 rides nose first, -1 tail first.</summary>
    public int Direction { get; private set; } = 1;

    public Vector3 VertNormal { get; private set; }

    /// <summary>The rider stands on the board and does not jump.</summary>
    bool HasGroundedPose => rider.Exists() && (rider.Animator.IsInTransition()
        ? rider.SkateboardGroundedState.RunningNext || rider.SkateboardPushState.RunningNext || rider.SkateboardLandState.RunningNext
        : rider.SkateboardGroundedState.Running || rider.SkateboardPushState.Running || rider.SkateboardLandState.Running);

    bool IsJumping => rider.Exists() && rider.SkateboardJumpState.RunningNowOrNext;

    protected override void OnCreated()
    {
        body = this.GetComponentSafe<Body>()!;
        board = this.GetComponentSafe<SkateboardAnimatorHandler>()!;
        rampTracker = this.GetComponentSafe<RampTracker>()!;
        crasher = this.GetComponentSafe<StreetVehicleCrasher>()!;
        if (rootBone.Exists())
            initialRoot = (rootBone.LocalPosition, rootBone.LocalRotation);
    }

    protected override void OnEnabled()
    {
        rider = ServiceLocator.GetPlayerModel().HeroObject.OrNull()?.Find<PlayerAnimatorHandler>();
        board.Animator.Enabled = true;
        // It has longer than usual to come down onto its wheel.
        fallTimer.Run(1);
        Direction = 1;
        groundNormal = Vector3.UnitY;
        ground = Transform.Rotation;
    }

    protected override void OnDisabled()
    {
        InAir = board.InAir = IsVertJumping = false;
        board.GroundedState.RunPrompt();
        board.Animator.Enabled = false;
        if (rootBone.Exists())
            rootBone.SetLocalPose(initialRoot.Position, initialRoot.Rotation);
        rampTracker.Clear();
        changeDirectionTimer.Stop();
    }

    protected override void OnFrame()
    {
        horizontalInput = VehicleInputsHelper.GetHorizontalInput(horizontalInput, Time.Delta);
        var pedal = VehicleInputsHelper.GetVerticalInput();
        var local = Vector3.Transform(body.Velocity, Quaternion.Conjugate(ground));
        ChooseDirection(local);
        Roll(pedal, MathF.Abs(local.Z));
        var hasJumped = TryJump();
        Push(pedal, MathF.Abs(local.Z));
        Steer(hasJumped);
        Animate(pedal, local.Z);
    }

    void ChooseDirection(Vector3 local)
    {
        var wanted = Maths.Flat(local).Length() > SlowestWay ? local.Z < 0 ? -1 : 1 : Direction;
        if (InAir || wanted == Direction || changeDirectionTimer.InProgress())
            return;
        Direction = wanted;
        changeDirectionTimer.Run(changeDirectionDelay);
    }

    void Roll(int pedal, float speed)
    {
        wheel!.motorTorque = pedal > 0 && speed > maxSpeed || !wheel.IsGrounded ? 0 : motorPower * pedal * Direction;
        wheel.brakeTorque = pedal < 0 ? brakeTorque : 0;
    }

    bool TryJump()
    {
        if (!InputUtils.VehicleJump.IsDown || InAir || !rider.Exists()
            || !rider.SkateboardGroundedState.Running && !rider.SkateboardPushState.Running)
            return false;
        var jump = rampTracker.ResolveJump();
        StartJump();
        if (jump.IsVertJump || rampTracker.RampTracked)
            crasher.PreventCrash(preventCrashDuration);
        if (jump.IsVertJump)
        {
            RiseAlong(jump);
            return true;
        }
        groundNormal = Transform.Up;
        var force = Maths.Lerp(minJumpForce, maxJumpForce, body.Velocity.Length() / maxSpeed);
        body.AddForce(Vector3.Lerp(Vector3.UnitY, Transform.Up, JumpLean) * force, ForceMode.Acceleration);
        return true;
    }

    void StartJump()
    {
        board.JumpState.RunCrossFixed(JumpFade);
        rider!.SkateboardJumpState.RunCrossFixed(JumpFade);
        fallTimer.FakeDone(1);
        InAir = true;
    }

    /// <summary>Straight up the ramp's wall, to come back onto it.</summary>
    void RiseAlong(VertJumpData jump)
    {
        (IsVertJumping, VertNormal) = (true, jump.VertNormal);
        body.Velocity = jump.JumpDirection * body.Velocity.Length();
        if (!jump.IsCorner)
            body.AddForce(jump.JumpDirection * (vertJumpForce * Math.Clamp(jump.JumpDirection.Y, 0, 1)), ForceMode.Acceleration);
    }

    /// <summary>Now and then the rider pushes off. That is only seen; the wheel's motor does it.</summary>
    void Push(int pedal, float speed)
    {
        if (pedal <= 0 || speed < SlowestPush)
            pushTimer.Stop();
        else if (!pushTimer.Running())
            pushTimer.Run(1);
        else if (pushTimer.Done() && rider.Exists() && rider.SkateboardGroundedState.Running && !rider.Animator.IsInTransition())
        {
            pushTimer.Run(Chance.OneIn(3) ? Chance.Range(0.9f, 1.1f) : Chance.Range(2.5f, 4.5f));
            rider.TriggerSkaterPush();
            board.TriggerPush();
        }
    }

    void Steer(bool hasJumped)
    {
        if (horizontalInput == 0)
            return;
        var flies = InAir || IsJumping && !hasJumped;
        var rate = flies ? jumpRotationSpeed
            : Maths.Lerp(maxRotationSpeed, minRotationSpeed, body.Velocity.Length() / worstSteerSpeed);
        var turn = Quaternion.CreateFromAxisAngle(Transform.Up, rate * Time.Delta * horizontalInput * Maths.DegreesToRadians);
        Transform.Rotation = turn * Transform.Rotation;
        if (!flies)
            body.Velocity = Vector3.Transform(body.Velocity, turn);
    }

    void Animate(int pedal, float speed)
    {
        board.InAir = InAir;
        var way = MathF.Abs(speed) < StandsStill && pedal <= 0 ? 0 : speed >= 0 ? 1 : -1;
        board.Direction.BlendTo(way);
        board.Direction.Update(Time.Delta);
        if (!rider.Exists())
            return;
        rider.SkaterInAir = InAir;
        rider.SkaterDirection.BlendTo(way);
        rider.SkaterDirection.Update(Time.Delta);
    }
}
