namespace App.Vehicles;

/// <summary>
/// Drives a tank on its tracks: every wheel pushes, and a difference between the two sides turns the hull. For an enemy tank,
/// which finds its own way, it only moves tracks and sound.
/// </summary>
public sealed class TankController : Component
{
    /// <summary>The wheels of a track are those below its object.</summary>
    public Transform? leftWheelCollidersParent, rightWheelCollidersParent;
    public Wheel? leftIdlerWheel, rightIdlerWheel;

    /// <summary>Newton metres for each wheel.</summary>
    public float maxMotorTorque = 1000, maxBrakeTorque = 500;

    /// <summary>Kilometres an hour.</summary>
    public float maxSpeed = 80, maxBackwardSpeed = 20;

    /// <summary>Kilometres an hour; slower than this it brakes by itself.</summary>
    public float autoBrakeSpeed = 5;
    public Wheel? referenceWheel;

    /// <summary>Degrees a second that a wheel is seen to turn, for each kilometre an hour.</summary>
    public float wheelRotationRatio = 1;

    /// <summary>Kilometres an hour between the tracks in a sharp turn.</summary>
    public float asymetricSpeedDistance = 15;

    /// <summary>Radians a second that each physics step adds to a turn, standing and at full speed.</summary>
    public float steerSpeed = 0.7f, minimalSteerSpeed = 0.2f;
    public Transform? centerOfMass;
    public Vector3 innertiaTensor;
    public AudioSource? m_MovementAudio;
    public AudioClip? m_EngineIdling, m_EngineDriving;

    /// <summary>The share of the way to its new pitch that the sound makes in a step.</summary>
    public float m_PitchRange = 0.2f;

    /// <summary>Of an engine that idles; at work it sounds higher by as much as the throttle is open.</summary>
    const float m_OriginalPitch = 1.6f;

    /// <summary>Turns a minute by which a wheel may be ahead of the ground, and over which its drive then fades.</summary>
    const float SpareRpm = 500, FadingRpm = 3000;

    /// <summary>Less of a stick or key counts as none.</summary>
    const float Idle = 0.1f;

    readonly List<Wheel> leftWheels = new(8), rightWheels = new(8);
    Body? body;
    TankManager? manager;
    float wheelPerimeter;

    /// <summary>How the wheels of the left track are seen to stand.</summary>
    public Quaternion LeftWheelRotation { get; private set; } = Quaternion.Identity;

    public Quaternion RightWheelRotation { get; private set; } = Quaternion.Identity;

    /// <summary>Degrees a second.</summary>
    public float LeftWheelRotationSpeed { get; private set; }

    public float RightWheelRotationSpeed { get; private set; }

    protected override void OnCreated()
    {
        manager = Find<TankManager>();
        body = Find<Body>();
        leftWheelCollidersParent.OrNull()?.Object.FindAllBelow(leftWheels);
        rightWheelCollidersParent.OrNull()?.Object.FindAllBelow(rightWheels);
        if (referenceWheel.Exists())
            wheelPerimeter = referenceWheel.radius * MathF.Tau * referenceWheel.Transform.WorldScale.X;
        if (body.Exists() && centerOfMass.Exists())
            (body.centerOfMass, body.inertia) = (centerOfMass.LocalPosition, innertiaTensor);
        BrakaAllWheels(maxBrakeTorque);
    }

    protected override void OnEnabled() => BrakaAllWheels(0);

    protected override void OnDisabled()
    {
        BrakaAllWheels(maxBrakeTorque);
        m_MovementAudio.OrNull()?.Stop();
    }

    /// <summary>Both tracks, and nobody is left on the throttle.</summary>
    public void BrakaAllWheels(float torque)
    {
        foreach (var wheel in leftWheels)
            Set(wheel, 0, torque);
        foreach (var wheel in rightWheels)
            Set(wheel, 0, torque);
        Set(leftIdlerWheel, 0, torque);
        Set(rightIdlerWheel, 0, torque);
    }

