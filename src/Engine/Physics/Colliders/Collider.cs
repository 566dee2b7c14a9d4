using Jitter2.Collision.Shapes;
using Jitter2.Dynamics;
using Jitter2.LinearMath;

namespace Engine.Physics;

/// <summary>
/// The solid or sensitive outline of an object. It belongs to the nearest body on its object or above; without one it is
/// static. It follows its transform, scale included, and can change at any time: the next query already sees it.
/// </summary>
[Scenery]
public abstract class Collider : Component
{
    /// <summary>A thinner shape cannot be computed with; one that is this small all round is not there at all.</summary>
    private protected const float Thinnest = 0.001f;

    /// <summary>Larger things are cut to this size; nobody gets to their edges.</summary>
    private protected const float Widest = 100_000;

    static int lastNumber;

    readonly List<RigidBodyShape> shapes = [];
    HashSet<Collider>? ignored;
    RigidBody? holder;
    ShapePose placed;
    bool isStale;

    /// <summary>Lets everything through and reports what touches it.</summary>
    [Authored] public bool isTrigger { get; set { if (field != value) { field = value; Rebuild(); } } }

    [Authored] public PhysicsMaterial? material { get; set; }

    /// <summary>The body that this collider moves with; null for a static one.</summary>
    public Body? Body
    {
        get
        {
            PhysicsWorld.Sync();
            return IsOn ? Owner : FindAbove<Body>(includeInactive: true);
        }
    }

    /// <summary>The upright box around it in the world.</summary>
    public abstract Bounds Bounds { get; }

    /// <summary>A stable order among all colliders.</summary>
    internal int Number { get; private set; }

    internal Body? Owner { get; private set; }

    /// <summary>Changes whenever the collider leaves or joins the simulation: touches from before are void.</summary>
    internal int Attachment { get; private set; }

    internal PhysicsMaterial? Surface => material ?? Owner.OrNull()?.material;

    internal RigidBody? Holder => holder;

    /// <summary>The simulation's body for a collider that stands, or moves as a hollow part of a kinematic body.</summary>
    internal RigidBody? OwnHolder => holder is not null && holder.Tag == this ? holder : null;

    /// <summary>Where it was last put: in the world if it has its own holder, else in its body.</summary>
    internal ShapePose Place => placed;

    /// <summary>The shape that carries weight, if it has one.</summary>
    internal ColliderShape? SolidShape => shapes.Count == 1 ? shapes[0] as ColliderShape : null;

    private protected virtual Vector3 Center => default;

    private protected virtual Quaternion Turn => Quaternion.Identity;

    /// <summary>Made of single triangles, which cannot be part of a moving body.</summary>
    private protected virtual bool IsHollow => false;

    /// <summary>Its shape serves again when the collider comes back, whatever has changed until then.</summary>
    private protected virtual bool CanFitAgain => true;

    /// <summary>Adds the surface as triangles in world space, three corners each, seen from outside.</summary>
    public abstract void AppendTriangles(List<Vector3> corners);

    /// <summary>Lets the two pass through each other, until told otherwise or one of them is destroyed.</summary>
    public void IgnoreCollision(Collider other, bool ignore = true)
    {
        if (ignore)
        {
            (ignored ??= []).Add(other);
            (other.ignored ??= []).Add(this);
        }
        else
        {
            ignored?.Remove(other);
            other.ignored?.Remove(this);
        }
        // Points of an old touch would hold the two apart a little longer.
        holder?.ClearContactCache();
        other.holder?.ClearContactCache();
        Owner.OrNull()?.Wake();
        other.Owner.OrNull()?.Wake();
    }

    internal bool Ignores(Collider other) => ignored is not null && ignored.Contains(other);

    protected override void OnEnabled()
    {
        Number = ++lastNumber;
        isStale = true;
        var node = PhysicsNode.Of(Object);
        node.Colliders.Add(this);
        node.Queue();
    }

    protected override void OnDisabled()
    {
        Detach();
        Owner = null;
        PhysicsNode.Of(Object).Colliders.Remove(this);
    }

    protected override void OnDestroyed()
    {
        if (ignored is null)
            return;
        foreach (var other in ignored)
            other.ignored?.Remove(this);
        ignored = null;
    }

    /// <summary>The first time that it is switched on is as quick as any other.</summary>
    internal void MakeReady()
    {
        _ = PhysicsNode.Of(Object);
        if (shapes.Count == 0 && CanFitAgain)
            MakeShapes(shapes, Transform.WorldScale);
    }

