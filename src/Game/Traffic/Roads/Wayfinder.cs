namespace App.Traffic;

/// <summary>Knows which turn at the next crossing leads to a place, however far it is.</summary>
public static class Wayfinder
{
    /// <summary>What a metre beside the lanes costs, against one on them.</summary>
    const float OffRoad = 3;

    /// <summary>Metres that a turn feels longer: nobody drives around a block to a place right beside the way.</summary>
    const float TurnCost = 10;

    static readonly PriorityQueue<Lead, float> leads = new();
    static readonly HashSet<TrafficRoute> seen = [];

    /// <summary>The lane to take after this one, and how many metres it seems from there.</summary>
    public static (TrafficRoute? Turn, float Way) Choose(TrafficRoute route, Vector3 place)
    {
        FollowTurns(route, first: null, way: 0, place);
        TrafficRoute? best = null;
        var least = float.MaxValue;
        while (leads.TryDequeue(out var lead, out var hope) && hope < least)
        {
            var (lane, first, way) = lead;
            if (!seen.Add(lane))
                continue;
            var (nearest, _) = lane.GetClosestPosition(place);
            var cost = way + BendCost(lane) + Vector3.Distance(lane.BeginPosition, nearest) + Vector3.Distance(nearest, place) * OffRoad;
            if (cost < least)
                (best, least) = (first, cost);
            FollowTurns(lane, first, way + lane.road!.Length + BendCost(lane), place);
        }
        // One lane that is remembered would hold all streets of a city in memory after it was left.
        leads.Clear();
        seen.Clear();
        return (best, least);
    }

    /// <param name="first">The turn with which the way began; null for the ways that begin here.</param>
    static void FollowTurns(TrafficRoute route, TrafficRoute? first, float way, Vector3 place)
    {
        for (var i = 0; i < route.NextRouteCount; i++)
            if (route.GetNextRoute(i).OrNull() is { } next && !seen.Contains(next))
                leads.Enqueue(new(next, first.OrNull() ?? next, way), way + Vector3.Distance(next.BeginPosition, place));
    }

    static float BendCost(TrafficRoute route) =>
        Vector3.Dot(route.BeginSegment!.Transform.Forward, route.EndSegment!.Transform.Forward) < 0.5f ? TurnCost : 0;

    /// <param name="Way">Metres to the lane's begin.</param>
    readonly record struct Lead(TrafficRoute Lane, TrafficRoute First, float Way);
}
