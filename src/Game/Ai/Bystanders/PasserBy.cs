namespace App.AI;

/// <summary>Has time: strolls from spot to spot, sits down or stands and looks, and goes on.</summary>
public sealed class PasserBy : Component
{
    /// <summary>Metres a second of the common walk, and this person's pace against it.</summary>
    public float walkSpeed = 1.5f, pace = 1;

    /// <summary>Degrees a second, on the spot.</summary>
    public float turnSpeed = 150;

    /// <summary>Seconds of standing still on the way after which another spot looks nicer.</summary>
    public float patience = 2.5f;

    /// <summary>Metres a second, for the last steps to a seat and the first ones away.</summary>
    const float SmallStep = 0.8f;

    static readonly NameHash forward = "Forward", turn = "Turn", sitDown = "SitDown", grounded = "Base Layer.Grounded";

    readonly List<RestingPlace> spots = [], free = [];
    NavigationAgent agent = null!;
    Animator animator = null!;
    Tumble tumble = null!;
    RestingPlace? spot;
    bool hasArrived;
    float leavesAt, movedAt;

    /// <summary>What the present spot is good for looking at.</summary>
    public Transform? Sight => hasArrived ? spot.OrNull()?.sight : null;

    protected override void OnCreated()
    {
        agent = Find<NavigationAgent>()!;
        animator = Find<Animator>()!;
        tumble = Find<Tumble>()!;
        animator.rootMotion = false;
        animator.speed = pace;
        agent.speed = walkSpeed * pace;
        animator.SetBool("OnGround", true);
    }

    protected override void OnFirstFrame() => spots.AddRange(World.FindAll<RestingPlace>());

    protected override void OnFrame()
    {
        if (tumble.IsDown)
            Leave();
        else if (!spot.Exists())
            Choose();
        else if (!hasArrived)
            Walk();
        else if (Time.Now < leavesAt)
            Stay();
        else
            GoOn();
    }

    protected override void OnDestroyed() => Leave();

    void Choose()
    {
        free.Clear();
        foreach (var other in spots)
            if (!other.Guest.Exists())
                free.Add(other);
        if (free.Count == 0)
            return;
        spot = Chance.Of(free);
        spot.Guest = this;
        movedAt = Time.Now;
        agent.Destination = spot.Approach;
    }

    void Walk()
    {
        var speed = agent.Velocity.Length();
        animator.SetFloat(forward, speed / agent.speed / 2, 0.12f, Time.Delta);
        if (speed > 0.2f || agent.PathPending)
            movedAt = Time.Now;
        if (agent.HasPath && agent.RemainingDistance < 0.15f)
            Arrive();
        else if (Time.Now - movedAt > patience)
            Leave();
    }

    void Arrive()
    {
        // Too many others stand around it.
        if (Vector3.Distance(Transform.Position, spot!.Approach) > 0.6f)
        {
            Leave();
            return;
        }
        hasArrived = true;
        leavesAt = Time.Now + Chance.Range(spot.shortestStay, spot.longestStay);
        agent.IsStopped = true;
    }

    void Stay()
    {
        animator.SetFloat(forward, 0, 0.12f, Time.Delta);
        var rest = Maths.DeltaAngle(Transform.EulerAngles.Y, spot!.Transform.EulerAngles.Y);
        animator.SetFloat(turn, Math.Clamp(rest / 30, -1, 1) * 1.2f, 0.1f, Time.Delta);
        var yaw = Maths.MoveTowardsAngle(Transform.EulerAngles.Y, spot.Transform.EulerAngles.Y, turnSpeed * Time.Delta);
        var place = Maths.MoveTowards(Transform.Position, spot.Transform.Position, SmallStep * Time.Delta);
        Transform.SetPose(place, Maths.Euler(0, yaw));
        if (spot.isSeat && MathF.Abs(rest) < 5)
            animator.SetBool(sitDown, true);
    }

    void GoOn()
    {
        animator.SetBool(sitDown, false);
        if (animator.GetState().PathHash != grounded.Value || animator.IsInTransition())
            return;
        animator.SetFloat(forward, 0.25f, 0.12f, Time.Delta);
        Transform.Position = Maths.MoveTowards(Transform.Position, spot!.Approach, SmallStep * Time.Delta);
        if (Transform.Position == spot.Approach)
            Leave();
    }

    /// <summary>Gives the spot free. Nothing to do is what follows.</summary>
    void Leave()
    {
        if (spot.Exists())
            spot.Guest = null;
        spot = null;
        hasArrived = false;
        animator.SetBool(sitDown, false);
        agent.IsStopped = false;
    }
}
