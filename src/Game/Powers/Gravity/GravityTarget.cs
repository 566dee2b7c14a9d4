namespace App.Powers;

/// <summary>
/// One body that a power has taken hold of: it rises, hovers, is drawn to a point, is thrown and falls. Whoever made it steps it in
/// every physics step while it is active.
/// </summary>
public abstract class GravityTarget(AudioClip[] impactSounds)
{
    /// <summary>Shares of its weight: with less it hovers down, with more up.</summary>
    const float Sinking = 0.9f, Lifting = 1.1f;

    /// <summary>So many times the force draws it while it is far away.</summary>
    const float FarPull = 5;

    const float Spin = 0.5f;

    readonly DurationTimer deactivationTimer = new(useFixedTime: true), liftTimer = new(useFixedTime: true);
    SceneObject? owner;
    GravityState state;
    float lastDistance = float.MinValue, distance, liftMultiplier = 1;
    Vector3 origin, zeroGravityPoint;

    /// <summary>What is lifted and thrown.</summary>
    public Body? Rigidbody { get; protected set; }

    public float Mass { get; protected set; }

    public bool IsActive { get; private set; }

    public AudioClip[] ImpactSounds { get; } = impactSounds;

    /// <summary>Layers that count as a hit.</summary>
    public int HitMask { get; init; } = 1 << Layers.Impact | 1 << Layers.Climbable | 1 << Layers.Ground;

    public PullInfo PullInfo { get; private set; }

    public Action<GravityTarget, Collision>? CollisionHit { get; set; }

    /// <summary>By which it hovers and is drawn.</summary>
    public virtual Body? HoldRigidbody => Rigidbody;

    public virtual IReadOnlyList<AudioClip> KillSounds => [];

    public SceneObject? Owner { get => owner; set => SetOwner(value); }

    public GravityState State { get => state; set => SetState(value); }

    /// <summary>An own direction for each, in which it turns and drifts.</summary>
    protected Vector3 Torque { get; private set; }

    protected static float Gravity => PhysicsWorld.Gravity.Length();

    public void Lift(float forceMultiplier)
    {
        if (!Rigidbody.Exists())
            return;
        Activate();
        SetState(GravityState.Rising);
        Push(Vector3.UnitY * (Gravity * forceMultiplier));
        Rigidbody.AddRelativeTorque(Torque * (Mass * Gravity * Spin), ForceMode.Impulse);
    }

    public void Throw(Vector3 direction, float forceMultiplier)
    {
        LetGo();
        Push(direction * (Gravity * forceMultiplier));
    }

    /// <param name="deactivateAfter">Seconds until it is released; 0 for at once.</param>
    public void Fall(float deactivateAfter)
    {
        LetGo();
        if (deactivateAfter <= 0)
            Deactivate();
        else
            deactivationTimer.Run(deactivateAfter);
    }

    public void Pull(in PullInfo pullInfo)
    {
        if (HoldRigidbody.OrNull() is not { } held)
            return;
        PullInfo = pullInfo;
        if (!IsActive)
            Activate();
        state = GravityState.Pulling;
        Push(WayFrom(held) * pullInfo.PullMultiplier);
    }

    public void Activate()
    {
        IsActive = true;
        deactivationTimer.Stop();
        liftTimer.Stop();
        OnActivate();
    }

    public void Deactivate()
    {
        IsActive = false;
        OnDeactivate();
        Reset();
    }

    /// <summary>A physics step.</summary>
    public void Update(float deltaTime)
    {
        if (!Rigidbody.Exists())
        {
            Deactivate();
            return;
        }
        OnUpdate(deltaTime);
        switch (state)
        {
            case GravityState.Pulling: UpdatePulling(); break;
            case GravityState.ZeroGravity: Hover(); break;
            case GravityState.Rising: Rise(); break;
        }
        if (deactivationTimer.TryFinish())
            Deactivate();
    }

    public void Reset()
    {
        OnReset();
        state = GravityState.None;
        (Mass, lastDistance, distance) = (0, float.MinValue, 0);
        (Rigidbody, owner, CollisionHit) = (null, null, null);
        (origin, Torque) = (default, default);
    }

    public void PlaySound(AudioClip? clip)
    {
        if (owner.Exists())
            PlayOn(owner, clip);
    }

