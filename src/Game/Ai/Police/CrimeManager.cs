namespace App.AI;

/// <summary>
/// Keeps the hero's wanted level: crimes raise it, time lowers it, and with all stars a war machine comes for him.
/// </summary>
public sealed class CrimeManager : Component, IResetable
{
    /// <summary>Seconds until a war machine that found no room is sent again.</summary>
    const float RetryAfter = 5;

    /// <summary>Metres by which a war machine stands higher than people.</summary>
    const float MachineHeight = 3;

    /// <summary>Seconds from one alarm to the next.</summary>
    const float ShortestAlarmPause = 10, LongestAlarmPause = 15;

    /// <summary>Against what the stars need, so that they last a while.</summary>
    const float Weight = 1.2f;

    /// <summary>What a second of peace takes off.</summary>
    public float decreaseCriminalitySpeed = 2;
    public float maxCrime = 1000;

    /// <summary>What each star needs, rising.</summary>
    public float[] criminalityTresholds = [0, 0, 0, 0];

    /// <summary>Seconds from one war machine to the next.</summary>
    public float extraForcesSpawnInterval = 120;
    public float killPersonWeight = 110, killPersonGansterWeight = 35, punchPersonWeight = 5, shotPersonWeight = 25;
    public float hitPersonByVehicleWeight = 5, stealVehicleWeight = 35, destroyVehicleWeight = 80;
    public AudioClip? Alarm;

    readonly DurationTimer vehicleSpawnTimer = new(), alarmTimer = new();
    PlayerModel player = null!;
    CameraSounds? sounds;
    List<AIVehicleSpawner> vehicleSpawners = [];
    AIController? lastSpawnedVehicle;
    int spawnedVehicles;

    /// <summary>Others change it as they like.</summary>
    public float criminalityValue { get; set; }

    public float CriminalityValue => criminalityValue;

    public int starCount { get; private set; }

    public int StarCount => starCount;

    /// <summary>The hero is being arrested.</summary>
    public bool Busted { get; private set; }

    bool HasAllStars => starCount == criminalityTresholds.Length;

    public void MarkCrime(CrimeType type) => criminalityValue = MathF.Min(criminalityValue + WeightOf(type), maxCrime);

    public void SetCrime(float crime) => criminalityValue = crime;

    /// <summary>How much of it somebody with so many stars has done.</summary>
    public float CrimeOf(int stars) =>
        stars <= 0 ? 0 : criminalityTresholds[Math.Min(stars, criminalityTresholds.Length) - 1] * Weight;

    /// <summary>An officer is about to get him. Nobody is arrested without a star, however little he has done.</summary>
    public void ExpectArrest() => criminalityValue = MathF.Max(criminalityValue, CrimeOf(1));

    public void SetBusted(bool busted)
    {
        Busted = busted;
        if (player.HeroObject.Exists() && player.HeroObject.TryFind(out RagdollInteractor? ragdoll))
            ragdoll.standUpBlocked = busted;
        player.PlayerController.OrNull()?.IsArrested = busted;
        if (!busted)
            return;
        // A teleport that has begun would take him away.
        player.Agent.OrNull()?.AbilityManager.OrNull()?.OnOwnerDied();
        ServiceLocator.SendMessage(MessageID.Player.Busted, this);
    }

    public void ResetStates()
    {
        criminalityValue = 0;
        starCount = 0;
        foreach (var spawner in vehicleSpawners)
            spawner.DespawnAll();
    }

    protected override void OnCreated() => player = ServiceLocator.GetPlayerModel();

    protected override void OnFirstFrame()
    {
        sounds = ServiceLocator.Get<CameraSounds>();
        vehicleSpawners = World.FindAll<AIVehicleSpawner>();
        foreach (var spawner in vehicleSpawners)
        {
            spawner.Spawned += CountSpawned;
            spawner.Despawned += CountDespawned;
        }
    }

    protected override void OnFrame()
    {
        var bonus = player.Agent.GetAttributeValuePercentual(AttributeType.CrimeLossSpeed);
        criminalityValue = MathF.Max(0, criminalityValue - Time.Delta * decreaseCriminalitySpeed * (1 + bonus));
        starCount = CountStars();
        if (HasAllStars && !vehicleSpawnTimer.InProgress() && spawnedVehicles <= 0)
            SendWarMachine();
        CallBack();
        SoundAlarm();
    }

    float WeightOf(CrimeType type) => type switch
    {
        CrimeType.KillPerson => killPersonWeight,
        CrimeType.KillPersonGanster => killPersonGansterWeight,
        CrimeType.PunchPerson => punchPersonWeight,
        CrimeType.ShotPerson => shotPersonWeight,
        CrimeType.HitPersonByVehicle => hitPersonByVehicleWeight,
        CrimeType.StealVehicle => stealVehicleWeight,
        CrimeType.DestroyVehicle => destroyVehicleWeight,
        _ => 0,
    };

    int CountStars()
    {
        for (var star = 0; star < criminalityTresholds.Length; star++)
            if (criminalityValue < criminalityTresholds[star])
                return star;
        return criminalityTresholds.Length;
    }

    void SendWarMachine()
    {
        if (vehicleSpawners.Count == 0)
            return;
        lastSpawnedVehicle = Chance.Of(vehicleSpawners).SpawnRandomAI();
        if (lastSpawnedVehicle.Exists())
            vehicleSpawnTimer.Stop();
        else
            vehicleSpawnTimer.Run(RetryAfter);
    }

    /// <summary>It leaves a hero alone who is arrested or no longer wanted, and goes as soon as nobody looks.</summary>
    void CallBack()
    {
        if (lastSpawnedVehicle is not WarMachineController machine || !machine.Exists())
            return;
        machine.IsCalledOff = Busted || starCount == 0;
        var place = machine.Transform.Position;
        if (machine.IsCalledOff && PlayerView.Overlooks(place, PlayerView.Car)
            && PlayerView.Overlooks(place + Vector3.UnitY * MachineHeight, PlayerView.Car))
            machine.Object.Destroy();
    }

    void CountSpawned() => spawnedVehicles++;

    void CountDespawned()
    {
        vehicleSpawnTimer.Run(extraForcesSpawnInterval);
        spawnedVehicles = Math.Max(0, spawnedVehicles - 1);
        lastSpawnedVehicle = null;
    }

    void SoundAlarm()
    {
        if (!HasAllStars || !(lastSpawnedVehicle is MechAIController mech && mech.Exists()))
        {
            alarmTimer.Stop();
            return;
        }
        if (alarmTimer.InProgress())
            return;
        alarmTimer.Run(Chance.Range(ShortestAlarmPause, LongestAlarmPause));
        sounds.OrNull()?.PlayOneShot(Alarm);
    }
}
