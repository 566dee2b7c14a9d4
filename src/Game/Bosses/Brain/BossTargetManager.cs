namespace App.Bosses;

/// <summary>
/// Whom a boss is after: the player most of the time, and for a few seconds somebody who came in his way. A target who drives is
/// followed into his vehicle.
/// </summary>
public sealed class BossTargetManager : ITargetManager
{
    /// <summary>Seconds after which he thinks again about anybody but the player.</summary>
    public const float MAX_TIME_ATTACK_NONPLAYER = 4;

    readonly Boss boss;
    readonly Health playerHealth;
    readonly PlayerModel playerModel = ServiceLocator.GetPlayerModel();

    /// <summary>Those he has struck while he was after them.</summary>
    readonly List<Health> assistences = new(16);
    readonly List<SceneObject?> targetList = new(16);
    readonly List<AbstractVehicleDriver> drivers = new(16);
    readonly DurationTimer attackNPCTargetDuration = new();
    AbstractVehicleDriver? driver;

    public BossTargetManager(Boss boss)
    {
        this.boss = boss;
        playerHealth = boss.Player.Health!;
        boss.Health!.OnDamage += BossOnDamage;
        targetList.Add(boss.Player.Object);
    }

    public Health? TargetHealth { get; private set; }

    /// <summary>The target itself, when it is a vehicle.</summary>
    public VehicleComponents? TargetVehicle { get; private set; }

    public Body? TargetRigidbody { get; private set; }

    public SceneObject? Target => TargetHealth.OrNull()?.Object;

    public bool HasTarget => TargetHealth.Exists();

    SceneObject IEngineObject.Object => boss.Object;

    bool IEngineObject.IsDestroyed => boss.IsDestroyed;

    public SceneObject? GetTarget() => Target;

    public SceneObject? GetVisibleTargetInRange() => null;

    public void Update() => ValidateTarget();

    /// <summary>His own stones hurt him, too.</summary>
    public void AddTargetToList(SceneObject? candidate)
    {
        if (candidate.Exists() && candidate != boss.Object && candidate != Target && Target != boss.Object)
            targetList.AddUnique(candidate);
    }

    /// <summary>Nobody is named who is dead, or has no life.</summary>
    public void SetTarget(SceneObject? named)
    {
        if (!named.Exists())
            return;
        driver = FindDriver(named);
        var target = driver.Exists() ? driver.Vehicle!.Object : named;
        if (target.Find<Health>().OrNull() is not { } health || health.Dead())
            return;
        StopListening();
        if (health != playerHealth || attackNPCTargetDuration.Running())
            attackNPCTargetDuration.Run(MAX_TIME_ATTACK_NONPLAYER);
        else
            attackNPCTargetDuration.Stop();
        (TargetHealth, TargetVehicle, TargetRigidbody) = (health, target.Find<VehicleComponents>(), target.Find<Body>());
        health.OnDie += OnTargetDie;
        health.OnDamage += OnTargetDamaged;
    }

    /// <summary>And takes the next one.</summary>
    public void RemoveTarget()
    {
        StopListening();
        (TargetHealth, TargetRigidbody) = (null, null);
        SetTarget(GetNextTarget());
    }

    public void Clean()
    {
        RemoveTarget();
        targetList.Clear();
    }

    /// <summary>The nearest of those who hurt him.</summary>
    public SceneObject? GetNextTarget()
    {
        if (targetList.Count == 0)
            targetList.Add(boss.Player.Object);
        var (nearest, distance) = ((SceneObject?)null, float.MaxValue);
        for (var i = targetList.Count - 1; i >= 0; i--)
        {
            if (targetList[i].OrNull() is not { ActiveInHierarchy: true } candidate || candidate.Find<Health>().OrNull()?.Dead() != false
                || IsDeserted(candidate))
                targetList.RemoveAt(i);
            else if (Vector3.Distance(candidate.Transform.Position, boss.Transform.Position) is var away && away <= distance)
                (nearest, distance) = (candidate, away);
        }
        if (nearest.Exists())
            return nearest;
        return (playerModel.PlayerMonitor.OrNull()?.GetVehicle()).OrNull() is { } vehicle ? vehicle.Object : boss.Player.Object;
    }

    public void StopActiveDriver(bool kickOut)
    {
        if (!driver.Exists() || !driver.Running())
            return;
        if (kickOut)
            driver.Vehicle.OrNull()?.KickOffCurrentDriver(relocateCharacter: true, relocateForward: true);
        else
            driver.Stop();
        driver = null;
    }

    /// <summary>A vehicle that hurt him is of no interest once its driver is gone.</summary>
    static bool IsDeserted(SceneObject candidate) =>
        candidate.Find<VehicleComponents>().OrNull() is { } vehicle && !vehicle.Driver.Exists();

    void ValidateTarget()
    {
        if (Target.OrNull() is not { ActiveInHierarchy: true } target || target == boss.Object)
            RemoveTarget();
        else if (attackNPCTargetDuration.Done() && TargetHealth != playerHealth)
        {
            attackNPCTargetDuration.Stop();
            RemoveTarget();
        }
        else if (driver.Exists() && driver.Running() && driver.Vehicle.OrNull() is { } vehicle && vehicle.Object != target)
        {
            RemoveTarget();
            AddTargetToList(vehicle.Object);
            SetTarget(vehicle.Object);
        }
        else if (TargetVehicle.Exists() && !TargetVehicle.Driver.Exists())
            RemoveTarget();
    }

    /// <summary>Whoever drives the named vehicle, or sits in one himself.</summary>
    AbstractVehicleDriver? FindDriver(SceneObject named)
    {
        var person = (named.Find<VehicleComponents>().OrNull()?.Driver).OrNull() is { } seated ? seated.Object : named;
        drivers.Clear();
        person.FindAll(drivers);
        foreach (var one in drivers)
            if (one.Running() && one.Vehicle.Exists())
                return one;
        return null;
    }

    void StopListening()
    {
        if (!TargetHealth.Exists())
            return;
        TargetHealth.OnDie -= OnTargetDie;
        TargetHealth.OnDamage -= OnTargetDamaged;
    }

    void BossOnDamage(float damage, int damageType, SceneObject? agressor) => AddTargetToList(agressor);

    /// <summary>One blow is enough for those who only stood in the way.</summary>
    void OnTargetDamaged(float damage, int damageType, SceneObject? agressor)
    {
        if (agressor != boss.Object || !TargetHealth.Exists() || !assistences.AddUnique(TargetHealth))
            return;
        if (TargetHealth != playerHealth)
            SetTarget(boss.Player.Object);
    }

    void OnTargetDie(SceneObject? killer, int damageType)
    {
        if (TargetHealth.Exists())
            assistences.Remove(TargetHealth);
        RemoveTarget();
    }
}
