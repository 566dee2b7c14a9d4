namespace App.AI;

/// <summary>Everything that one person can be doing, one thing at a time.</summary>
sealed class BehaviourModules
{
    /// <summary>Of these at most one is on.</summary>
    readonly List<AbstractAIScript> exclusive = new(9);

    readonly VehicleDrivers drivers;
    readonly LimbController? limbs;

    public BehaviourModules(AITransitions person, VehicleDrivers drivers)
    {
        this.drivers = drivers;
        limbs = person.ComponentsRoot.Find<LimbController>();
        FreeWalk = Required<FreeWalkAIModule>(person);
        Flee = Required<FleeAIModule>(person);
        Fight = Required<FightAIModule>(person);
        Shot = Required<ShotAIModule>(person);
        TaxiStopper = person.GetComponentSafe<TaxiStopperAIModule>()!;
        StreetVehicle = person.GetComponentSafe<StreetVehicleAIModule>()!;
        Burning = Optional<BurningAIModule>(person);
        Rescuer = Optional<RescuerAIModule>(person);
        Police = Optional<PoliceAIModule>(person);
        Patrol = Optional<PatrolAIModule>(person);
        Guard = Optional<GuardAIModule>(person);
    }

    public FreeWalkAIModule FreeWalk { get; }
    public FleeAIModule Flee { get; }
    public FightAIModule Fight { get; }
    public ShotAIModule Shot { get; }

    /// <summary>These two are begun by others and only ended here.</summary>
    public TaxiStopperAIModule TaxiStopper { get; }
    public StreetVehicleAIModule StreetVehicle { get; }

    // Not everybody has these.
    public BurningAIModule? Burning { get; }
    public RescuerAIModule? Rescuer { get; }
    public PoliceAIModule? Police { get; }
    public PatrolAIModule? Patrol { get; private set; }
    public GuardAIModule? Guard { get; private set; }

    public void Add(PatrolAIModule module) => Patrol = Add<PatrolAIModule>(module);

    public void Add(GuardAIModule module) => Guard = Add<GuardAIModule>(module);

    public bool HasGun => Shot.GunType != GunType.Unknown;

    /// <summary>He has a gun, and still the hand for it.</summary>
    public bool CanShoot => HasGun && limbs.OrNull()?.CanShot() != false;

    public bool IsShooting => Shot.Enabled && CanShoot;

    /// <summary>Was stopped midway, and strolls on once nothing troubles him. Whoever only waits for somebody still waits.</summary>
    public bool IsPaused { get; private set; }

    public bool IsIdle => !TaxiStopper.Enabled && !StreetVehicle.Enabled && !exclusive.Exists(static module => module.Enabled);

    public void SwitchTo(AbstractAIScript module)
    {
        DisableAllModules(true, true);
        module.Enabled = true;
    }

    public void Pause()
    {
        DisableAllModules(true, true);
        IsPaused = true;
    }

    /// <summary>Ends nothing else: whoever calls it knows that there is nothing left to end.</summary>
    public void WalkFreely() => (FreeWalk.Enabled, IsPaused) = (true, false);

    /// <summary>A rider keeps to his bicycle or board in any case.</summary>
    public void DisableAllModules(bool includeStreetVehicleModule, bool includeTaxiStopper)
    {
        IsPaused = false;
        foreach (var module in exclusive)
            module.Enabled = false;
        if (includeTaxiStopper)
            TaxiStopper.Enabled = false;
        if (includeStreetVehicleModule && !drivers.IsRiding)
            StreetVehicle.Enabled = false;
    }

    T Required<T>(AITransitions person) where T : AbstractAIScript
    {
        var module = person.GetComponentSafe<T>()!;
        exclusive.AddNotNull(module);
        return module;
    }

    T? Optional<T>(AITransitions person) where T : AbstractAIScript
    {
        var module = person.Find<T>();
        exclusive.AddNotNull(module);
        return module;
    }

    T Add<T>(T module) where T : AbstractAIScript
    {
        exclusive.AddUnique(module);
        module.Enabled = false;
        return module;
    }
}
