namespace App.Traffic;

/// <summary>Finds the lane on which, or beside which, something stands.</summary>
public static class NearestLane
{
    /// <summary>Metres that a lane counts as farther away for every degree by which it leads elsewhere.</summary>
    const float DetourPerDegree = 0.15f;

    static readonly int roadMask = Layers.Mask(Layers.Road);
    static readonly Collider[] colliders = new Collider[64];

    /// <param name="heading">Where one would like to drive; zero for anywhere.</param>
    public static (RoadSegment Segment, TrafficRoute Route)? Find(Vector3 position, float radius, Vector3 heading = default)
    {
        (RoadSegment, TrafficRoute)? nearest = null;
        var least = float.MaxValue;
        var count = PhysicsQuery.OverlapSphere(position, radius, colliders, roadMask);
        for (var i = 0; i < count; i++)
            foreach (var route in colliders[i].Find<RoadSegment>().OrNull()?.road.OrNull()?.routes ?? [])
            {
                var (point, segment) = route.GetClosestPosition(position);
                var distance = Vector3.Distance(point, position);
                if (heading != default)
                    distance += MathF.Abs(route.GetDistanceAngle(segment, heading)) * DetourPerDegree;
                if (distance <= least)
                    (least, nearest) = (distance, (segment, route));
            }
        return nearest;
    }
}
