namespace App.Traffic;

/// <summary>One lane of a road. All distances along it are metres from its begin, in driving direction.</summary>
public sealed class TrafficRoute : Component
{
    /// <summary>No vehicle may be on these when one enters this lane.</summary>
    public TrafficRoute[] mustBeEmptyRoutes = [];

    /// <summary>Whoever waits to enter these goes first.</summary>
    public TrafficRoute[] noWaiterRoutes = [];

    public TrafficRoutePolarity polarity;

    /// <summary>Speed limits on it are lowered.</summary>
    public bool sharpCurved;

    /// <summary>Metres to the right of the segments' line.</summary>
    public float offset;

    public Road? road;
    public RouteConnector? beginConnector;
    public RouteConnector? endConnector;

    /// <summary>Kept by the road seekers.</summary>
    public int VehicleCount { get; set; }

    /// <summary>Kept by the road seekers.</summary>
    public int WaiterCount { get; set; }

    /// <summary>
    /// Game seconds since when somebody waits for it who has lost his patience: all others who haven't waited longer let him go
    /// first. Infinite for nobody. Kept by the road seekers.
    /// </summary>
    public float InsistedSince { get; set; } = float.PositiveInfinity;

    public bool CanEnter
    {
        get
        {
            foreach (var route in noWaiterRoutes)
                if (route.WaiterCount > 0)
                    return false;
            return IsClear(float.MaxValue);
        }
    }

    /// <summary>Nobody is in the way of somebody who insists on his turn, whoever else may wait.</summary>
    /// <param name="waitsSince">Game seconds.</param>
    public bool IsClear(float waitsSince)
    {
        foreach (var route in mustBeEmptyRoutes)
            if (route.VehicleCount > 0 || route.InsistedSince < waitsSince)
                return false;
        return true;
    }

    public RoadSegment? BeginSegment => IsPositive ? road!.firstRoadSegment : road!.lastRoadSegment;

    public RoadSegment? EndSegment => IsPositive ? road!.lastRoadSegment : road!.firstRoadSegment;

    public Vector3 BeginPosition => IsPositive ? AtFirst : AtLast;

    public Vector3 EndPosition => IsPositive ? AtLast : AtFirst;

    /// <summary>How many lanes one can choose from at the end of this one.</summary>
    public int NextRouteCount =>
        !endConnector.Exists() ? 0 : endConnector.motherRoute == this ? endConnector.childRoutes.Length : 1;

    bool IsPositive => polarity == TrafficRoutePolarity.Positive;

    Vector3 AtFirst
    {
        get
        {
            var first = road!.firstRoadSegment!;
            return Beside(first, first.Transform.Position, first.beginTangent);
        }
    }

    Vector3 AtLast
    {
        get
        {
            var last = road!.lastRoadSegment!;
            return Beside(last, last.EndPosition, last.endTangent);
        }
    }

    public TrafficRoute? GetNextRoute(int index)
    {
        if (!endConnector.Exists())
            return null;
        if (endConnector.motherRoute != this)
            return endConnector.motherRoute;
        return index < endConnector.childRoutes.Length ? endConnector.childRoutes[index] : null;
    }

    public RoadSegment? GetNextSegment(RoadSegment segment) => IsPositive ? segment.nextSegment : segment.previousSegment;

    /// <summary>The driving direction.</summary>
    public Vector3 GetHeading(RoadSegment segment) => IsPositive ? segment.Transform.Forward : -segment.Transform.Forward;

    /// <summary>A distance before the begin or past the end answers a point on the straight extension.</summary>
    public (Vector3 Position, RoadSegment Segment) GetPosition(float distance)
    {
        var segment = BeginSegment!;
        while (distance >= LengthUpTo(segment) && GetNextSegment(segment).Exists())
            segment = GetNextSegment(segment)!;
        var along = IsPositive ? distance - segment.PreviousLength : LengthUpTo(segment) - distance;
        var axes = segment.Transform;
        return (axes.Position + axes.Forward * along + axes.Right * offset, segment);
    }

    public (Vector3 Position, RoadSegment Segment) GetClosestPosition(Vector3 position)
    {
        var (nearest, nearestPoint, leastDistance) = (road!.firstRoadSegment!, Vector3.Zero, float.MaxValue);
        for (var segment = road.firstRoadSegment; segment.Exists(); segment = segment.nextSegment)
        {
            var point = segment.GetClosestPosition(position);
            var distance = Vector3.DistanceSquared(point, position);
            if (distance < leastDistance)
                (nearest, nearestPoint, leastDistance) = (segment, point, distance);
        }
        return (nearestPoint + nearest.Transform.Right * offset, nearest);
    }

    /// <summary>X: how far the position lies to the right of the lane. Z: what is left to the segment's end, negative past it.</summary>
    public Vector3 GetSegmentRemainDistance(RoadSegment segment, Vector3 position)
    {
        var local = segment.GetDistance(position) - new Vector3(offset, 0, 0);
        return IsPositive
            ? local with { Z = segment.Length - local.Z - segment.endTangent * offset }
            : new(-local.X, local.Y, local.Z + segment.beginTangent * offset);
    }

    /// <summary>Degrees by which a direction points to the right of the driving direction.</summary>
    public float GetDistanceAngle(RoadSegment segment, Vector3 direction)
    {
        var local = segment.Transform.InverseTransformDirection(direction);
        var angle = Maths.Angle(Vector3.UnitZ, local) - (IsPositive ? 0 : 180);
        return local.X < 0 ? -angle : angle;
    }

    /// <summary>The first position as seen from the second, in driving direction.</summary>
    public Vector3 GetRelativeDistance(RoadSegment segment, Vector3 position, Vector3 from)
    {
        var local = segment.GetDistance(position) - segment.GetDistance(from);
        return IsPositive ? local : -local;
    }

    float LengthUpTo(RoadSegment segment) => segment.Length + (IsPositive ? segment.PreviousLength : segment.NextLength);

    Vector3 Beside(RoadSegment segment, Vector3 point, float tangent) =>
        point + (segment.Transform.Right - segment.Transform.Forward * tangent) * offset;
}
