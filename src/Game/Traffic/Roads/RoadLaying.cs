namespace App.Traffic;

/// <summary>Puts a road together while its scene is built.</summary>
public static class RoadLaying
{
    /// <summary>Low, so that a search around someone high above the street finds none.</summary>
    const float SegmentHeight = 1.5f;

    /// <summary>Goes on with a straight piece.</summary>
    /// <param name="maxSpeed">Metres a second.</param>
    /// <param name="width">Of the collider by which the piece is found; 0 for none.</param>
    public static RoadSegment Extend(this Road road, string name, Vector3 from, Vector3 to, float maxSpeed, float width)
    {
        var length = Vector3.Distance(from, to);
        var segment = new RoadSegment { road = road, maxSpeed = maxSpeed, endPoint = new(0, 0, length) };
        var holder = new SceneObject(name) { Layer = Layers.Road, Tag = Tags.RoadSegment, Components = { segment } };
        road.Object.Children.Add(holder);
        holder.Transform.SetPose(from, Maths.LookRotation(to - from));
        if (width > 0)
            holder.Components.Add(new BoxCollider
            {
                isTrigger = true, center = new(0, SegmentHeight / 2, length / 2), size = new(width, SegmentHeight, length),
            });
        if (road.lastRoadSegment.Exists())
            (segment.previousSegment, road.lastRoadSegment.nextSegment) = (road.lastRoadSegment, segment);
        else
            road.firstRoadSegment = segment;
        return road.lastRoadSegment = segment;
    }

    /// <param name="offset">Metres to the right; on the left the traffic runs the other way.</param>
    public static TrafficRoute AddLane(this Road road, string name, float offset)
    {
        var lane = new TrafficRoute
        {
            road = road, offset = offset, polarity = offset < 0 ? TrafficRoutePolarity.Opposite : TrafficRoutePolarity.Positive,
        };
        road.Object.Children.Add(new SceneObject(name) { Components = { lane } });
        road.routes = [.. road.routes, lane];
        return lane;
    }
}
