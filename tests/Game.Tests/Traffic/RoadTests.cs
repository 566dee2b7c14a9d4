/*
 * Checks the geometry of lanes on a finished road and the rules by which cars enter them. Most
 * tests build the same bend with Streets.Build, pick one of its two lanes with Route and compare
 * positions with Near. The lanes lie 3 m either side of the centre line, and distances, offsets
 * and angles are measured in the driving direction of the lane in question. The rules of entry are
 * tested on bare lanes whose counters are set by hand.
 */
using App.Traffic;

namespace Game.Tests.Traffic;

public sealed class RoadTests : GameTest
{
    /// <summary>10 m north, then 20 m east. Traffic drives on the right.</summary>
    static readonly Vector3[] bend = [new(0, 0, 0), new(0, 0, 10), new(20, 0, 10)];

    [Theory]
    [InlineData(TrafficRoutePolarity.Positive, 4, 3, 4)]
    [InlineData(TrafficRoutePolarity.Positive, 15, 5, 7)]
    [InlineData(TrafficRoutePolarity.Positive, 33, 23, 7)]
    [InlineData(TrafficRoutePolarity.Positive, -2, 3, -2)]
    [InlineData(TrafficRoutePolarity.Opposite, 4, 16, 13)]
    [InlineData(TrafficRoutePolarity.Opposite, 24, -3, 6)]
    [InlineData(TrafficRoutePolarity.Opposite, 31, -3, -1)]
    public void Distances_on_a_lane_run_in_driving_direction(TrafficRoutePolarity polarity, float distance, float x, float z)
    {
        var road = Streets.Build(bend);
        Assert.Equal(30, road.Length, 0.001f);

        // At 15 m the right lane is 5 m into the eastward part, and right of east is south: (5,
        // 7). The opposite lane starts at the far end, so 4 m along it is x = 20 - 4 = 16.
        // Distances below 0 or above 30 go straight on beyond the ends.
        Near(new(x, 0, z), Route(road, polarity).GetPosition(distance).Position);
    }

    [Theory]
    [InlineData(TrafficRoutePolarity.Positive, 4, 2, 1, 8)]
    [InlineData(TrafficRoutePolarity.Opposite, -4, 2, 1, 2)]
    [InlineData(TrafficRoutePolarity.Opposite, -3, -1, 0, -1)]
    public void A_car_knows_how_far_it_is_off_its_lane_and_from_the_end(TrafficRoutePolarity polarity, float x, float z,
        float right, float left)
    {
        var route = Route(Streets.Build(bend), polarity);

        // X is the offset to the right of the lane and Z what is left of the segment. Going north
        // at (4, 2), a car is 1 m right of x = 3 and has 10 - 2 = 8 m left; going south, it has 2.
        // Past the end Z turns negative.
        Near(new(right, 0, left), route.GetSegmentRemainDistance(route.road!.firstRoadSegment!, new(x, 0, z)));
    }

    [Theory]
    [InlineData(TrafficRoutePolarity.Positive, 0, 0)]
    [InlineData(TrafficRoutePolarity.Positive, 10, 10)]
    [InlineData(TrafficRoutePolarity.Positive, -10, -10)]
    [InlineData(TrafficRoutePolarity.Opposite, 180, 0)]
    [InlineData(TrafficRoutePolarity.Opposite, 190, 10)]
    [InlineData(TrafficRoutePolarity.Opposite, 170, -10)]
    public void Headings_deviate_to_the_right_of_the_driving_direction(TrafficRoutePolarity polarity, float yaw, float expected)
    {
        var route = Route(Streets.Build(bend), polarity);
        var heading = Vector3.Transform(Vector3.UnitZ, Maths.Euler(0, yaw));

        // The opposite lane heads south here, so a yaw of 190 is 10 degrees to its right and 170
        // is 10 to its left.
        Assert.Equal(expected, route.GetDistanceAngle(route.road!.firstRoadSegment!, heading), 0.05f);
    }

    [Fact]
    public void Lanes_end_at_a_slant_where_the_road_does()
    {
        var road = Streets.Build(bend);
        // With a tangent of 0.5 the begin slips back half a metre for each metre to the right: 3 *
        // 0.5 = 1.5 back at the right lane, and as much forward at the left one, which ends there.
        // The far end stays straight.
        road.firstRoadSegment!.beginTangent = 0.5f;

        Near(new(3, 0, -1.5f), Route(road, TrafficRoutePolarity.Positive).BeginPosition);
        Near(new(-3, 0, 1.5f), Route(road, TrafficRoutePolarity.Opposite).EndPosition);
        Near(new(20, 0, 7), Route(road, TrafficRoutePolarity.Positive).EndPosition);
    }

