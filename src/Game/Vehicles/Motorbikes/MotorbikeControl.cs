namespace App.Vehicles;

/// <summary>Drives a motorbike, which always stands upright; the lean is only shown.</summary>
public sealed class MotorbikeControl : Component, IVehicleController, IVehicleAnimator, ISoundableCar, IHandbrakeVehicle, IDrivenVehicle,
    IParalyzable
{
    /// <summary>The front wheel's part of the back wheel's torque.</summary>
    const float FrontShare = 0.25f;

    /// <summary>Degrees of a nose that points straight up: level is 360, or 0, and a little more points down.</summary>
    const float NoseUp = 270;

    /// <summary>
    /// How much a bike that is held upright resists falling over: what it leans on then pushes it aside, instead of tilting it again and
    /// again until it is inside.
    /// </summary>
    const float Steadiness = 3000;

    /// <summary>Seconds in which the lean goes back after the camera has left.</summary>
    const float WindDown = 1;

    public Wheel? backWheel, frontWheel;

    /// <summary>Newton metres.</summary>
    public float motorPower = 1800, reverseMotorPower = 400, breakTorque = 0.1f;

    /// <summary>Metres a second.</summary>
    public float tresholdStopSpeed = 0.8f, maxBackSpeed = 2;

    /// <summary>Degrees.</summary>
    public float minSteerAngle, maxSteerAngle = 30;

    /// <summary>Kilometres an hour between which the steering shrinks.</summary>
    public float startLimitSteerSpeed, maxSteerLimitSpeed;

    /// <summary>Presses the nose down in the air, up to so many degrees.</summary>
    public float maxFrontTiltAngle = 60, frontTiltForce = 30;
    public float m_Topspeed = 200;
    public int NoOfGears = 5;
    public float m_RevRangeBoundary = 1;

    readonly DurationTimer finishAnimatorTimer = new(), paralyzeTimer = new();
    readonly Gearbox gearbox = new();
    Body body = null!;
    MotorbikeAnimator? animator;
    Vector3? looseInertia;
    float lastVerticalInput;
    bool reverse, animated = true, isHeldUpright;

    public bool AiOptimized { get; set; }

    public float HandbreakInput { get; private set; }

    public float BrakeInput { get; private set; }

    public float AccelInput => lastVerticalInput;

    public float SteerInput { get; private set; }

    /// <summary>Kilometres an hour.</summary>
    public float CurrentSpeed => body.Velocity.Length() * Maths.KilometresPerHour;

    public float MaxSpeed => m_Topspeed;

    public int Gear => gearbox.Gear;

    protected override void OnCreated()
    {
        body = this.GetComponentSafe<Body>()!;
        animator = Find<MotorbikeAnimator>();
        looseInertia = body.inertia;
    }

    /// <param name="brake">0 to 1, like the handbrake, which is only reported.</param>
    public void Control(float horizontalInput, float verticalInput, float brake, float handbrake)
    {
        if (paralyzeTimer.InProgress())
            (horizontalInput, verticalInput, brake, handbrake) = (0, 0, 0, 1);
        else
            HoldUpright();
        lastVerticalInput = verticalInput;
        (HandbreakInput, BrakeInput, SteerInput) = (Math.Clamp(handbrake, 0, 1), brake, horizontalInput);
        var speed = Vector3.Dot(body.Velocity, Transform.Forward);
        reverse = speed < 0;

        var torque = verticalInput * (verticalInput >= 0 ? motorPower : reverseMotorPower);
        backWheel!.motorTorque = speed < -maxBackSpeed && verticalInput < 0 || brake > 0 ? 0 : torque;
        frontWheel!.motorTorque = backWheel.motorTorque * FrontShare;
        backWheel.brakeTorque = frontWheel.brakeTorque = brake > 0 ? brake * breakTorque
            : verticalInput == 0 && MathF.Abs(speed) < tresholdStopSpeed ? breakTorque : 0;
        frontWheel.steerAngle = KeepNoseDown() ? 0 : Steering(horizontalInput * maxSteerAngle, MathF.Abs(speed) * Maths.KilometresPerHour);
        gearbox.Update(MathF.Abs(CurrentSpeed / m_Topspeed), NoOfGears, m_RevRangeBoundary);
    }

    public void Move(float steering, float accel, float footbrake, float handbrake) =>
        Control(steering, accel, -footbrake, handbrake);

    public void SetOptimizedForAI(bool isOptimized) => AiOptimized = isOptimized;

    public void UpdateOldRotation() { }

    public void SteerHelper() { }

    public bool MoveEachFrame() => true;

    public float GetRevs() => reverse ? 0 : gearbox.Revs;

    public float GetAccelerationInput() => lastVerticalInput;

    public void Animate(float deltaTime)
    {
        if (finishAnimatorTimer.InProgress())
            animator.OrNull()?.SetSpeed(0, 0, deltaTime, force: false);
        else if (animated)
            animator.OrNull()?.SetSpeed(Vector3.Dot(body.Velocity, Transform.Forward), frontWheel!.steerAngle, deltaTime, force: false);
    }

    public bool Animated() => animated;

    public void SetAnimated(bool isAnimated)
    {
        if (isAnimated)
            finishAnimatorTimer.Stop();
        else if (animated)
            finishAnimatorTimer.Run(WindDown);
        animated = isAnimated;
    }

    public void Paralyze(float seconds)
    {
        paralyzeTimer.Run(seconds);
        LetGo();
    }

    /// <summary>It can fall over until somebody drives it again.</summary>
    public void LetGo()
    {
        if (isHeldUpright)
            (isHeldUpright, body.inertia) = (false, looseInertia);
    }

    /// <summary>How much its tyres hold, as a share of what they are made for.</summary>
    internal void SetGrip(float share)
    {
        foreach (var wheel in (Wheel[])[frontWheel!, backWheel!])
            wheel.forwardFriction.stiffness = wheel.sidewaysFriction.stiffness = share;
    }

    void HoldUpright()
    {
        Transform.EulerAngles = Transform.EulerAngles with { Z = 0 };
        if (!isHeldUpright && looseInertia is { } loose)
            (isHeldUpright, body.inertia) = (true, loose with { Z = Steadiness });
    }

    /// <param name="speed">Kilometres an hour.</param>
    float Steering(float wanted, float speed)
    {
        var limit = speed > maxSteerLimitSpeed ? minSteerAngle
            : Maths.Lerp(maxSteerAngle, minSteerAngle, Maths.InverseLerp(startLimitSteerSpeed, maxSteerLimitSpeed, speed));
        return Math.Clamp(wanted, -limit, limit);
    }

    bool KeepNoseDown()
    {
        var pitch = Transform.EulerAngles.X;
        if (AiOptimized || backWheel!.IsGrounded || frontWheel!.IsGrounded || pitch <= NoseUp && pitch >= maxFrontTiltAngle)
            return false;
        body.AddRelativeTorque(new(frontTiltForce, 0, 0));
        return true;
    }
}
