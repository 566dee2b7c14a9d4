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

    /// <summary>Seconds for which somebody goes around what stands in his way.</summary>
    const float Detour = 1.4f;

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

    /// <summary>Steps to one side of where he wanted to go.</summary>
    public void StepAside(Vector3 course)
    {
        detour = Vector3.Transform(course == Vector3.Zero ? person.ComponentsRoot.Forward : Maths.SafeNormalize(course),
            Maths.Euler(0, Chance.OneIn(2) ? 100 : -100)) * 0.5f;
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

    public void End()
    {
        detourTimer.Stop();
        if (goal is null)
            return;
        goal = null;
        body.OrNull()?.SetKinematic(false, this);
    }
}
