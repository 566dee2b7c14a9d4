/*
 * Checks how roads drawn as splines become centre points, lanes and crossings, and how two line
 * segments meet. The helper Road makes a straight road to the north from a few control points, and
 * a test then updates it alone, through SplineTraffic or together with a crossing. The expected
 * numbers are metres, and speeds for the points along the centre line. Roads must be updated
 * before the crossing that joins them, as the crossing test does.
 */
using App.Traffic;

namespace Game.Tests.Traffic;

/// <summary>What the builder makes of roads as a designer draws them.</summary>
public sealed class RoadBuilderTests : GameTest
{
    /// <summary>Cars are slow for six metres on either side of a place where others join the road.</summary>
    [Theory]
    [InlineData(false, new float[] { 0, 7, 30, 60 }, new[] { 9.5f, 12, 12, 12 })]
    [InlineData(true, new float[] { 0, 1, 7, 13, 24, 30, 36, 60 }, new[] { 6, 6, 7.25f, 7.25f, 6, 6, 9, 9 })]
    public void A_straight_road_has_few_points_and_is_slow_where_others_join_it(bool isJoined, float[] places, float[] speeds)
    {
        var road = Road(RoadType.OnePositiveOneNegative, 0, 30, 60);
        // Constructing the junction is enough to join it to the control point at 30, so the object
        // itself need not be kept. Six metres either side give the new points at 24 and 36.
        if (isJoined)
            _ = new SplineJunction(road.AssignedSpline!.points[1]);
        var traffic = new SplineTraffic();
        _ = new SceneObject("Roads") { Components = { traffic }, Children = { road.Object } };
        traffic.UpdateAllRoads(true, true, true, true);
        // Rounding to two places lets the computed floats be compared exactly with the tables
        // above.
        Assert.Equal(places, road.CenterPoints.Select(static point => MathF.Round(point.Position.Z, 2)));
        Assert.Equal(speeds, road.CenterPoints.Select(static point => MathF.Round(point.SegmentVehicleSpeed, 2)));
    }

    [Theory]
    [InlineData(RoadType.OnePositiveOneNegative, new float[] { 5, -5 })]
    [InlineData(RoadType.TwoPositiveTwoNegative, new float[] { 5, 10, -5, -10 })]
    [InlineData(RoadType.OneNegative, new float[] { -5 })]
    [InlineData(RoadType.TwoPositive, new float[] { 5, 10 })]
    public void Lanes_on_the_right_lead_along_the_road_and_those_on_the_left_back(RoadType type, float[] lanes)
    {
        var road = Road(type, 0, 40);
        road.UpdateRoad(true, true, true, true);
        var graph = new SceneObject("Roads");
        // The index 3 ends up in the name of the finished road, Road3, which lands below graph and
        // is found in the world once that is placed.
        road.FinalizeRoad(graph.Transform, 3, innerRoad: false, optimized: false);
        World.Place(graph);

        Assert.Equal("Road3", World.Find<Road>()!.Object.Name);
        // The road runs north, so the right is positive X. Lanes there begin at Z = 0, and those
        // with a negative offset begin at the far end, Z = 40.
        Assert.Equal(lanes, World.Find<Road>()!.routes.Select(static lane => lane.BeginPosition.X));
        Assert.All(World.Find<Road>()!.routes, static lane => Assert.Equal(lane.offset > 0 ? 0 : 40, lane.BeginPosition.Z, 0.01f));
    }

    [Fact]
    public void A_ring_road_that_nobody_joins_leads_back_to_its_begin()
    {
        var road = Road(RoadType.OnePositive, 0, 40);
        // A third point off the line makes a triangle, which closed then leads from (40, 0, 20)
        // back to the first point.
        road.AssignedSpline!.points.Add(new(new(40, 0, 20)));
        road.AssignedSpline.closed = true;
        road.UpdateRoad(true, true, true, true);
        Assert.Equal(road.CenterPoints[0], Assert.Single(road.SubRoads).CenterPoints[^1]);
    }

    /// <summary>Three roads begin at one place. A designer's rule counts whichever road it names first.</summary>
    [Theory]
    [InlineData(RoadType.OnePositiveOneNegative, false, 3)]
    [InlineData(RoadType.OnePositiveOneNegative, true, 2)]
    [InlineData(RoadType.OnePositive, false, 2)]
    public void Each_road_at_a_crossing_is_joined_with_every_other_but_one_way_roads_are_not(RoadType type, bool hasRule, int pairs)
    {
        // Three roads make three pairs. If the first two are one-way, both lead away from the
        // crossing, so nobody can drive from one to the other and two pairs are left.
        SplineRoad[] roads = [Road(type, 10, 60), Road(type, -10, -60), Road(RoadType.OnePositiveOneNegative, 8, 40)];
        var crossing = new SplineCrossRoad
        {
            ConnectedRoads = [.. roads], SplineConnection = new([.. roads.Select(static road => road.AssignedSpline!.points[0])]),
        };
        _ = new SceneObject("Crossing") { Components = { crossing } };
        // The rule names the roads in the reverse of their order in ConnectedRoads, and must still
        // take away their one pair: 3 - 1 = 2.
        if (hasRule)
            crossing.ForbiddenConnections.Add(new(roads[1], roads[0]) { IsForbidden = true });
        foreach (var road in roads)
        {
            road.ConnectedCrossRoads.Add(new(crossing, crossing.SplineConnection));
            road.UpdateRoad(true, true, true, true);
        }
        // Comes after the loop, because the pairs are made from roads that are already updated and
        // know their crossing.
        crossing.UpdateCrossRoad(reloadAll: true);
        Assert.Equal(pairs, crossing.Pairs.Count);
    }

    [Theory]
    [InlineData(0, 0, 4, 0, 2, -1, 2, 1, true, 2, 0)]
    [InlineData(0, 0, 4, 0, 5, -1, 5, 1, false, 0, 0)]
    [InlineData(0, 0, 4, 0, 6, 0, 2, 0, true, 3, 0)]
    [InlineData(0, 0, 4, 0, 5, 0, 6, 0, false, 0, 0)]
    [InlineData(0, 0, 4, 0, 0, 1, 4, 1, false, 0, 0)]
    public void Lines_meet_where_they_cross_or_in_the_middle_of_what_they_share(
        float x1, float y1, float x2, float y2, float x3, float y3, float x4, float y4, bool meet, float x, float y)
    {
        // Segments on one line meet in the middle of their overlap: 0 to 4 and 6 to 2 share 2 to
        // 4, which gives 3. Where nothing meets, as with parallels, the place is (0, 0).
        Assert.Equal(meet, LineUtil.IntersectLineSegments2D(new(x1, y1), new(x2, y2), new(x3, y3), new(x4, y4), out var place));
        Assert.Equal(new(x, y), place);
    }

    /// <summary>To the north, with control points at so many metres.</summary>
    static SplineRoad Road(RoadType type, params float[] places)
    {
        // The points lie on the Z axis in the order given, so falling places such as -10, -60 make
        // a road to the south.
        var spline = new Spline { points = [.. places.Select(static place => new SplinePoint(new(0, 0, place)))] };
        var road = new SplineRoad { roadType = type, AssignedSpline = spline };
        _ = new SceneObject("Road") { Components = { spline, road } };
        return road;
    }
}
