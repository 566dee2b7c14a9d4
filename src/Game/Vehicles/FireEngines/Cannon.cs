namespace App.Vehicles;

/// <summary>A jet of water or acid that grows from its nozzle. What stands in it is put out, or thrown over.</summary>
public sealed class Cannon : MountedWeapon
{
    /// <summary>Stretched along z to the length of the jet; there only while it flows.</summary>
    public Transform waterFlowObject = null!;
    public ParticleSystem? waterFlowParticles;

    public bool throwingAcid;

    /// <summary>The hero stands firm in it.</summary>
    public bool ignorePlayerRagdoll;

    /// <summary>Metres, and metres a second by which the jet grows.</summary>
    const float ShortestJet = 0.5f, GrowthSpeed = 8;

    /// <summary>Seconds for which one shot sprays.</summary>
    const float ShotDuration = 0.1f;

    static readonly int walls = Layers.Mask(Layers.Climbable);

    readonly HashSet<Transform> checkedCollisionTransforms = [];
    readonly List<Collider> colliders = new(16);
    JetVictims victims = null!;
    Trigger trigger = null!;

    /// <summary>Seconds left of a shot; below 0 when there is none.</summary>
    float fireCheckTimer = -1;

    /// <summary>Metres that the jet reaches now.</summary>
    public float Distance { get; private set; } = ShortestJet;

    /// <summary>Houses keep it out.</summary>
    float FreeWay => PhysicsQuery.Ray(Transform.Position, Transform.Forward, out var wall, MaxDistance, walls, Triggers.Ignore)
        ? MathF.Max(wall.Distance, ShortestJet) : MaxDistance;

    protected override void OnCreated()
    {
        victims = new(this);
        trigger = FindBelow<Trigger>(includeInactive: true)!;
        trigger.Enter += OnEnter;
        trigger.Exit += OnExit;
    }

    protected override void OnFirstFrame() => Clear();

    protected override void OnDestroyed()
    {
        if (!trigger.Exists())
            return;
        trigger.Enter -= OnEnter;
        trigger.Exit -= OnExit;
    }

    protected override void OnPhysicsStep()
    {
        for (var i = colliders.Count - 1; i >= 0; i--)
            if (colliders[i].Exists() && colliders[i].Object.ActiveInHierarchy)
                victims.Hit(colliders[i], checkedCollisionTransforms);
            else
                colliders.RemoveAt(i);
    }

    protected override void OnFrame()
    {
        if (fireCheckTimer < 0)
            return;
        fireCheckTimer = MathF.Max(0, fireCheckTimer - Time.Delta);
        if (fireCheckTimer > 0)
            return;
        (IsShooting, fireCheckTimer) = (false, -1);
        Control(false);
    }

    /// <summary>One step of spraying; everything in the jet is hit once for each.</summary>
    public void Control(bool attackPressed)
    {
        if (!attackPressed)
        {
            Clear();
            return;
        }
        checkedCollisionTransforms.Clear();
        Distance = MathF.Min(Distance + GrowthSpeed * Time.Delta, FreeWay);
        if (!waterFlowObject.Object.Active)
        {
            waterFlowObject.Object.Active = true;
            waterFlowParticles.OrNull()?.Play();
        }
        Stretch();
    }

    /// <summary>Nobody is told when he leaves a jet that ends, so all who stood in it are forgotten.</summary>
    public void Clear()
    {
        colliders.Clear();
        Distance = ShortestJet;
        if (!waterFlowObject.Object.Active)
            return;
        Stretch();
        waterFlowObject.Object.Active = false;
        waterFlowParticles.OrNull()?.Stop();
    }

    public override void Shoot()
    {
        (IsShooting, fireCheckTimer) = (true, ShotDuration);
        Control(true);
    }

    void OnEnter(Collider other)
    {
        if (victims.IsVictim(other))
            colliders.Add(other);
    }

    void OnExit(Collider other) => colliders.Remove(other);

    void Stretch() => waterFlowObject.LocalScale = waterFlowObject.LocalScale with { Z = Distance };
}
