/*
 * Holds one current target, as the Health in TargetHealth, and a list of candidates to follow him.
 * Targets come from the player's view, his melee hits and enemies that hurt him; SetTarget takes
 * one only while there is none. It subscribes to the target's damage and death, and RemoveTarget
 * unsubscribes, so the two must stay paired. When the target dies, the kill is credited, a rider
 * may be thrown off, and the nearest living candidate takes his place. Deinitialize must be called
 * at the end to release the subscriptions made in the constructor.
 */
namespace App.Dogs;

/// <summary>Chooses whom a dog goes for: whom the player looks at, whom he hits, and whoever hurts him.</summary>
public sealed class DogTargetManager : ITargetManager
{
    /// <summary>Metres: how far the player's look reaches, how wide it is, and how far from him the dog goes.</summary>
    const float MAX_TARET_SELECTION_DISTANCE = 50, RAYCAST_RADIUS = 2, MAX_TARGET_REACH_DISTANCE = 75;

    static readonly int layerMask = Layers.Mask(Layers.Impact, Layers.Default, Layers.Enemy);

    readonly Dog dog;
    readonly Health? playerHealth;
    readonly List<RayHit> hits = [];

    /// <summary>Whom it has bitten.</summary>
    readonly List<Health> assistences = new(16);

    /// <summary>Who comes next.</summary>
    readonly List<SceneObject> targetList = new(16);
    /// <summary>
    /// Scratch list for SetTarget, emptied after each use.
    /// </summary>
    readonly List<AbstractVehicleDriver> drivers = new(16);
    /// <summary>
    /// Set only when the target was found through his vehicle, and null again after the first bite.
    /// </summary>
    AbstractVehicleDriver? driver;

    public DogTargetManager(Dog dog)
    {
        this.dog = dog;
        playerHealth = dog.Owner.Find<Health>();
        if (playerHealth.Exists())
            playerHealth.OnDamage += OnPlayerDamaged;
        ServiceLocator.SubscribeMessage(MessageID.Player.MeeleAttackDone, this, OnPlayerHit);
    }

    public SceneObject Object => dog.Object;

    public bool IsDestroyed => dog.IsDestroyed;

    public Health? TargetHealth { get; private set; }

    public SceneObject? Target => TargetHealth.OrNull()?.Object;

    public bool HasTarget => TargetHealth.Exists();

    public SceneObject? GetTarget() => Target;

    /// <summary>It has no weapon that reaches anybody.</summary>
    public SceneObject? GetVisibleTargetInRange() => null;

    /// <summary>
    /// Without this, the player's events would still reach the manager of a dog that is gone.
    /// </summary>
    public void Deinitialize()
    {
        RemoveTarget();
        if (playerHealth.Exists())
            playerHealth.OnDamage -= OnPlayerDamaged;
        ServiceLocator.UnsubscribeMessage(MessageID.Player.MeeleAttackDone, this, OnPlayerHit);
    }

    public void SetTargetInDirection()
    {
        if (ServiceLocator.GetCamera().OrNull() is not { } camera || FindNearest(SightOf(camera.Transform)).OrNull() is not { } nearest)
            return;
        // SetTarget ignores newcomers while somebody is held, so the old target has to go first.
        // Picking the same one again changes nothing.
        if (HasTarget && nearest != Target)
            RemoveTarget();
        SetTarget(nearest);
    }

    /// <summary>Changes nothing while it has somebody already. A rider counts, and not what he rides.</summary>
    public void SetTarget(SceneObject? target)
    {
        if (!target.Exists() || HasTarget)
            return;
        driver = null;
        if (target.Find<VehicleComponents>().OrNull() is { } vehicle && vehicle.Driver.Exists())
        {
            target = vehicle.Driver.Object;
            target.FindAll(drivers);
            // One character can have several drivers, one for each type of vehicle; the one that
            // matches what he rides now can stop him or throw him off.
            driver = drivers.Find(one => one.DriverType == vehicle.type);
            drivers.Clear();
        }
        if (target.Find<Health>().OrNull() is not { } health || health.Dead())
            return;
        // Set before subscribing, because both handlers read TargetHealth rather than being told
        // whose event it is.
        TargetHealth = health;
        health.OnDamage += OnTargetDamaged;
        health.OnDie += OnTargetDied;
    }

    public void RemoveTarget()
    {
        if (TargetHealth.Exists())
        {
            TargetHealth.OnDamage -= OnTargetDamaged;
            TargetHealth.OnDie -= OnTargetDied;
        }
        TargetHealth = null;
    }

    public void Clean()
    {
        RemoveTarget();
        // Candidates go too, so that a dog that spawns again doesn't run after somebody from
        // before.
        targetList.Clear();
    }

