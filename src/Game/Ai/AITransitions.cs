namespace App.AI;

/// <summary>
/// Chooses each frame what one person does: by temper, by what was done to him, and by how far his opponent is.
/// </summary>
public sealed class AITransitions : AbstractAIScript, IResetable, ITargetManager
{
    public AITemperament temperament;
    public AudioClipsAsset? yellClips;
    public bool noLoot;

    /// <summary>Gets a new temperament in every life.</summary>
    public bool civil;

    /// <summary>Seconds for which an attack is held against somebody.</summary>
    const float Memory = 30;

    /// <summary>Metres.</summary>
    const float ForgetDistance = 100, CareDistance = 90;
    const float ShootFromDistance = 10, FightDistance = 5, BlameDistance = 12;

    /// <summary>Seconds for which one remembers who shot.</summary>
    const float NoiseMemory = 4;

    /// <summary>Seconds after a fall without shooting, and after getting up without running away.</summary>
    const float ShotPause = 2.5f, FleePause = 1.5f;

    readonly DurationTimer preventFleeTimer = new(), preventShotTimer = new();
    PlayerModel player = null!;
    CrimeManager? crimeManager;
    MissionManager? missionManager;
    BehaviourModules modules = null!;
    VehicleDrivers drivers = null!;
    DeathLoot loot = null!;
    NavmeshWalker walker = null!;
    AIScanner scanner = null!;
    Health health = null!;
    PlayerAnimatorHandler? animatorHandler;
    AdvancedFightController? fightController;
    ShotController? shotController;
    HumanFireManager? fireManager;
    RagdollHelper? ragdollHelper;
    NavigationAgent? agent;
    AudioSource? audioSource;
    SceneObject? attackZone;
    bool isStopAggressive, forceReasonToEscape;

    public Health? LastAttacker { get; private set; }

    public EnemyBlackboard Blackboard { get; } = new();

    public AggressionTracker AggressionTracker { get; private set; } = null!;

    public bool IsShooter => temperament is AITemperament.Brave or AITemperament.Policeman;

    bool HasGun => modules.Shot.GunType != GunType.Unknown;

    bool HasStars => crimeManager.Exists() && crimeManager.starCount > 0;

    bool IsBurning => fireManager.Exists() && fireManager.IsBurning;

    bool IsDown => ragdollHelper.Exists() && (ragdollHelper.Ragdolled || ragdollHelper.StandingUp);

    protected override void OnCreated()
    {
        player = ServiceLocator.GetPlayerModel();
        crimeManager = ServiceLocator.Get<CrimeManager>();
        missionManager = ServiceLocator.Get<MissionManager>();
        loot = new();
        modules = new(this);
        drivers = new(ComponentsRoot);
        walker = this.GetComponentSafe<NavmeshWalker>()!;
        scanner = this.GetComponentSafe<AIScanner>()!;
        AggressionTracker = this.GetComponentSafe<AggressionTracker>()!;
        audioSource = Find<AudioSource>();
        health = ComponentsRoot.GetComponentSafe<Health>()!;
        animatorHandler = ComponentsRoot.GetComponentSafe<PlayerAnimatorHandler>();
        fightController = ComponentsRoot.GetComponentSafe<AdvancedFightController>();
        shotController = ComponentsRoot.GetComponentSafe<ShotController>();
        ragdollHelper = ComponentsRoot.GetComponentSafe<RagdollHelper>();
        agent = ComponentsRoot.GetComponentSafe<NavigationAgent>();
        fireManager = ComponentsRoot.Find<HumanFireManager>();
        attackZone = ComponentsRoot.GetComponentInChildrenSafe<AttackZone>(includeInactive: true).OrNull()?.Object;
        Subscribe();
    }

    protected override void OnDestroyed()
    {
        SetAttacker(null);
        health.OnDamage -= OnDamage;
        health.OnDie -= OnDie;
        modules.StreetVehicle.OnLooseVehicle -= WalkFreely;
        if (ragdollHelper.Exists())
        {
            ragdollHelper.OnRaggdolled -= OnRagdolled;
            ragdollHelper.OnStandUpDone -= OnStandUpDone;
        }
        foreach (var driver in (ReadOnlySpan<AbstractVehicleDriver?>)[drivers.Car, drivers.Bike])
            if (driver.Exists())
            {
                driver.BeforeRun -= OnBeforeDriving;
                driver.AfterStop -= OnAfterDriving;
                driver.OnKickOutDriver -= OnKickOutDriver;
            }
    }

