namespace App.Vehicles;

/// <summary>
/// Drives everything on four wheels and more. What <see cref="Move"/> sets stays on the wheels until its next call.
/// </summary>
public sealed class CarController : Component, IVehicleController, IVehicleAnimator, ISoundableCar, IHandbrakeVehicle, IDrivenVehicle,
    IParalyzable, IResetable
{
    const float MilesPerHour = 2.23693629f;

    /// <summary>Metres a second; a slower car that nobody drives is held.</summary>
    const float SlowestRolling = 1.5f;

    /// <summary>Degrees in a step; more is a jump or a wrap, not a curve.</summary>
    const float SharpestTurn = 10;

    /// <summary>The height of its roof's direction, 0 to 1; a car that lies or drives up a loop has no heading to go by.</summary>
    const float LeastUpright = 0.5f;

    /// <summary>Newton metres that traction control takes or gives in a step.</summary>
    const float TractionStep = 10;

    public CarDriveType m_CarDriveType = CarDriveType.FourWheelDrive;

    /// <summary>The two in front steer, the next two take the handbrake.</summary>
    public Wheel[] m_WheelColliders = [];

    /// <summary>What is seen of each wheel.</summary>
    public SceneObject[] m_WheelMeshes = [];
    public WheelEffects[] m_WheelEffects = [];
    public Vector3 m_CentreOfMassOffset;

    /// <summary>Degrees.</summary>
    public float m_MaximumSteerAngle = 35;

    /// <summary>The share of a turn that the car's speed follows at once, 0 to 1.</summary>
    public float m_SteerHelper = 0.4f;

    /// <summary>0 to 1; also the share of the torque that a new car lacks at first.</summary>
    public float m_TractionControl = 0.5f;

    /// <summary>Newton metres.</summary>
    public float m_FullTorqueOverAllWheels = 2500;

    /// <summary>Newton metres a driven wheel.</summary>
    public float m_ReverseTorque = 500;

    /// <summary>Newtons for each metre a second.</summary>
    public float m_Downforce = 100;
    public SpeedType m_SpeedType = SpeedType.MPH;
    public float m_Topspeed = 200;
    public int NoOfGears = 5;

    /// <summary>Splits low from high revs, 0 to 1.</summary>
    public float m_RevRangeBoundary = 1;

    /// <summary>Wheels that slip more lose torque.</summary>
    public float m_SlipLimit = 0.3f;

    /// <summary>Newton metres a wheel.</summary>
    public float m_BrakeTorque = 2000;

    readonly DurationTimer paralyzeTimer = new();
    readonly Gearbox gearbox = new();
    Body body = null!;
    VehicleUnderwater? underwater;
    (Vector3 Position, Quaternion Rotation)[] initialWheelPoses = [];
    float oldRotation, currentTorque;
    bool animated = true;

    public float BrakeInput { get; private set; }

    public float HandbreakInput { get; private set; }

    /// <summary>Degrees.</summary>
    public float CurrentSteerAngle { get; private set; }

    /// <summary>Miles an hour, whatever the top speed is given in.</summary>
    public float CurrentSpeed => body.Velocity.Length() * MilesPerHour;

    public float MaxSpeed => m_Topspeed;

    public float MaxSteer => m_MaximumSteerAngle;

    public float SteerInput => CurrentSteerAngle / m_MaximumSteerAngle;

    public float Revs => gearbox.Revs;

    public float AccelInput { get; private set; }

    public bool OptimizedForAI { get; private set; }

    /// <summary>From 0.</summary>
    public int Gear => gearbox.Gear;

    internal bool IsUpright => Transform.Up.Y > LeastUpright;

    protected override void OnCreated()
    {
        body = this.GetComponentSafe<Body>()!;
        underwater = Find<VehicleUnderwater>();
        initialWheelPoses = [.. m_WheelMeshes.Select(wheel => (wheel.Transform.LocalPosition, wheel.Transform.LocalRotation))];
    }

    protected override void OnFirstFrame()
    {
        body.centerOfMass = m_CentreOfMassOffset;
        currentTorque = m_FullTorqueOverAllWheels * (1 - m_TractionControl);
        Move(0, 0, 0, 0);
    }

    public void Move(float steering, float accel, float footbrake, float handbrake)
    {
        if (paralyzeTimer.InProgress())
            (steering, accel, footbrake, handbrake) = (0, 0, 0, 1);
        if (accel == 0 && footbrake == 0 && handbrake == 0 && IsCreeping())
            handbrake = 1;
        AccelInput = accel;
        BrakeInput = -Math.Clamp(footbrake, -1, 0);
        HandbreakInput = Math.Clamp(handbrake, 0, 1);

        Steer(Math.Clamp(steering, -1, 1));
        if (!OptimizedForAI)
            SteerHelper();
        ApplyDrive();
        if (!OptimizedForAI)
            CapSpeed();
        gearbox.Update(MathF.Abs(CurrentSpeed / MaxSpeed), NoOfGears, m_RevRangeBoundary);
        if (!OptimizedForAI)
            AddDownForce();
        ControlTraction();
    }

    /// <summary>Whoever pushes it can move it, until somebody drives it again.</summary>
    public void LetRoll()
    {
        foreach (var wheel in m_WheelColliders)
            wheel.brakeTorque = 0;
    }

    public void SetOptimizedForAI(bool isOptimized) => OptimizedForAI = isOptimized;

    public void UpdateOldRotation() => oldRotation = Transform.EulerAngles.Y;

    /// <summary>Turns the speed along with the car, so that it goes where it looks.</summary>
    public void SteerHelper()
    {
        // In traffic one front wheel and one at the back speak for all.
        for (var i = 0; i < m_WheelColliders.Length; i += OptimizedForAI ? 2 : 1)
            if (!m_WheelColliders[i].IsGrounded)
                return;
            else if (OptimizedForAI && i == 2)
                break;
        var rotation = Transform.EulerAngles.Y;
        var turn = rotation - oldRotation;
        if (turn != 0 && MathF.Abs(turn) < SharpestTurn && IsUpright)
            body.Velocity = Vector3.Transform(body.Velocity, Maths.Euler(0, turn * m_SteerHelper));
        oldRotation = rotation;
    }

    public bool MoveEachFrame() => false;

    public float GetRevs() => Revs;

    public float GetAccelerationInput() => AccelInput;

    public void Animate(float deltaTime)
    {
        if (!animated)
            return;
        for (var i = 0; i < m_WheelMeshes.Length; i++)
        {
            var (position, rotation) = m_WheelColliders[i].Pose;
            m_WheelMeshes[i].Transform.SetPose(position, rotation);
        }
    }

    public bool Animated() => animated;

    public void SetAnimated(bool isAnimated)
    {
        if (animated && !isAnimated)
            for (var i = 0; i < m_WheelMeshes.Length; i++)
                m_WheelMeshes[i].Transform.SetLocalPose(initialWheelPoses[i].Position, initialWheelPoses[i].Rotation);
        animated = isAnimated;
    }

    /// <summary>At once: drivers of the traffic may not touch wheel and pedals for seconds.</summary>
    public void Paralyze(float seconds)
    {
        var isNew = !paralyzeTimer.InProgress();
        paralyzeTimer.Run(seconds);
        if (isNew)
            Move(0, 0, 0, 0);
    }

    public void SetNewSpeed(float speed) => m_Topspeed = speed;

    public void ResetStates() => paralyzeTimer.Stop();

    /// <summary>How much its tyres hold, as a share of what they are made for.</summary>
    internal void SetGrip(float share)
    {
        foreach (var wheel in m_WheelColliders)
            wheel.forwardFriction.stiffness = wheel.sidewaysFriction.stiffness = share;
    }

    bool IsCreeping() => MathF.Abs(Vector3.Dot(body.Velocity, Transform.Forward)) < SlowestRolling;

    void Steer(float steering) =>
        m_WheelColliders[0].steerAngle = m_WheelColliders[1].steerAngle = CurrentSteerAngle = steering * m_MaximumSteerAngle;

    void ApplyDrive()
    {
        var driven = m_CarDriveType == CarDriveType.FourWheelDrive ? m_WheelColliders.Length : 2;
        var torque = AccelInput * (AccelInput > 0 ? currentTorque / driven : m_ReverseTorque);
        for (var i = 0; i < m_WheelColliders.Length; i++)
        {
            var wheel = m_WheelColliders[i];
            if (IsDriven(i))
                wheel.motorTorque = torque;
            wheel.brakeTorque = HandbreakInput > 0 && i is 2 or 3 ? Locked(HandbreakInput) : m_BrakeTorque * BrakeInput;
        }
    }

    /// <summary>A full handbrake holds its wheels whatever pulls at them.</summary>
    static float Locked(float handbrake) => handbrake * float.MaxValue;

    bool IsDriven(int wheel) => m_CarDriveType switch
    {
        CarDriveType.FrontWheelDrive => wheel < 2,
        CarDriveType.RearWheelDrive => wheel is 2 or 3,
        _ => true,
    };

    void CapSpeed()
    {
        var most = m_Topspeed / (m_SpeedType == SpeedType.MPH ? MilesPerHour : Maths.KilometresPerHour);
        var speed = body.Velocity.Length();
        if (speed > most)
            body.Velocity *= most / speed;
    }

    void AddDownForce()
    {
        if (!underwater.Exists() || !underwater.IsUnderWater)
            body.AddForce(-Transform.Up * (m_Downforce * body.Velocity.Length()));
    }

    void ControlTraction()
    {
        for (var i = 0; i < m_WheelColliders.Length; i++)
            if (!IsDriven(i))
                continue;
            else if (m_WheelColliders[i].Ground.ForwardSlip >= m_SlipLimit && currentTorque >= 0)
                currentTorque -= TractionStep * m_TractionControl;
            else
                currentTorque = MathF.Min(m_FullTorqueOverAllWheels, currentTorque + TractionStep * m_TractionControl);
    }
}
