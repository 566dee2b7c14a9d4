namespace App.Powers;

/// <summary>Sits on a body that a tornado has caught: swirls it around, lets it fall, and leaves it as it was.</summary>
public abstract class TornadoItemBase : Component
{
    /// <summary>What counts as a hit.</summary>
    const int HitMask = 1 << Layers.Impact | 1 << Layers.Climbable | 1 << Layers.Ground;

    /// <summary>Degrees between the way outwards and the way it is pushed.</summary>
    const float Angle = 130;

    readonly DurationTimer deactivationTimer = new(useFixedTime: true);
    SpringJoint? spring;
    CollisionDetector? detector;
    Vector3 rotateForce;
    bool isOnGround;

    public bool IsActive { get; private set; }

    public GravityState State { get; private set; }

    /// <summary>The storm only draws it back; it isn't swirled meanwhile.</summary>
    public bool IsBeyondReach { get; set; }

    public float Mass { get; protected set; }

    public Action<TornadoItemBase, Collision>? CollisionHit { get; set; }

    /// <summary>What the storm holds it by.</summary>
    public Body? HolderRigidBody { get; protected set; }

    public virtual IReadOnlyList<AudioClip> KillSounds => [];

    protected ITornado Tornado { get; private set; } = null!;

    /// <summary>The part that surely touches the ground when it comes down.</summary>
    protected virtual SceneObject Trunk => HolderRigidBody!.Object;

    protected abstract float TornadoLift { get; }

    protected abstract Vector3 RotateAxis { get; }

    public void Activate(ITornado by)
    {
        Tornado = by;
        OnInitialized();
        if (HolderRigidBody.OrNull() is not { } held)
        {
            Log.Info($"HolderRigidBody is null. Parent = {Object.Name}");
            return;
        }
        Trunk.Components.Add(detector = new() { LayerMask = HitMask, OnCollision = Hit });
        held.Object.Components.Add(spring = new SpringJoint
        {
            spring = Mass * Tornado.SpringStrengthRatio, connected = Tornado.TornadoRigidBody,
            connectedAnchor = new(0, held.Transform.Position.Y - Tornado.TornadoPosition.Y, 0),
        });
        // No two tumble alike.
        rotateForce = new Vector3(0, Chance.Range(1, 3), Chance.Range(1, 3)) * (Chance.Range(1f, 3f) * Mass);
        (IsActive, State) = (true, GravityState.Rising);
    }

    /// <param name="deactivateAfter">Seconds until it is released, unless it hits something before.</param>
    public void Fall(float deactivateAfter)
    {
        State = GravityState.Falling;
        spring.Destroy();
        OnFall();
        if (deactivateAfter <= 0)
            Release();
        else
            deactivationTimer.Run(deactivateAfter);
    }

    /// <summary>Gives the body back, and goes.</summary>
    public void Release()
    {
        if (!IsActive)
            return;
        (IsActive, State, CollisionHit) = (false, GravityState.None, null);
        spring.Destroy();
        if (detector.Exists())
            detector.OnCollision = null;
        detector.DestroyNow();
        OnReleased();
        this.DestroyNow();
    }

    public void PlayRandom(IReadOnlyList<AudioClip> clips)
    {
        if (clips.Count > 0)
            GravityTarget.PlayOn(Object, Chance.Of(clips));
    }

    /// <summary>Finds what it is held by, and makes it light.</summary>
    protected abstract void OnInitialized();

    protected abstract void OnReleased();

    protected virtual void OnFall() { }

    protected virtual void OnUpdate()
    {
        spring!.connectedAnchor.Y = HolderRigidBody!.Transform.Position.Y - Tornado.TornadoPosition.Y;
        HolderRigidBody.AddTorque(rotateForce);
    }

    protected override void OnFrame()
    {
        if (!IsActive)
            return;
        if (!HolderRigidBody.Exists() || isOnGround || State == GravityState.Falling && deactivationTimer.Done())
            Release();
        else if (State != GravityState.Falling && !IsBeyondReach)
            OnUpdate();
    }

    protected override void OnPhysicsStep()
    {
        if (!IsActive || IsBeyondReach || State == GravityState.Falling || !HolderRigidBody.Exists())
            return;
        var axis = RotateAxis;
        var away = HolderRigidBody.Transform.Position - Tornado.TornadoPosition;
        var outwards = Maths.SafeNormalize(away - axis * Vector3.Dot(away, axis));
        var way = Turned(Turned(outwards, axis, Angle), outwards, TornadoLift);
        HolderRigidBody.AddForce(way * (Mass * Tornado.RotateForceRatio));
    }

    /// <summary>Back to its pool, or gone with its scene: nothing of the storm may stay on it.</summary>
    protected override void OnDisabled()
    {
        if (IsActive && !Object.ActiveInHierarchy)
            Release();
    }

    static Vector3 Turned(Vector3 way, Vector3 axis, float degrees) =>
        axis == Vector3.Zero ? way : Vector3.Transform(way, Quaternion.CreateFromAxisAngle(axis, degrees * Maths.DegreesToRadians));

    void Hit(CollisionDetector detector)
    {
        if (State == GravityState.Falling)
            isOnGround = true;
        CollisionHit?.Invoke(this, detector.Collision);
    }
}