    protected override void OnFrame()
    {
        if (LastAttacker.Exists() && DistanceTo(LastAttacker.Transform) > ForgetDistance)
            SetAttacker(null);
        attackZone.SetActiveSafe(modules.Fight.Enabled);
        WatchTaxi();
        BlendIdle();
        if (health.Dead())
        {
            scanner.Enabled = false;
            return;
        }
        scanner.Enabled = temperament == AITemperament.Policeman && HasStars
            || AggressionTracker.AttackedRecently(Memory) && temperament != AITemperament.Fearful
                && (HasGun || !AggressionTracker.ShotRecently(Memory));
        if (IsDown || LeavesBadVehicle() || Burns())
            return;
        Choose();
    }

    public void ResetStates()
    {
        DisableAllModules(true, true);
        modules.StreetVehicle.Enabled = false;
        Blackboard.Reset();
        if (civil)
            temperament = Chance.OneIn(2) ? AITemperament.Fearful : AITemperament.Brave;
        else
            modules.Shot.GunType = shotController.OrNull() is { GunTypes.Length: > 0 } guns ? Chance.Of(guns.GunTypes) : GunType.Unknown;
        SetAttacker(null);
        forceReasonToEscape = false;
    }

    /// <summary>A peace zone or great fear takes all aggression away until somebody attacks anew.</summary>
    public void SetIsStopAggressive(bool isStopAggressive)
    {
        this.isStopAggressive = isStopAggressive;
        if (!isStopAggressive)
            return;
        modules.Fight.Enabled = modules.Shot.Enabled = false;
        WalkFreely();
    }

    public void SetForceReasonToEscape(bool forceReasonToEscape) => this.forceReasonToEscape = forceReasonToEscape;

    /// <summary>Whoever is not set yet becomes the opponent until he dies or is left far behind.</summary>
    public void SetAttacker(Health? attacker)
    {
        isStopAggressive = false;
        if (attacker == LastAttacker)
            return;
        if (LastAttacker.Exists())
            LastAttacker.OnDie -= OnAttackerDied;
        LastAttacker = attacker;
        if (LastAttacker.Exists())
            LastAttacker.OnDie += OnAttackerDied;
    }

    /// <summary>As if the player had struck him.</summary>
    public void TurnHostile(Health? own)
    {
        temperament = AITemperament.Brave;
        own.OrNull()?.ApplyDamage(0, 0, player.HeroObject);
        AggressionTracker.SetAggresion();
    }

    public void RegisterPatrolModule(PatrolAIModule module) => modules.Add(module);

    public void RegisterGuardModule(GuardAIModule module) => modules.Add(module);

    /// <summary>A rider keeps to his bicycle or board in any case.</summary>
    public void DisableAllModules(bool includeStreetVehicleModule, bool includeTaxiStopper)
    {
        modules.DisableAll(includeTaxiStopper);
        if (includeStreetVehicleModule && !drivers.IsRiding)
            modules.StreetVehicle.Enabled = false;
    }

    /// <summary>Whom the person reacts to: the attacker, else the player.</summary>
    public Health? GetTarget() => LastAttacker.Exists() && !LastAttacker.Dead() ? LastAttacker : player.Health;

    SceneObject? ITargetManager.GetTarget() => GetTarget().OrNull()?.Object;

    SceneObject? ITargetManager.GetVisibleTargetInRange() => throw new NotImplementedException();

    void Subscribe()
    {
        health.OnDamage += OnDamage;
        health.OnDie += OnDie;
        modules.StreetVehicle.OnLooseVehicle += WalkFreely;
        if (ragdollHelper.Exists())
        {
            ragdollHelper.OnRaggdolled += OnRagdolled;
            ragdollHelper.OnStandUpDone += OnStandUpDone;
        }
        foreach (var driver in (ReadOnlySpan<AbstractVehicleDriver?>)[drivers.Car, drivers.Bike])
            if (driver.Exists())
            {
                driver.BeforeRun += OnBeforeDriving;
                driver.AfterStop += OnAfterDriving;
                driver.OnKickOutDriver += OnKickOutDriver;
            }
    }

