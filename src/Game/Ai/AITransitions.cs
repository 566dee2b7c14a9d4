/*
 * Drives one person by switching between behaviour modules such as walking, fighting, shooting and
 * fleeing. OnCreated builds the helpers around one shared set of modules and drivers and hooks
 * them to the body's Health. OnFrame then passes a row of gates: death, being down, driving and
 * burning. Only behind them does Choose ask Quarrel for a reaction, which CarryOut turns into a
 * module switch. SetAttacker, SetIsStopAggressive and SetForceReasonToEscape leave state behind
 * that later frames read, and ResetStates clears it for the next life.
 */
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

    /// <summary>Metres to an attacker who is left behind.</summary>
    const float ForgetDistance = 100;

    PlayerModel player = null!;
    BehaviourModules modules = null!;
    VehicleDrivers drivers = null!;
    VehicleTrouble vehicleTrouble = null!;
    TaxiRide taxiRide = null!;
    Duties duties = null!;
    Interruptions interruptions = null!;
    Mood mood = null!;
    Quarrel quarrel = null!;
    Provocations provocations = null!;
    DeathLoot loot = null!;
    Arrest arrest = null!;
    AIScanner scanner = null!;
    Health health = null!;
    PlayerAnimatorHandler? animatorHandler;
    AdvancedFightController? fightController;
    ShotController? shotController;
    HumanFireManager? fireManager;
    SceneObject? attackZone;
    /// <summary>
    /// The temper he had at creation, to which ResetStates returns unless he is civil.
    /// </summary>
    AITemperament ownTemperament;
    /// <summary>
    /// The first holds CarryOut back, the second replaces the answer of the quarrel. With both set
    /// the peace wins, because the flight is chosen but not carried out.
    /// </summary>
    bool isStopAggressive, forceReasonToEscape;

    /// <summary>
    /// Changes only through SetAttacker, which keeps the subscription to the opponent's death in
    /// step with it.
    /// </summary>
    public Health? LastAttacker { get; private set; }

    public EnemyBlackboard Blackboard { get; } = new();

    public AggressionTracker AggressionTracker { get; private set; } = null!;

    public bool IsArmed => modules.HasGun;

    public bool IsShooter => temperament is AITemperament.Brave or AITemperament.Policeman;

    internal bool IsOfficer => temperament == AITemperament.Policeman;

    bool IsBurning => fireManager.Exists() && fireManager.IsBurning;

    /// <summary>
    /// The order matters: each helper takes the earlier ones as arguments, so drivers come before
    /// modules, taxiRide before vehicleTrouble and interruptions, and mood before quarrel. Several
    /// also receive this object while its later fields are still null, so their constructors can't
    /// rely on those. Events are hooked up last, when all handlers have their helpers.
    /// </summary>
    protected override void OnCreated()
    {
        ownTemperament = temperament;
        player = ServiceLocator.GetPlayerModel();
        loot = new();
        arrest = new(Yell);
        drivers = new(ComponentsRoot);
        modules = new(this, drivers);
        scanner = this.GetComponentSafe<AIScanner>()!;
        AggressionTracker = this.GetComponentSafe<AggressionTracker>()!;
        health = ComponentsRoot.GetComponentSafe<Health>()!;
        animatorHandler = ComponentsRoot.GetComponentSafe<PlayerAnimatorHandler>();
        fightController = ComponentsRoot.GetComponentSafe<AdvancedFightController>();
        shotController = ComponentsRoot.GetComponentSafe<ShotController>();
        fireManager = ComponentsRoot.Find<HumanFireManager>();
        attackZone = ComponentsRoot.GetComponentInChildrenSafe<AttackZone>(includeInactive: true).OrNull()?.Object;
        taxiRide = new(modules, drivers);
        vehicleTrouble = new(ComponentsRoot, drivers, taxiRide, health, AggressionTracker);
        duties = new(modules, Blackboard);
        interruptions = new(this, modules, drivers, taxiRide);
        mood = new(this, modules);
        quarrel = new(this, mood, modules, interruptions);
        provocations = new(this, modules, drivers, interruptions, health, Find<AudioSource>());
        health.OnDamage += provocations.React;
        health.OnDie += OnDie;
        interruptions.Subscribe();
    }

    protected override void OnDestroyed()
    {
        // Otherwise an opponent who lives on would keep a handler that points to this script.
        SetAttacker(null);
        health.OnDamage -= provocations.React;
        health.OnDie -= OnDie;
        interruptions.Unsubscribe();
    }

    protected override void OnFrame()
    {
        // Whoever has left the city, like a dog that was sent home, is only hidden.
        if (LastAttacker.Exists() && (!LastAttacker.Object.ActiveInHierarchy || DistanceTo(LastAttacker) > ForgetDistance))
            LoseAttacker();
        attackZone.SetActiveSafe(modules.Fight.Enabled);
        taxiRide.Watch();
        BlendIdle();
        if (health.Dead())
        {
            // The line that sets the scanner by his mood isn't reached in death, so it has to be
            // switched off here.
            scanner.Enabled = false;
            return;
        }
        scanner.Enabled = mood.IsAngry;
        interruptions.Update();
        if (interruptions.IsDown)
            return;
        // Whoever rides or drives does nothing else, not even in the moment in which he gets out.
        var drives = drivers.IsAnyRunning;
        // May change whether he drives, which is why that was read before. Burns isn't even asked
        // for somebody who drove when the frame began.
        vehicleTrouble.Watch(IsBurning);
        if (!drives && !Burns())
            Choose();
    }

    public void ResetStates()
    {
        modules.DisableAllModules(true, true);
        modules.StreetVehicle.Enabled = false;
        Blackboard.Reset();
        // Nobody stays for good what one quest has made of him.
        temperament = !civil ? ownTemperament : Chance.OneIn(2) ? AITemperament.Fearful : AITemperament.Brave;
        // A new gun for the new life, or Unknown where there is no controller or its list is
        // empty. Civil people keep the type they had.
        if (!civil)
            modules.Shot.GunType = shotController.OrNull() is { GunTypes.Length: > 0 } guns ? Chance.Of(guns.GunTypes) : GunType.Unknown;
        // Also lifts a peace left over from the last life, even if there was no attacker.
        SetAttacker(null);
        forceReasonToEscape = false;
    }

    /// <summary>A peace zone or great fear takes all aggression away until somebody attacks anew.</summary>
    public void SetIsStopAggressive(bool isStopAggressive)
    {
        this.isStopAggressive = isStopAggressive;
        if (!isStopAggressive)
            return;
        // From now on Choose skips CarryOut, so it would no longer replace a module that is
        // already running.
        if (modules.Fight.Enabled || modules.Shot.Enabled || modules.Flee.Enabled)
            modules.Pause();
        Stroll();
    }

    /// <summary>Whoever lies, drives or has something else to do goes on with that.</summary>
    public void Stroll()
    {
        if (!interruptions.IsDown && !drivers.IsAnyRunning && modules.IsIdle)
            modules.WalkFreely();
    }

    public void SetForceReasonToEscape(bool forceReasonToEscape) => this.forceReasonToEscape = forceReasonToEscape;

    /// <summary>He is the opponent until he dies or is left far behind; null for nobody. Either way a peace is over.</summary>
    public void SetAttacker(Health? attacker)
    {
        // Stands before the comparison so that a new blow from the same opponent ends the peace,
        // too.
        isStopAggressive = false;
        if (attacker == LastAttacker)
            return;
        // The old opponent is let go first. Otherwise his death, later on, would make this person
        // forget the new one.
        if (LastAttacker.Exists())
            LastAttacker.OnDie -= OnAttackerDied;
        LastAttacker = attacker;
        if (LastAttacker.Exists())
            LastAttacker.OnDie += OnAttackerDied;
    }

    /// <summary>As if the player had struck him.</summary>
    public void TurnHostile()
    {
        temperament = AITemperament.Brave;
        // Does no harm, but names the hero as the one who struck, for those who listen to
        // OnDamage. The next call stamps the hero's aggression by itself.
        health.ApplyDamage(0, 0, player.HeroObject);
        AggressionTracker.SetAggresion();
    }

    public void RegisterPatrolModule(PatrolAIModule module) => modules.Add(module);

    public void RegisterGuardModule(GuardAIModule module) => modules.Add(module);

    /// <summary>Whoever lies there leaves it when he is up again.</summary>
    public void LeavePost()
    {
        Blackboard.GuardPosition = null;
        if (!interruptions.IsDown)
            modules.Guard.OrNull()?.Enabled = false;
    }

    /// <summary>Whom the person reacts to: the attacker, else the player.</summary>
    public Health? GetTarget() => LastAttacker.Exists() && !LastAttacker.Dead() ? LastAttacker : player.Health;

    SceneObject? ITargetManager.GetTarget() => GetTarget().OrNull()?.Object;

    /// <summary>
    /// The player counts only while the scanner has a track to him; for anybody else the distance
    /// is enough.
    /// </summary>
    SceneObject? ITargetManager.GetVisibleTargetInRange() =>
        GetTarget().OrNull() is { } target && DistanceTo(target) <= ShotAIModule.ShootableDistance
        && (target.Object != player.HeroObject || scanner.HasTrackToPlayer) ? target.Object : null;

    void BlendIdle()
    {
        if (!animatorHandler.Exists())
            return;
        animatorHandler.IdleSubBlend.BlendTo(fightController.Exists() && fightController.Running() ? 1 : 0);
        animatorHandler.IdleSubBlend.Update(Time.Delta);
    }

    /// <summary>
    /// True while the burning module has hold of him, which keeps Choose from switching it away. In
    /// the frame in which the fire is out it returns false, so he chooses again at once. Without
    /// such a module fire doesn't stop him from choosing.
    /// </summary>
    bool Burns()
    {
        if (!modules.Burning.Exists())
            return false;
        if (IsBurning && !modules.Burning.Enabled)
        {
            modules.SwitchTo(modules.Burning);
        }
        else if (!IsBurning && modules.Burning.Enabled)
        {
            modules.Burning.Enabled = false;
            modules.WalkFreely();
        }
        return modules.Burning.Enabled;
    }

    void Choose()
    {
        var target = GetTarget();
        // Without a target the distance is beyond any range, so nothing counts as shootable.
        var distance = target.Exists() ? DistanceTo(target) : float.MaxValue;
        var reaction = forceReasonToEscape ? Reaction.Flee : quarrel.AnswerTo(target, distance);
        var attacks = reaction is Reaction.Shoot or Reaction.Fight;
        if (attacks && IsOfficer && target!.Object == player.HeroObject)
            arrest.Update(player, distance);
        // Is kept up to date during a peace as well, like the arrest above; only the switching of
        // modules waits.
        scanner.SetTrackShootable(attacks && distance <= ShotAIModule.ShootableDistance);
        if (!isStopAggressive)
            CarryOut(reaction);
    }

    void CarryOut(Reaction reaction)
    {
        // Runs each frame, so the conditions let a module start only if it isn't running yet.
        // Somebody who already fights and shall fight matches no case and simply goes on, without
        // a second yell.
        switch (reaction)
        {
            case Reaction.Flee when !modules.Flee.Enabled:
                // If he can't flee, Flee stays off and this case comes up again each frame, until
                // he can or the reaction changes.
                if (interruptions.CanFlee)
                    modules.SwitchTo(modules.Flee);
                else
                    modules.Pause();
                break;
            case Reaction.Shoot when !modules.Shot.Enabled:
                modules.SwitchTo(modules.Shot);
                break;
            case Reaction.Fight when !modules.Fight.Enabled:
                // The police come for a wanted man without a word.
                if (!modules.IsShooting && !mood.HuntsHero)
                    Yell();
                modules.SwitchTo(modules.Fight);
                break;
            // Brings him back to walking after a fight, a shooting or a pause. Once none of these
            // is left, the same reaction falls through to his duties.
            case Reaction.None when (modules.Shot.Enabled || modules.Fight.Enabled || modules.IsPaused) && !modules.StreetVehicle.Enabled:
                modules.SwitchTo(modules.FreeWalk);
                break;
            // Flight has no end of its own: only a duty ends it.
            case Reaction.None:
                duties.Serve();
                break;
        }
    }

    void Yell() => Find<AudioSource>().OrNull()?.PlayOneShot(yellClips?.GetRandomClip());

    float DistanceTo(Health other) => Vector3.Distance(ComponentsRoot.Position, other.Object.Whereabouts);

    void OnAttackerDied(SceneObject? killer, int damageType) => LoseAttacker();

    void LoseAttacker()
    {
        SetAttacker(null);
        // Sets the last aggression back to the hero's. If a stranger struck at second 50 and the
        // hero at 30, 30 remains; if the hero never did, it becomes -1 and no aggression is left.
        AggressionTracker.ForgiveOthers();
    }

    void OnDie(SceneObject? killer, int damageType)
    {
        SetAttacker(null);
        // Must happen before ResetStates, which may draw another gun: he drops the one he had in
        // this life.
        if (!noLoot && modules.HasGun)
            loot.Drop(ComponentsRoot.Object.Whereabouts, modules.Shot.GunType);
    }
}
