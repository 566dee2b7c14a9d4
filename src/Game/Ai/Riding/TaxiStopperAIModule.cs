namespace App.AI;

/// <summary>A customer of the player's taxi: gets in, rides along, and pays at the end.</summary>
public sealed class TaxiStopperAIModule : AbstractAIScript, IResetable
{
    /// <summary>Metres between taxi and player, and from the place where one gets in or out.</summary>
    const float LostDistance = 30, SpotDistance = 10;

    /// <summary>Metres from which he waves to a taxi that comes for him, and seconds from one time to the next.</summary>
    const float HailDistance = 40, HailPause = 4;

    static readonly NameHash standing = "Base Layer.Grounded", wave = "Base Layer.WaitMachine.Wave";

    /// <summary>Seconds on his way to the door after which he is there: something may stand in that way, or before the door.</summary>
    const float LongestWalk = 6;

    readonly DurationTimer hailTimer = new(), walkTimer = new();
    CarDriver? carDriver;
    VehicleHandleSensor? handleSensor;
    NavmeshWalker walker = null!;
    Animator animator = null!;
    Transform? player;
    TaxiSpots? taxiSpots;
    MissionManager? missionManager;

    public Transform? TargetHandle { get; set; }
    public Body? CarRigidbody { get; set; }

    /// <summary>The job that this customer belongs to.</summary>
    public int MissionKey { get; set; }

    /// <summary>From his first step to the door on.</summary>
    public bool IsBoarding => Enabled && (walkTimer.Running() || carDriver.OrNull()?.Running() == true);

    protected override void OnCreated()
    {
        walker = this.GetComponentSafe<NavmeshWalker>()!;
        animator = ComponentsRoot.GetComponentSafe<Animator>()!;
        carDriver = ComponentsRoot.GetComponentSafe<CarDriver>();
        handleSensor = ComponentsRoot.GetComponentSafe<VehicleHandleSensor>();
        player = ServiceLocator.GetGameObject(Tags.Player).OrNull()?.Transform;
        taxiSpots = ServiceLocator.Get<TaxiSpots>();
        missionManager = ServiceLocator.Get<MissionManager>();
    }

    protected override void OnEnabled() => handleSensor.OrNull()?.SetTargetHandle(TargetHandle);

    protected override void OnDisabled()
    {
        GetOut();
        walkTimer.Stop();
        walker.Stop();
    }

    protected override void OnFrame()
    {
        if (!CarRigidbody.Exists() || !carDriver.Exists())
            return;
        if (player.Exists() && Vector3.Distance(player.Position, CarRigidbody.Transform.Position) > LostDistance)
        {
            GetOut();
            ForgetTaxi();
        }
        // A bus that only rushes past him brings its door within his reach, too.
        else if (IsSlow(CarRigidbody) && carDriver.Runnable(useTargetTrigger: true, checkOpenableVelocity: false))
        {
            carDriver.Run(onlyThrowOutDriver: false, useTargetTrigger: true, isPassenger: true);
        }
        else if (missionManager.OrNull()?.CompareMission(MissionKey) != true)
        {
            GetOut();
            ForgetTaxi();
        }
        else if (carDriver.Running())
        {
            TryArrive(CarRigidbody);
        }
        else
        {
            Wait(CarRigidbody);
        }
    }

    public void ResetStates() => ForgetTaxi();

    void TryArrive(Body taxi)
    {
        if (taxiSpots.OrNull() is not { TargetIsDestination: true } spots
            || !IsNear(spots.TargetSpot.OrNull()?.Transform, ComponentsRoot.Position)
            || !IsSlow(taxi))
            return;
        GetOut();
        missionManager.OrNull()?.FinishMission(MissionKey, success: true);
    }

    void Wait(Body taxi)
    {
        if (TargetHandle.Exists() && IsNear(taxiSpots.OrNull()?.TargetSpot.OrNull()?.Transform, taxi.Transform.Position)
            && IsSlow(taxi))
        {
            if (walker.TargetTransform != TargetHandle)
                walker.FollowTransform(this, TargetHandle, NavmeshWalkerSpeed.Run);
            if (!walkTimer.Running())
                walkTimer.Run(LongestWalk);
            else if (walkTimer.Done())
                ComponentsRoot.Position = TargetHandle.Position;
        }
        else
        {
            walkTimer.Stop();
            walker.Stop();
            Hail(taxi);
        }
    }

    void Hail(Body taxi)
    {
        if (hailTimer.InProgress() || Vector3.Distance(taxi.Transform.Position, ComponentsRoot.Position) > HailDistance
            || animator.GetState().PathHash != standing.Value)
            return;
        hailTimer.Run(HailPause);
        animator.CrossFadeSeconds(wave, 0.3f);
    }

    static bool IsSlow(Body taxi) => taxi.Velocity.Length() < VehicleComponents.FastestToOpen;

    static bool IsNear(Transform? spot, Vector3 position) =>
        spot.Exists() && Vector3.Distance(spot.Position, position) <= SpotDistance;

    void GetOut()
    {
        if (carDriver.Exists() && carDriver.Running())
            carDriver.GetOutAtStop();
    }

    void ForgetTaxi() => (TargetHandle, CarRigidbody) = (null, null);
}
