/*
 * Checks the network of traffic routes in the loaded city as a graph: each lane must join its
 * followers smoothly, any lane must lead to any other, lanes must keep to the right, and no ring
 * of lanes may wait for each other. Reached walks the graph for the circuit test, and Heading
 * gives directions at the ends of a lane for the geometric ones.
 */
using App.Traffic;

namespace Game.Tests.City;

[Collection("city")]
public sealed class LaneTests(LoadedCity city)
{
    readonly List<TrafficRoute> lanes = World.FindAll<TrafficRoute>();

    [Fact]
    public void Every_lane_leads_on_without_a_jump_or_a_kink()
    {
        Assert.Empty(city.Errors);
        Assert.NotEmpty(lanes);
        foreach (var lane in lanes)
        {
            Assert.True(lane.NextRouteCount > 0, $"{lane.road!.Object.Name} at {lane.EndPosition} is a dead end.");
            for (var i = 0; i < lane.NextRouteCount; i++)
            {
                var next = lane.GetNextRoute(i)!;
                Assert.Equal(0, Vector3.Distance(lane.EndPosition, next.BeginPosition), 0.01f);
                // A turn of more than 15 degrees from one lane to the next counts as a kink.
                Assert.InRange(Maths.Angle(Heading(lane, atEnd: true), Heading(next, atEnd: false)), 0, 15);
            }
        }
    }

    [Fact]
    public void All_lanes_are_one_circuit()
    {
        // One pair for each link, so that the graph can be walked in both directions.
        var followers = lanes.SelectMany(lane => Enumerable.Range(0,
            lane.NextRouteCount).Select(i => (From: lane, To: lane.GetNextRoute(i)!))).ToArray();
        // Forwards, the first lane reaches all others; backwards, all others reach it. Together
        // this means that any lane leads to any other by way of the first.
        Assert.Equal(lanes.Count, Reached(followers.ToLookup(pair => pair.From, pair => pair.To)));
        Assert.Equal(lanes.Count, Reached(followers.ToLookup(pair => pair.To, pair => pair.From)));
    }

    [Fact]
    public void Everybody_drives_on_the_right()
    {
        var streets = lanes.Where(static lane => lane.road!.routes.Length > 1).ToList();
        Assert.NotEmpty(streets);
        // For a lane heading along +Z the cross product is +X, so one that begins 3 m to that side
        // of the road's line gives 3. A lane on the left gives a negative number and fails.
        Assert.All(streets, static lane => Assert.InRange(
            Vector3.Dot(lane.BeginPosition - lane.BeginSegment!.GetClosestPosition(lane.BeginPosition),
                Vector3.Cross(Vector3.UnitY, Heading(lane, atEnd: false))), 1, 12));
    }

    /// <summary>Two who wait for each other would stand there for ever.</summary>
    [Fact]
    public void No_lanes_give_way_in_a_ring()
    {
        // How many lanes each one still has to wait for.
        var open = lanes.ToDictionary(lane => lane, lane => lane.noWaiterRoutes.Length);
        var waiting = lanes.SelectMany(lane => lane.noWaiterRoutes.Select(first => (First: first, Then: lane)))
            .ToLookup(pair => pair.First, pair => pair.Then);
        // Starts with lanes that wait for nobody and frees those behind them step by step. If A
        // waits for B and B for A, both stay at 1, never enter the queue and are left in open.
        var free = new Queue<TrafficRoute>(lanes.Where(lane => open[lane] == 0));
        while (free.TryDequeue(out var lane))
        {
            open.Remove(lane);
            foreach (var then in waiting[lane])
                if (--open[then] == 0)
                    free.Enqueue(then);
        }
        Assert.Empty(open);
    }

    /// <summary>
    /// Counts the lanes that can be reached from the first one, itself included; the set keeps
    /// circuits from being walked twice.
    /// </summary>
    int Reached(ILookup<TrafficRoute, TrafficRoute> followers)
    {
        var reached = new HashSet<TrafficRoute> { lanes[0] };
        var next = new Queue<TrafficRoute>(reached);
        while (next.TryDequeue(out var lane))
            foreach (var follower in followers[lane])
                if (reached.Add(follower))
                    next.Enqueue(follower);
        return reached.Count;
    }

    static Vector3 Heading(TrafficRoute lane, bool atEnd) => lane.GetHeading(atEnd ? lane.EndSegment! : lane.BeginSegment!);
}
