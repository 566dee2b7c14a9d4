namespace App.Bosses;

/// <summary>What a boss does to the city around him: people flee, cars stop, and the police forget everybody else.</summary>
public sealed class FearZone : Component
{
    /// <summary>Metres a second that are left to a car whose driver sees him.</summary>
    const float StoppedSpeed = 1;

    static readonly WhoIsItemDefinition[] allHumansDef =
        WhoIsMasks.SubtractMask(WhoIsMasks.MergeMasks(WhoIs.Masks.AllHumans, WhoIs.Masks.AllRagdollableHumans), WhoIs.Masks.Boss);

    public bool ScareNPCs = true, StopCars = true;

    /// <summary>Policemen stand their ground.</summary>
    public bool AggroPolice = true;

    readonly List<Resetor> allHumans = [];
    Boss owner = null!;
    EnemyPooler? enemyPooler;
    CrimeManager? crimeManager;

    protected override void OnCreated()
    {
        owner = FindAbove<Boss>()!;
        enemyPooler = ServiceLocator.Get<EnemyPooler>();
        crimeManager = ServiceLocator.Get<CrimeManager>();
    }

    protected override void OnTriggerEnter(Contact contact)
    {
        // His body lies there for a while.
        if (!owner.IsAlive || !contact.Other.Body.Exists())
            return;
        if (ScareNPCs)
            Scare(WhoIs.Resolve(contact.Other, allHumansDef).GameObject);
        if (StopCars && WhoIs.Resolve(contact.Other, WhoIs.Masks.AllVehicles).GameObject.OrNull() is { } vehicle
            && StopDriver(vehicle.Find<VehicleComponents>()).OrNull() is { } driver && ScareNPCs)
            Scare(driver);
    }

    /// <summary>It is over: nobody is angry any more, and nobody is wanted.</summary>
    public void CalmEveryone()
    {
        crimeManager.OrNull()?.SetCrime(0);
        allHumans.Clear();
        enemyPooler.OrNull()?.GetAllSpawned(allHumans, includeEnemyInOtherObjects: false);
        foreach (var human in allHumans)
        {
            if (human.FindBelow<AITransitions>().OrNull() is { } behaviour)
            {
                behaviour.SetIsStopAggressive(true);
                // Whoever does something new gets an answer.
                behaviour.SetIsStopAggressive(false);
            }
            if (human.FindBelow<AggressionTracker>().OrNull() is not { } memory)
                continue;
            memory.ClearAggresion();
            memory.IgnoreCrimeReporting = false;
        }
    }

    void Scare(SceneObject? person)
    {
        if (!person.Exists() || person.FindBelow<AITransitions>().OrNull() is not { } behaviour)
            return;
        if (!AggroPolice || behaviour.temperament != AITemperament.Policeman)
            behaviour.temperament = AITemperament.Fearful;
        else if (person.FindBelow<PoliceAIModule>(includeInactive: true).OrNull() is { } police)
            police.DeathTarget = new(owner.Health!);
        // Whatever happens to him now is not the hero's fault.
        person.FindBelow<AggressionTracker>().OrNull()?.IgnoreCrimeReporting = true;
        // As if the boss had struck him.
        person.Find<Health>().OrNull()?.ApplyDamage(0, DamageTypes.Punch, owner.Object);
    }

    /// <summary>Answers who drove, unless it is the player.</summary>
    static SceneObject? StopDriver(VehicleComponents? vehicle)
    {
        if (!vehicle.Exists() || vehicle.GetCurrentDriver().OrNull() is not { isPlayer: false } driver)
            return null;
        driver.Stop();
        if (vehicle.TryFind(out Body? body) && body.Velocity.Length() > StoppedSpeed)
            body.Velocity = Vector3.Normalize(body.Velocity) * StoppedSpeed;
        return driver.Object;
    }
}
