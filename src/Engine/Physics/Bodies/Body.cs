using Jitter2.Dynamics;
using Jitter2.LinearMath;

namespace Engine.Physics;

/// <summary>
/// Makes an object move by the laws of physics. It owns the colliders on its object and below, down to the next body.
/// Writing the transform moves the body at once and keeps its velocity.
/// </summary>
public sealed partial class Body : Component
{
    // Closer than this, a written pose is the one that the simulation already has.
    const float SamePlace = 1e-10f;
    const float SameTurn = 1e-7f;

    /// <summary>Metres in one step. Everybody sees the feet of someone who lands.</summary>
    const float DeepestFootprint = 0.03f;

    /// <summary>Metres in one step. A vehicle that gets farther into a post or a rock would ride up on it and fly.</summary>
    const float DeepestDent = 0.35f;

    internal readonly List<Collider> Colliders = new(4);
    internal readonly List<Wheel> Wheels = new(4);

    readonly List<Body> passing = [];
    Vector3 velocity;
    Vector3 angularVelocity;
    Vector3 seenPosition;
    Quaternion seenRotation;
    float smallestExtent = 1;
    bool poseIsStale;

    /// <summary>Steps in which it is woken again.</summary>
    int awakenings;

    /// <summary>The simulation's side of it, kept for the next time while the object is inactive.</summary>
    RigidBody? resting;

    [Authored] public bool useGravity { get; set { if (field != value) { field = value; GravityChanged(); } } } = true;

    /// <summary>
    /// Moved by its transform only. It pushes, carries and hits others with the speed of its way and is never pushed itself.
    /// Below a body that moves freely it goes along and never touches that one. Switching it on stops the body.
    /// </summary>
    [Authored] public bool isKinematic { get; set { if (field != value) { field = value; KinematicChanged(); } } }

    /// <summary>The part of the speed lost in a second.</summary>
    [Authored] public float drag { get; set { field = OddNumbers.Refuse(this, value, field, "a drag"); Configure(); } }

    [Authored] public float angularDrag
    {
        get;
        set { field = OddNumbers.Refuse(this, value, field, "a drag"); Configure(); }
    } = 0.05f;

    /// <summary>What those of its colliders are made of that have no material of their own.</summary>
    [Authored] public PhysicsMaterial? material { get; set; }

    /// <summary>Radians a second.</summary>
    [Authored] public float maxAngularSpeed { get; set; } = 7;

    [Authored] public FrozenAxes frozen { get; set { field = value; Configure(); } }

    [Authored] public DetectionMode detection { get; set; }

    /// <summary>While off, the body falls through everything and meets no triggers. Queries still find it.</summary>
    [Authored] public bool detectCollisions { get; set { if (field != value) { field = value; DetectionChanged(); } } } = true;

    /// <summary>Metres a second. Of a kinematic body that is solid, it is what its transform has done lately.</summary>
    public Vector3 Velocity
    {
        get => Rigid is { } rigid ? rigid.Velocity : velocity;
        set
        {
            if (isKinematic)
                return;
            if (!IsSpeed(value))
            {
                Halt("a speed", value);
                return;
            }
            NoteStride(value);
            if (Rigid is { } rigid)
                rigid.Velocity = value;
            else
                velocity = value;
        }
    }

    /// <summary>Radians a second about the world's axes.</summary>
    public Vector3 AngularVelocity
    {
        get => Rigid is { } rigid ? rigid.AngularVelocity : angularVelocity;
        set
        {
            if (isKinematic)
                return;
            if (!Maths.IsFinite(value))
            {
                Halt("an angular speed", value);
                return;
            }
            value = Limited(value);
            if (Rigid is { } rigid)
                rigid.AngularVelocity = value;
            else
                angularVelocity = value;
        }
    }

    /// <summary>It came to rest; a touch, a force or a written velocity wakes it.</summary>
    public bool IsSleeping => Rigid is { IsActive: false };

    /// <summary>The simulation's side of this body, while the object is active.</summary>
    internal RigidBody? Rigid { get; private set; }

    /// <summary>How many joints hold it at present.</summary>
    internal int HoldingJoints { get; set; }

    internal bool IsSwept => Rigid is { EnableCcd: true };

    /// <summary>Its speed as the present step began: what a hit is told with.</summary>
    internal Vector3 FormerVelocity { get; private set; }

