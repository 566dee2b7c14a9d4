namespace App.AI;

/// <summary>Remembers when a person was provoked, and reports crimes against him.</summary>
public sealed class AggressionTracker : AbstractAIScript, IResetable, IRobbedDriver
{
    const float Never = -1;

    /// <summary>Metres.</summary>
    const float VehicleReach = 6;

    /// <summary>Killing a gangster is a lesser crime.</summary>
    public bool Ganster;

    /// <summary>Shots make this person angry but never afraid.</summary>
    public bool IgnoreShots;

    readonly List<AbstractVehicleDriver> drivers = [];
    Health? health;
    CrimeManager? crimeManager;
    float lastAgressionTime = Never, lastShotTime = Never, lastPunchTime = Never;
    float lastVehicleHitTime = Never, lastKickedOutOffVehicleTime = Never;

    /// <summary>When the hero or his dog last made him angry, or an errand set him on the hero.</summary>
    float lastHeroTime = Never;

    /// <summary>By hot rays, in this life.</summary>
    bool wasBurnt;

    /// <summary>Until the next reset.</summary>
    public bool IgnoreCrimeReporting { get; set; }

    protected override void OnCreated()
    {
        crimeManager = ServiceLocator.Get<CrimeManager>();
        health = ComponentsRoot.GetComponentSafe<Health>();
        if (health.Exists())
        {
            health.OnDamage += OnDamage;
            health.OnDie += OnDie;
        }
        ComponentsRoot.FindAll(drivers);
        drivers.RemoveAll(static driver => driver is not (CarDriver or BikeDriver or BicycleDriver));
        foreach (var driver in drivers)
            driver.OnKickedOutOffVehicle += OnKickedOutOffVehicle;
        ServiceLocator.SubscribeMessage(MessageID.Player.Respawned, this, OnPlayerRespawned);
    }

    protected override void OnDestroyed()
    {
        if (health.Exists())
        {
            health.OnDamage -= OnDamage;
            health.OnDie -= OnDie;
        }
        foreach (var driver in drivers)
            driver.OnKickedOutOffVehicle -= OnKickedOutOffVehicle;
    }

    public bool AttackedRecently(float interval) => IsRecent(lastAgressionTime, interval);

    public bool AttackedByHeroRecently(float interval) => IsRecent(lastHeroTime, interval);

    public bool ShotRecently(float interval) => !IgnoreShots && IsRecent(lastShotTime, interval);

    public bool PunchedRecently(float interval) => IsRecent(lastPunchTime, interval);

    public bool HitByVehicleRecently(float interval) => IsRecent(lastVehicleHitTime, interval);

    public bool KickedOutOffVehicleRecently(float interval) => IsRecent(lastKickedOutOffVehicleTime, interval);

    /// <summary>Any aggression, however long ago.</summary>
    public bool GetAggresion() => lastAgressionTime != Never;

    public void SetAggresion() => Anger(isHero: true);

    public void ClearAggresion() => lastAgressionTime = lastHeroTime = Never;

    /// <summary>Whoever else attacked him is gone, and the hero who only stands by doesn't pay for it.</summary>
    public void ForgiveOthers() => lastAgressionTime = lastHeroTime;

    /// <summary>Behaves as if shot at.</summary>
    public void AttackByObjective()
    {
        SetAggresion();
        lastShotTime = Time.Now;
    }

    public void BlamePlayer(AbstractVehicleDriver driver)
    {
        if (drivers.Contains(driver))
            RememberTheft();
    }

    public void ReportCrime(CrimeType crimeType)
    {
        if (!IgnoreCrimeReporting)
            crimeManager.OrNull()?.MarkCrime(crimeType);
    }

    public void ResetStates()
    {
        ClearAggresion();
        lastShotTime = lastPunchTime = lastVehicleHitTime = lastKickedOutOffVehicleTime = Never;
        IgnoreCrimeReporting = wasBurnt = false;
    }

    static bool IsRecent(float time, float interval) => time != Never && Time.Now - interval < time;

    void OnDamage(float damage, int damageType, SceneObject? agressor)
    {
        var isPlayer = agressor.CompareTagSafe(Tags.Player);
        switch (damageType)
        {
            case DamageTypes.Punch:
                Anger(isPlayer);
                lastPunchTime = Time.Now;
                if (isPlayer)
                    ReportCrime(CrimeType.PunchPerson);
                break;
            case DamageTypes.Shot or DamageTypes.Laser or DamageTypes.Explosion:
                // Only the hero has hot rays. They name nobody, and burn anew in each step, which is one crime.
                var isRay = damageType == DamageTypes.Laser;
                Anger(isPlayer || isRay);
                lastShotTime = Time.Now;
                if (isPlayer || isRay && !wasBurnt)
                    ReportCrime(CrimeType.ShotPerson);
                wasBurnt |= isRay;
                break;
            case DamageTypes.HitByVehicle when DriverOf(agressor).CompareTagSafe(Tags.Player):
                Anger(isHero: true);
                lastVehicleHitTime = Time.Now;
                // No vehicle in the city bears the hero's tag: there it is a crime only when somebody dies of it.
                if (isPlayer)
                    ReportCrime(CrimeType.HitPersonByVehicle);
                break;
            case DamageTypes.Burn or DamageTypes.Acid when isPlayer:
            case DamageTypes.GlideCrash:
            case DamageTypes.Bite when agressor.CompareTagSafe(Tags.Dog):
                Anger(isHero: true);
                break;
        }
    }

    void Anger(bool isHero)
    {
        lastAgressionTime = Time.Now;
        if (isHero)
            lastHeroTime = Time.Now;
    }

    /// <summary>Only what others run over is no crime of the player's.</summary>
    void OnDie(SceneObject? killer, int damageType)
    {
        var player = ServiceLocator.GetPlayerModel().HeroObject;
        // Trains and airliners have no wheel that anybody could sit at.
        if (killer.Exists() && killer != player && DriverOf(killer) != player
            && (damageType == DamageTypes.HitByVehicle || killer.Find<VehicleComponents>().Exists()))
            return;
        ReportCrime(Ganster ? CrimeType.KillPersonGanster : CrimeType.KillPerson);
    }

    /// <summary>Riders also fall off by themselves, and nobody is to blame.</summary>
    void OnKickedOutOffVehicle()
    {
        if (IsPlayersVehicleHere())
            RememberTheft();
    }

    void RememberTheft()
    {
        Anger(isHero: true);
        lastKickedOutOffVehicleTime = Time.Now;
        ReportCrime(CrimeType.StealVehicle);
    }

    /// <summary>The one he takes from this person, or the one that knocked this person off.</summary>
    bool IsPlayersVehicleHere() => (ServiceLocator.GetPlayerModel().PlayerMonitor.OrNull()?.GetVehicle()).OrNull() is { } vehicle
        && Vector3.Distance(vehicle.Transform.Position, ComponentsRoot.Position) < VehicleReach;

    void OnPlayerRespawned() => ResetStates();

    static SceneObject? DriverOf(SceneObject? vehicle) =>
        vehicle.OrNull()?.Find<VehicleComponents>().OrNull()?.Driver.OrNull()?.Object;
}
