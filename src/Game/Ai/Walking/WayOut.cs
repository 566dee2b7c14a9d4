namespace App.AI;

/// <summary>
/// Brings somebody back to where people walk who has ended up in a fountain, a flower bed or behind a railing, and pushes in vain.
/// </summary>
sealed class WayOut(AbstractAIScript person)
{
    /// <summary>Seconds of pushing after which he climbs.</summary>
    const float Patience = 1.5f;

    /// <summary>Metres a second: below it somebody is held up; and while he climbs.</summary>
    const float Standing = 0.25f, ClimbSpeed = 1.3f;

    /// <summary>Metres to the nearest ground for walkers.</summary>
    const float Farthest = 8, Aside = 0.35f, Reached = 0.05f;

    /// <summary>Metres that have to be free of cars where he climbs to.</summary>
    const float Room = 0.5f;

    static readonly int vehicles = Layers.Mask(Layers.Impact);
    static readonly Collider[] near = new Collider[1];

    /// <summary>Seconds for which somebody goes around what stands in his way, degrees to the side, and metres that are free there.</summary>
    const float Detour = 1.4f, Sideways = 100, FreeWay = 0.6f;

    static readonly int obstacles = Layers.Mask(Layers.Default, Layers.Climbable, Layers.Impact, Layers.Enemy);

    readonly DurationTimer heldUpTimer = new(), detourTimer = new();
    Vector3 detour;
    readonly RigidbodyHelper? body = person.ComponentsRoot.Find<RigidbodyHelper>();
    Vector3? goal;

    public bool IsClimbing => goal is not null;

    /// <summary>Answers whether he has pushed against something long enough to try another way.</summary>
    public bool IsHeldUp(bool wantsToWalk, Vector3 velocity)
    {
        if (!wantsToWalk || velocity.Length() > Standing)
            heldUpTimer.Stop();
        else if (!heldUpTimer.Running())
            heldUpTimer.Run(Patience);
        if (!heldUpTimer.Done())
            return false;
        heldUpTimer.Stop();
        return true;
    }

    /// <summary>Steps to a side of where he wanted to go, or back when he is wedged in.</summary>
    public void StepAside(Vector3 course)
    {
        var ahead = course == Vector3.Zero ? person.ComponentsRoot.Forward : Maths.SafeNormalize(course);
        var side = Chance.OneIn(2) ? Sideways : -Sideways;
        detour = Turned(ahead, side);
        if (!IsFree(detour))
            detour = Turned(ahead, -side);
        if (!IsFree(detour))
            detour = -ahead;
        detour *= 0.5f;
        detourTimer.Run(Detour);
    }

    public bool IsSteppingAside(out Vector3 course)
    {
        course = detour;
        return detourTimer.InProgress();
    }

    /// <summary>False for somebody who stands where he can walk.</summary>
    public bool TryClimb()
    {
        var here = person.ComponentsRoot.Position;
        if (!body.Exists() || !NavigationMesh.SamplePosition(here, Farthest, out var ground)
            || Maths.Flat(ground.Position - here).Length() < Aside
            || PhysicsQuery.OverlapSphere(ground.Position + Vector3.UnitY, Room, near, vehicles, Triggers.Ignore) > 0)
            return false;
        goal = ground.Position;
        body.SetKinematic(true, this);
        return true;
    }

    /// <summary>Over whatever is in the way. Answers where he goes.</summary>
    public Vector3 Climb()
    {
        var root = person.ComponentsRoot;
        var way = goal!.Value - root.Position;
        if (way.Length() < Reached)
        {
            End();
            return Vector3.Zero;
        }
        var course = Maths.Flat(way);
        root.SetPose(Maths.MoveTowards(root.Position, goal.Value, ClimbSpeed * Time.Delta),
            course.Length() < Reached ? root.Rotation : Maths.RotateTowards(root.Rotation, Maths.LookRotation(course), 300 * Time.Delta));
        return Maths.SafeNormalize(course) * 0.5f;
    }

    static Vector3 Turned(Vector3 course, float degrees) => Vector3.Transform(course, Maths.Euler(0, degrees));

    /// <summary>Whatever he touches already doesn't count, so it begins within his own body.</summary>
    bool IsFree(Vector3 course) => !PhysicsQuery.SphereCast(
        person.ComponentsRoot.Position + Vector3.UnitY, 0.1f, course, out _, FreeWay, obstacles, Triggers.Ignore);

    public void End()
    {
        detourTimer.Stop();
        if (goal is null)
            return;
        goal = null;
        body.OrNull()?.SetKinematic(false, this);
    }
}
