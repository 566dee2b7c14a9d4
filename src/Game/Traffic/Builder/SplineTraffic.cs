namespace App.Traffic;

/// <summary>
/// Turns all roads and crossings that are drawn below it into the road graph on which cars drive. It works while a scene is built, and
/// stays out of it.
/// </summary>
public sealed class SplineTraffic : Component
{
    /// <summary>Metres a second.</summary>
    public float minCarSpeed = 6, maxCarSpeed = 12;

    /// <summary>For all roads; see there.</summary>
    public float slowDownSegmentOffset = 6, segmentDistanceToSpeedMultiplier = 1,
        turnDetectionAngleThreshold = 4, turnDetectionDistanceThreshold = 3,
        roadsIterationStepSize = 7, roadsDotProductThreshold = 0.001f;

    /// <summary>For the ways across crossings.</summary>
    public float innerCrossroadsStepSize = 6, innerCrossroadsDotProductThreshold = 0.01f;

    /// <summary>Metres, farther than any city reaches.</summary>
    const float Anywhere = 9999;

    List<SplineRoad> Roads => FindAllBelow<SplineRoad>();

    List<SplineCrossRoad> Crossings => FindAllBelow<SplineCrossRoad>();

    public void UpdateAllRoads(bool rebuildCrossRoads, bool updateCenterPoints, bool updateSubSplines, bool updateSubRoads)
    {
        var (roads, crossings) = (Roads, Crossings);
        foreach (var road in roads)
        {
            road.stepSize = roadsIterationStepSize;
            road.dotProductThreshold = roadsDotProductThreshold;
            road.UpdateRoad(rebuildCrossRoads, updateCenterPoints, updateSubSplines, updateSubRoads);
        }
        if (rebuildCrossRoads)
            foreach (var crossing in crossings)
                crossing.UpdateCrossRoad(reloadAll: true);
        UpdateSpeeds();
    }

    public void UpdateSpeeds()
    {
        foreach (var road in Roads)
        {
            (road.minSpeed, road.maxSpeed) = (minCarSpeed, maxCarSpeed);
            road.segmentDistanceToSpeedMultiplier = segmentDistanceToSpeedMultiplier;
            road.slowDownSegmentOffset = slowDownSegmentOffset;
            road.turnDetectionAngleThreshold = turnDetectionAngleThreshold;
            road.turnDetectionDistanceThreshold = turnDetectionDistanceThreshold;
            road.CalculateSlowDownCenterPoints(road.CenterPoints);
            road.RecalculateMeansSpeed();
        }
    }

    /// <summary>The graph stands for itself. Its lanes lead on from each other after <see cref="FixGeneratedTraffic"/>.</summary>
    /// <param name="optimized">Only with the designers' own points.</param>
    public TrafficManager FinalizeAllRoads(bool optimized)
    {
        var manager = new TrafficManager();
        var (crossRoads, roads) = (new SceneObject("CrossRoads"), new SceneObject("Roads") { Components = { new RoadsContainer() } });
        new SceneObject("Traffic_Generated") { Children = { crossRoads, roads } }.Components.Add(manager);
        var id = 0;
        foreach (var road in Roads)
            road.FinalizeRoad(roads.Transform, id++, innerRoad: false, optimized);
        foreach (var crossing in Crossings)
            crossing.FinalizeCrossRoad(crossRoads.Transform, this);
        return manager;
    }

    /// <summary>Tells every lane where it leads.</summary>
    public static void FixGeneratedTraffic(TrafficManager manager)
    {
        var crossings = manager.FindAllBelow<Crossroads>();
        // The roads, not the crossings, which come first.
        var lanes = manager.Object.Children[1].FindAllBelow<Road>().SelectMany(static road => road.routes).ToList();
        var ends = lanes.SelectMany(static lane => new[] { (lane, lane.BeginPosition), (lane, lane.EndPosition) }).ToList();
        var connectors = crossings.SelectMany(static crossing => crossing.FindAllBelow<RouteConnector>()).ToList();
        foreach (var connector in connectors)
            if (!connector.motherRoute.Exists())
                Adopt(connector, FindClosestRoadByRoadPoints(connector.Transform.Position, ends));
        foreach (var crossing in crossings)
        {
            var ways = crossing.FindAllBelow<TrafficRoute>();
            foreach (var connector in crossing.FindAllBelow<RouteConnector>())
                connector.childRoutes = [.. ways.Where(way => way.beginConnector == connector || way.endConnector == connector)];
        }
        foreach (var lane in lanes)
            Complete(lane, connectors.FindAll(connector => connector.motherRoute == lane));
    }

    public static TrafficRoute? FindClosestRoadByRoadPoints(Vector3 point, List<(TrafficRoute Lane, Vector3 Point)> ends)
    {
        var nearest = ends.MinBy(end => Vector3.Distance(end.Point, point));
        return nearest.Lane.Exists() && Vector3.Distance(nearest.Point, point) < Anywhere ? nearest.Lane : null;
    }

    static void Adopt(RouteConnector connector, TrafficRoute? lane)
    {
        if (!lane.Exists())
            return;
        connector.motherRoute = lane;
        var place = connector.Transform.Position;
        if (Vector3.Distance(place, lane.BeginPosition) < Vector3.Distance(place, lane.EndPosition))
            lane.beginConnector = connector;
        else
            lane.endConnector = connector;
    }

    /// <summary>The nearest connectors are the lane's, the one at its end only if it is nearer than the one at its begin.</summary>
    static void Complete(TrafficRoute lane, List<RouteConnector> own)
    {
        var least = Anywhere;
        lane.beginConnector = Nearest(lane.BeginPosition).OrNull() ?? lane.beginConnector;
        lane.endConnector = Nearest(lane.EndPosition).OrNull() ?? lane.endConnector;

        RouteConnector? Nearest(Vector3 place)
        {
            RouteConnector? nearest = null;
            foreach (var connector in own)
                if (Vector3.Distance(connector.Transform.Position, place) is var distance && distance < least)
                    (nearest, least) = (connector, distance);
            return nearest;
        }
    }
}
