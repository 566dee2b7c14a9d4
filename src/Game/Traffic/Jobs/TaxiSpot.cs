namespace App.Traffic;

/// <summary>A place at the kerb where a customer gets in or out. It is enabled while a job leads there.</summary>
public sealed class TaxiSpot : Component
{
    /// <summary>Where the customer stands, and the light on the street that shows the place.</summary>
    public Transform? waiterSpawnPosition;
    public SceneObject? spotObject;

    /// <summary>Buses stop here, and nobody else.</summary>
    public bool isBusStop;

    // The job that leads here. A customer waits here, or is brought here.
    internal bool isWaiter;
    internal int missionKey;
    internal Body? vehicleRigidbody;
    internal Transform? doorHandle;

    EnemyPooler? enemyPooler;
    TaxiStopperAIModule? ride;

    public Resetor? WaitingCustomer { get; private set; }

    /// <summary>The customer walks to the vehicle or gets in, and loses it when it drives on.</summary>
    public bool IsCustomerComing => WaitingCustomer.Exists() && ride.OrNull()?.IsBoarding == true;

    protected override void OnCreated() => enemyPooler = ServiceLocator.Get<EnemyPooler>();

    protected override void OnEnabled() => spotObject.SetActiveSafe(true);

    protected override void OnDisabled()
    {
        spotObject.SetActiveSafe(false);
        WaitingCustomer = null;
    }

    protected override void OnFrame()
    {
        // A black hole takes customers, too.
        if (isWaiter && WaitingCustomer.OrNull()?.Object.ActiveInHierarchy != true)
            WaitingCustomer = PlaceCustomer();
        else if (WaitingCustomer.OrNull()?.Find<Health>().OrNull()?.Dead() == true)
            ServiceLocator.Get<MissionManager>().OrNull()?.FailMission(missionKey, JobFailure.PassengerHurt);
        else if (isWaiter && WaitingCustomer.Exists())
            KeepWaiting(WaitingCustomer);
    }

    void KeepWaiting(Resetor customer)
    {
        if (HasStrayed(customer))
            Hire(customer);
        else if (PlayerCarControl.Drives(vehicleRigidbody) && (customer.FindBelow<FightAIModule>(includeInactive: true)!.Enabled
            || customer.FindBelow<FleeAIModule>(includeInactive: true)!.Enabled))
            // Whoever was knocked over may be angry or afraid. He wants to get somewhere all the same: else he would wait beside the door,
            // or run away for good.
            customer.FindBelow<AITransitions>(includeInactive: true)!.SetIsStopAggressive(true);
    }

    /// <summary>Somebody has knocked him over or frightened him, and he has got over it.</summary>
    static bool HasStrayed(Resetor customer) => customer.FindBelow<FreeWalkAIModule>(includeInactive: true)!.Enabled;

    /// <summary>Null while everybody of the city is busy.</summary>
    Resetor? PlaceCustomer()
    {
        if ((enemyPooler.OrNull()?.Pop(EnemyType.Civil)).OrNull() is not { } customer)
            return null;
        var place = waiterSpawnPosition.OrNull() ?? Transform;
        customer.Transform.SetPose(place.Position, place.Rotation);
        if (customer.TryFind(out NavigationAgent? agent))
        {
            agent.Enabled = true;
            agent.Warp(place.Position);
        }
        Hire(customer);
        return customer;
    }

    /// <summary>From now on he waits for the vehicle, and for nothing else.</summary>
    void Hire(Resetor customer)
    {
        customer.FindBelow<FreeWalkAIModule>(includeInactive: true)!.Enabled = false;
        ride = customer.FindBelow<TaxiStopperAIModule>(includeInactive: true)!;
        (ride.TargetHandle, ride.CarRigidbody, ride.MissionKey) = (doorHandle, vehicleRigidbody, missionKey);
        ride.Enabled = true;
    }
}
