/*
 * Turns a planned crossing into a Crossroads object with a route for each way across.
 * FinalizeCrossRoad drives it: it drops ways that are gone, lays a temporary inner road for each
 * turn and each piece that leads straight across, has them finalized below the new object, joins
 * them by connectors and then destroys the temporaries. The steps share InnerRoads, SubsplinePairs
 * and the lists of sub-roads, so their order counts. The pieces of road that end here must have
 * their TrafficRoute first, because CreateConnector writes to it.
 */
namespace App.Traffic;

/// <summary>The last step: what the crossing found out becomes a part of the road graph.</summary>
public sealed partial class SplineCrossRoad
{
    /// <summary>Where its roads end, in the order of <see cref="CenterPoints"/>.</summary>
    static readonly string[] arms = ["Bottom", "Right", "Left", "Top"];

    /// <summary>Makes the crossing of the graph: each way across is a road of its own and knows which others have to be empty.</summary>
    /// <param name="traffic">Tells how closely the ways follow their curves.</param>
    public void FinalizeCrossRoad(Transform parent, SplineTraffic traffic)
    {
        // CreateConnector names a connector by the place of its road in CenterPoints, so a fifth
        // road would have no name.
        if (CenterPoints.Count > arms.Length)
            throw new InvalidOperationException($"{CenterPoints.Count} roads end at '{Object.Name}'. {arms.Length} are the most.");
        SubsplinePairs.RemoveAll(static way => !way.Exists());
        // One lost lane point is enough to have the whole crossing joined anew, while a way that
        // is itself gone is just dropped.
        if (SubsplinePairs.Exists(static way => !way.SubsplinePointA.Point.Exists() || !way.SubsplinePointB.Point.Exists()))
            UpdateCrossRoad(reloadAll: true);
        UpdateSubRoadsReferences();
        var straightOn = new List<SubsplinePointPairs>();
        UpdateInnerRoads(straightOn, traffic);

        var crossing = new SceneObject($"CrossRoad {Index}") { Components = { new Crossroads() } };
        parent.Object.Children.Add(crossing);
        // Placed while still empty: what hangs below it would move along.
        crossing.Transform.Position = centroid;
        for (var i = 0; i < InnerRoads.Count; i++)
            InnerRoads[i].FinalizeRoad(crossing.Transform, i, innerRoad: true, optimized: false);
        // Only now, since it reads the TrafficRoute of each inner lane.
        Connect(crossing.Transform);

        foreach (var temporary in (IEnumerable<Component>)[.. InnerRoads, .. straightOn])
            temporary.Object.DestroyNow();
        InnerRoads.Clear();
        // The ways straight across went with their objects just now; those of the turns stay.
        SubsplinePairs.RemoveAll(static way => !way.Exists());
    }

    /// <param name="straightOn">Gets the ways of the roads that pass through.</param>
    public void UpdateInnerRoads(List<SubsplinePointPairs> straightOn, SplineTraffic traffic)
    {
        foreach (var old in InnerRoads)
            old.Object.DestroyNow();
        InnerRoads.Clear();
        foreach (var way in SubsplinePairs)
            AddTurn(way, traffic);
        foreach (var piece in ContainedSubroads)
            if (piece.CenterPoints.Distinct().Count() > 1)
                straightOn.AddRange(AddPassage(piece));
        // Added only after the first loop, which would lay a turn road for them too, though they
        // have no TurnSpline. Connect needs them here, or lanes that only lead straight on would
        // get no connector.
        SubsplinePairs.AddRange(straightOn);
    }

    /// <summary>Where a road's lane meets the crossing.</summary>
    public void CreateConnector(SubsplinePointReference lane, Transform parent, List<RouteConnector> connectors)
    {
        var (place, connector) = (lane.Point.Position, new RouteConnector());
        var name = $"{arms[CenterPoints.IndexOf(lane.Point.ParentCenterPoint)]} {lane.Point.Polarity}";
        var holder = new SceneObject(name) { Components = { connector } };
        parent.Object.Children.Add(holder);
        holder.Transform.Position = place;
        // Found by place: a lane that begins here is taken before one that ends here, and its
        // route and the connector then know each other. If several pieces match, motherRoute is
        // that of the last.
        foreach (var piece in ConnectedSubRoads)
            if (piece.SubSplinePaths.Find(path => path.Begin.IsAt(place)).OrNull() is { } leaving)
                (connector.motherRoute = leaving.TrafficRoute!).beginConnector = connector;
            else if (piece.SubSplinePaths.Find(path => path.End.IsAt(place)).OrNull() is { } arriving)
                (connector.motherRoute = arriving.TrafficRoute!).endConnector = connector;
        connectors.Add(connector);
    }