    void WatchTaxi()
    {
        var customer = modules.TaxiStopper;
        if (!customer.Enabled)
            return;
        var hasTaxi = customer.CarRigidbody.Exists();
        if (!hasTaxi)
            missionManager.OrNull()?.FinishMission(customer.MissionKey, success: false);
        if (hasTaxi && missionManager.Exists() && missionManager.CompareMission(customer.MissionKey))
            return;
        customer.Enabled = false;
        WalkFreely();
    }

    void BlendIdle()
    {
        if (!animatorHandler.Exists())
            return;
        animatorHandler.IdleSubBlend.BlendTo(fightController.Exists() && fightController.Running() ? 1 : 0);
        animatorHandler.IdleSubBlend.Update(Time.Delta);
    }

    /// <summary>Whoever rides or drives does nothing else.</summary>
    bool LeavesBadVehicle()
    {
        if (!drivers.IsAnyRunning)
            return false;
        if (IsBurning)
        {
            drivers.StopAll();
        }
        else if (drivers.IsVehicleDamaged)
        {
            var wasAttacked = AggressionTracker.AttackedRecently(Memory);
            drivers.StopMotorVehicles();
            health.ApplyDamage(1, DamageTypes.Shot, null);
            if (!wasAttacked && !LooksGuilty())
                AggressionTracker.ClearAggresion();
        }
        return true;
    }

    /// <summary>Whoever has just shot or drives next to a damaged car gets the blame, not somebody who only stands there.</summary>
    bool LooksGuilty() => Time.Now - AIScanner.LastNoiseTime < NoiseMemory
        || player.Transform.Exists() && DistanceTo(player.Transform) < BlameDistance
            && player.PlayerMonitor.OrNull()?.IsSittingInAnyVehicle() == true;

    bool Burns()
    {
        if (!modules.Burning.Exists())
            return false;
        if (IsBurning && !modules.Burning.Enabled)
        {
            SwitchTo(modules.Burning);
        }
        else if (!IsBurning && modules.Burning.Enabled)
        {
            modules.Burning.Enabled = false;
            WalkFreely();
        }
        return modules.Burning.Enabled;
    }

    void Choose()
    {
        var target = GetTarget();
        var distance = target.Exists() ? DistanceTo(target.Transform) : float.MaxValue;
        var isPlayer = target.Exists() && target.Object == player.HeroObject;
        var isAttacked = AggressionTracker.AttackedRecently(Memory);

        var flees = distance < CareDistance && (isAttacked && temperament == AITemperament.Fearful
            || AggressionTracker.ShotRecently(Memory) && !HasGun && temperament == AITemperament.Brave);
        var attacks = !forceReasonToEscape && !flees && (!isPlayer || scanner.HasTrackToPlayer) && distance < CareDistance
            && (isAttacked && IsShooter || temperament == AITemperament.Policeman && HasStars);

        var needsClearShot = attacks && distance <= ShotAIModule.ShootableDistance;
        if (scanner.TrackShootable != needsClearShot)
            scanner.SetTrackShootable(needsClearShot);
        if (isStopAggressive)
            return;

        if (forceReasonToEscape || flees)
            Flee();
        else if (attacks)
            Attack(distance, isPlayer);
        else if ((modules.Shot.Enabled || modules.Fight.Enabled) && !modules.StreetVehicle.Enabled)
            SwitchTo(modules.FreeWalk);
        else
            DoDuty();
    }

    void Flee()
    {
        if (modules.Flee.Enabled)
            return;
        DisableAllModules(true, true);
        if (!preventFleeTimer.InProgress())
            modules.Flee.Enabled = true;
    }

    void Attack(float distance, bool isPlayer)
    {
        if (preventShotTimer.Done())
            preventShotTimer.Stop();
        var isInVehicle = player.PlayerMonitor.OrNull()?.IsSittingInOpenableVehicle() == true;
        var (shoots, fights) = (modules.Shot.Enabled, modules.Fight.Enabled);
        if (!preventShotTimer.Running() && HasGun && distance > (isPlayer ? ShootFromDistance : 0) && !isInVehicle && !shoots)
            SwitchTo(modules.Shot);
        else if (!fights && (isInVehicle || isPlayer && distance < FightDistance || !shoots))
            SwitchTo(modules.Fight);
    }

