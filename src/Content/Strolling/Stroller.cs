namespace Content.Strolling;

/// <summary>
/// Takes a person for a walk: where the stick points, as the camera sees it. The body hovers a step's height above the ground,
/// so that stairs and slopes are no obstacle; how fast it goes is up to the person's own steps.
/// </summary>
sealed class Stroller : Component
{
    const float StepHeight = 0.4f;
    const float FootRadius = 0.2f;

    /// <summary>From here the feet feel for the ground.</summary>
    const float Knee = 0.75f;

    static readonly PhysicsMaterial smooth = new() { Name = "Smooth", friction = 0, frictionCombine = MaterialCombine.Lower };

    /// <summary>Degrees a second.</summary>
    public float turnSpeed = 600;

    /// <summary>Metres a second.</summary>
    public float jumpSpeed = 7.5f;
    public float airSpeed = 5;

    /// <summary>Jumps look better when one comes down faster than in nature.</summary>
    public float gravity = 20;

    /// <summary>Degrees; on anything steeper one slides.</summary>
    public float steepestSlope = 50;

    Body body = null!;
    Animator animator = null!;
    Vector3 stride;
    float heading;
    bool isGrounded, isRising;

    /// <summary>Puts a person that has an animator, a body and a capsule into the player's hands.</summary>
    public static SceneObject Lead(SceneObject person)
    {
        var (body, capsule) = (person.Find<Body>()!, person.Find<CapsuleCollider>()!);
        (body.useGravity, body.movesSmoothly) = (false, true);
        capsule.center += new Vector3(0, StepHeight / 2, 0);
        capsule.height -= StepHeight;
        capsule.material = smooth;
        return StepSounds.Give(person, new AudioSource { volume = 0.5f }).With(new Stroller());
    }

    protected override void OnCreated()
    {
        (body, animator) = (Find<Body>()!, Find<Animator>()!);
        heading = Transform.EulerAngles.Y;
    }

    protected override void OnPhysicsStep()
    {
        var way = Way();
        if (way != Vector3.Zero)
            heading = Maths.MoveTowardsAngle(heading, MathF.Atan2(way.X, way.Z) * Maths.RadiansToDegrees, turnSpeed * Time.Delta);
        Transform.Rotation = Maths.Euler(0, heading);

        isRising &= body.Velocity.Y > 0;
        isGrounded = FeelGround(out var gap, out var slope);
        if (isGrounded && InputUtils.Jump.IsDown)
        {
            isRising = true;
            isGrounded = false;
            body.Velocity = stride with { Y = jumpSpeed };
        }
        else if (isGrounded)
            Walk(gap, slope);
        else
            Fall(way);
        Animate(way);
    }

    protected override void OnAnimatorMove() => stride = Maths.Flat(animator.DeltaPosition / Time.Delta);

    /// <summary>Up to length 1.</summary>
    static Vector3 Way()
    {
        var stick = InputUtils.Joystick.GetAxes();
        var view = Maths.SafeNormalize(Maths.Flat(Camera.Main.OrNull()?.Transform.Forward ?? Vector3.UnitZ));
        var way = view * stick.Y + Vector3.Cross(Vector3.UnitY, view) * stick.X;
        return way.Length() > 1 ? Vector3.Normalize(way) : way;
    }

    /// <summary>How far the feet are above the ground, or below it before a step, and which way it slopes.</summary>
    bool FeelGround(out float gap, out Vector3 slope)
    {
        (gap, slope) = (0, Vector3.UnitY);
        const int ground = Layers.Seen & ~(1 << Layers.Player);
        var reach = isGrounded ? StepHeight : Math.Max(0, -body.Velocity.Y * Time.Delta);
        if (isRising || !PhysicsQuery.SphereCast(Transform.Position + Vector3.UnitY * Knee, FootRadius, -Vector3.UnitY,
                out var hit, Knee - FootRadius + reach, ground, Triggers.Ignore))
            return false;
        gap = hit.Distance - Knee + FootRadius;
        // On the edge of a step the foot feels the edge; what counts is the face on top of it.
        var behindEdge = hit.Point - Maths.SafeNormalize(Maths.Flat(hit.Normal)) * 0.02f;
        if (PhysicsQuery.Ray(behindEdge + Vector3.UnitY * 0.1f, -Vector3.UnitY, out var face, 0.2f, ground, Triggers.Ignore))
            slope = face.Normal;
        return true;
    }

    void Walk(float gap, Vector3 slope)
    {
        var isSteep = Maths.Angle(slope, Vector3.UnitY) > steepestSlope;
        var velocity = isSteep ? Maths.Flat(slope) * airSpeed : stride;
        var climb = -Vector3.Dot(velocity, slope) / slope.Y;
        body.Velocity = velocity with { Y = climb - gap * 15 };
    }

    void Fall(Vector3 way)
    {
        var level = Maths.MoveTowards(Maths.Flat(body.Velocity), way * Math.Max(airSpeed, stride.Length()), 8 * Time.Delta);
        body.Velocity = level with { Y = body.Velocity.Y - gravity * Time.Delta };
    }

    void Animate(Vector3 way)
    {
        var pace = way.Length() * (InputUtils.Sprint.IsPressed ? 2 : 1);
        animator.SetFloat("Forward", pace, 0.1f, Time.Delta);
        animator.SetBool("OnGround", isGrounded);
        if (!isGrounded)
            animator.SetFloat("Jump", body.Velocity.Y);
    }
}
