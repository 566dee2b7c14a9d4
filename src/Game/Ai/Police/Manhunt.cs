namespace App.AI;

/// <summary>
/// What the police know of a wanted hero: where somebody saw him last, and the trail that he left while he was seen in a vehicle.
/// Unseen for long enough he has escaped, whatever stars are left.
/// </summary>
public sealed class Manhunt : Component
{
    /// <summary>Seconds for which a sighting leads on, and after which the trail is cold.</summary>
    const float SightDuration = 3, ColdAfter = 25;

    /// <summary>Seconds for which those who saw his crime tell where he drives: the police need a while to get there.</summary>
    const float Witnessed = 20;

    /// <summary>Stars; with more of them enough police come by themselves.</summary>
    const int MostInPursuit = 2;

    /// <summary>Seconds without another crime or blow after which he has given up.</summary>
    const float Defiance = 6;

    /// <summary>Seconds for which everybody has read that he is about to be arrested, however many officers say so.</summary>
    const float WarningInterval = 6;

    const int WarningText = 320920;

    /// <summary>Metres from mark to mark.</summary>
    const float MarkDistance = 4;

    /// <summary>Metres from the last mark at which another trail begins.</summary>
    const float GapDistance = 40;

    /// <summary>Metres above the ground that a car still jumps.</summary>
    const float Leap = 4;

    /// <summary>Metres from his car that an officer walks to look for him.</summary>
    const float PatrolDistance = 100;

    static readonly int ground = Layers.Mask(Layers.Ground, Layers.Default, Layers.Climbable);

    readonly Vector3[] marks = new Vector3[128];
    readonly SearchParty party = new();
    EnemyPooler? people;
    PlayerModel player = null!;
    CrimeManager crimeManager = null!;
    float lastSeen = float.MinValue, lastStar = float.MinValue, lastDefiance = float.MinValue, lastWarning = float.MinValue, criminality;
    int lastStars, trailStart;

    /// <summary>Somebody looks for him.</summary>
    public bool IsOn => Stars > 0 && Time.Now - lastSeen < ColdAfter;

    /// <summary>With one star or two a driver would leave the few who come behind him. So others are called to where he drives.</summary>
    public bool IsPursuit => IsOn && IsDriving && Stars <= MostInPursuit;

    /// <summary>One of the police has him before his eyes, or is told where he is.</summary>
    public bool IsSeen => Stars > 0 && Time.Now - lastSeen < SightDuration;

    /// <summary>Those who were sent on foot have come to where he was seen last.</summary>
    public bool IsSearching => IsOn && party.HasCome;

    public int Stars => crimeManager.starCount;

    /// <summary>He goes on breaking the law, or strikes out at least.</summary>
    public bool IsDefiant => Time.Now - lastDefiance < Defiance;

    /// <summary>With fists or feet, just now.</summary>
    public bool IsStriking => player.FightController.OrNull() is { GetMovementHandler.Definition: not null };

    public Vector3 LastPlace { get; private set; }

    public bool IsDriving => player.PlayerMonitor.OrNull()?.IsSittingInAnyVehicle() == true;

    /// <summary>He was seen last where no car gets: in the air, or out at sea.</summary>
    public bool IsOutOfReach { get; private set; }

    /// <summary>Marks left so far; those long past are forgotten.</summary>
    public int MarkCount { get; private set; }

    public int FirstMark => Math.Max(trailStart, MarkCount - marks.Length);

    public Vector3 GetMark(int index) => marks[index % marks.Length];

    /// <summary>One of the police sees him now.</summary>
    public void Report() => lastSeen = Time.Now;

    /// <summary>He lies before an officer, and can still get away.</summary>
    public void Warn()
    {
        if (Time.Now - lastWarning < WarningInterval)
            return;
        lastWarning = Time.Now;
        ServiceLocator.SendMessage(MessageID.GUI.ShowStaticText, this,
            LocalizationManager.Instance.GetTextWithReplacedNewLine(WarningText));
    }

    /// <summary>This officer on foot is to look for him. Whoever came by car does so only while nobody has to be chased.</summary>
    public bool Sends(Transform officer, bool hasCar) => IsOn
        && (hasCar ? !IsDriving && Vector3.Distance(officer.Position, LastPlace) < PatrolDistance : party.Includes(officer));

    protected override void OnCreated()
    {
        player = ServiceLocator.GetPlayerModel();
        crimeManager = ServiceLocator.Get<CrimeManager>(showError: true)!;
        people = ServiceLocator.Get<EnemyPooler>();
    }

    protected override void OnFrame()
    {
        // Somebody saw the crime and called them.
        if (Stars > lastStars)
            lastStar = Time.Now;
        if (Stars > lastStars || IsPursuit && Time.Now - lastStar < Witnessed)
            Report();
        lastStars = Stars;
        if (crimeManager.criminalityValue > criminality || IsStriking)
            lastDefiance = Time.Now;
        criminality = crimeManager.criminalityValue;
        if (IsSeen && player.Transform.Exists())
            MarkTrail(player.HeroObject!.Whereabouts);
        if (IsOn)
            party.Gather(people.OrNull()?.policePooler, LastPlace, Stars);
        else
            party.Disband();
    }

    /// <summary>Cars can only follow where he drove.</summary>
    void MarkTrail(Vector3 place)
    {
        LastPlace = place;
        IsOutOfReach = !PhysicsQuery.Ray(place + Vector3.UnitY, -Vector3.UnitY, out _, Leap + 1, ground, Triggers.Ignore);
        var isDriving = IsDriving;
        var step = MarkCount == trailStart ? float.MaxValue : Vector3.Distance(GetMark(MarkCount - 1), place);
        if (!isDriving || step > GapDistance)
            trailStart = MarkCount;
        if (isDriving && !IsOutOfReach && step > MarkDistance)
            marks[MarkCount++ % marks.Length] = place;
    }
}