    /// <summary>Gives up whom it lost, and whoever is too far from the hero.</summary>
    public void ValidateTarget()
    {
        // The distance is the dog's own from the hero, not the target's: somebody 80 metres away
        // is kept until the dog itself is more than 75 metres from the hero.
        if (!TargetHealth.Exists() || !TargetHealth.Object.ActiveInHierarchy
            || Vector3.Distance(dog.Position, dog.Owner.Transform.Position) > MAX_TARGET_REACH_DISTANCE)
            RemoveTarget();
    }

    public bool CanAttack(Transform target)
    {
        // The comparison with false also turns down whoever has no Health: the result is then
        // null, which is not false.
        if (target == dog.Transform || target == dog.Owner.Transform || target.Object.CompareTagSafe(Tags.Dog)
            || target.Find<Health>().OrNull()?.Dead() != false)
            return false;
        // Anybody without vehicle components passes. A vehicle passes only with a driver on it and
        // if it is one of these four open types.
        return target.Find<VehicleComponents>().OrNull() is not { } vehicle || vehicle.Driver.Exists()
            && vehicle.type is VehicleType.Bike or VehicleType.Bicycle or VehicleType.Gyroboard or VehicleType.Skateboard;
    }

    public bool CanReactOnDamage(int damageType) => damageType is DamageTypes.Punch or DamageTypes.Shot or DamageTypes.Explosion;

    /// <summary>The first bite stops a rider, or throws him off.</summary>
    public void StopActiveDriver(bool kickOut)
    {
        // The else belongs to the inner if: without a driver or his vehicle, neither call is made.
        if (driver.Exists() && driver.Vehicle.Exists())
            if (kickOut)
                driver.HandleKickOutOffVehicle(relocateCharacter: true, relocateForward: false);
            else
                driver.Stop();
        driver = null;
    }

    public void AddTargetToList(SceneObject target)
    {
        if (target != Target && !targetList.Contains(target))
            targetList.Add(target);
    }

    /// <summary>The nearest one who still lives.</summary>
    public SceneObject? GetNextTarget()
    {
        // Candidates without Health are dropped as well as the dead. The one chosen below stays in
        // the list, and is cleared out here after his death.
        targetList.RemoveAll(static one => !one.Exists() || !one.ActiveInHierarchy || one.Find<Health>().OrNull()?.Dead() != false);
        return targetList.MinBy(one => Vector3.Distance(one.Transform.Position, dog.Position));
    }

    /// <summary>Through the crosshair, which lies above the middle of the picture.</summary>
    static Ray SightOf(Transform eye)
    {
        var aim = ServiceLocator.Get<VirtualTarget>();
        return new(eye.Position, aim.Exists() ? Maths.SafeNormalize(aim.Transform.Position - eye.Position) : eye.Forward);
    }

    SceneObject? FindNearest(Ray sight)
    {
        PhysicsQuery.SphereCastAll(sight.Origin, RAYCAST_RADIUS, sight.Direction, hits, MAX_TARET_SELECTION_DISTANCE, layerMask,
            Triggers.Ignore);
        // Nearest means nearest to the hero, not to the camera or the dog.
        var (nearest, least) = ((SceneObject?)null, float.MaxValue);
        foreach (var hit in hits)
            if (WhoIs.Resolve(hit.Collider, WhoIs.Masks.BulletImpactResolving).Transform.OrNull() is { } found && CanAttack(found)
                && Vector3.Distance(found.Position, dog.Owner.Transform.Position) is var distance && distance < least)
                (nearest, least) = (found.Object, distance);
        return nearest;
    }

    void OnPlayerHit(object? sender, object? data)
    {
        if (data is not Health victim || !victim.Exists() || !CanAttack(victim.Transform))
            return;
        // Listed even if he becomes the target at once: if the dog is busy he waits his turn, and
        // SetTarget does nothing.
        AddTargetToList(victim.Object);
        SetTarget(victim.Object);
    }

    void OnPlayerDamaged(float damage, int damageType, SceneObject? agressor)
    {
        if (!CanReactOnDamage(damageType) || !agressor.Exists() || agressor.Layer != Layers.Enemy)
            return;
        if (HasTarget)
            AddTargetToList(agressor);
        SetTarget(agressor);
    }

    void OnTargetDamaged(float damage, int damageType, SceneObject? agressor)
    {
        // Only the dog's own bites count, and each victim is noted once. The note outlasts a
        // change of target, but is redeemed only if he dies while he is the target.
        if (agressor == dog.Object && !assistences.Contains(TargetHealth!))
            assistences.Add(TargetHealth!);
    }

    void OnTargetDied(SceneObject? killer, int damageType)
    {
        // A bitten target counts as a kill whoever deals the last blow. This has to come before
        // RemoveTarget, which clears TargetHealth.
        if (assistences.Remove(TargetHealth!))
            dog.RegisterKill();
        if (killer == dog.Object)
            StopActiveDriver(kickOut: true);
        // The dead one must be let go first, or SetTarget would see a target and refuse the next.
        RemoveTarget();
        SetTarget(GetNextTarget());
    }
}
