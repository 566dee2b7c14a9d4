namespace Engine.Physics;

/// <summary>
/// A sprung and driven wheel of the body above it. Its object stands where the wheel is when the spring is pressed in fully.
/// Steering, motor and brake stay as they are set.
/// </summary>
public sealed class Wheel : Component
{
    public float radius = 0.35f;
    public float mass = 20;

    /// <summary>How far the wheel can hang down.</summary>
    public float travel = 0.3f;

    public WheelSpring spring = new();
    public WheelFriction forwardFriction = new();
    public WheelFriction sidewaysFriction = new();

    /// <summary>Degrees to the right.</summary>
    public float steerAngle;

    /// <summary>Newton metres; negative drives backwards.</summary>
    public float motorTorque;

    /// <summary>Newton metres; the largest float simply holds the wheel.</summary>
    public float brakeTorque;

    /// <summary>
    /// Gets up a step from a standstill, as if that were a ramp without a slope, however little grip the other wheels have to push it.
    /// </summary>
    public bool climbsSteps;

    /// <summary>Such a wheel follows every ramp, however steep, and tells it from the edge of a step by what lies beyond.</summary>
    public bool followsRamps;

    internal WheelState State;

    /// <summary>The body it carries.</summary>
    public Body? Body => PhysicsNode.BodyOver(Object);

    public WheelHit Ground => State.Ground;

    public bool IsGrounded => State.Ground.Normal != default;

    /// <summary>Turns a minute, positive forwards.</summary>
    public float Rpm => State.Spin * 60 / MathF.Tau;

    /// <summary>The place and turn of the visible wheel in the world.</summary>
    public (Vector3 Position, Quaternion Rotation) Pose
    {
        get
        {
            // As much behind the last step as the vehicle is shown to be.
            var late = Body.OrNull()?.Smooth is { IsShown: true } ? 1 - Time.PhysicsFraction : 0;
            var drop = Maths.Lerp(State.Drop, State.FormerDrop, late);
            var angle = State.Angle - State.Spin * Time.PhysicsStep * late;
            return (Transform.Position - Transform.Up * drop,
                Transform.Rotation * Maths.Euler(0, steerAngle) * Quaternion.CreateFromAxisAngle(Vector3.UnitX, angle));
        }
    }

    protected override void OnEnabled()
    {
        var drop = travel * (1 - spring.target);
        State = new() { Drop = drop, FormerDrop = drop };
        WheelWorld.All.Add(this);
    }

    protected override void OnDisabled() => WheelWorld.Remove(this);

    /// <summary>Answers whether there were any.</summary>
    internal bool DropOddNumbers()
    {
        if (float.IsFinite(motorTorque) && float.IsFinite(brakeTorque) && float.IsFinite(steerAngle))
            return false;
        motorTorque = brakeTorque = steerAngle = 0;
        return true;
    }
}
