using Jitter2.Dynamics;
using Jitter2.Dynamics.Constraints;

namespace Engine.Physics;

/// <summary>
/// Ties the body on its object to another one, or to a place in the world. The pose in which the two stand when the joint
/// is created is its rest pose: limits count from there, however the bodies lie when they are set free.
/// </summary>
public abstract class Joint : Component
{
    /// <summary>
    /// How far a turning load bends a joint. By the simulation's own value, a heavy load beside a hinge tips it over.
    /// </summary>
    private protected const float Softness = 1e-6f;

    internal static readonly List<Joint> All = new(4096);

    /// <summary>Stay with the simulation while they hold nothing, so that somebody can fall again and again.</summary>
    readonly List<Constraint> constraints = new(3);
    Matrix4x4 rest = Matrix4x4.Identity;
    bool isStale, isHolding;

    /// <summary>So many of the constraints are in use again since it took hold.</summary>
    int made;
    bool hasComplained;

    /// <summary>Without one, the joint holds on to the world.</summary>
    [Authored] public Body? connected { get; set { Release(); field = value; if (IsOn) TakeRestPose(); } }

    /// <summary>The point that the two share, in the own body's space.</summary>
    [Authored] public Vector3 anchor { get; set { field = value; Changed(); } }

    /// <summary>The joined bodies can also touch each other.</summary>
    [Authored] public bool collide { get; set { field = value; Changed(); } }

    /// <summary>The body on the same object.</summary>
    private protected Body? Own { get; private set; }

    /// <summary>A partner that was destroyed lets go; it does not turn into the world.</summary>
    bool HoldsWorld => ReferenceEquals(connected, null);

    protected override void OnCreated() => TakeRestPose();

    protected override void OnEnabled()
    {
        All.Add(this);
        isStale = true;
    }

    protected override void OnDisabled()
    {
        All.Remove(this);
        Release();
    }

    protected override void OnDestroyed() => RemoveFrom(0);

    /// <summary>Before a step: holds as soon and as long as both bodies are there and one of them moves freely.</summary>
    internal virtual void BeforeStep()
    {
        FindOwn();
        var areThere = Own.OrNull()?.Rigid is not null && (HoldsWorld || connected!.Rigid is not null);
        var wanted = areThere && !(Own!.isKinematic && (HoldsWorld || connected!.isKinematic));
        if (!wanted || isStale || constraints.Count > 0 && !constraints[0].IsValid)
            Release();
        // The first time also when nobody needs it: somebody's fall is no time to make all joints of a body.
        if (!isHolding && (wanted || areThere && constraints.Count == 0))
            Hold(Own!, connected);
        if (!wanted)
            Release();
        isStale = false;
    }

    private protected void FindOwn()
    {
        if (Own.Exists() || hasComplained)
            return;
        Own = Find<Body>();
        hasComplained = !Own.Exists();
        if (hasComplained)
            Log.Error($"The {GetType().Name} on '{Object.Name}' has no body beside it and holds nothing.");
    }

    private protected void Changed() => isStale = true;

    /// <summary>Makes the constraints; both bodies stand in their rest pose.</summary>
    private protected abstract void Constrain(RigidBody own, RigidBody other, Vector3 point);

    /// <summary>The one of last time, or a new one.</summary>
    private protected T Make<T>(RigidBody own, RigidBody other) where T : Constraint, new()
    {
        if (made < constraints.Count)
        {
            if (constraints[made] is T { IsValid: true } known && known.Body1 == own && known.Body2 == other)
            {
                known.IsEnabled = true;
                known.ResetWarmStart();
                made++;
                return known;
            }
            RemoveFrom(made);
        }
        var constraint = PhysicsWorld.Simulation.CreateConstraint<T>(own, other);
        constraints.Add(constraint);
        made++;
        return constraint;
    }

    void RemoveFrom(int first)
    {
        for (var i = first; i < constraints.Count; i++)
            if (constraints[i].IsValid)
                PhysicsWorld.Simulation.Remove(constraints[i]);
        constraints.RemoveRange(first, constraints.Count - first);
    }

    void TakeRestPose()
    {
        SmoothMotion.Reveal(Object);
        if (connected.Exists())
            SmoothMotion.Reveal(connected.Object);
        rest = PoseOf(Transform);
        if (connected.Exists() && Matrix4x4.Invert(PoseOf(connected.Transform), out var toOther))
            rest *= toOther;
        SmoothMotion.Cover();
        Changed();
    }

    void Hold(Body own, Body? other)
    {
        own.PushPose();
        if (!HoldsWorld)
            other!.PushPose();
        var rigid = own.Rigid!;
        var (position, rotation) = (rigid.Position, rigid.Orientation);

        var inRest = HoldsWorld ? rest : rest * PoseOf(other!.Transform);
        var restRotation = Quaternion.Normalize(Quaternion.CreateFromRotationMatrix(inRest));
        rigid.Orientation = restRotation;
        rigid.Position = inRest.Translation + Vector3.Transform(own.MassCenter, restRotation);
        made = 0;
        Constrain(rigid, HoldsWorld ? PhysicsWorld.Simulation.NullBody : other!.Rigid!,
            inRest.Translation + Vector3.Transform(anchor * Transform.WorldScale, restRotation));
        RemoveFrom(made);

        rigid.Orientation = rotation;
        rigid.Position = position;
        if (!collide && !HoldsWorld)
            own.PassThrough(other!);
        CountHolds(1);
    }

    void Release()
    {
        if (!isHolding)
            return;
        foreach (var constraint in constraints)
            if (constraint.IsValid)
                constraint.IsEnabled = false;
        CountHolds(-1);
        // What hung on it and slept has to fall.
        Own.OrNull()?.Wake();
        connected.OrNull()?.Wake();
        if (connected.Exists() && Own.Exists())
            Own.PassThrough(connected, pass: false);
    }

    void CountHolds(int change)
    {
        isHolding = change > 0;
        if (Own.Exists())
            Own.HoldingJoints += change;
        if (connected.Exists())
            connected.HoldingJoints += change;
    }

    static Matrix4x4 PoseOf(Transform transform) =>
        Matrix4x4.CreateFromQuaternion(transform.Rotation) * Matrix4x4.CreateTranslation(transform.Position);
}