    public void PlayRandom(IReadOnlyList<AudioClip> clips)
    {
        if (clips.Count > 0)
            PlaySound(Chance.Of(clips));
    }

    /// <param name="share">Of its full health.</param>
    public void Hurt(float share, SceneObject? aggressor)
    {
        if (owner.Exists() && owner.TryFind(out Health? health))
            health.ApplyDamage(health.MaxHealth * share, damageType: 0, aggressor);
    }

    public override string ToString() => owner.OrNull()?.Name ?? "";

    /// <summary>Changes the speed of the whole body at once.</summary>
    protected virtual void Push(Vector3 velocity) => Rigidbody.OrNull()?.AddForce(velocity, ForceMode.VelocityChange);

    protected virtual void OnActivate() { }

    protected virtual void OnDeactivate() { }

    protected virtual void OnReset() { }

    protected virtual void OnSetOwner(SceneObject owner) { }

    protected virtual void OnZeroGravityChanged(bool isActive) { }

    protected virtual void OnUpdate(float deltaTime) { }

    protected virtual void UpdatePulling()
    {
        if (HoldRigidbody.OrNull() is not { } held)
            return;
        var isFar = Vector3.Distance(held.Transform.Position, PullInfo.PullToPosition) > PullInfo.IncreaseForceRadius;
        held.AddForce(WayFrom(held) * (PullInfo.PullMultiplier * Mass * (isFar ? FarPull : 1) * Time.PhysicsStep));
    }

    /// <summary>
    /// Makes it feel its first hits on the ground, on walls and on vehicles. The detector is its own: another power may catch the body
    /// before this one has forgotten it.
    /// </summary>
    protected CollisionDetector Detect(Body body, Action<CollisionDetector> whenHit)
    {
        var detector = new CollisionDetector { LayerMask = HitMask, OnCollision = whenHit };
        body.Object.Components.Add(detector);
        return detector;
    }

    protected static void Forget(CollisionDetector? detector)
    {
        if (!detector.Exists())
            return;
        detector.OnCollision = null;
        detector.DestroyNow();
    }

    /// <summary>People have a voice. That of a vehicle is its engine's, and as low as that.</summary>
    internal static void PlayOn(SceneObject body, AudioClip? clip)
    {
        const float loudWithin = 8, heardFrom = 120;
        if (body.TryFind(out VehicleComponents? _))
            ServiceLocator.Get<AudioManager>().OrNull()?.Play(clip, body.Transform.Position, loudWithin, heardFrom);
        else
            body.Find<AudioSource>().OrNull()?.PlayOneShot(clip);
    }

    Vector3 WayFrom(Body held) => Maths.SafeNormalize(PullInfo.PullToPosition - held.Transform.Position);

    void SetOwner(SceneObject? newOwner)
    {
        Reset();
        if (!newOwner.Exists())
            return;
        owner = newOwner;
        Torque = Chance.InsideSphere();
        OnSetOwner(newOwner);
    }

    void SetState(GravityState newState)
    {
        if (newState == state)
            return;
        switch (newState)
        {
            case GravityState.Falling:
                OnZeroGravityChanged(isActive: false);
                break;
            case GravityState.ZeroGravity:
                zeroGravityPoint = HoldRigidbody.OrNull()?.Transform.Position ?? default;
                OnZeroGravityChanged(isActive: true);
                break;
            case GravityState.Rising:
                origin = Rigidbody.OrNull()?.Transform.Position ?? default;
                break;
        }
        state = newState;
    }

    void LetGo() => SetState(GravityState.Falling);

    /// <summary>Until it sinks for the first time.</summary>
    void Rise()
    {
        if (lastDistance > distance)
        {
            SetState(GravityState.ZeroGravity);
            return;
        }
        distance = Vector3.Distance(origin, Rigidbody!.Transform.Position);
        lastDistance = MathF.Max(lastDistance, distance);
    }

    /// <summary>Bobs about the height that it reached.</summary>
    void Hover()
    {
        if (HoldRigidbody.OrNull() is not { } held)
            return;
        if (liftTimer.Done())
            liftMultiplier = Lifting;
        if (zeroGravityPoint.Y <= held.Transform.Position.Y)
            liftMultiplier = Sinking;
        else if (!liftTimer.InProgress())
            liftTimer.Run(Chance.Range(1f, 2f));
        held.AddForce(Vector3.UnitY * (Mass * Gravity * liftMultiplier));
    }
}
