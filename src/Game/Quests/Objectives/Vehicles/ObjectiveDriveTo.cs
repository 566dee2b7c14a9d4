/*
 * Leads the player through the waypoints below this object, or just to the object itself when
 * there are none. Activation fills a queue from the full list; each update then shows one
 * waypoint, waits until it is reached and hides it. A useless vehicle fails the step before any
 * progress is looked at.
 */
namespace App.Quests;

/// <summary>Drive the quest's vehicle from waypoint to waypoint; without any, get here, no matter how.</summary>
public sealed class ObjectiveDriveTo : GameplayObjective
{
    /// <summary>Metres.</summary>
    public float reachDistance = 2;

    readonly List<ObjectiveWaypoint> allWaypoints = new(16), waypoints = new(16);
    ObjectiveWaypoint? currentWaypoint;

    protected override float Reach => reachDistance;

    protected override void OnInitialized() => FindAllBelow(allWaypoints, includeInactive: true);

    protected override void OnReset()
    {
        currentWaypoint = null;
        foreach (var waypoint in allWaypoints)
            waypoint.SetActive(false);
    }

    protected override void OnActivated()
    {
        waypoints.Clear();
        waypoints.AddRange(allWaypoints);
    }

    protected override void OnUpdate(float deltaTime)
    {
        if (data!.IsVehicleUseless)
            Fail();
        else if (allWaypoints.Count > 0)
            FollowWaypoints();
        else if (DistanceToPlayer < reachDistance)
            Finish();
    }

    /// <summary>
    /// Between two waypoints the marker already points at the next in the queue.
    /// </summary>
    protected override Vector3 GetNavigationPosition() =>
        currentWaypoint.OrNull()?.Position ?? (waypoints.Count > 0 ? waypoints[0].Position : Position);

    void FollowWaypoints()
    {
        // On foot or in another vehicle nothing advances, but the current waypoint stays shown.
        if (!data!.Vehicle.Exists() || data.Vehicle.Driver != Player.Transform)
            return;
        if (!currentWaypoint.Exists())
        {
            if (waypoints.Count == 0)
            {
                Finish();
                return;
            }
            currentWaypoint = waypoints.GetAndRemoveAt(0)!;
            currentWaypoint.SetActive(true);
        }
        if (Vector3.Distance(Player.Transform!.Position, currentWaypoint.Position) > reachDistance)
            return;
        // The next one is taken on the following update, so the step finishes one update after the
        // last is reached.
        currentWaypoint.SetActive(false);
        currentWaypoint = null;
    }
}
