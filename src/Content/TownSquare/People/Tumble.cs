namespace Content.TownSquare.People;

/// <summary>Falls over when something hits hard enough, lies for a moment and gets up again, a little puzzled.</summary>
sealed class Tumble : Component
{
    /// <summary>Metres a second that a person takes standing.</summary>
    public float steadiness = 3;

    public float secondsDown = 1.6f;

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
        else if (animator.GetState().PathHash == grounded.Value)
            GoOn();
    }

    void Rise()
    {
        ragdoll.StandUp();
        body.isKinematic = true;
    }

    void GoOn()
    {
        IsDown = false;
        if (!agent.Exists())
            return;
        agent.Enabled = true;
        agent.Warp(Transform.Position);
    }
}
