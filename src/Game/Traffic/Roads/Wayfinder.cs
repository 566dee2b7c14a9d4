namespace App.Traffic;

/// <summary>Knows which turn at the next crossing leads to a place.</summary>
static class Wayfinder
{
    /// <summary>A street and the way over its crossing are two lanes: once round a block.</summary>
    const int LanesAhead = 8;

    /// <summary>What a metre beside the lanes costs, against one on them.</summary>
    const float OffRoad = 3;

    /// <summary>Metres that a turn feels longer: nobody drives around a block to a place right beside the way.</summary>
    const float TurnCost = 10;

    /// <summary>The lane to take after this one.</summary>
    public static TrafficRoute? Choose(TrafficRoute route, Vector3 place)
    {
        TrafficRoute? best = null;
        var least = float.MaxValue;
        for (var i = 0; i < route.NextRouteCount; i++)
            if (route.GetNextRoute(i).OrNull() is { } next && Cost(next, place, LanesAhead) is var cost && cost < least)
                (best, least) = (next, cost);
        return best;
    }

    /// <summary>Metres from the lane's begin to the place, by the best way from there.</summary>
    static float Cost(TrafficRoute route, Vector3 place, int lanesAhead)
    {
        var (nearest, _) = route.GetClosestPosition(place);
        var least = Vector3.Distance(route.BeginPosition, nearest) + Vector3.Distance(nearest, place) * OffRoad + BendCost(route);
        if (lanesAhead == 0)
            return least;
        var length = route.road!.Length + BendCost(route);
        for (var i = 0; i < route.NextRouteCount && length < least; i++)
            if (route.GetNextRoute(i).OrNull() is { } next)
                least = MathF.Min(least, length + Cost(next, place, lanesAhead - 1));
        return least;
    }

    static float BendCost(TrafficRoute route) =>
        Vector3.Dot(route.BeginSegment!.Transform.Forward, route.EndSegment!.Transform.Forward) < 0.5f ? TurnCost : 0;
}
