namespace App.AI;

/// <summary>Keeps a rider with his bicycle or board: he gets on again after a fall, and off when he is attacked.</summary>
public sealed class StreetVehicleAIModule : AbstractAIScript
{
    /// <summary>Metres from the wanted hero at which a policeman gets off.</summary>
    const float ChaseDistance = 17;

    /// <summary>Metres to a vehicle on the ground at which it is picked up (no path leads closer), and seconds until he gets on.</summary>
    const float ReachDistance = 1.5f, GetOnDelay = 0.3f;

    /// <summary>Metres from which he stretches out for it when he can't get closer, and a second of somebody who stands.</summary>
    const float LongReach = 3.5f, Standing = 0.2f;

    /// <summary>Seconds after a hit in which a rider gets off, and in which nobody gets on.</summary>
    const float FrightWhileRiding = 2, FrightOnFoot = 5;

    /// <summary>Seconds on foot after which he leaves it to whoever has it, or to where it lies.</summary>
    const float Patience = 30;

    /// <summary>Metres above a board, and around there, in which nothing may stand.</summary>
    const float Headroom = 0.6f, Room = 0.25f;

    static readonly int vehicles = Layers.Mask(Layers.Impact);

    readonly DurationTimer getInVehicleTimer = new(), patienceTimer = new();
    readonly Collider[] above = new Collider[8];
    PlayerModel player = null!;
    CrimeManager? crimeManager;
    VehicleDrivers drivers = null!;
    NavmeshWalker walker = null!;
    AITransitions transitions = null!;
    AIScanner scanner = null!;
    Health health = null!;
    PlayerAnimatorHandler animatorHandler = null!;
    RagdollHelper? ragdollHelper;
    NavigationAgent? agent;
    VehicleHandleSensor? hands;

    /// <summary>There is nothing left to ride.</summary>
    public event Action? OnLooseVehicle;

    public VehicleComponents? MyVehicle { get; set; }

    bool ChasesPlayer => transitions.temperament == AITemperament.Policeman && crimeManager.OrNull() is { starCount: > 0 }
        && scanner.HasTrackToPlayer;

    bool IsDown => ragdollHelper.Exists() && ragdollHelper.Ragdolled;

    bool ShowsRiding => animatorHandler.UseBicycle || animatorHandler.UseGyroboard || animatorHandler.UseSkateboard;

    protected override void OnCreated()
    {
        player = ServiceLocator.GetPlayerModel();
        crimeManager = ServiceLocator.Get<CrimeManager>();
        drivers = new(ComponentsRoot);
        walker = this.GetComponentSafe<NavmeshWalker>()!;
        transitions = this.GetComponentSafe<AITransitions>()!;
        scanner = this.GetComponentSafe<AIScanner>()!;
        health = ComponentsRoot.GetComponentSafe<Health>()!;
        animatorHandler = ComponentsRoot.GetComponentSafe<PlayerAnimatorHandler>()!;
        ragdollHelper = ComponentsRoot.GetComponentSafe<RagdollHelper>();
        agent = ComponentsRoot.GetComponentSafe<NavigationAgent>();
        hands = ComponentsRoot.GetComponentSafe<VehicleHandleSensor>();
        foreach (var driver in drivers.OfStreetVehicles)
        {
            driver.BeforeRun += () => LetWalk(false);
            driver.AfterStop += () => LetWalk(true);
        }
    }

    protected override void OnDisabled()
    {
        patienceTimer.Stop();
        walker.Stop();
    }

    protected override void OnFrame()
    {
        if (!MyVehicle.Exists())
        {
            Enabled = false;
            OnLooseVehicle?.Invoke();
            return;
        }
        var isLoose = MyVehicle.streetVehicleModesHelper.OrNull()?.Mode == StreetVehicleMode.Free;
        var goal = isLoose ? MyVehicle.Transform : MyVehicle.handleTrigger;
        if (goal.Exists() && walker.TargetTransform != goal)
            walker.FollowTransform(this, goal, NavmeshWalkerSpeed.Walk);
        if (drivers.For(MyVehicle.type).OrNull() is not { } driver)
            return;
        if (driver.Running())
        {
            patienceTimer.Run(Patience);
            Ride(driver, MyVehicle);
        }
        else if (patienceTimer.Done())
        {
            MyVehicle = null;
        }
        else if (!WasHit(MyVehicle, FrightOnFoot) && !health.AttackedRecently(FrightOnFoot) && !IsDown)
            GetOn(driver, MyVehicle);
    }

    /// <summary>On his feet for a while, and gets no farther.</summary>
    bool IsHeldUp => patienceTimer.GetRemainingTime() < Patience * 0.8f && walker.GetLastVelocity().Length() < Standing;

    static bool WasHit(VehicleComponents vehicle, float interval) =>
        vehicle.health.Exists() && vehicle.health.AttackedRecently(interval);

    void Ride(AbstractVehicleDriver driver, VehicleComponents vehicle)
    {
        var (chases, wasHit) = (ChasesPlayer, WasHit(vehicle, FrightWhileRiding));
        var isClose = chases && player.PlayerMonitor.OrNull()?.GetDistance(ComponentsRoot.Position) < ChaseDistance;
        if ((isClose || wasHit) && ShowsRiding)
        {
            driver.Stop();
            // On his feet he behaves as if he had been shot at.
            health.ApplyDamage(1, DamageTypes.Shot, null);
            if (wasHit && VehicleTrouble.LooksGuilty(player, vehicle.health))
                transitions.AggressionTracker.SetAggresion();
        }
        else if (vehicle.GetFollowingVehicle().OrNull() is { } following && following.FollowingPlayer != chases)
        {
            following.SetFollowingPlayer(chases);
        }
    }

    void GetOn(AbstractVehicleDriver driver, VehicleComponents vehicle)
    {
        if (vehicle.streetVehicleModesHelper.OrNull() is not { } modes || IsCovered(vehicle))
            return;
        if (modes.Mode == StreetVehicleMode.Free
            && Vector3.Distance(Transform.Position, vehicle.Transform.Position) <= (IsHeldUp ? LongReach : ReachDistance))
        {
            modes.SetEmptyStanding();
            getInVehicleTimer.Run(GetOnDelay);
        }
        // The player has to get off again, too.
        var isReady = modes.Mode == StreetVehicleMode.EmptyStanding && !getInVehicleTimer.InProgress()
            || modes.Mode == StreetVehicleMode.Player;
        // He may touch somebody else's vehicle as well, and would throw him off.
        if (!isReady || !driver.Runnable(useTargetTrigger: false, checkOpenableVelocity: true)
            || hands.OrNull()?.GetTrigger().OrNull()?.Object.Root != vehicle.Object)
            return;
        walker.Stop();
        driver.Run(onlyThrowOutDriver: false, useTargetTrigger: false, isPassenger: false);
    }

    /// <summary>A board can end up under a car, and whoever stood up on it there would be inside.</summary>
    bool IsCovered(VehicleComponents vehicle)
    {
        var count = PhysicsQuery.OverlapSphere(vehicle.Transform.Position + Vector3.UnitY * Headroom, Room, above, vehicles,
            Triggers.Ignore);
        for (var i = 0; i < count; i++)
            if (above[i].TryFindAbove(out VehicleComponents? other) && other != vehicle)
                return true;
        return false;
    }

    void LetWalk(bool isOn)
    {
        if (IsActiveAndEnabled && agent.Exists())
            agent.Enabled = isOn;
    }
}
