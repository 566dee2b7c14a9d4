namespace Content.ProvingGround.Roads;

/// <summary>Has the lanes made from the plan. Only they go into the scene.</summary>
static class RoadWorks
{
    public static SceneObject Build()
    {
        var traffic = RoadPlan.Draw();
        traffic.UpdateAllRoads(rebuildCrossRoads: false, updateCenterPoints: true, updateSubSplines: true, updateSubRoads: false);
        var crossings = traffic.FindAllBelow<SplineCrossRoad>();
        crossings.ForEach(Survey);
        traffic.UpdateAllRoads(rebuildCrossRoads: true, updateCenterPoints: false, updateSubSplines: false, updateSubRoads: true);
        foreach (var turn in crossings.SelectMany(static crossing => crossing.Turns))
            if (turn.PairsReference.SubsplinePointA.Point.Polarity == Polarity.Positive)
                turn.ReverseTurn();
        var graph = traffic.FinalizeAllRoads(optimized: false);
        SplineTraffic.FixGeneratedTraffic(graph);
        foreach (var crossing in graph.FindAllBelow<Crossroads>())
            KeepApart(crossing.FindAllBelow<TrafficRoute>());
        return graph.Object;
    }

    /// <summary>Whichever way a road was drawn, lanes out of a crossing are positive there and those into it negative.</summary>
    static void Survey(SplineCrossRoad crossing)
    {
        // Only the bounds are wanted: their centre isn't where the roads meet if one side has none.
        var middle = crossing.centroid;
        crossing.UpdateCentroid();
        crossing.centroid = middle;
        crossing.crossroadBounds = crossing.crossroadBounds.Grown(0.1f);
        foreach (var point in crossing.CenterPoints)
            if (Vector3.Dot(point.ForwardDirection, point.Position - middle) > 0)
                point.ParentRoad.ReversePolarity(point);
    }

    /// <summary>Of two who turn left, towards each other, one waits: in the middle both would stop for the other.</summary>
    static void KeepApart(List<TrafficRoute> ways)
    {
        var left = ways.FindAll(static way => Vector3.Cross(Begin(way), way.GetHeading(way.EndSegment!)).Y < -0.5f);
        foreach (var way in left)
            way.mustBeEmptyRoutes = [.. way.mustBeEmptyRoutes, .. left.Where(other => Vector3.Dot(Begin(way), Begin(other)) < -0.9f)];

        static Vector3 Begin(TrafficRoute way) => way.GetHeading(way.BeginSegment!);
    }
}
