using Content.Bystanders;

namespace Content.Strolling;

/// <summary>
/// Takes a person for a walk: where the stick points, as the camera sees it. The body hovers a step's height above the ground,
/// so that stairs and slopes are no obstacle; how fast it goes is up to the person's own steps.
/// </summary>
public sealed class Stroller : Component
{
    const float StepHeight = 0.4f;
    const float FootRadius = 0.2f;

    /// <summary>From here the feet feel for the ground.</summary>
    const float Knee = 0.75f;

    const int Walkable = Layers.Seen & ~(1 << Layers.Player);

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

    /// <summary>Neither in the air nor sliding.</summary>
    public bool StandsFirm { get; private set; }

    /// <summary>Puts a person that has an animator, a body and a capsule into the player's hands.</summary>
    public static SceneObject Lead(SceneObject person)
    {
        var (body, capsule) = (person.Find<Body>()!, person.Find<CapsuleCollider>()!);
        (body.useGravity, body.movesSmoothly, body.stepHeight) = (false, true, 0);
        capsule.center += new Vector3(0, StepHeight / 2, 0);
        capsule.height -= StepHeight;
        capsule.material = smooth;
        return person.WithSteps(new AudioSource { volume = 0.5f }).With(new Stroller()).With(new StaysAshore());
    }

    protected override void OnCreated()
    {
        (body, animator) = (Find<Body>()!, Find<Animator>()!);
        heading = Transform.EulerAngles.Y;
    }

    protected override void OnPhysicsStep()
    {
        var way = isGrounded ? Around(Way()) : Way();
        var before = heading;
        if (way != Vector3.Zero)
            heading = Maths.MoveTowardsAngle(heading, MathF.Atan2(way.X, way.Z) * Maths.RadiansToDegrees, turnSpeed * Time.Delta);
        Transform.Rotation = Maths.Euler(0, heading);

        isRising &= body.Velocity.Y > 0;
        isGrounded = FeelGround(out var gap, out var slope);
        StandsFirm = isGrounded && !IsSteep(slope);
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
        Animate(way, Maths.DeltaAngle(before, heading) * Maths.DegreesToRadians / Time.Delta);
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
        var reach = isGrounded ? StepHeight : Math.Max(0, -body.Velocity.Y * Time.Delta);
        if (isRising || !PhysicsQuery.SphereCast(Transform.Position + Vector3.UnitY * Knee, FootRadius, -Vector3.UnitY,
                out var hit, Knee - FootRadius + reach, Walkable, Triggers.Ignore))
            return false;
        gap = hit.Distance - Knee + FootRadius;
        // On the edge of a step the foot feels the edge; what counts is the face on top of it.
        var behindEdge = hit.Point - Maths.SafeNormalize(Maths.Flat(hit.Normal)) * 0.02f;
        if (PhysicsQuery.Ray(behindEdge + Vector3.UnitY * 0.1f, -Vector3.UnitY, out var face, 0.2f, Walkable, Triggers.Ignore))
            slope = face.Normal;
        return true;
    }

    void Walk(float gap, Vector3 slope)
    {
        var velocity = IsSteep(slope) ? Maths.Flat(slope) * airSpeed : stride;
        var climb = -Vector3.Dot(velocity, slope) / slope.Y;
        body.Velocity = velocity with { Y = climb - gap * 15 };
    }

    bool IsSteep(Vector3 slope) => Maths.Angle(slope, Vector3.UnitY) > steepestSlope;

    void Fall(Vector3 way)
    {
        var level = Maths.MoveTowards(Maths.Flat(body.Velocity), way * Math.Max(airSpeed, stride.Length()), 8 * Time.Delta);
        body.Velocity = level with { Y = body.Velocity.Y - gravity * Time.Delta };
    }

    /// <summary>Leads past corners and posts. Whoever stands squarely before a wall only looks at it.</summary>
    Vector3 Around(Vector3 way)
    {
        const float nowhere = 0.0001f;
        var ahead = Maths.SafeNormalize(way);
        var right = Vector3.Cross(Vector3.UnitY, ahead);
        var (leftBlocked, rightBlocked) = (IsBlocked(ahead, -right), IsBlocked(ahead, right));
        if (leftBlocked && rightBlocked)
            return way * nowhere;
        if (!leftBlocked && !rightBlocked && !IsBlocked(ahead, Vector3.Zero))
            return way;
        return Vector3.Normalize(ahead + right * (rightBlocked ? -2 : 2)) * way.Length();
    }

    /// <summary>A wall that stands slanting to the way blocks nothing: one slides along.</summary>
    bool IsBlocked(Vector3 ahead, Vector3 side)
    {
        const float shoulder = 0.32f, reach = 0.5f, square = -0.95f;
        var from = Transform.Position + Vector3.UnitY * (StepHeight + 0.05f) + side * shoulder;
        return PhysicsQuery.Ray(from, ahead, out var wall, reach, Walkable, Triggers.Ignore) && !wall.Body.Exists()
            && Vector3.Dot(wall.Normal, ahead) < square;
    }

    /// <param name="turning">Radians a second.</param>
    void Animate(Vector3 way, float turning)
    {
        // Leans into bends as far as the next quarter of a second will turn him.
        const float foresight = 0.25f;

        var pace = way.Length() * (InputUtils.Sprint.IsPressed ? 2 : 1);
        animator.SetFloat("Forward", pace, 0.1f, Time.Delta);
        animator.SetFloat("Turn", turning * foresight, 0.1f, Time.Delta);
        animator.SetBool("OnGround", isGrounded);
        if (!isGrounded)
            animator.SetFloat("Jump", body.Velocity.Y);
    }
}
