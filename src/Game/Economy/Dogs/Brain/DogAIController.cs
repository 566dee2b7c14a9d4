namespace App.Dogs;

/// <summary>The brain of a dog: keeps at the hero's side, runs to whom it is to bite, and lies still when it is dead.</summary>
public sealed class DogAIController : AIController, IAIEntity, IParalyzable
{
    static readonly NameHash speedParameter = "Speed", isDeadParameter = "IsDead", attackParameter = "Attack";

    /// <summary>The share of a turn that it makes in a second.</summary>
    const float TurnRate = 30;

    /// <summary>Seconds that it looks for a way, and between two looks that belong together at most.</summary>
    const float LongestSearch = 5, LongestPause = 2;

    /// <summary>Shown where it bites.</summary>
    public SceneObject? impactEffect;

    readonly DogBlackboard blackboard = new();
    readonly DurationTimer ice = new();
    DogTargetManager? targetManager;
    DogAIStateMachine stateMachine = null!;
    Animator? animator;
    SmartPooler? smartPooler;
    float foundWay, lookedForWay;
    bool isAttack;

    public Dog Dog { get; private set; } = null!;

    public SceneObject Owner => Object;

    public ITargetManager TargetManager => targetManager!;

    public NavigationAgent? NavMeshAgent { get; private set; }

    /// <summary>Metres a second where its navigation doesn't move it.</summary>
    public float Pace { get; set; }

    public float Health => Dog.Health.OrNull()?.GetCurrentHealth() ?? 0;

    public Blackboard Blackboard => blackboard;

    protected override void OnInitialize()
    {
        Dog = this.GetComponentSafe<Dog>()!;
        NavMeshAgent = this.GetComponentSafe<NavigationAgent>();
        animator = this.GetComponentInChildrenSafe<Animator>();
        targetManager = new(Dog);
        stateMachine = new(this);
        stateMachine.Initialize();
        smartPooler = ServiceLocator.Get<SmartPooler>();
        NavMeshAgent.OrNull()?.speed = Dog.Settings.walkSpeed;
    }

    /// <summary>Whoever shot at the hero while he drove is far away by now.</summary>
    protected override void OnSpawn(Vector3 position)
    {
        Melt();
        targetManager!.Clean();
        if (NavMeshAgent.Exists())
        {
            NavMeshAgent.Enabled = true;
            NavMeshAgent.Warp(position);
        }
        stateMachine.IsRunning = true;
        blackboard.Reset();
        foreach (var bite in animator.OrNull()?.FindScripts<DogAttackBehaviour>() ?? [])
            (bite.Enter, bite.Exit, bite.Attack) = (OnAttackEnter, OnAttackExit, OnAttackHit);
    }

    protected override void OnDespawn()
    {
        targetManager!.Clean();
        stateMachine.IsRunning = false;
    }

    protected override void OnRespawn() => OnSpawn(Dog.Spot.Room);

    protected override void OnUpdate()
    {
        if (ice.Done() || !Dog.IsAlive)
            Melt();
        animator.OrNull()?.SetBool(isDeadParameter, !Dog.IsAlive);
        if (!stateMachine.IsRunning || ice.Running())
            return;
        stateMachine.Update();
        targetManager!.ValidateTarget();
        if (animator.Exists())
        {
            animator.SetFloat(speedParameter, MathF.Max(Pace, NavMeshAgent.OrNull()?.Velocity.Length() ?? 0) / Dog.Settings.runSpeed);
            animator.SetBool(attackParameter, isAttack);
        }
        isAttack = false;
    }

    protected override void OnDestroyed()
    {
        targetManager.OrNull()?.Deinitialize();
        base.OnDestroyed();
    }

    public void Paralyze(float seconds)
    {
        ice.Run(seconds);
        Hold(true);
    }

    /// <summary>At its master's side at once, where there is room for it.</summary>
    public bool TryTakeShortCut()
    {
        if (!NavMeshAgent.Exists())
            return false;
        var room = Dog.Spot.Room;
        if (NavMeshAgent.Warp(room))
            return true;
        if (!Hills.AreAt(room))
            return false;
        // In the hills its navigation has no ground, and would draw it back.
        var isLed = NavMeshAgent.Enabled;
        NavMeshAgent.Enabled = false;
        Dog.Position = room;
        NavMeshAgent.Enabled = isLed;
        return true;
    }

    public void FindWay() => foundWay = Time.Now;

    /// <summary>Asked whenever there is no way. True when there hasn't been one for so long that none will come.</summary>
    public bool IsStranded()
    {
        // It has done something else meanwhile: a new search begins.
        if (Time.Now > lookedForWay + LongestPause)
            FindWay();
        lookedForWay = Time.Now;
        return Time.Now > foundWay + LongestSearch;
    }

    /// <summary>Looks for somebody where the camera looks.</summary>
    public void AttackTargetsInDirection() => targetManager!.SetTargetInDirection();

    public float GetWeaponRange() => Dog.Settings.attackRange;

    /// <summary>Where its teeth reach somebody: his body, wherever it has fallen to, and of somebody large the skin.</summary>
    public Vector3 PlaceOf(SceneObject target)
    {
        var place = target.Whereabouts;
        return target.CompareTagSafe(Tags.Boss) && target.TryFind(out CapsuleCollider? body)
            ? Maths.MoveTowards(place, Transform.Position, body.radius) : place;
    }

    /// <summary>Its navigation moves it.</summary>
    public void Move(Vector3 direction) { }

    public void RotateTo(Vector3 position)
    {
        var way = Maths.Flat(position - Transform.Position);
        if (position != Vector3.Zero && way != Vector3.Zero)
            Transform.Rotation = Quaternion.Slerp(Transform.Rotation, Maths.LookRotation(way), MathF.Min(1, Time.Delta * TurnRate));
    }

    public void Attack(SceneObject target)
    {
        if (blackboard.IsAttacking)
            return;
        isAttack = true;
        Dog.Attack();
    }

    void Melt()
    {
        if (!ice.Running())
            return;
        ice.Stop();
        Hold(false);
    }

    /// <summary>It keeps its way, and goes on along it later.</summary>
    void Hold(bool isHeld)
    {
        animator.OrNull()?.speed = isHeld ? 0 : 1;
        if (NavMeshAgent.Exists())
            NavMeshAgent.updatePosition = NavMeshAgent.updateRotation = !isHeld;
    }

    void OnAttackEnter() => blackboard.IsAttacking = true;

    void OnAttackExit() => blackboard.IsAttacking = false;

    void OnAttackHit()
    {
        if (targetManager!.TargetHealth.OrNull() is not { } victim)
            return;
        var at = PlaceOf(victim.Object) + Vector3.UnitY;
        victim.ApplyDamage(Dog.Damage, DamageTypes.Bite, Object);
        // After his death it has the next target already.
        if (!victim.Dead())
            targetManager.StopActiveDriver(kickOut: false);
        if (impactEffect.Exists())
            smartPooler.OrNull()?.Pop(impactEffect, at, impactEffect.Transform.Rotation);
    }
}
