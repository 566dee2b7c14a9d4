namespace App.Vehicles;

/// <summary>Where a vehicle goes whose rider strolls through the city, or hunts the player.</summary>
sealed class StreetVehicleWalker(Component owner)
{
    /// <summary>Metres that the player may have moved.</summary>
    const float SamePlace = 0.5f;

    /// <summary>Metres a second of somebody who has arrived.</summary>
    const float Arrived = 0.1f;

    /// <summary>Seconds between two looks ahead, metres of them, and half of a rider's width.</summary>
    const float LookInterval = 0.2f, Sight = 3, Shoulder = 0.3f;

    /// <summary>Seconds until a car is here that he lets pass, and metres a second of one that only stands in the way.</summary>
    const float CarAhead = 2.5f, Standing = 0.3f;

    static readonly int vehicles = Layers.Mask(Layers.Impact);

    readonly NavigationAgent agent = owner.GetComponentSafe<NavigationAgent>()!;
    readonly NavigationObstacle? obstacle = owner.Find<NavigationObstacle>();
    readonly RandomPositionFinder? places = owner.Find<RandomPositionFinder>();
    readonly DurationTimer paralyzeTimer = new(), lookTimer = new();
    VehiclesManager? traffic;
    Vector3 course;

    public NavigationAgent Agent => agent;

    public bool FollowingPlayer { get; private set; }

    public bool IsParalyzed => paralyzeTimer.InProgress();

    /// <summary>Beside a lane on which a car is coming.</summary>
    public bool IsWaiting { get; private set; }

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

    public void ChooseDestination()
    {
        if (!lookTimer.InProgress())
            LookAhead();
        if (agent.PathPending || IsWaiting)
            return;
        if (!FollowingPlayer)
        {
            if (agent.DesiredVelocity.Length() < Arrived)
                Wander();
        }
        else if (ServiceLocator.GetPlayerModel().Transform.OrNull() is { } player
            && Vector3.Distance(agent.Destination, player.Position) > SamePlace)
            agent.SetDestination(player.Position);
    }

    void LookAhead()
    {
        lookTimer.Run(LookInterval);
        if (!IsWaiting)
            course = Maths.SafeNormalize(agent.DesiredVelocity);
        var here = owner.Transform.Position;
        traffic = traffic.OrNull() ?? ServiceLocator.Get<VehiclesManager>();
        IsWaiting = !FollowingPlayer && course != Vector3.Zero && traffic.Exists()
            && traffic.LeadsBeforeCar(here, here + course * Sight, CarAhead);
        // Paths lead around it from now on.
        if (course != Vector3.Zero && PhysicsQuery.SphereCast(here + Vector3.UnitY, Shoulder, course, out var hit, Sight, vehicles, Triggers.Ignore)
            && hit.Collider.TryFindAbove(out VehicleComponents? other) && other.Speed < Standing)
            other.Find<NavigationObstacle>().OrNull()?.GiveWay();
    }

    void Wander()
    {
        if (agent.IsActiveAndEnabled && !agent.PathPending && places.Exists())
            agent.SetDestination(places.GetStrollTarget(owner.Transform));
    }
}
