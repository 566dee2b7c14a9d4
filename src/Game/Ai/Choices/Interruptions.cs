namespace App.AI;

/// <summary>Falls and vehicles end whatever a person does, and for a moment afterwards he can't do everything.</summary>
sealed class Interruptions
{
    /// <summary>Seconds after a fall without shooting, and after getting up without running away.</summary>
    const float ShotPause = 2.5f, FleePause = 1.5f;

    readonly DurationTimer preventFleeTimer = new(), preventShotTimer = new();
    readonly AITransitions person;
    readonly BehaviourModules modules;
    readonly VehicleDrivers drivers;
    readonly TaxiRide taxiRide;
    readonly NavmeshWalker walker;
    readonly AIScanner scanner;
    readonly RagdollHelper? ragdollHelper;
    readonly PlayerAnimatorHandler? animatorHandler;
    readonly NavigationAgent? agent;
    readonly CharacterControl? legs;

    public Interruptions(AITransitions person, BehaviourModules modules, VehicleDrivers drivers, TaxiRide taxiRide)
    {
        (this.person, this.modules, this.drivers, this.taxiRide) = (person, modules, drivers, taxiRide);
        walker = person.GetComponentSafe<NavmeshWalker>()!;
        scanner = person.GetComponentSafe<AIScanner>()!;
        ragdollHelper = person.ComponentsRoot.GetComponentSafe<RagdollHelper>();
        animatorHandler = person.ComponentsRoot.GetComponentSafe<PlayerAnimatorHandler>();
        agent = person.ComponentsRoot.GetComponentSafe<NavigationAgent>();
        legs = person.ComponentsRoot.Find<CharacterControl>();
    }

    /// <summary>Lies there, is getting up, or can't any more.</summary>
    public bool IsDown => ragdollHelper.Exists() && (ragdollHelper.Ragdolled || ragdollHelper.StandingUp) || IsCrawling || IsHelpless;

    /// <summary>Too badly wounded for anything else, whatever reason he has.</summary>
    public bool IsCrawling => animatorHandler.OrNull() is { Crawl: true };

    /// <summary>Without air, out cold, in the ice or as a statue nobody fights.</summary>
    public bool IsHelpless => animatorHandler.OrNull() is { } body
        && (!body.Animator.Enabled || body.Choke > 0 || body.KOMachine.RunningNowOrNext || body.StandUpMachine.RunningNowOrNext)
        || legs.OrNull() is { IsParalyzed: true };

    public bool CanFlee => !preventFleeTimer.InProgress();

    public bool CanShoot => !preventShotTimer.InProgress();

    /// <summary>Anger makes him forget his fall.</summary>
    public void PullTogether() => preventShotTimer.Stop();

    public void Subscribe()
    {
        modules.StreetVehicle.OnLooseVehicle += modules.WalkFreely;
        if (ragdollHelper.Exists())
        {
            ragdollHelper.OnRaggdolled += OnRagdolled;
            ragdollHelper.OnStandUpDone += OnStandUpDone;
        }
        foreach (var driver in drivers.OfMotors)
        {
            driver.BeforeRun += OnBeforeDriving;
            driver.AfterStop += OnAfterDriving;
        }
        foreach (var driver in drivers.All)
        {
            driver.AfterRun += OnReachedVehicle;
            driver.OnKickOutDriver += OnKickOutDriver;
        }
    }

    public void Unsubscribe()
    {
        modules.StreetVehicle.OnLooseVehicle -= modules.WalkFreely;
        if (ragdollHelper.Exists())
        {
            ragdollHelper.OnRaggdolled -= OnRagdolled;
            ragdollHelper.OnStandUpDone -= OnStandUpDone;
        }
        foreach (var driver in drivers.OfMotors)
        {
            driver.BeforeRun -= OnBeforeDriving;
            driver.AfterStop -= OnAfterDriving;
        }
        foreach (var driver in drivers.All)
        {
            driver.AfterRun -= OnReachedVehicle;
            driver.OnKickOutDriver -= OnKickOutDriver;
        }
    }

    public void Update()
    {
        if (IsCrawling)
            modules.DisableAllModules(true, true);
        // Whoever flees goes on with it afterwards.
        else if (IsHelpless && (modules.Fight.Enabled || modules.Shot.Enabled || modules.FreeWalk.Enabled))
            modules.Pause();
    }

    void OnRagdolled(bool isRagdolled)
    {
        if (isRagdolled)
        {
            agent.OrNull()?.Enabled = false;
            // Whoever has fallen off his bicycle gets on again.
            modules.DisableAllModules(includeStreetVehicleModule: false, includeTaxiStopper: true);
        }
        else
        {
            walker.Stop();
            preventShotTimer.Run(ShotPause);
        }
    }

    void OnStandUpDone()
    {
        agent.OrNull()?.Enabled = true;
        preventFleeTimer.Run(FleePause);
        if (!modules.StreetVehicle.Enabled)
            modules.WalkFreely();
    }

    void OnBeforeDriving()
    {
        agent.OrNull()?.Enabled = false;
        // The player's customer rides along.
        modules.DisableAllModules(includeStreetVehicleModule: true, includeTaxiStopper: false);
        scanner.Enabled = false;
    }

    void OnAfterDriving()
    {
        taxiRide.Fail();
        agent.OrNull()?.Enabled = true;
        modules.SwitchTo(modules.FreeWalk);
    }

    /// <summary>An officer reaches for the player.</summary>
    void OnReachedVehicle()
    {
        if (person.IsOfficer && drivers.All.Exists(static driver =>
            driver.OnlyRobs && (driver.Vehicle.OrNull()?.GetCurrentDriver()).OrNull() is { isPlayer: true }))
            ServiceLocator.Get<CrimeManager>().OrNull()?.ExpectArrest();
    }

    /// <summary>An officer who drags the player out of a vehicle has him.</summary>
    void OnKickOutDriver()
    {
        if (person.temperament == AITemperament.Policeman && drivers.All.Exists(static driver => driver.Victim.OrNull()?.isPlayer == true))
            ServiceLocator.Get<CrimeManager>().OrNull()?.SetBusted(true);
    }
}
