namespace App.Traffic;

/// <summary>Where customers wait for the player, and where they want to go.</summary>
public sealed class TaxiSpots : Component
{
    /// <summary>Where every patient is brought.</summary>
    public TaxiSpot? hospitalSpot;

    /// <summary>Tries of pure luck, before as many as there are spots.</summary>
    const int FirstTries = 5;

    /// <summary>Metres from the hospital within which nobody calls an ambulance.</summary>
    const float ShortestRescue = 380;

    /// <summary>Of taxis, of ambulances, and of buses.</summary>
    TaxiSpot[] ranks = [], patients = [], stops = [];
    Transform? player;
    int missionKey;

    /// <summary>That of the running job.</summary>
    public TaxiSpot? TargetSpot { get; private set; }

    /// <summary>The customer has been picked up.</summary>
    public bool TargetIsDestination => TargetSpot.OrNull() is { isWaiter: false };

    protected override void OnCreated()
    {
        var spots = FindAllBelow<TaxiSpot>(includeInactive: true).Where(spot => spot != hospitalSpot)
            .ToLookup(static spot => spot.isBusStop);
        (ranks, stops) = ([.. spots[false]], [.. spots[true]]);
        patients = [.. ranks.Where(spot => hospitalSpot.Exists()
            && Vector3.Distance(spot.Transform.Position, hospitalSpot.Transform.Position) > ShortestRescue)];
        player = ServiceLocator.GetGameObject(Tags.Player).OrNull()?.Transform;
    }

    /// <summary>Somebody waits there for this vehicle.</summary>
    public TaxiSpot? ActivateRandomWaiter(int missionKey, Body vehicleRigidbody, Transform? doorHandle, TaxiType type = TaxiType.Taxi)
    {
        this.missionKey = missionKey;
        var spot = FindSpot(type);
        if (spot.Exists())
            (spot.vehicleRigidbody, spot.doorHandle) = (vehicleRigidbody, doorHandle);
        return Activate(spot, isWaiter: true);
    }

    public TaxiSpot? ActivateRandomDestination(TaxiType type) =>
        Activate(type == TaxiType.Ambulance ? hospitalSpot : FindSpot(type), isWaiter: false);

    public void ReleaseTarget()
    {
        if (TargetSpot.Exists())
            TargetSpot.Enabled = false;
        TargetSpot = null;
    }

    /// <summary>One that lies farther from the player than so many metres; mostly there is one.</summary>
    public TaxiSpot? GetRandomSpot(float minimalDistace, TaxiType type = TaxiType.Taxi)
    {
        var spots = SpotsOf(type);
        for (var tries = FirstTries + spots.Length; tries > 0 && spots.Length > 0; tries--)
            if (spots[Chance.Range(0, spots.Length)] is var spot && DistanceTo(spot) > minimalDistace)
                return spot;
        return null;
    }

    /// <summary>Where a city has no stops, or is small, its ranks serve all.</summary>
    TaxiSpot[] SpotsOf(TaxiType type) => type switch
    {
        TaxiType.Bus when stops.Length > 0 => stops,
        TaxiType.Ambulance when patients.Length > 0 => patients,
        _ => ranks,
    };

    /// <summary>The farthest, where all are near.</summary>
    TaxiSpot? FindSpot(TaxiType type)
    {
        const float ShortestRide = 100;
        return GetRandomSpot(ShortestRide, type).OrNull() ?? SpotsOf(type).MaxBy(DistanceTo);
    }

    TaxiSpot? Activate(TaxiSpot? spot, bool isWaiter)
    {
        ReleaseTarget();
        TargetSpot = spot;
        if (!spot.Exists())
            return null;
        (spot.isWaiter, spot.missionKey) = (isWaiter, missionKey);
        spot.Enabled = true;
        return spot;
    }

    float DistanceTo(TaxiSpot spot) => player.Exists() ? Vector3.Distance(player.Position, spot.Transform.Position) : 0;
}
