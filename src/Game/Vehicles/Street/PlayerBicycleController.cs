namespace App.Vehicles;

/// <summary>The player on a bicycle. Pulling back rides backwards; there is no other brake.</summary>
public sealed class PlayerBicycleController : Component
{
    public Wheel? backWheel, frontWheel;
    public float motorPower = 60;
    public float breakTorque = 0.1f;

    /// <summary>Metres a second; a slower one that nobody pedals is held.</summary>
    public float tresholdStopSpeed = 0.8f;
    public float maxBackSpeed = 2;

    /// <summary>Degrees.</summary>
    public float maxSteerAngle = 30;

    /// <summary>
    /// Of somebody on a bicycle. As he is held upright, nothing tilts him: else every curve
    /// would begin to, and take the load off the tyres.
    /// </summary>
    static readonly Vector3 riddenInertia = new(20, 18, 3000);

    Vector3? looseInertia;
    Body body = null!;
    BicycleAnimator animator = null!;
    float horizontalInput;

    protected override void OnCreated()
    {
        body = this.GetComponentSafe<Body>()!;
        animator = this.GetComponentSafe<BicycleAnimator>()!;
    }

    protected override void OnEnabled()
    {
        horizontalInput = 0;
        looseInertia = body.inertia;
        body.inertia = riddenInertia;
    }

    protected override void OnDisabled() => body.inertia = looseInertia;

    protected override void OnPhysicsStep()
    {
        horizontalInput = VehicleInputsHelper.GetHorizontalInput(horizontalInput);
        var pedals = VehicleInputsHelper.GetVerticalInput();
        Transform.EulerAngles = Transform.EulerAngles with { Z = 0 };
        var speed = Vector3.Dot(body.Velocity, Transform.Forward);
        backWheel!.motorTorque = frontWheel!.motorTorque = pedals < 0 && speed < -maxBackSpeed ? 0 : pedals * motorPower;
        backWheel.brakeTorque = frontWheel.brakeTorque =
            pedals == 0 && MathF.Abs(speed) < tresholdStopSpeed ? breakTorque : 0;
        frontWheel.steerAngle = horizontalInput * maxSteerAngle;
        animator.SetSpeed(speed, frontWheel.steerAngle);
    }
}
