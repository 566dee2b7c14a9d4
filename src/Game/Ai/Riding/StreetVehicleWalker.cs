namespace App.Vehicles;

/// <summary>Where a vehicle goes whose rider strolls through the city, or hunts the player.</summary>
sealed class StreetVehicleWalker(Component owner)
{
    /// <summary>Metres that the player may have moved.</summary>
    const float SamePlace = 0.5f;

    /// <summary>Seconds between two looks around, and metres to a lane ahead.</summary>
    const float LookInterval = 0.2f, LaneSight = 3;

    /// <summary>Seconds until a car is here that he lets pass.</summary>
    const float CarAhead = 2.5f;

    /// <summary>Degrees a second, and a metre: nobody turns on the spot on wheels.</summary>
    const float FastestTurn = 360, TurnPerMetre = 200;

    readonly NavigationAgent agent = owner.GetComponentSafe<NavigationAgent>()!;
    readonly float pace = owner.GetComponentSafe<NavigationAgent>()!.speed;
    readonly NavigationObstacle? obstacle = owner.Find<NavigationObstacle>();
    readonly RandomPositionFinder? places = owner.Find<RandomPositionFinder>();
    readonly DurationTimer paralyzeTimer = new(), lookTimer = new();
    VehiclesManager? traffic;
    Vector3 course;

    public NavigationAgent Agent => agent;

    public bool FollowingPlayer { get; private set; }

    /// <summary>Whoever only stands keeps his goal: something holds him up.</summary>
    bool HasArrived => !agent.HasPath || agent.RemainingDistance <= agent.stoppingDistance;

    public bool IsParalyzed => paralyzeTimer.InProgress();

    /// <summary>Beside a lane on which a car is coming. He brakes for it.</summary>
    bool IsWaiting
    {
        get;
        set
        {
            field = value;
            agent.speed = value ? 0 : pace;
        }
    }

    public void SetFollowingPlayer(bool isFollowing)
    {
        if (!isFollowing && FollowingPlayer && owner.Enabled)
            Wander();
        FollowingPlayer = isFollowing;
    }

    public void Paralyze(float seconds) => paralyzeTimer.Run(seconds);

    public void StopParalysis() => paralyzeTimer.Stop();

    /// <summary>Off, it is in the way of others.</summary>
    public void SwitchOn(bool isOn)
    {
        agent.Enabled = isOn;
        IsWaiting = false;
        if (obstacle.Exists())
            obstacle.Enabled = !isOn;
        if (isOn)
            Wander();
        else
            SetFollowingPlayer(false);
    }

    /// <summary>Every frame.</summary>
    public void Ride()
    {
        agent.angularSpeed = MathF.Min(FastestTurn, agent.Velocity.Length() * TurnPerMetre);
        if (!agent.PathPending && !IsWaiting)
            ChooseDestination();
        if (!lookTimer.InProgress())
            LookAround();
    }

    void ChooseDestination()
    {
        if (!FollowingPlayer)
        {
            if (HasArrived)
                Wander();
        }
        else if (ServiceLocator.GetPlayerModel().Transform.OrNull() is { } player
            && Vector3.Distance(agent.Destination, player.Position) > SamePlace)
            agent.SetDestination(player.Position);
    }

    void LookAround()
    {
        lookTimer.Run(LookInterval);
        if (!IsWaiting)
            course = Maths.SafeNormalize(agent.DesiredVelocity);
        var here = owner.Transform.Position;
        traffic = traffic.OrNull() ?? ServiceLocator.Get<VehiclesManager>();
        IsWaiting = !FollowingPlayer && course != Vector3.Zero && traffic.Exists()
            && traffic.LeadsBeforeCar(here, here + course * MathF.Min(LaneSight, agent.RemainingDistance), CarAhead);
    }

    void Wander()
    {
        if (agent.IsActiveAndEnabled && !agent.PathPending && places.Exists())
            agent.SetDestination(places.GetStrollTarget(owner.Transform));
    }
}