    /// <summary>Its turning then.</summary>
    internal Vector3 FormerSpin { get; private set; }

    /// <summary>Nobody can meet it, wherever it goes. Bones carry dozens of such bodies through every frame.</summary>
    internal bool IsBare => isKinematic && Colliders.Count == 0 && HoldingJoints == 0;

    bool IsWhereSeen => Vector3.DistanceSquared(Transform.Position, seenPosition) < SamePlace
        && MathF.Abs(Quaternion.Dot(Transform.Rotation, seenRotation)) > 1 - SameTurn;

    /// <summary>Only its transform moves it.</summary>
    internal bool IsPinned => (frozen & FrozenAxes.Position) == FrozenAxes.Position;

    internal bool IsUpright => (frozen & FrozenAxes.Rotation) == FrozenAxes.Rotation;

    public Vector3 VelocityAt(Vector3 point) => Velocity + Vector3.Cross(AngularVelocity, point - WorldCenterOfMass);

    public void Sleep() => Rigid?.SetActivationState(false);

    public void Wake() => Rigid?.SetActivationState(true);

    protected override void OnEnabled()
    {
        // What pushed it while it was off is gone: a hero whom the sea lifts in a shark's mouth would shoot into the sky when he is free.
        if (resting is not null)
            ForgetForces();
        Rigid = resting ?? MakeRigid();
        resting = null;
        Rigid.MotionType = isKinematic ? MotionType.Kinematic : MotionType.Dynamic;
        Configure();
        Velocity = velocity;
        AngularVelocity = angularVelocity;
        velocity = angularVelocity = default;
        massIsStale = poseIsStale = true;
        PhysicsWorld.Bodies.Add(this);
        PhysicsNode.Of(Object).Body = this;
        PhysicsNode.QueueTree(Object);
        SmoothnessChanged();
    }

    protected override void OnDisabled()
    {
        StopSmoothness();
        for (var i = Colliders.Count - 1; i >= 0; i--)
            Colliders[i].Detach();
        PhysicsNode.Of(Object).Body = null;
        PhysicsNode.QueueTree(Object);
        PhysicsWorld.Bodies.Remove(this);
        Rest();
        Wheels.Clear();
        ForgetForces();
    }

    protected override void OnDestroyed()
    {
        if (resting is not null)
            PhysicsWorld.Simulation.Remove(resting);
        resting = null;
    }

    /// <summary>Takes over a pose that was written to the transform.</summary>
    internal void SyncPose()
    {
        if (IsWhereSeen && !poseIsStale)
            return;
        poseIsStale = IsBare;
        if (!poseIsStale)
            PushPose();
    }

    internal void PushPose()
    {
        poseIsStale = false;
        if (Smooth is not null && IsFar(Transform.Position - seenPosition))
            Smooth.Start();
        (seenPosition, seenRotation) = (Transform.Position, Transform.Rotation);
        // Past its property: each of the two makes the simulation look for new neighbours.
        Rigid!.Data.Orientation = seenRotation;
        Rigid.Position = seenPosition + Vector3.Transform(massCenter, seenRotation);
    }

    /// <summary>Joined bodies do not feel each other.</summary>
    internal void PassThrough(Body other, bool pass = true)
    {
        passing.Remove(other);
        other.passing.Remove(this);
        if (!pass)
            return;
        passing.Add(other);
        other.passing.Add(this);
        Rigid!.ClearContactCache();
    }

    /// <summary>More than half of what it measures where it is thinnest: far enough to get through a wall.</summary>
    internal bool IsFar(Vector3 way) => way.LengthSquared() > smallestExtent * smallestExtent * 0.25f;

    internal bool Passes(Body other) => passing.Count > 0 && passing.Contains(other);

    /// <summary>Before a step: forces become speed, and fast bodies are swept.</summary>
    internal void BeforeStep()
    {
        if (isKinematic)
        {
            ForgetForces();
            Guide();
            FormerVelocity = Rigid!.Velocity;
            return;
        }
        if (awakenings > 0)
        {
            awakenings--;
            Wake();
        }
        ApplyForces();
        if (Wheels.Count > 0 && useGravity && Rigid!.IsActive)
            Rigid.Data.Velocity += (JVector)(PhysicsWorld.Gravity * (Time.PhysicsStep * mass) * Rigid.Data.InverseMassVector);
        Rigid!.EnableCcd = detectCollisions && (detection == DetectionMode.Continuous
            || IsFar(Velocity * Time.PhysicsStep)
            || Wheels.Count > 0 && Velocity.Length() * Time.PhysicsStep > DeepestDent
            || IsUpright && Velocity.Y * Time.PhysicsStep < -DeepestFootprint);
        Brace();
    }

