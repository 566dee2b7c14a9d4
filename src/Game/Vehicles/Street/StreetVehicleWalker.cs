namespace App.Vehicles;

/// <summary>Where a vehicle goes whose rider strolls through the city, or hunts the player.</summary>
sealed class StreetVehicleWalker(Component owner)
{
    /// <summary>Metres that the player may have moved.</summary>
    const float SamePlace = 0.5f;

    /// <summary>Metres a second of somebody who has arrived.</summary>
    const float Arrived = 0.1f;

    readonly NavigationAgent agent = owner.GetComponentSafe<NavigationAgent>()!;
    readonly NavigationObstacle? obstacle = owner.Find<NavigationObstacle>();
    readonly RandomPositionFinder? places = owner.Find<RandomPositionFinder>();
    readonly DurationTimer paralyzeTimer = new();

    public NavigationAgent Agent => agent;

    public bool FollowingPlayer { get; private set; }

    public bool IsParalyzed => paralyzeTimer.InProgress();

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
        if (obstacle.Exists())
            obstacle.Enabled = !isOn;
        if (isOn)
            Wander();
        else
            SetFollowingPlayer(false);
    }

    public void ChooseDestination()
    {
        if (agent.PathPending)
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

    void Wander()
    {
        if (agent.IsActiveAndEnabled && !agent.PathPending && places.Exists())
            agent.SetDestination(places.GetStrollTarget(owner.Transform));
    }
}