    /// <summary>Takes over what has changed: owner, pose, scale, size.</summary>
    internal void Sync()
    {
        var owner = PhysicsNode.BodyOver(Object);
        var pose = Stands(owner) ? ShapePose.InWorld(Transform, Center) : ShapePose.InBody(Transform, owner!, Center);
        if (!isStale && owner == Owner && pose == placed)
            return;

        if (holder is not null && (owner != Owner || IsHollow && pose.Scale != placed.Scale))
            Detach();
        Owner = owner;
        placed = pose;
        isStale = false;
        if (MathF.Max(pose.Scale.X, MathF.Max(pose.Scale.Y, pose.Scale.Z)) < Thinnest)
            Detach();
        else if (holder is null)
            Attach();
        else
        {
            FitShapes(pose.Scale);
            PlaceShapes();
            Owner.OrNull()?.MassChanged();
        }
    }

    internal void Detach()
    {
        if (holder is null)
            return;
        Attachment++;
        if (holder.Tag == this)
            Touchable.RemoveWall(holder);
        else
            foreach (var shape in shapes)
                holder.RemoveShape(shape, MassInertiaUpdateMode.Preserve);
        holder = null;
        if (!CanFitAgain)
            shapes.Clear();
        isStale = true;
        Owner.OrNull()?.Colliders.Remove(this);
        Owner.OrNull()?.MassChanged();
    }

    /// <summary>Puts the shapes where they belong around the body's centre of mass.</summary>
    internal void PlaceShapes()
    {
        var own = holder!.Tag == this;
        // Each of these writes makes the simulation look for new neighbours.
        if (own && (Quaternion)holder.Orientation != placed.Rotation)
            holder.Orientation = placed.Rotation;
        if (own && (Vector3)holder.Position != placed.Position)
            holder.Position = placed.Position;
        // A wall on the move wakes whom it meets; the simulation expects walls to stand still.
        if (own && holder.Shapes.Count > 0 && !isTrigger)
            ShapeTests.WakeAround(Bounds);
        if (SolidShape is not { } shape)
            return;
        shape.Translation = own ? Vector3.Zero : placed.Position - Owner!.MassCenter;
        shape.Transformation = JMatrix.CreateFromQuaternion(own ? Turn : placed.Rotation * Turn) * Stretch(placed.Scale);
        if (shape.RigidBody is not null)
            PhysicsWorld.Simulation.DynamicTree.Update(shape);
    }

    /// <summary>Makes the simulation look anew for those whom it could meet.</summary>
    internal void FindNeighbours()
    {
        foreach (var shape in shapes)
            if (shape.RigidBody is not null)
                PhysicsWorld.Simulation.DynamicTree.Update(shape);
    }

    /// <summary>The body switched between kinematic and free.</summary>
    internal virtual void BodyChangedKind() { }

    /// <summary>The size was edited.</summary>
    private protected void Changed()
    {
        if (!IsOn)
            return;
        isStale = true;
        PhysicsNode.Of(Object).Queue();
    }

    private protected void Rebuild()
    {
        if (!IsOn)
            return;
        Detach();
        Changed();
    }

    private protected abstract void MakeShapes(List<RigidBodyShape> into, Vector3 scale);

    private protected abstract void FitShapes(Vector3 scale);

    /// <summary>For shapes whose size does not already hold the scale.</summary>
    private protected virtual JMatrix Stretch(Vector3 scale) => JMatrix.Identity;

    bool Stands(Body? owner) => !owner.Exists() || IsHollow;

    void Attach()
    {
        Attachment++;
        if (shapes.Count == 0)
            MakeShapes(shapes, placed.Scale);
        else
            FitShapes(placed.Scale);
        if (shapes.Count == 0)
            return;
        holder = Stands(Owner) ? MakeHolder() : Owner!.Rigid!;
        PlaceShapes();
        foreach (var shape in shapes)
            holder.AddShape(shape, MassInertiaUpdateMode.Preserve);
        // New shapes keep their holder awake for a second, and a whole city of them would make every step of that second long.
        if (holder.MotionType == MotionType.Static)
            holder.SetActivationState(false);
        else
            // One that has just come back wakes a step too late to meet anybody.
            foreach (var shape in shapes)
                PhysicsWorld.Simulation.DynamicTree.ActivateProxy(shape);
        Owner.OrNull()?.Colliders.Add(this);
        Owner.OrNull()?.MassChanged();
    }

    RigidBody MakeHolder()
    {
        var made = Touchable.MakeWall(this);
        made.MotionType = Owner.Exists() ? MotionType.Kinematic : MotionType.Static;
        return made;
    }
}
