using App.Traffic;

namespace Content.City.Roads;

/// <summary>Puts a road together from the points of its centre line.</summary>
static class RoadBuilder
{
    /// <summary>Low, so that a search around someone high above the street finds none.</summary>
    const float SegmentHeight = 1.5f;

    /// <param name="width">Of the colliders by which segments are found; 0 for none.</param>
    /// <param name="offsets">One a lane, metres to the right; on the left the traffic runs the other way.</param>
    public static Road Build(string name, ReadOnlySpan<Vector3> points, float maxSpeed, float width,
        params ReadOnlySpan<float> offsets)
    {
        var road = new Road();
        var holder = new SceneObject(name) { Transform = { LocalPosition = points[0] }, Components = { road } };
        var segments = new RoadSegment[points.Length - 1];
        for (var i = 0; i < segments.Length; i++)
        {
            segments[i] = Segment(road, points[0], points[i], points[i + 1], maxSpeed, width);
            if (i > 0)
                (segments[i].previousSegment, segments[i - 1].nextSegment) = (segments[i - 1], segments[i]);
        }
        (road.firstRoadSegment, road.lastRoadSegment) = (segments[0], segments[^1]);
        road.routes = new TrafficRoute[offsets.Length];
        for (var i = 0; i < offsets.Length; i++)
        {
            road.routes[i] = new()
            {
                road = road,
                offset = offsets[i],
                polarity = offsets[i] < 0 ? TrafficRoutePolarity.Opposite : TrafficRoutePolarity.Positive,
            };
            holder.Children.Add(new SceneObject($"Lane {i}") { Components = { road.routes[i] } });
        }
        return road;
    }

    static RoadSegment Segment(Road road, Vector3 origin, Vector3 from, Vector3 to, float maxSpeed, float width)
    {
        var length = Vector3.Distance(from, to);
        var segment = new RoadSegment { road = road, maxSpeed = maxSpeed, endPoint = new(0, 0, length) };
        var holder = new SceneObject("Segment") { Layer = Layers.Road, Tag = Tags.RoadSegment, Components = { segment } };
        holder.Transform.SetLocalPose(from - origin, Maths.LookRotation(to - from));
        if (width > 0)
            holder.Components.Add(new BoxCollider
            {
                isTrigger = true, center = new(0, SegmentHeight / 2, length / 2), size = new(width, SegmentHeight, length),
            });
        road.Object.Children.Add(holder);
        return segment;
    }
}