    [Theory]
    [InlineData(300, false)]
    [InlineData(301, true)]
    public void A_road_that_is_too_long_is_reported(int segments, bool reported)
    {
        // So many segments need one point more: 301 points make 300 segments, which is still
        // allowed.
        Streets.Build([.. Enumerable.Range(0, segments + 1).Select(i => new Vector3(0, 0, i))]);

        Assert.Equal(reported, Log.Errors.Contains("Limit 300 segments per road exceeded."));
    }

    [Fact]
    public void At_a_connector_one_chooses_a_way_across_and_comes_out_on_one_lane()
    {
        var (arriving, leaving) = (Route(Streets.Build(bend), 0), Route(Streets.Build(bend), 0));
        var turns = Enumerable.Range(0, 3).Select(_ => Route(Streets.Build(bend), 0)).ToArray();
        // A connector works both ways. Its mother route may choose among the child routes, while a
        // child route leads only to the mother. A lane without a connector has no next route.
        arriving.endConnector = new() { motherRoute = arriving, childRoutes = turns };
        turns[2].endConnector = new() { motherRoute = leaving, childRoutes = turns };

        Assert.Equal((3, turns[1]), (arriving.NextRouteCount, arriving.GetNextRoute(1)));
        Assert.Equal((1, leaving), (turns[2].NextRouteCount, turns[2].GetNextRoute(0)));
        Assert.Equal((0, null), (leaving.NextRouteCount, leaving.GetNextRoute(0)));
    }

    [Fact]
    public void A_lane_lets_nobody_in_while_others_cross_or_go_first()
    {
        var (crossing, first) = (Route(Streets.Build(bend), 0), Route(Streets.Build(bend), 0));
        // Of the one lane the vehicles count, of the other those who wait; a single one of either
        // shuts this lane, and it opens again at zero.
        var lane = new TrafficRoute { mustBeEmptyRoutes = [crossing], noWaiterRoutes = [first] };
        Assert.True(lane.CanEnter);

        crossing.VehicleCount = 1;
        Assert.False(lane.CanEnter);
        crossing.VehicleCount = 0;
        first.WaiterCount = 1;
        Assert.False(lane.CanEnter);
        first.WaiterCount = 0;
        Assert.True(lane.CanEnter);
    }

    [Fact]
    public void Of_those_who_have_lost_their_patience_he_goes_first_who_has_waited_longest()
    {
        var lane = new TrafficRoute { mustBeEmptyRoutes = [new() { InsistedSince = 20 }] };

        // The other has insisted since 20. Someone who has insisted since 25 came later and must
        // yield, but since 15 is earlier, so he may go. CanEnter stays false even though no
        // vehicle is counted there.
        Assert.Equal((false, false, true), (lane.CanEnter, lane.IsClear(25), lane.IsClear(15)));
    }

    [Fact]
    public void A_burning_car_stands_on_a_lane_far_from_the_player()
    {
        var container = new RoadsContainer();
        var road = Streets.Build(bend, container);

        // Eight metres from the origin still leave room on the last segment. Eighty do not, as the
        // centre line ends about 22 m away, and then the pose comes back empty.
        Assert.True(container.GetCarInFirePosition(Vector3.Zero, 8, out var pose));
        Assert.Equal(road.lastRoadSegment, pose.Segment);
        Assert.Equal(0, pose.Route!.GetDistanceAngle(pose.Segment!, Vector3.Transform(Vector3.UnitZ, pose.Rotation)), 0.05f);
        Assert.Equal(0, pose.Route.GetSegmentRemainDistance(pose.Segment!, pose.Position).X, 0.001f);

        Assert.False(container.GetCarInFirePosition(Vector3.Zero, 80, out pose));
        Assert.Equal(new(null, null, Vector3.Zero, Quaternion.Identity), pose);
    }

    /// <summary>
    /// The polarity serves as an index, so Streets.Build must list the lanes in the order of the
    /// enum's values.
    /// </summary>
    static TrafficRoute Route(Road road, TrafficRoutePolarity polarity) => road.routes[(int)polarity];

    /// <summary>
    /// A centimetre of tolerance absorbs rounding in the rotations.
    /// </summary>
    static void Near(Vector3 expected, Vector3 actual) =>
        Assert.True(Vector3.Distance(expected, actual) < 0.01f, $"{actual} is not {expected}.");
}
