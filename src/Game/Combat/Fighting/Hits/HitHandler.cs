namespace App.Fighting;

/// <summary>The victim's side of a strike: takes or refuses it, and reacts. The attacker does the damage afterwards.</summary>
public sealed class HitHandler : Component
{
    /// <summary>Metres a second at which a staggering victim is pushed away.</summary>
    const float RagdollSpeed = 1;

    /// <summary>Seconds back to standing.</summary>
    const float FadeOut = 0.25f;

    /// <summary>Metres from the middle of a limp body to its skin.</summary>
    const float Girth = 0.3f;

    /// <summary>Seconds after a blow for which others only hurt: several who strike in turn would never let him take a step.</summary>
    const float Duel = 1.5f;

    static readonly int walls = Layers.Mask(Layers.Default, Layers.Climbable, Layers.Ground, Layers.IgnoreRaycast);

    /// <summary>
    /// Seconds after a blow for which all others only hurt and nobody else grabs him, so that he can strike back, run or take off. It
    /// is twice as long after he got up, and then it holds for everybody.
    /// </summary>
    public float respite;

    readonly List<IDamageBlocker> damageBlockers = [];
    Health health = null!;
    Animator animator = null!;
    PlayerAnimatorHandler animatorHandler = null!;
    RagdollHelper ragdollHelper = null!;
    CharacterControl characterControl = null!;
    GlideController? glideController;
    ClimbController? climbController;
    RopeController? ropeController;
    FlyController? flyController;
    SwimController? swimController;
    FightMovementHandler movementHandler = null!;
    FigureFollower figure = null!;

    FightMovementDefinition? waiting;
    Vector3 ragdollDirection;
    Transform? striker;
    float struckAt = float.MinValue, respiteEnd;

    static HitResolver? Resolver => ServiceLocator.Get<HitResolver>(showError: true);

    /// <summary>A reaction plays or is about to.</summary>
    public bool Running => waiting is not null || movementHandler.Definition is not null;

    /// <summary>Moves together with the attacker, in a grab.</summary>
    public bool RunningKinematic => movementHandler.AnimationDefinition is { kinematic: true };

    /// <summary>It will end on the ground.</summary>
    public bool WillRagdoll => movementHandler.WillRagdollize(waiting);

    /// <summary>The reaction has played far enough to be left.</summary>
    public bool MustExit => waiting is null && movementHandler.MustExit();

    bool HasRespite => Time.Now < respiteEnd;

    /// <summary>Whoever only stands there and takes the blows is seized by the one who deals them.</summary>
    public bool CanBeSeizedBy(Transform aggressor) => !WillRagdoll && !health.IsSafe && !IsDown
        && (!HasRespite || aggressor == striker && !IsFightingBack);

    /// <summary>Wounded or out cold. No blow puts him on his feet.</summary>
    bool IsDown => animatorHandler.Crawl || animatorHandler.KOMachine.RunningNowOrNext || animatorHandler.StandUpMachine.RunningNowOrNext;

    bool IsFightingBack => Find<AdvancedFightController>().OrNull()?.Running() == true;

    /// <summary>False when the strike is refused; then it does no damage either.</summary>
    public bool HandleHit(FightHitDefinition hit, Transform aggressor)
    {
        if (WillRagdoll || ragdollHelper.Ragdolled || health.IsSafe)
            return false;
        if (HasRespite || IsDown)
            return !IsInjuryBlocked(hit.damage);
        if (IsOffTheGround())
            ragdollHelper.Ragdolled = true;
        else if (ropeController.Exists() && ropeController.Running())
            LetGoOfTheRope(ropeController);
        else if (IsInjuryBlocked(hit.damage))
            return false;
        else
            React(hit, aggressor);
        return true;
    }

    /// <summary>Ends the reaction at once.</summary>
    public void Clear()
    {
        movementHandler.Clear();
        waiting = null;
        characterControl.ExtraVelocity = Vector3.Zero;
    }

    /// <summary>Breaks the reaction off and stands.</summary>
    public void Interrupt()
    {
        if (!Running)
            return;
        waiting = null;
        StandUp();
    }

    /// <summary>Starts the victim's side of a grab.</summary>
    public void RunCustomMovement(string id)
    {
        waiting = null;
        if (Resolver.OrNull()?.ResolveCustomMovementDefinition(id) is { } reaction)
            movementHandler.Run(reaction);
        else
            Log.Error($"There is no reaction '{id}' to a grab: '{Object.Name}' stands still.");
    }

