namespace App.AI;

/// <summary>The brain of a machine that hunts the hero. It can be stopped for a while, and is lost when it lies then.</summary>
public abstract class WarMachineController : AIController, IAIEntity, ITargetManager, IParalyzable
{
    /// <summary>Where it looks from.</summary>
    public Transform? raycastPosition;

    /// <summary>Metres above the player's feet.</summary>
    protected const float PLAYER_VERTICAL_OFFSET = 1;

    /// <summary>Metres from which on it trusts its guns: its eyes look down on the roof of a bus stop under which he stands.</summary>
    const float Close = 8;

    /// <summary>Of the up axis; a machine that leans more after a fall is lost.</summary>
    const float Upright = 0.9f;

    protected readonly List<WeaponController> weaponControllers = [];
    readonly DurationTimer paralyzeTimer = new();
    AIStateMachine? aiStateMachine;
    PlayerModel player = null!;
    Health? health;
    Body? body;
    float weaponRange;

    /// <summary>It has nobody to hunt for now.</summary>
    public bool IsCalledOff { get; set; }

    public SceneObject Owner => Object;

    public ITargetManager TargetManager => this;

    public NavigationAgent? NavMeshAgent { get; private set; }

    public float Health => health.Exists() ? health.GetCurrentHealth() : 0;

    public Blackboard? Blackboard => null;

    /// <summary>Metres, when its weapons don't say how far they reach.</summary>
    protected virtual float DefaultWeaponRange => 0;

    protected override void OnInitialize()
    {
        FindAllBelow(weaponControllers);
        NavMeshAgent = this.GetComponentSafe<NavigationAgent>();
        health = Find<Health>();
        body = Find<Body>();
        player = ServiceLocator.GetPlayerModel();
        aiStateMachine = CreateStateMachine();
        aiStateMachine.Initialize();
        aiStateMachine.IsRunning = true;
        weaponRange = MeasureRange();
        NavMeshAgent.OrNull()?.updateRotation = false;
    }

    protected abstract AIStateMachine CreateStateMachine();

    protected override void OnSpawn(Vector3 position)
    {
        Transform.Position = position;
        if (NavMeshAgent.OrNull() is { Enabled: true } agent)
            agent.Warp(position);
    }

    protected sealed override void OnUpdate()
    {
        if (aiStateMachine is null || IsParalyzed())
            return;
        aiStateMachine.Update();
        OnThought();
        if (GetTarget().Exists())
            Scares.Add(Transform.Position, isGreat: true);
    }

    /// <summary>After it has decided what to do in this frame.</summary>
    protected virtual void OnThought() { }

    public float GetWeaponRange() => weaponRange;

    public SceneObject? GetTarget() => !IsCalledOff && player.Health.OrNull()?.Dead() == false ? player.HeroObject : null;

    /// <summary>Before its eyes and before a gun: a lamp and a garden wall can hide him from all of them.</summary>
    public SceneObject? GetVisibleTargetInRange()
    {
        var target = GetVisibleTarget(weaponRange);
        if (!target.Exists())
            target = GetTargetWithin(Close);
        return target.Exists() && HasClearShot() ? target : null;
    }

    public abstract void Move(Vector3 direction);

    public abstract void RotateTo(Vector3 position);

    public abstract void Attack(SceneObject target);

    /// <summary>It falls as it stands, and may tip over.</summary>
    public virtual void Paralyze(float seconds)
    {
        SetPhysical(true);
        paralyzeTimer.Run(seconds);
    }

    protected SceneObject? GetVisibleTarget(float range) =>
        GetTargetWithin(range).OrNull() is { } target && CanSeeFrom(raycastPosition.OrNull() ?? Transform, range) ? target : null;

    SceneObject? GetTargetWithin(float range) =>
        GetTarget().OrNull() is { } target && Vector3.Distance(target.Transform.Position, Transform.Position) <= range ? target : null;

    bool HasClearShot()
    {
        foreach (var weapon in weaponControllers)
            if (CanSeeFrom(weapon.Transform, weaponRange))
                return true;
        return weaponControllers.Count == 0;
    }

    bool CanSeeFrom(Transform place, float range) =>
        AIUtils.CanSeePlayer(place.Position, player, range, PLAYER_VERTICAL_OFFSET, out _, Object);

    /// <param name="above">Metres from the target's feet.</param>
    /// <param name="freedom">Degrees by which a gun turns on its own.</param>
    protected void Fire(WeaponController controller, SceneObject target, float above, float freedom)
    {
        if (controller.GetCurrentWeapon().OrNull() is not { } weapon
            || weapon.Range > 0 && Vector3.Distance(target.Transform.Position, Transform.Position) > weapon.Range)
            return;
        controller.Transform.LookAt(AIUtils.PointOn(target.Transform, above));
        controller.Transform.LocalRotation = Maths.RotateTowards(Quaternion.Identity, controller.Transform.LocalRotation, freedom);
        controller.LaunchWeapon();
    }

    float MeasureRange()
    {
        var sum = 0f;
        foreach (var weapon in weaponControllers)
            sum += weapon.GetCurrentWeapon().OrNull()?.Range ?? 0;
        return sum > 0 ? sum / weaponControllers.Count : DefaultWeaponRange;
    }

    bool IsParalyzed()
    {
        if (!paralyzeTimer.Running())
            return false;
        if (!paralyzeTimer.Done())
            return true;
        if (Transform.Up.Y <= Upright)
            health.OrNull()?.Kill(0, null);
        paralyzeTimer.Stop();
        SetPhysical(false);
        return false;
    }

    void SetPhysical(bool isPhysical)
    {
        body.OrNull()?.isKinematic = !isPhysical;
        NavMeshAgent.OrNull()?.Enabled = !isPhysical;
    }
}
