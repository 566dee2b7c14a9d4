namespace App.Traffic;

/// <summary>Fares, patients and passengers: fetches somebody and brings him where he wants to go.</summary>
public sealed class TaxiDispatching : VehicleDispatching
{
    public TaxiType type;

    /// <summary>For the straight way between where the customer waits and where he wants to go.</summary>
    public float coinsPerMetre;

    /// <summary>Seconds until the customer has to sit in the vehicle, and from then on until he says where he wants to go.</summary>
    const float PickupTime = 180, SetDestinationDelay = 2;

    /// <summary>Seconds for which he reads that his passenger is frightened.</summary>
    const float WarningTime = 5;

    /// <summary>Metres a second: a blow that takes more of them frightens him, however little it harms the vehicle.</summary>
    const float HardBlow = 10;

    const int FrightenedTextID = 320924;

    readonly DurationTimer setDestinationTimer = new(), warningTimer = new();
    VehicleComponents vehicleComponents = null!;
    Body _rigidbody = null!;
    TaxiSpots? taxiSpots;
    int pickupText;
    bool isWarned, isShaken;

    /// <summary>Somebody else may sit there, for a quest.</summary>
    bool HasPickedUp => vehicleComponents.Passenger.OrNull() is { } passenger
        && taxiSpots.OrNull()?.TargetSpot.OrNull()?.WaitingCustomer.OrNull()?.Transform == passenger;

    protected override void OnCreated()
    {
        base.OnCreated();
        vehicleComponents = this.GetComponentSafe<VehicleComponents>()!;
        _rigidbody = this.GetComponentSafe<Body>()!;
        taxiSpots = ServiceLocator.Get<TaxiSpots>();
    }

    /// <summary>What breaks loose hardly slows it.</summary>
    protected override void OnCollisionEnter(Collision collision) =>
        isShaken |= collision.Impulse > HardBlow * _rigidbody.mass && !collision.Other.Find<IBreakableProp>().Exists();

    public string GetJobText(bool isStart) => LocalizationManager.GetLocalizedText(type switch
    {
        TaxiType.Taxi => isStart ? 5013 : 5011,
        TaxiType.Ambulance => isStart ? 5012 : 5010,
        TaxiType.Bus => isStart ? 5018 : 5011,
        _ => 0,
    });

    /// <summary>Getting in takes a while, and who drives on has to stop once more.</summary>
    int WaitTextID => type switch
    {
        TaxiType.Ambulance => 320916,
        TaxiType.Bus => 320917,
        _ => 320915,
    };

    /// <summary>Before the way there is known.</summary>
    int AboardTextID => type switch
    {
        TaxiType.Ambulance => 320922,
        TaxiType.Bus => 320923,
        _ => 320918,
    };

    public void SetMapTarget(int missionKey, TaxiSpot spot) =>
        MissionManager.OrNull()?.SetMapTarget(missionKey, spot.Transform.Position, type switch
    {
        TaxiType.Taxi => TargetCursorType.Taxi,
        TaxiType.Ambulance => TargetCursorType.Ambulance,
        TaxiType.Bus => TargetCursorType.BusStop,
        _ => TargetCursorType.None,
    });

    protected override void Order(MissionManager missions)
    {
        if (!taxiSpots.Exists())
            return;
        // The last customer may have been about to say where he wants to go.
        setDestinationTimer.Stop();
        warningTimer.Stop();
        (pickupText, isWarned) = (0, false);
        MissionKey = missions.StartMission(GetJobText(isStart: true), taxiSpots.ReleaseTarget);
        if (taxiSpots.ActivateRandomWaiter(MissionKey, _rigidbody, vehicleComponents.passengerHandleTrigger, type).OrNull() is { } spot)
            SetMapTarget(MissionKey, spot);
        missions.SetRemainTime(MissionKey, PickupTime);
    }

    protected override void Work(MissionManager missions)
    {
        vehicleComponents.IsAtWork = taxiSpots!.TargetSpot.OrNull() is { isWaiter: true, IsCustomerComing: true };
        if (HasPickedUp && !setDestinationTimer.Running())
            setDestinationTimer.Run(SetDestinationDelay);
        if (setDestinationTimer.TryFinish())
            SetDestination(missions, taxiSpots);
        else if (taxiSpots.TargetSpot.OrNull() is { isWaiter: true } pickup)
            TellDriver(missions, HasPickedUp ? AboardTextID : pickup.IsCustomerComing ? WaitTextID : 0);
        else
            WarnDriver(missions);
    }

    /// <summary>After each hard blow, and once when he will soon have had enough.</summary>
    void WarnDriver(MissionManager missions)
    {
        var isFrightened = vehicleComponents.Passenger.OrNull()?.Find<CarDriver>().OrNull()?.IsFrightened();
        if (isFrightened is { } hasSuffered && (isShaken || hasSuffered && !isWarned))
        {
            (isWarned, isShaken) = (hasSuffered, false);
            warningTimer.Run(WarningTime);
            missions.SetJobText(MissionKey, LocalizationManager.GetLocalizedText(FrightenedTextID));
        }
        else if (warningTimer.TryFinish())
            missions.SetJobText(MissionKey, GetJobText(isStart: false));
    }

    /// <param name="text">0 for where he has to stop.</param>
    void TellDriver(MissionManager missions, int text)
    {
        if (text != pickupText)
            missions.SetJobText(MissionKey, text == 0 ? GetJobText(isStart: true) : LocalizationManager.GetLocalizedText(text));
        pickupText = text;
    }

    protected override void Rest()
    {
        setDestinationTimer.Stop();
        vehicleComponents.IsAtWork = false;
    }

    /// <summary>What counts is how far it is, not how far he drives.</summary>
    void SetDestination(MissionManager missions, TaxiSpots spots)
    {
        missions.SetJobText(MissionKey, GetJobText(isStart: false));
        isShaken = false;
        var pickup = spots.TargetSpot;
        if (!pickup.Exists() || spots.ActivateRandomDestination(type).OrNull() is not { } destination)
            return;
        SetMapTarget(MissionKey, destination);
        var distance = Vector3.Distance(pickup.Transform.Position, destination.Transform.Position);
        missions.SetRewards(MissionKey, (int)MathF.Ceiling(distance * coinsPerMetre));
        missions.SetRemainTime(MissionKey, JobTime.For(distance, share: 0.8f));
    }
}