    void AddTurn(SubsplinePointPairs way, SplineTraffic traffic)
    {
        var (isFromOne, isToOne) = (way.ParentCenterPointA.ParentRoad.IsOneLineRoad, way.ParentCenterPointB.ParentRoad.IsOneLineRoad);
        // One lane right on the curve. A flag is set only if just one of the two roads has a
        // single lane; with both or neither, both are off.
        var road = AddInnerRoad("InnerRoad", new()
        {
            AssignedSpline = way.TurnSpline, IsInnerCrossRoad = true,
            roadType = RoadType.OnePositive, centerOffset = 0, spacingBetweenLines = 0,
            stepSize = traffic.innerCrossroadsStepSize, dotProductThreshold = traffic.innerCrossroadsDotProductThreshold,
            StartsFromOneLinerRoad = isFromOne && !isToOne, EndsInOneLinerRoad = !isFromOne && isToOne,
        });
        road.UpdateRoad(true, true, true, true);
        road.SubSplines[0].CrossRoadSubsplinePair = way;
    }

    /// <summary>The part of a road that leads straight across.</summary>
    IEnumerable<SubsplinePointPairs> AddPassage(SubRoad piece)
    {
        // Runs only as its result is read; AddRange does that at once and to the end.
        var (first, last) = (piece.CenterPoints[0], piece.CenterPoints[^1]);
        var whole = first.ParentRoad;
        var road = AddInnerRoad("InnerRoad_SubRoad", new()
        {
            IsInnerCrossRoad = true, IsInnerCrossRoadSubroad = true,
            roadType = whole.roadType, centerOffset = whole.centerOffset, spacingBetweenLines = whole.spacingBetweenLines,
        });
        // This road has no spline, so UpdateCenterPoints leaves the copies alone.
        road.CenterPoints = piece.CenterPoints.ConvertAll(point => SplineRoad.CloneCenterPoint(point, road.Transform, road));
        road.UpdateRoad(true, true, true, true);
        foreach (var from in first.SubsplinePointReferences)
            foreach (var to in last.SubsplinePointReferences)
                if (from.AssignedPath.PathPolarity == to.AssignedPath.PathPolarity)
                {
                    // Lanes are paired within their polarity: two positive ones at both ends give
                    // 2 × 2 = 4 ways. These have no curve; they show Connect which lanes are in
                    // use.
                    var way = new SubsplinePointPairs
                    {
                        SubsplinePointA = from, SubsplinePointB = to, ParentCenterPointA = first, ParentCenterPointB = last,
                    };
                    Object.Children.Add(new SceneObject("SubsplinePair") { Components = { way } });
                    yield return way;
                }
    }

    SplineRoad AddInnerRoad(string name, SplineRoad road)
    {
        Object.Children.Add(new SceneObject(name) { Components = { road } });
        InnerRoads.Add(road);
        return road;
    }

    /// <summary>Joins the ways across with the roads' lanes, and tells them who else could be there.</summary>
    void Connect(Transform crossing)
    {
        var connectors = new List<RouteConnector>();
        foreach (var point in CenterPoints)
        {
            // Lanes that no way uses get no connector.
            point.SubsplinePointReferences = point.SubsplinePointReferences.FindAll(lane => SubsplinePairs.Exists(
                way => way.SubsplinePointA.AssignedPath == lane.AssignedPath || way.SubsplinePointB.AssignedPath == lane.AssignedPath));
            foreach (var lane in point.SubsplinePointReferences)
                CreateConnector(lane, crossing, connectors);
        }
        var ways = InnerRoads.SelectMany(static road => road.SubRoads).SelectMany(static piece => piece.SubSplinePaths).ToList();
        foreach (var way in ways)
        {
            var route = way.TrafficRoute!;
            route.beginConnector = connectors.MinBy(connector => Vector3.Distance(connector.Transform.Position, way.Begin));
            route.endConnector = connectors.MinBy(connector => Vector3.Distance(connector.Transform.Position, way.End));
            // Lanes of one inner road are left out, so those side by side on a passage do not
            // block each other.
            route.mustBeEmptyRoutes = [.. ways.Where(other => other.ParentRoad != way.ParentRoad && Meet(way, other))
                .Select(static other => other.TrafficRoute!)];
        }
    }

    /// <summary>They begin or end at one place, or their straight connections cut each other on the ground.</summary>
    static bool Meet(RoadSubSplinePath one, RoadSubSplinePath other) => one.Begin.IsAt(other.Begin) || one.End.IsAt(other.End)
        || LineUtil.IntersectLineSegments2D(OnGround(one.Begin), OnGround(one.End), OnGround(other.Begin), OnGround(other.End), out _);

    /// <summary>
    /// Height is left out, so ways above each other count as crossing.
    /// </summary>
    static Vector2 OnGround(Vector3 place) => new(place.X, place.Z);
}
