/*
 * Builds the scene objects of the traffic network in two passes. The first makes a two-lane road
 * of each street and files its four lane ends under the crossings they touch; the second gives
 * each crossing's lists to a Junction, which adds the turns. The lists must be complete by then,
 * as Junction reads them in its constructor.
 */
using Content.City.Plan;

namespace Content.City.Roads;

/// <summary>
/// Every lane that cars can drive on: one each way in each street, and the turns that join them at the crossings.
/// </summary>
static class TrafficGraph
{
    public static SceneObject Build()
    {
        var arriving = CityLayout.Crossings.ToDictionary(crossing => crossing, _ => new List<LaneEnd>());
        var leaving = CityLayout.Crossings.ToDictionary(crossing => crossing, _ => new List<LaneEnd>());
        var roads = new SceneObject("Roads") { Components = { new RoadsContainer() } };
        foreach (var street in CityLayout.Streets)
        {
            // From the centre line to the lane on the right of those who drive from Start to End;
            // the opposite lane is at minus this.
            var (kind, side) = (street.Kind, street.Right * street.Kind.Lane);
            var road = RoadBuilder.Build(street.Street.Name, [street.Start, street.End], kind.Speed, kind.Roadway * 2, kind.Lane,
                -kind.Lane);
            roads.Children.Add(road.Object);
            // Routes come in the order of the offsets passed above, so swapping those would swap
            // the directions.
            var (up, down) = (road.routes[0], road.routes[1]);
            leaving[street.From].Add(new(street, up, up.beginConnector = Connector(up), street.Start + side, street.Forward));
            arriving[street.To].Add(new(street, up, up.endConnector = Connector(up), street.End + side, street.Forward));
            leaving[street.To].Add(new(street, down, down.beginConnector = Connector(down), street.End - side, -street.Forward));
            arriving[street.From].Add(new(street, down, down.endConnector = Connector(down), street.Start - side,
                -street.Forward));
        }
        return new("Traffic_Generated")
        {
            Children =
            {
                new SceneObject("CrossRoads") { Children = { CityLayout.Crossings.Select(at => new Junction(at, arriving[at],
                    leaving[at]).Object) } },
                roads,
            },
        };
    }

    /// <summary>
    /// The connector's object has no parent yet; Junction adopts and places it.
    /// </summary>
    static RouteConnector Connector(TrafficRoute mother)
    {
        var connector = new RouteConnector { motherRoute = mother };
        new SceneObject("Connector").Components.Add(connector);
        return connector;
    }
}