    /// <summary>Only the first duty that a person has counts.</summary>
    void DoDuty()
    {
        if (modules.Rescuer.OrNull() is { } rescuer)
            Serve(rescuer, rescuer.MyVehicle.Exists() || rescuer.DeathTarget.IsValid);
        else if (modules.Police.OrNull() is { } police)
            Serve(police, police.MyVehicle.Exists() || police.DeathTarget.IsValid);
        else if (modules.Patrol.OrNull() is { } patrol)
            Serve(patrol, Blackboard.PatrolPoints.Count > 1);
        else if (modules.Guard.OrNull() is { } guard)
            Serve(guard, Blackboard.GuardPosition.Exists());
    }

    void Serve(AbstractAIScript duty, bool isDue)
    {
        if (isDue == duty.Enabled)
            return;
        if (isDue)
        {
            SwitchTo(duty);
            return;
        }
        duty.Enabled = false;
        WalkFreely();
    }

    void SwitchTo(AbstractAIScript module)
    {
        DisableAllModules(true, true);
        module.Enabled = true;
    }

    void WalkFreely() => modules.FreeWalk.Enabled = true;

    float DistanceTo(Transform other) => Vector3.Distance(ComponentsRoot.Position, other.Position);

    void OnDamage(float damage, int damageType, SceneObject? agressor)
    {
        if (damageType == DamageTypes.FiretruckWater)
        {
            audioSource.OrNull()?.PlayOneShot(yellClips?.GetRandomClip());
            return;
        }
        var isPlayer = agressor.Exists() && agressor == player.HeroObject;
        if (damageType is DamageTypes.Shot or DamageTypes.Laser or DamageTypes.Explosion && isPlayer
            && DistanceTo(agressor!.Transform) >= FightDistance && TryShootBack() && !LastAttacker.Exists())
            SetAttacker(player.Health);
        if (damageType == DamageTypes.Bite && agressor.CompareTagSafe(Tags.Dog) && !LastAttacker.Exists())
        {
            SetAttacker(agressor!.Find<Health>());
            TryShootBack();
        }
        if (damageType == DamageTypes.Punch && !LastAttacker.Exists())
            SetAttacker(agressor.OrNull()?.Find<Health>());
    }

    bool TryShootBack()
    {
        if (!IsShooter || IsDown || modules.Shot.Enabled || !HasGun || drivers.IsAnyRunning || health.Dead())
            return false;
        preventShotTimer.Stop();
        SwitchTo(modules.Shot);
        return true;
    }

    void OnDie(SceneObject? killer, int damageType)
    {
        SetAttacker(null);
        if (!noLoot && HasGun)
            loot.Drop(ComponentsRoot.Position, modules.Shot.GunType);
    }

    void OnAttackerDied(SceneObject? killer, int damageType) => SetAttacker(null);

    void OnRagdolled(bool isRagdolled)
    {
        if (isRagdolled)
        {
            if (agent.Exists())
                agent.Enabled = false;
            DisableAllModules(false, true);
        }
        else
        {
            walker.Stop();
            preventShotTimer.Run(ShotPause);
        }
    }

    void OnStandUpDone()
    {
        if (agent.Exists())
            agent.Enabled = true;
        preventFleeTimer.Run(FleePause);
        if (!modules.StreetVehicle.Enabled)
            WalkFreely();
    }

    void OnBeforeDriving()
    {
        if (agent.Exists())
            agent.Enabled = false;
        DisableAllModules(true, false);
        scanner.Enabled = false;
    }

    void OnAfterDriving()
    {
        if (modules.TaxiStopper.Enabled)
            missionManager.OrNull()?.FinishMission(modules.TaxiStopper.MissionKey, success: false);
        if (agent.Exists())
            agent.Enabled = true;
        SwitchTo(modules.FreeWalk);
    }

    void OnKickOutDriver()
    {
        if (temperament == AITemperament.Policeman)
            crimeManager.OrNull()?.SetBusted(true);
    }
}
