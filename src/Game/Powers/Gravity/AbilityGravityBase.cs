namespace App.Powers;

/// <summary>
/// A power that seizes people and vehicles in an area. Its object stays awake after its end until the last of them is released.
/// </summary>
public abstract class AbilityGravityBase : Ability
{
    /// <summary>Seconds in which what falls at the end is still watched.</summary>
    protected const float FallSeconds = 3;

    /// <summary>Layers that are searched.</summary>
    public int targetMask = 1 << Layers.Impact | 1 << Layers.Enemy;
    public AbilitySounds sounds = new();

    protected readonly List<GravityTarget> targets = new(16);

    /// <summary>The kinds of human that it takes.</summary>
    protected WhoIsItemDefinition[] allHumansDef = [];

    /// <summary>Leaves the vehicle alone in which the hero sits.</summary>
    protected bool m_IsIgnorePlayerInVehicles;

    readonly List<Collider> colliders = new(64);
    readonly HashSet<Transform> found = new(64);

    protected static WhoIsItemDefinition[] Everybody { get; } =
        WhoIsMasks.MergeMasks(WhoIs.Masks.AllHumans, WhoIs.Masks.AllRagdollableHumans);

    protected static WhoIsItemDefinition[] AllButBosses { get; } = WhoIsMasks.SubtractMask(Everybody, WhoIs.Masks.Boss);

    protected override void OnPhysicsStep()
    {
        targets.Step();
        if (!IsRunning && targets.Count == 0)
            Object.Active = false;
    }

    protected override void OnDestroyed() => targets.Release();

    protected override void OnDeactivated() => targets.Drop(FallSeconds);

    /// <summary>Adds each body in reach once, however many parts it has. Answers whether the list holds any now.</summary>
    protected virtual bool GetTargetsInRadius(Vector3 position, float radius, List<GravityTarget> targets)
    {
        PhysicsQuery.OverlapSphere(position, radius, colliders, targetMask, Triggers.Ignore);
        found.Clear();
        foreach (var collider in colliders)
            if (collider.Exists())
                Take(collider, targets);
        return targets.Count > 0;
    }

    /// <summary>There is somebody to take hold of; nobody notices the question.</summary>
    protected bool IsAnybodyIn(Vector3 position, float radius)
    {
        PhysicsQuery.OverlapSphere(position, radius, colliders, targetMask, Triggers.Ignore);
        foreach (var collider in colliders)
            if (WhoIs.Compare(collider, WhoIs.Masks.AllVehicles)
                || WhoIs.Resolve(collider, allHumansDef).GameObject.OrNull() is { } human && human != Owner)
                return true;
        return false;
    }

    protected virtual void AddHumanTarget(SceneObject targetGO, List<GravityTarget> targets)
    {
        // Whoever sits in a car goes with it.
        if (targetGO != Owner && !VehicleComponents.IsAboard(targetGO))
            AddTarget(targetGO, TargetType.Human, targets);
    }

    protected virtual void AddTarget(SceneObject targetGO, TargetType type, List<GravityTarget> targets)
    {
        if (!Contains(targetGO, targets))
            targets.Add(GetOrCreateGravityTarget(type, targetGO));
    }

    protected virtual bool Contains(SceneObject targetGO, List<GravityTarget> targets) => targets.Holds(targetGO);

    protected virtual GravityTarget GetOrCreateGravityTarget(TargetType type, SceneObject targetGO)
    {
        GravityTarget target = type switch
        {
            TargetType.Vehicle => new VehicleGravityTarget(sounds.VehicleImpacts),
            TargetType.Boss => new BossGravityTarget(sounds.VehicleImpacts),
            _ => new HumanGravityTarget(sounds.HumanImpacts),
        };
        target.Owner = targetGO;
        return target;
    }

    protected virtual void PlayRandomImpactClip(GravityTarget target) => PlayRandom(target.ImpactSounds);

    protected virtual void PlayRandomKillClip(GravityTarget target) => PlayRandom(target.KillSounds);

    protected void PlayRandom(IReadOnlyList<AudioClip> clips)
    {
        if (clips.Count > 0)
            PlaySound(Chance.Of(clips));
    }

    void Take(Collider collider, List<GravityTarget> targets)
    {
        if (WhoIs.Resolve(collider, WhoIs.Masks.AllVehicles, found).GameObject.OrNull() is { } vehicle)
            TakeVehicle(vehicle, targets);
        else if (WhoIs.Resolve(collider, WhoIs.Entities.Boss, found).GameObject.OrNull() is { } boss)
            AddTarget(boss, TargetType.Boss, targets);
        else if (WhoIs.Resolve(collider, allHumansDef, found).GameObject.OrNull() is { } human)
            AddHumanTarget(human, targets);
    }

    void TakeVehicle(SceneObject vehicle, List<GravityTarget> targets)
    {
        if (Contains(vehicle, targets) || m_IsIgnorePlayerInVehicles && VehiclePlayerHelper.IsPlayerIn(vehicle))
            return;
        if (ThrownRiders.ThrowOff(vehicle).OrNull() is { } rider)
            AddHumanTarget(rider, targets);
        AddTarget(vehicle, TargetType.Vehicle, targets);
    }
}