    /// <summary>After a step: the transform follows the simulation.</summary>
    internal void AfterStep()
    {
        if (isKinematic)
        {
            Arrive();
            return;
        }
        if (!Rigid!.IsActive)
            return;
        if (Rigid.AngularVelocity.LengthSquared() > maxAngularSpeed * maxAngularSpeed)
            Rigid.AngularVelocity = Limited(Rigid.AngularVelocity);
        StayBeforeWalls();
        WritePose();
    }

    /// <summary>A moving body above has carried the transform along; back to where the simulation has it.</summary>
    internal void KeepPose()
    {
        if (!IsWhereSeen)
            WritePose();
    }

    void WritePose()
    {
        Quaternion rotation = Rigid!.Orientation;
        var position = (Vector3)Rigid.Position - Vector3.Transform(massCenter, rotation);
        if (!Maths.IsFinite(position) || !float.IsFinite(rotation.LengthSquared()))
        {
            Halt("a place by the simulation", position);
            ReturnToTransform();
            return;
        }
        Transform.SetPose(position, rotation);
        // Read back: what a parent made of it is what a later comparison will see.
        (seenPosition, seenRotation) = (Transform.Position, Transform.Rotation);
    }

    /// <summary>The simulation has lost it: it goes on from where it was last seen.</summary>
    void ReturnToTransform()
    {
        Rigid!.ClearContactCache();
        PushPose();
        // How it resists turning was computed from the lost pose.
        MassChanged();
    }

    RigidBody MakeRigid()
    {
        var made = Touchable.MakeBody(this);
        made.BeginCollide += CollisionWorld.Begin;
        made.EndCollide += CollisionWorld.End;
        return made;
    }

    /// <summary>Without shapes it costs the simulation nothing, and people and cars come and go all the time.</summary>
    void Rest()
    {
        Rigid!.EnableCcd = false;
        Rigid.MotionType = MotionType.Static;
        (resting, Rigid) = (Rigid, null);
    }

    void KinematicChanged()
    {
        if (Rigid is null)
            return;
        Rigid.Velocity = Rigid.AngularVelocity = default;
        guided = default;
        RestartSmoothness();
        // Things that nobody can push no longer touch each other; the simulation forgets that silently.
        if (isKinematic)
            foreach (var arbiter in Rigid.Contacts)
                if ((arbiter.Body1 == Rigid ? arbiter.Body2 : arbiter.Body1).MotionType != MotionType.Dynamic)
                    CollisionWorld.End(arbiter);
        Rigid.MotionType = isKinematic ? MotionType.Kinematic : MotionType.Dynamic;
        Configure();
        poseIsStale = true;
        for (var i = Colliders.Count - 1; i >= 0; i--)
            Colliders[i].BodyChangedKind();
        MassChanged();
        Wake();
        // The simulation may be about to put it to sleep and overhear that; the dead would stay on their feet.
        awakenings = 2;
    }

    /// <summary>What has hung still in the air is asleep, and would stay there.</summary>
    void GravityChanged()
    {
        Configure();
        awakenings = 2;
    }

    void DetectionChanged()
    {
        if (Rigid is null)
            return;
        Rigid.ClearContactCache();
        foreach (var collider in Colliders)
            collider.FindNeighbours();
        Wake();
    }

    internal void Configure()
    {
        if (Rigid is null)
            return;
        // The wheels have to know what pulls at the vehicle before the simulation does.
        Rigid.AffectedByGravity = useGravity && Wheels.Count == 0;
        Rigid.Damping = (Math.Clamp(drag * Time.PhysicsStep, 0, 1), Math.Clamp(angularDrag * Time.PhysicsStep, 0, 1));
        // The simulation has the same axes in the same order, one bit lower.
        Rigid.AllowedMotion = isKinematic ? MotionAxes.All : MotionAxes.All & ~(MotionAxes)((int)frozen >> 1);
    }

    Vector3 Limited(Vector3 spin) =>
        spin.LengthSquared() > maxAngularSpeed * maxAngularSpeed ? Vector3.Normalize(spin) * maxAngularSpeed : spin;
}
