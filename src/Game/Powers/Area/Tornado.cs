namespace App.Powers;

/// <summary>Stands where it was called up, catches whoever comes close and carries him round until it ends.</summary>
public sealed class Tornado : Component, ITornado
{
    const float LeashForce = 20;

    /// <summary>Between two looks around. A trigger would have to follow every arm and leg in the storm, step by step.</summary>
    const int StepsBetweenSearches = 8;

    const int Catches = 1 << Layers.Impact | 1 << Layers.Enemy;

    /// <summary>Metres from its foot; what is farther away is drawn back.</summary>
    public float maxDistance = 20;

    /// <summary>Metres within which it catches.</summary>
    public float radius = 10, height = 25;

    /// <summary>Drops whoever gets out of there again.</summary>
    public bool releaseObjectOnExitTrigger;

    /// <summary>Share of the full health that a fall costs, where the power has no damage of its own.</summary>
    public float fallDamageMultiplier = 0.3f;

    /// <summary>What its victims ask for: <see cref="ITornado"/> has the units.</summary>
    public float rotateForceRatio = 11, springStrengthRatio = 0.45f;
    public float humanTornadoLift = 10, humanBackForce = 20, vehicleTornadoLift = 10, vehicleBackForce = 20;
    public Vector3 humanRotationAxis = Vector3.UnitY, vehicleRotationAxis = Vector3.UnitY;

    /// <summary>Seconds after which nobody counts as falling any more.</summary>
    public float fallDuration = 6;

    readonly List<TornadoItemBase> targets = new(64);
    readonly List<Collider> colliders = new(512);
    readonly HashSet<Transform> found = new(64);
    int stepsToSearch;
    WhoIsItemDefinition[] allHumansDef = [];
    AbilitySounds sounds = new();
    SceneObject? owner;
    float damage;
    bool isInitialized, isActivated;

    public Body TornadoRigidBody { get; private set; } = null!;

    public Vector3 TornadoPosition => Transform.Position;

    public bool ReleaseObjectOnExitTrigger => releaseObjectOnExitTrigger;

    public float RotateForceRatio => rotateForceRatio;

    public float SpringStrengthRatio => springStrengthRatio;

    public float HumanTornadoLift => humanTornadoLift;

    public float HumanBackForce => humanBackForce;

    public Vector3 HumanRotationAxis => humanRotationAxis;

    public float VehicleTornadoLift => vehicleTornadoLift;

    public float VehicleBackForce => vehicleBackForce;

    public Vector3 VehicleRotationAxis => vehicleRotationAxis;

    public void Initialize(WhoIsItemDefinition[] allHumansDef, Vector3 startPosition, AbilitySounds sounds, SceneObject owner,
        float maxDistance, float radius, float damage)
    {
        (this.allHumansDef, this.sounds, this.owner, this.damage) = (allHumansDef, sounds, owner, damage);
        Transform.Position = startPosition;
        if (maxDistance != 0)
            this.maxDistance = maxDistance;
        if (radius != 0)
            this.radius = radius;
        isInitialized = true;
    }

    public void Activate() => isActivated = true;

    /// <summary>Drops everybody.</summary>
    public void Deactive()
    {
        for (var i = targets.Count - 1; i >= 0; i--)
            if (targets[i].Exists())
                targets[i].Fall(fallDuration);
        targets.Clear();
        isActivated = false;
    }

    public bool CanContinue() => isInitialized && isActivated;

    public bool Contains(SceneObject body)
    {
        foreach (var item in targets)
            if (item.Exists() && item.Object == body)
                return true;
        return false;
    }

    protected override void OnCreated()
    {
        TornadoRigidBody = this.GetComponentSafe<Body>()!;
        TornadoRigidBody.isKinematic = true;
        humanRotationAxis = Maths.SafeNormalize(humanRotationAxis);
    }

    protected override void OnPhysicsStep()
    {
        if (!CanContinue())
            return;
        if (--stepsToSearch <= 0)
            Search();
        for (var i = targets.Count - 1; i >= 0; i--)
        {
            var item = targets[i];
            if (!item.Exists() || !item.IsActive || item.HolderRigidBody.OrNull() is not { } held)
            {
                targets.RemoveAt(i);
                continue;
            }
            var back = TornadoPosition - held.Transform.Position;
            item.IsBeyondReach = back.Length() > maxDistance;
            if (item.IsBeyondReach)
                held.AddForce(back * LeashForce);
        }
    }

    void Search()
    {
        stepsToSearch = StepsBetweenSearches;
        // Whoever sits or leans somewhere is held there until he jumps up.
        Scares.Add(TornadoPosition, isGreat: true, reach: radius);
        PhysicsQuery.OverlapCapsule(TornadoPosition, TornadoPosition + Vector3.UnitY * height, radius, colliders, Catches, Triggers.Ignore);
        found.Clear();
        foreach (var collider in colliders)
            if (collider.Body.OrNull() is { isKinematic: false } body && body.Object != owner && body.Object.Tag != Tags.Player)
                TryAddHumanOrVehicle(collider);
        if (releaseObjectOnExitTrigger)
            for (var i = targets.Count - 1; i >= 0; i--)
                if (targets[i].Exists() && !found.Contains(targets[i].Transform))
                    LetGo(i);
    }

    void LetGo(int index)
    {
        var item = targets[index];
        targets.RemoveAt(index);
        item.Fall(fallDuration);
        item.PlayRandom(item.KillSounds);
    }

    protected override void OnDestroyed() => Deactive();

    /// <summary>The rider comes instead of his motorbike. Its own master it doesn't pull off his, nor off anything else.</summary>
    bool TryAddHumanOrVehicle(Collider collider)
    {
        if (WhoIs.Resolve(collider, WhoIs.Masks.AllVehicles, found).GameObject.OrNull() is { } vehicle && !Contains(vehicle))
        {
            if (owner.OrNull()?.IsBelow(vehicle) != true && ThrownRiders.ThrowOff(vehicle).OrNull() is { } rider)
            {
                AddTornadoItem<HumanTornadoItem>(rider);
                return true;
            }
            AddTornadoItem<VehicleTornadoItem>(vehicle);
        }
        if (WhoIs.Resolve(collider, allHumansDef, found).GameObject.OrNull() is not { } human)
            return false;
        AddTornadoItem<HumanTornadoItem>(human);
        return true;
    }

    void AddTornadoItem<T>(SceneObject body) where T : TornadoItemBase, new()
    {
        if (Contains(body))
            return;
        // Another storm may have him, or he still falls out of one.
        if (body.TryFind(out T? former))
            former.Release();
        var item = new T();
        body.Components.Add(item);
        item.Activate(this);
        if (!item.IsActive)
        {
            item.DestroyNow();
            return;
        }
        targets.Add(item);
        item.CollisionHit = Land;
        PlayImpactSounds(item);
        item.PlayRandom(item.KillSounds);
    }

    void Land(TornadoItemBase item, Collision collision)
    {
        if (item.State != GravityState.Falling)
            return;
        item.CollisionHit = null;
        if (item.TryFind(out Health? health))
            health.ApplyDamage(damage > 0 ? damage : health.MaxHealth * fallDamageMultiplier, damageType: 0, item.Object);
        PlayImpactSounds(item);
        item.PlayRandom(item.KillSounds);
    }

    void PlayImpactSounds(TornadoItemBase item) => item.PlayRandom(item is HumanTornadoItem ? sounds.HumanImpacts : sounds.VehicleImpacts);
}
