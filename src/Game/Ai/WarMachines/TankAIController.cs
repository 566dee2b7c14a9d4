namespace App.AI;

/// <summary>The brain of an enemy tank: drives until the player is in reach, turns its turret to him and fires.</summary>
public sealed class TankAIController : AIController, IAIEntity, ITargetManager, IParalyzable
{
    /// <summary>Where it looks from.</summary>
    public Transform? raycastPosition;

    /// <summary>Metres, for tanks whose weapons don't say how far they reach.</summary>
    const float DefaultWeaponRange = 20;

    /// <summary>Metres above the player's feet.</summary>
    const float AimHeight = 1;

    /// <summary>Degrees between turret and target within which it fires, and by which a gun turns on its own.</summary>
    const float TurretTolerance = 10, GunFreedom = 30;

    /// <summary>The share of a turn that the hull makes in a second.</summary>
    const float HullTurn = 0.7f;

    /// <summary>The share of its speed at which it turns.</summary>
    const float TurningShare = 0.15f;

    /// <summary>Of the up axis; a tank that leans more after a fall is lost.</summary>
    const float Upright = 0.9f;

    readonly List<WeaponController> weapons = [];
    readonly DurationTimer paralyzeTimer = new();
    TankTowerControl tower = null!;
    TankController tank = null!;
    TankManager? manager;
    TankAIStateMachine machine = null!;
    PlayerModel player = null!;
    Health? health;
    Body? body;
    float weaponRange, velocity, rotation;

    public SceneObject Owner => Object;

    public ITargetManager TargetManager => this;

    public NavigationAgent? NavMeshAgent { get; private set; }

    public float Health => health.Exists() ? health.GetCurrentHealth() : 0;

    public Blackboard? Blackboard => null;

    protected override void OnInitialize()
    {
        tower = this.GetComponentInChildrenSafe<TankTowerControl>()!;
        tank = this.GetComponentSafe<TankController>()!;
        manager = Find<TankManager>();
        FindAllBelow(weapons);
        NavMeshAgent = this.GetComponentSafe<NavigationAgent>();
        health = Find<Health>();
        body = Find<Body>();
        player = ServiceLocator.GetPlayerModel();
        tower.SetState(TankTowerState.Target);
        machine = new(this);
        machine.Initialize();
        machine.IsRunning = true;
        weaponRange = MeasureRange();
        NavMeshAgent.OrNull()?.updateRotation = false;
        manager.OrNull()?.Active = true;
    }

    protected override void OnSpawn(Vector3 position)
    {
        Transform.Position = position;
        if (NavMeshAgent.OrNull() is { Enabled: true } agent)
            agent.Warp(position);
    }

    protected override void OnUpdate()
    {
        if (machine is null || IsParalyzed())
            return;
        machine.Update();
        tank.MoveAI(velocity, rotation);
        velocity = rotation = 0;
    }

    public float GetWeaponRange() => weaponRange;

    public SceneObject? GetTarget() => player.Health.OrNull()?.Dead() == false ? player.HeroObject : null;

    public SceneObject? GetVisibleTargetInRange() => GetTarget().OrNull() is { } target
        && Vector3.Distance(target.Transform.Position, Transform.Position) <= weaponRange
        && AIUtils.CanSeePlayer((raycastPosition.OrNull() ?? Transform).Position, player, weaponRange, AimHeight, out _) ? target : null;

    /// <summary>First the hull turns, then it rolls.</summary>
    public void Move(Vector3 direction)
    {
        if (GetVisibleTargetInRange().OrNull() is { } target)
            tower.RotateToTarget(target.Transform.Position);
        else
            tower.SetState(TankTowerState.Home);
        var heading = Maths.Flat(direction);
        var aligned = 1f;
        if (heading != Vector3.Zero)
        {
            var course = Maths.LookRotation(heading);
            aligned = MathF.Max(TurningShare, Vector3.Dot(Transform.Forward, Maths.SafeNormalize(heading)));
            rotation = Maths.EulerOf(course).X;
            velocity = 1;
            Transform.Rotation = Quaternion.Slerp(Transform.Rotation, course, MathF.Min(1, Time.Delta * HullTurn));
        }
        NavMeshAgent.OrNull()?.speed = tank.maxSpeed / Maths.KilometresPerHour * aligned * aligned;
    }

    public void RotateTo(Vector3 position) => tower.RotateToTarget(position);

    public void Attack(SceneObject target)
    {
        var way = target.Transform.Position - Transform.Position;
        if (MathF.Abs(Maths.SignedAngle(Maths.Flat(tower.Transform.Forward), Maths.Flat(way), Vector3.UnitY)) > TurretTolerance)
            return;
        foreach (var weapon in weapons)
            Fire(weapon, target.Transform.Position);
    }

    /// <summary>It falls as it stands, and may tip over.</summary>
    public void Paralyze(float seconds)
    {
        SetPhysical(true);
        paralyzeTimer.Run(seconds);
    }

    /// <summary>Rockets aim at the feet.</summary>
    void Fire(WeaponController controller, Vector3 target)
    {
        if (controller.GetCurrentWeapon().OrNull() is not { } weapon
            || weapon.Range > 0 && Vector3.Distance(target, Transform.Position) > weapon.Range)
            return;
        controller.Transform.LookAt(weapon.GetGunType() == GunType.Rpg ? target : target + Vector3.UnitY * AimHeight);
        controller.Transform.LocalRotation = Maths.RotateTowards(Quaternion.Identity, controller.Transform.LocalRotation, GunFreedom);
        controller.LaunchWeapon();
    }

    float MeasureRange()
    {
        var sum = 0f;
        foreach (var weapon in weapons)
            sum += weapon.GetCurrentWeapon().OrNull()?.Range ?? 0;
        return sum > 0 ? sum / weapons.Count : DefaultWeaponRange;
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
