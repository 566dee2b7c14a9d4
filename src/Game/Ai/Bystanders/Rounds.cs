namespace App.AI;

/// <summary>Walks from stop to stop and round again, waits a while at each, and lets everybody pass.</summary>
public sealed class Rounds : Component
{
    /// <summary>In the world. The way between two neighbours is free.</summary>
    public Vector3[] stops = [];

    /// <summary>Seconds at each stop.</summary>
    public float stay = 3;

    /// <summary>Metres a second of the common walk, and this person's pace against it.</summary>
    public float walkSpeed = 1.5f, pace = 0.85f;

    /// <summary>Carried on the left hand, in the person's own space.</summary>
    public Vector3? tray;

    /// <summary>Metres to whoever stands in the way, and degrees a second.</summary>
    const float Distance = 1.1f, TurnSpeed = 200;

    /// <summary>What the animator takes for a walk, and seconds in which the legs get there.</summary>
    const float Walk = 0.5f, Blend = 0.15f;

    static readonly NameHash forward = "Forward";

    Animator animator = null!;
    Transform? player;
    int next;
    float leavesAt;

    protected override void OnFirstFrame()
    {
        animator = Find<Animator>()!;
        animator.rootMotion = false;
        animator.speed = pace;
        animator.SetBool("OnGround", true);
        player = World.FindByTag(Tags.Player).OrNull()?.Transform;
    }

    protected override void OnFrame()
    {
        var way = Maths.Flat(stops[next] - Transform.Position);
        var walks = Time.Now > leavesAt && !IsBlocked(way);
        animator.SetFloat(forward, walks ? Walk : 0, Blend, Time.Delta);
        if (!walks)
            return;
        Transform.SetPose(
            Maths.MoveTowards(Transform.Position, Transform.Position + way, walkSpeed * pace * Time.Delta),
            Maths.RotateTowards(Transform.Rotation, Maths.LookRotation(way), TurnSpeed * Time.Delta));
        if (way.Length() > 0.1f)
            return;
        next = (next + 1) % stops.Length;
        leavesAt = Time.Now + stay;
    }

    protected override void OnAnimatorGoals(int layer)
    {
        // The hand is below it.
        if (layer == 0 && tray is { } place)
            animator.SetGoal(BodyGoal.LeftHand, Transform.TransformPoint(place - new Vector3(0, 0.05f, 0)));
    }

    bool IsBlocked(Vector3 way)
    {
        if (!player.Exists())
            return false;
        var toPlayer = Maths.Flat(player.Position - Transform.Position);
        return toPlayer.Length() < Distance && Vector3.Dot(toPlayer, way) > 0;
    }
}
