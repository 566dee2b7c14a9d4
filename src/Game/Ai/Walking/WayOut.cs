namespace App.AI;

/// <summary>Brings somebody back to where people walk who has ended up in a fountain, a flower bed or behind a railing.</summary>
sealed class WayOut(AbstractAIScript person)
{
    /// <summary>Metres and degrees a second, and the share of full speed that his legs show.</summary>
    const float ClimbSpeed = 1.3f, TurnSpeed = 300, Pace = 0.5f;

    /// <summary>Metres to the nearest ground for walkers.</summary>
    const float Farthest = 8, Aside = 0.35f, Reached = 0.05f;

    /// <summary>Metres that have to be free of cars where he climbs to.</summary>
    const float Room = 0.5f;

    static readonly int vehicles = Layers.Mask(Layers.Impact);
    static readonly Collider[] near = new Collider[1];

    readonly RigidbodyHelper? body = person.ComponentsRoot.Find<RigidbodyHelper>();
    Vector3? goal;

    public bool IsClimbing => goal is not null;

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
        root.SetPose(Maths.MoveTowards(root.Position, goal.Value, ClimbSpeed * Time.Delta), course.Length() < Reached ? root.Rotation
            : Maths.RotateTowards(root.Rotation, Maths.LookRotation(course), TurnSpeed * Time.Delta));
        return Maths.SafeNormalize(course) * Pace;
    }

    public void End()
    {
        if (goal is null)
            return;
        goal = null;
        body.OrNull()?.SetKinematic(false, this);
    }
}
