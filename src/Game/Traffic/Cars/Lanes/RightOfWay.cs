namespace App.Traffic;

/// <summary>
/// How a car gets over the next crossing: it waits while others go first, takes its way across for itself, and gives it free when
/// its tail has left it.
/// </summary>
sealed class RightOfWay(RoadSeeker seeker)
{
    /// <summary>Metres before the end of a lane from which on a car waits for the next one.</summary>
    const float WaitingDistance = 20;

    /// <summary>
    /// Metres before a crossing at which a slow car takes its way across for itself, or stops; a fast one as early as it could still
    /// stop, at so many metres a second squared, and so many metres sooner, for it doesn't look all the time.
    /// </summary>
    const float ClaimDistance = 4, Braking = 4, Sooner = 2;

    /// <summary>Seconds after which even those have to wait who would go first: on a busy avenue there is never a gap by itself.</summary>
    const float Patience = 14;

    TrafficRoute? awaited, claimed, left;
    float waitsSince;
    bool isOnLanes, isReserving = true, isInsisting;

    /// <summary>Off: others need not let this car go first.</summary>
    public bool IsReserving
    {
        get => isReserving;
        set
        {
            if (isReserving == value)
                return;
            Count(-1);
            isReserving = value;
            Count(1);
        }
    }

    public bool IsWaiting => isOnLanes && awaited.Exists();

    /// <summary>Metres before the crossing from which on the car can't stop any more.</summary>
    float NoReturn => ClaimDistance + seeker.Speed * seeker.Speed / (2 * Braking);

    bool IsImpatient => Time.Now - waitsSince > Patience;

    /// <summary>It can't go before the other car has left the crossing.</summary>
    public bool WaitsFor(RightOfWay other)
    {
        if (IsWaiting)
            foreach (var lane in awaited!.mustBeEmptyRoutes)
                if (other.IsOn(lane))
                    return true;
        return false;
    }

    /// <summary>From now on others reckon with it.</summary>
    public void Begin()
    {
        isOnLanes = true;
        if (seeker.Route.Exists())
            seeker.Route.VehicleCount++;
        Count(1);
    }

    /// <summary>Off the lanes a car has no rights. It still has to wait, though.</summary>
    public void End()
    {
        if (seeker.Route.Exists())
            seeker.Route.VehicleCount--;
        Free(ref claimed);
        Free(ref left);
        Count(-1);
        isOnLanes = false;
    }

    /// <summary>The lane left counts until the tail is out of it, too.</summary>
    public void Take(TrafficRoute route)
    {
        Free(ref left);
        if (isOnLanes)
        {
            left = seeker.Route;
            route.VehicleCount++;
        }
        Free(ref claimed);
    }

    public void LeaveBehind() => Free(ref left);

    /// <summary>It doesn't want to go there any more.</summary>
    public void Forget()
    {
        Count(-1);
        awaited = null;
        Free(ref claimed);
    }

    /// <param name="distance">Metres to the end of the lane's present segment.</param>
    public void Approach(float distance)
    {
        if (awaited.Exists() && awaited != seeker.NextRoute)
            Forget();
        var claimDistance = NoReturn + Sooner;
        if (!awaited.Exists() && seeker.NextRoute.Exists() && distance < MathF.Max(WaitingDistance, claimDistance)
            && seeker.IsOnLastSegment())
        {
            awaited = seeker.NextRoute;
            waitsSince = Time.Now;
            Count(1);
        }
        // Somebody has stopped it: now others may go first.
        if (distance > claimDistance + Sooner || !isReserving)
            Free(ref claimed);
        else if (isOnLanes && awaited.Exists() && !claimed.Exists() && distance < claimDistance && MayEnter(awaited))
        {
            claimed = awaited;
            claimed.VehicleCount++;
        }
        Insist(isOnLanes && isReserving && awaited.Exists() && !claimed.Exists() && distance < claimDistance && IsImpatient
            && HasRoomBehind(awaited));
    }

    /// <param name="distance">Metres to the end of the lane.</param>
    public bool MayGo(TrafficRoute next, float distance) => next == claimed || (distance > NoReturn || !isOnLanes) && MayEnter(next);

    /// <summary>Nobody stops in the middle of a crossing because there is no room behind it.</summary>
    bool MayEnter(TrafficRoute route) =>
        (route.CanEnter && seeker.Others.OrNull()?.IsAnyAstray(route, seeker) != true || awaited == route && IsImpatient
            && route.IsClear(waitsSince))
        && HasRoomBehind(route);

    bool HasRoomBehind(TrafficRoute route) =>
        route.NextRouteCount != 1 || seeker.Others.OrNull()?.HasRoom(route.GetNextRoute(0)!, seeker.length) != false;

    /// <summary>Be it only with its tail.</summary>
    bool IsOn(TrafficRoute lane) => lane == seeker.Route || lane == left;

    void Insist(bool insists)
    {
        if (isInsisting != insists)
            awaited!.InsistedSince = insists ? waitsSince : float.PositiveInfinity;
        isInsisting = insists;
    }

    void Count(int change)
    {
        if (change < 0)
            Insist(false);
        if (isOnLanes && isReserving && awaited.Exists())
            awaited.WaiterCount += change;
    }

    static void Free(ref TrafficRoute? route)
    {
        if (route.Exists())
            route.VehicleCount--;
        route = null;
    }
}
