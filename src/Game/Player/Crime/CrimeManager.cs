namespace App.Player;

/// <summary>Keeps the hero's wanted level: crimes raise it, time lowers it, and it shows as stars.</summary>
public sealed class CrimeManager : Component, IResetable
{
    /// <summary>What a second of peace takes off.</summary>
    public float decreaseCriminalitySpeed = 2;
    public float maxCrime = 1000;

    /// <summary>What each star needs, rising.</summary>
    public float[] criminalityTresholds = [0, 0, 0, 0];

    /// <summary>Seconds from one war machine to the next.</summary>
    public float extraForcesSpawnInterval = 120; // open: nobody sends war machines yet
    public float killPersonWeight = 110, killPersonGansterWeight = 35, punchPersonWeight = 5, shotPersonWeight = 25;
    public float hitPersonByVehicleWeight = 5, stealVehicleWeight = 35, destroyVehicleWeight = 80;
    public AudioClip? Alarm;

    PlayerModel player = null!;

    /// <summary>Others change it as they like.</summary>
    public float criminalityValue { get; set; }

    public float CriminalityValue => criminalityValue;

    public int starCount { get; private set; }

    public int StarCount => starCount;

    public bool Busted { get; private set; }

    public void MarkCrime(CrimeType type) => criminalityValue = MathF.Min(criminalityValue + WeightOf(type), maxCrime);

    public void SetCrime(float crime) => criminalityValue = crime;

    /// <summary>Who is arrested stays down.</summary>
    public void SetBusted(bool busted)
    {
        Busted = busted;
        if ((player.HeroObject.OrNull()?.Find<RagdollInteractor>()).OrNull() is { } interactor)
            interactor.standUpBlocked = busted;
        if (busted)
            ServiceLocator.SendMessage(MessageID.Player.Busted, this);
    }

    public void ResetStates()
    {
        criminalityValue = 0;
        starCount = 0;
    }

    protected override void OnCreated() => player = ServiceLocator.GetPlayerModel();

    protected override void OnFrame()
    {
        if (criminalityValue > 0)
        {
            var bonus = player.Agent.GetAttributeValuePercentual(AttributeType.CrimeLossSpeed);
            criminalityValue = MathF.Max(0, criminalityValue - Time.Delta * decreaseCriminalitySpeed * (1 + bonus));
        }
        var below = Array.FindIndex(criminalityTresholds, threshold => criminalityValue < threshold);
        starCount = below < 0 ? criminalityTresholds.Length : below;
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
}
