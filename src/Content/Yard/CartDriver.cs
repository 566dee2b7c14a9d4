namespace Content.Yard;

/// <summary>Drives the cart on its four wheels: the front ones steer, the rear ones push.</summary>
sealed class CartDriver : Component
{
    /// <summary>Metres a second.</summary>
    public float topSpeed = 15;
    public float reverseSpeed = 5;

    /// <summary>Newton metres on each rear wheel.</summary>
    public float torque = 330;
    public float brakeTorque = 600;

    /// <summary>Degrees, while standing and at top speed.</summary>
    public float widestSteering = 34;
    public float fastSteering = 9;
    public float steeringSpeed = 130;

    public float secondsOnItsBack = 1.5f;

    readonly List<Wheel> wheels = [];
    Body body = null!;
    float steering, overSince;

    /// <summary>Metres a second, negative backwards.</summary>
    public float Speed => Vector3.Dot(body.Velocity, Transform.Forward);

    protected override void OnCreated()
    {
        body = Find<Body>()!;
        FindAllBelow(wheels);
    }

    protected override void OnPhysicsStep()
    {
        var speed = Speed;
        var pedal = Input.Axis("Vertical");
        var slowsDown = Input.Held(Key.Space) || pedal * speed < -0.5f;
        var limit = pedal > 0 ? topSpeed : reverseSpeed;
        var push = slowsDown ? 0 : pedal * torque * Math.Clamp(2 - 2 * MathF.Abs(speed) / limit, 0, 1);

        var widest = Maths.Lerp(widestSteering, fastSteering, MathF.Abs(speed) / topSpeed);
        steering = Maths.MoveTowards(steering, Input.Axis("Horizontal") * widest, steeringSpeed * Time.Delta);

        foreach (var wheel in wheels)
        {
            var isFront = wheel.Transform.LocalPosition.Z > 0;
            wheel.steerAngle = isFront ? steering : 0;
            wheel.motorTorque = isFront ? 0 : push;
            // Without a foot on any pedal it rolls out and comes to a stop.
            wheel.brakeTorque = slowsDown ? brakeTorque : pedal == 0 ? 25 : 0;
        }
        GetUp();
    }

    /// <summary>Back on its wheels after a while upside down.</summary>
    void GetUp()
    {
        if (Transform.Up.Y > 0.3f)
            overSince = Time.Now;
        if (Time.Now - overSince < secondsOnItsBack)
            return;
        body.Velocity = body.AngularVelocity = Vector3.Zero;
        Transform.SetPose(Transform.Position + Vector3.UnitY, Maths.Euler(0, Transform.EulerAngles.Y));
        overSince = Time.Now;
    }
}