    public bool IsInjuryBlocked(float damage)
    {
        foreach (var blocker in damageBlockers)
            if (blocker.Exists() && blocker.IsDamageBlocked(damage))
                return true;
        return false;
    }

    protected override void OnCreated()
    {
        animator = this.GetComponentSafe<Animator>()!;
        animatorHandler = this.GetComponentSafe<PlayerAnimatorHandler>()!;
        ragdollHelper = this.GetComponentSafe<RagdollHelper>()!;
        characterControl = this.GetComponentSafe<CharacterControl>()!;
        glideController = Find<GlideController>();
        climbController = Find<ClimbController>();
        ropeController = Find<RopeController>();
        flyController = Find<FlyController>();
        swimController = Find<SwimController>();
        FindAll(damageBlockers);
        health = this.GetComponentSafe<Health>()!;
        movementHandler = new(animator, health);
        figure = new(movementHandler, this.GetComponentSafe<RigidbodyHelper>(), ServiceLocator.Get<AnimationSimulator>(),
            isVictim: true);
    }

    protected override void OnFrame()
    {
        if (ragdollHelper.Ragdolled)
            (striker, respiteEnd) = (null, Time.Now + respite * 2);
        if (ragdollHelper.VeryRagdolled)
        {
            // Also when the reaction is over: nobody who gets up is still being pushed.
            Clear();
            return;
        }
        var wasReeling = Running;
        movementHandler.UpdateStates();
        // Whoever is knocked out doesn't slide on as he lies there.
        if (wasReeling && !Running)
            Clear();
        if (waiting is { } reaction)
        {
            waiting = null;
            movementHandler.Run(reaction);
        }
        else if (movementHandler.MustExit())
            StandUp();
        else if (movementHandler.MustRagdollize())
            Drop(movementHandler.Definition!);
    }

    protected override void OnLateFrame()
    {
        if (!figure.Follow(Transform))
            Interrupt();
    }

    /// <summary>As long as the figures of a grab move, nobody else can grab: whoever vanishes in one lets go of his.</summary>
    protected override void OnDisabled() => Clear();

    bool IsOffTheGround() =>
        animatorHandler.Glide || climbController.Exists() && climbController.Running()
        || flyController.Exists() && flyController.Running() || swimController.Exists() && swimController.Running();

    void LetGoOfTheRope(RopeController rope)
    {
        if (animatorHandler.PullRope)
            rope.Stop();
        else
            ragdollHelper.Ragdolled = true;
    }

    void React(FightHitDefinition hit, Transform aggressor)
    {
        if (striker.Exists() && striker != aggressor && Time.Now - struckAt < Duel)
            return;
        (striker, struckAt, respiteEnd) = (aggressor, Time.Now, Time.Now + respite);
        waiting = Resolver.OrNull()?.ResolveHit(hit, aggressor, Transform);
        if (hit.power == FightHitPower.Stagger)
        {
            ragdollDirection = Vector3.Transform(Vector3.UnitZ,
                Maths.Euler(aggressor.EulerAngles + new Vector3(0, hit.yAngleOffset, 0)));
            characterControl.ExtraVelocity = ragdollDirection * RagdollSpeed;
        }
        else
            characterControl.ExtraVelocity = Vector3.Zero;
    }

    void StandUp()
    {
        movementHandler.Clear();
        characterControl.ExtraVelocity = Vector3.Zero;
        animatorHandler.GroundedState.RunCrossFixed(FadeOut);
    }

    void Drop(FightMovementDefinition reaction)
    {
        var velocity = reaction.useCustomRagdollSpeed
            ? Vector3.Transform(reaction.ragdollSpeed, Transform.Rotation)
            : animator.DeltaPosition / Time.Delta + ragdollDirection * RagdollSpeed;
        StayBeforeWalls();
        ragdollHelper.Ragdolled = true;
        ragdollHelper.SetRagdollVelocity(velocity);
        movementHandler.Clear();
    }

    /// <summary>A movement that ends on the ground may have bent him through the fence at his back.</summary>
    void StayBeforeWalls()
    {
        var hips = ragdollHelper.HipsTransform.Position;
        var way = Maths.Flat(hips - Transform.Position);
        if (way.Length() < 0.01f)
            return;
        var (ahead, length) = (Vector3.Normalize(way), way.Length() + Girth);
        if (PhysicsQuery.Ray(Transform.Position with { Y = hips.Y }, ahead, out var hit, length, walls, Triggers.Ignore))
            Transform.Position -= ahead * (length - hit.Distance);
    }
}
