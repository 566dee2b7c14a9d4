namespace App.Vehicles;

/// <summary>
/// Flies an aeroplane. Its speed carries it: the faster, the more, until it lies in the air. A bank turns it, and whoever lets go
/// of the stick flies on level.
/// </summary>
public sealed partial class AirplaneController : Component, IAirplaneController
{
    /// <summary>For each kilogram.</summary>
    public float m_MaxEnginePower = 40, m_Lift = 0.002f;

    /// <summary>Metres a second at which nothing carries any more.</summary>
    public float m_ZeroLiftSpeed = 300;

    /// <summary>How hard stick and pedals turn it, for each kilogram.</summary>
    public float m_RollEffect = 1, m_PitchEffect = 1, m_YawEffect = 0.2f;

    /// <summary>How hard a bank turns it, for each kilogram.</summary>
    public float m_BankedTurnEffect = 0.5f;

    /// <summary>How soon it flies where its nose points.</summary>
    public float m_AerodynamicEffect = 0.02f;

    /// <summary>How far its nose rises by itself in a turn.</summary>
    public float m_AutoTurnPitch = 0.5f;

    /// <summary>How hard it levels itself without a hand on the stick.</summary>
    public float m_AutoRollLevel = 0.2f, m_AutoPitchLevel = 0.2f;

    /// <summary>Times the usual drag.</summary>
    public float m_AirBrakesEffect = 3;

    /// <summary>A second, with the throttle pushed.</summary>
    public float m_ThrottleChangeSpeed = 0.3f;

    /// <summary>More drag for every metre a second.</summary>
    public float m_DragIncreaseFactor = 0.001f;
    public Transform? m_CenterOfMass;

    /// <summary>Metres a second that it bears.</summary>
    public float minCrashSpeed = 20;

    /// <summary>Share of the full health that a crash at 100 m/s costs.</summary>
    public float maxCrashDamage = 0.25f;

    /// <summary>In its own frame.</summary>
    public Bounds airplaneBounds;

    /// <summary>Degrees a second, rolling.</summary>
    public float groundRotationSpeed = 5;

    const float CRASH_DAMAGE_INTERVAL = 1, IS_STUCKED_CHECK_INTERVAL = 0.5f;

    static readonly int ground = Layers.Mask(Layers.Ground);

    readonly DurationTimer stuckTimer = new(useFixedTime: true), crashTimer = new();
    readonly List<AirplaneWheel> wheels = new(4);
    readonly Collider[] colliders = new Collider[8];
    Health? health;
    Body body = null!;
    AirplaneAudio? sound;
    Vector3 spawnPosition;
    Quaternion spawnRotation;
    float mass, baseDrag, baseAngularDrag;
    bool isInitialized, isActive;

    public event Action<AirplaneController>? Destroyed;

    public bool IsActive { get => isActive; set => SetIsActive(value); }

    /// <summary>It lies somewhere and will not get away by itself.</summary>
    public bool IsStucked { get; private set; }

    /// <summary>Also when its pilot has jumped out: it would hang in the air if it were hidden now.</summary>
    public bool IsMoving => body.Velocity.Length() > UnstuckSpeed;

    /// <summary>It may be taken away when it is left behind.</summary>
    public bool EnableDistanceDestroy { get; set; }

    public Bounds Bounds => airplaneBounds;

    public VehiclePrefabId? ID => field = field.OrNull() ?? Find<VehiclePrefabId>();

    /// <summary>Only the first call counts.</summary>
    public void Initialize(bool enableDistanceDestroy)
    {
        if (isInitialized)
            return;
        isInitialized = true;
        EnableDistanceDestroy = enableDistanceDestroy;
        (spawnPosition, spawnRotation) = (Transform.Position, Transform.Rotation);
        health = Find<Health>();
        body = this.GetComponentSafe<Body>()!;
        sound = Find<AirplaneAudio>();
        FindAllBelow(wheels);
        (mass, baseDrag, baseAngularDrag) = (body.mass, body.drag, body.angularDrag);
        if (m_CenterOfMass.Exists())
            body.centerOfMass = m_CenterOfMass.LocalPosition;
    }

    /// <summary>
    /// An empty aeroplane that stands where another one comes back to goes, also a hidden one. The dock soon has its like again.
    /// </summary>
    public static void ClearStand(Vector3 place, AirplaneController? comingBack = null)
    {
        foreach (var thing in World.Roots.ToArray())
            if (thing.TryFind(out AirplaneController? plane) && plane != comingBack && !plane.isActive
                && Maths.Flat(plane.Transform.Position - place).Length() < plane.airplaneBounds.Size.X)
                thing.DestroyNow();
    }

    /// <summary>Puts it where it will stand after each <see cref="Respawn"/>.</summary>
    public void Spawn(SpawnPoint point)
    {
        (spawnPosition, spawnRotation) = (point.Position, point.Transform.Rotation);
        Transform.SetPose(spawnPosition, spawnRotation);
    }

    public void Respawn(bool repair)
    {
        ClearStand(spawnPosition, this);
        Transform.SetPose(spawnPosition, spawnRotation);
        body.Velocity = Vector3.Zero;
        (body.drag, body.angularDrag) = (baseDrag, baseAngularDrag);
        Throttle = EnginePower = 0;
        if (repair && health.Exists())
            health.Heal(health.MaxHealth);
        IsStucked = false;
    }

    public void SetIsActive(bool active)
    {
        isActive = active;
        Park(!active);
        if (active)
        {
            stuckTimer.Run(IS_STUCKED_CHECK_INTERVAL);
            crashTimer.Run(CRASH_DAMAGE_INTERVAL);
            return;
        }
        stuckTimer.Stop();
        crashTimer.Stop();
        Throttle = EnginePower = 0;
    }

    public void Kill() => health.OrNull()?.Kill(0, null);

    public void BrakeWheels(bool brakes) => SetBrakes(brakes ? 1 : 0);

    protected override void OnFirstFrame()
    {
        Initialize(enableDistanceDestroy: true);
        Park(!isActive);
    }

    protected override void OnPhysicsStep()
    {
        if (isActive)
            CheckStuck();
    }

    protected override void OnDestroyed() => Destroyed?.Invoke(this);

    /// <summary>Nobody who walks into it pushes it across the apron.</summary>
    void Park(bool isParked) => SetBrakes(isParked ? float.MaxValue : 0);

    void SetBrakes(float torque)
    {
        foreach (var wheel in wheels)
            wheel.WheelCollider.OrNull()?.brakeTorque = torque;
    }
}
