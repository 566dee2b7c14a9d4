namespace App.AI;

/// <summary>Falls over when something hits hard enough, lies for a moment and gets up again, a little puzzled.</summary>
public sealed class Tumble : Component
{
    /// <summary>Metres a second that a person takes standing.</summary>
    public float steadiness = 3;

    public float secondsDown = 1.6f;

    /// <summary>Metres from the ground for walkers to where one can land.</summary>
    const float Farthest = 8;

    static readonly NameHash grounded = "Base Layer.Grounded";

    Ragdoll ragdoll = null!;
    Animator animator = null!;
    Body body = null!;
    NavigationAgent? agent;
    float risesAt;

    /// <summary>From the fall until the person stands and can go on.</summary>
    public bool IsDown { get; private set; }

    public void Fall(Vector3 push)
    {
        if (IsDown)
            return;
        IsDown = true;
        risesAt = Time.Now + secondsDown;
        if (agent.Exists())
            agent.Enabled = false;
        ragdoll.Fall(push);
    }

    protected override void OnCreated()
    {
        ragdoll = Find<Ragdoll>()!;
        animator = Find<Animator>()!;
        body = Find<Body>()!;
        agent = Find<NavigationAgent>();
        body.isKinematic = true;
    }

    protected override void OnCollisionEnter(Collision collision)
    {
        var speed = Vector3.Dot(collision.RelativeVelocity, collision.Normal);
        if (collision.OtherBody.Exists() && speed > steadiness)
            Fall(Maths.Flat(collision.RelativeVelocity) * 0.7f + Vector3.UnitY * 1.5f);
    }

    protected override void OnFrame()
    {
        if (!IsDown)
            return;
        if (ragdoll.IsLimp)
        {
            if (Time.Now > risesAt && ragdoll.Parts[0].Velocity.Length() < 0.3f)
                Rise();
        }
        else if (animator.GetState().PathHash == grounded.Value && ComeBack())
            GoOn();
    }

    void Rise()
    {
        ragdoll.StandUp();
        body.isKinematic = true;
    }

    /// <summary>Out of the fountain or the flower bed, back to where people walk. Answers whether it is reached.</summary>
    bool ComeBack()
    {
        if (!agent.Exists() || !NavigationMesh.SamplePosition(Transform.Position, Farthest, out var ground))
            return true;
        var way = Maths.Flat(ground.Position - Transform.Position);
        if (way.Length() < 0.1f)
            return true;
        animator.SetFloat("Forward", 0.5f, 0.12f, Time.Delta);
        Transform.SetPose(
            Maths.MoveTowards(Transform.Position, ground.Position, agent.speed * Time.Delta),
            Maths.RotateTowards(Transform.Rotation, Maths.LookRotation(way), agent.angularSpeed * Time.Delta));
        return false;
    }

    void GoOn()
    {
        IsDown = false;
        if (agent.Exists())
            agent.Enabled = true;
    }
}