    /// <summary>One physics step of driving.</summary>
    /// <param name="v">Throttle, -1 to 1.</param>
    /// <param name="h">Steering, -1 to 1, positive to the right.</param>
    public void Move(float v, float h)
    {
        EngineAudio(v, h);
        if (!body.Exists())
            return;
        var speed = Vector3.Dot(body.Velocity, Transform.Forward) * Maths.KilometresPerHour;
        var (left, right) = (Drive(leftWheels, v, speed), Drive(rightWheels, v, speed));
        Drive(leftIdlerWheel, v, speed);
        Drive(rightIdlerWheel, v, speed);
        var slowness = Math.Clamp((maxSpeed - MathF.Abs(speed)) / maxSpeed, 0, 1);
        // It turns on its tracks: both touch the ground, and one with more than its end. On the edge of something it turns slowly.
        if (left >= 1 && right >= 1 && (left > 2 || right > 2))
            body.AddRelativeTorque(
                new(0, Maths.Lerp(minimalSteerSpeed, steerSpeed, slowness) * h * (Math.Min(left, right) < 3 ? 0.5f : 1), 0),
                ForceMode.VelocityChange);
        TurnTracks(speed, h * slowness);
    }

    /// <summary>Sound and tracks only: somebody else moves it.</summary>
    /// <param name="v">Metres a second.</param>
    /// <param name="h">Turning, -1 to 1, positive to the right.</param>
    public void MoveAI(float v, float h)
    {
        EngineAudio(v, h);
        var speed = v * Maths.KilometresPerHour;
        TurnTracks(speed, h * Math.Clamp((maxSpeed - MathF.Abs(speed)) / maxSpeed, 0, 1));
    }

    public void EngineAudio(float v, float h)
    {
        if (!m_MovementAudio.Exists())
            return;
        if (manager.OrNull()?.Active != true)
        {
            m_MovementAudio.Stop();
            return;
        }
        var effort = MathF.Abs(MathF.Max(v, h));
        var isIdle = MathF.Abs(v) < Idle && MathF.Abs(h) < Idle;
        Play(isIdle ? m_EngineIdling : m_EngineDriving);
        m_MovementAudio.pitch = isIdle
            ? Maths.Lerp(m_MovementAudio.pitch - effort, m_OriginalPitch, m_PitchRange)
            : Maths.Lerp(m_MovementAudio.pitch, m_OriginalPitch + effort, m_PitchRange);
    }

    /// <summary>Answers how many stand on the ground.</summary>
    int Drive(List<Wheel> wheels, float throttle, float speed)
    {
        var grounded = 0;
        foreach (var wheel in wheels)
        {
            Drive(wheel, throttle, speed);
            if (wheel.IsGrounded)
                grounded++;
        }
        return grounded;
    }

    void Drive(Wheel? wheel, float throttle, float speed)
    {
        if (!wheel.Exists())
            return;
        if (throttle == 0)
            Set(wheel, 0, MathF.Abs(speed) < autoBrakeSpeed ? maxBrakeTorque : 0);
        else
            Set(wheel, IsTooFast(throttle, speed) ? 0 : TorqueOf(throttle, wheel.Rpm - ExpectedRpm(speed)), 0);
    }

    bool IsTooFast(float throttle, float speed) => throttle > 0 ? speed > maxSpeed : speed < -maxBackwardSpeed;

    /// <summary>A wheel that spins ahead of the ground pushes less.</summary>
    float TorqueOf(float throttle, float rpmAhead) =>
        maxMotorTorque * throttle * (throttle > 0 ? 1 - Math.Clamp(rpmAhead / FadingRpm, 0, 1) : 1);

    float ExpectedRpm(float speed) => speed / wheelPerimeter * 60 + SpareRpm;

    void TurnTracks(float speed, float turn)
    {
        LeftWheelRotationSpeed = wheelRotationRatio * (speed + asymetricSpeedDistance * turn);
        RightWheelRotationSpeed = wheelRotationRatio * (speed - asymetricSpeedDistance * turn);
        LeftWheelRotation *= Maths.Euler(LeftWheelRotationSpeed * Time.PhysicsStep, 0);
        RightWheelRotation *= Maths.Euler(RightWheelRotationSpeed * Time.PhysicsStep, 0);
    }

    void Play(AudioClip? clip)
    {
        if (m_MovementAudio!.clip == clip && m_MovementAudio.IsPlaying)
            return;
        m_MovementAudio.clip = clip;
        m_MovementAudio.Play();
    }

    static void Set(Wheel? wheel, float motor, float brake)
    {
        if (wheel.Exists())
            (wheel.motorTorque, wheel.brakeTorque) = (motor, brake);
    }
}
