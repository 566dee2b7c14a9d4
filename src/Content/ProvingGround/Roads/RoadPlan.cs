namespace Content.ProvingGround.Roads;

/// <summary>
/// Where the roads of the proving ground lie: a ring with a bend, a road across it, and a loop at its end in which one turns. One road
/// crosses the other, and ends at it farther on.
/// </summary>
static class RoadPlan
{
    /// <summary>Metres from the middle of a road to that of a lane, and to its edge.</summary>
    public const float Lane = 3, Edge = 5.5f;

    /// <summary>Metres from the middle of a crossing to where its roads end. Two who turn left towards each other have room then.</summary>
    public const float Reach = 15;

    /// <summary>The last one is where the loop begins and ends.</summary>
    static readonly Vector3 crossing = new(0, 0, 110), fork = new(0, 0, 190), turningPlace = new(0, 0, 47);

    /// <summary>
    /// What is painted at each of them: a line to stop for whoever comes with such a heading in degrees, and a corner to the right of him.
    /// </summary>
    public static readonly (Vector3 Middle, int[] Stops, int[] Corners)[] Paint =
        [(crossing, [0, 90, 180, 270], [0, 90, 180, 270]), (fork, [0, 90, 270], [0, 90]), (turningPlace, [], [180, 270])];

    public static SplineTraffic Draw()
    {
        SplineRoad[] roads =
        [
            Road("Ring", new() { centerOffset = Lane }, closed: true,
                (15, 110, 90), (45, 110, 90), (70, 135, 0), (70, 165, 0), (45, 190, 270), (15, 190, 270), (-15, 190, 270), (-45, 190, 270),
                (-70, 165, 180), (-64.1f, 150.9f, 135), (-58.3f, 136.7f, 180), (-31.6f, 110, 90), (-15, 110, 90)),
            Road("Across", new() { centerOffset = Lane }, closed: false, (0, 62, 0), (0, 95, 0), (0, 125, 0), (0, 175, 0)),
            Road("Loop", new() { centerOffset = 0, roadType = RoadType.OnePositive }, closed: false,
                (-15, 50, 270), (-24, 50, 270), (-37, 37, 180), (-24, 24, 90), (15, 24, 90), (28, 37, 0), (15, 50, 270)),
        ];
        var traffic = new SplineTraffic
        {
            maxCarSpeed = 14, segmentDistanceToSpeedMultiplier = 1.9f, roadsIterationStepSize = 4, innerCrossroadsStepSize = 2,
            innerCrossroadsDotProductThreshold = 0.0005f,
        };
        _ = new SceneObject("Roads")
        {
            Components = { traffic },
            Children =
            {
                roads.Select(static road => road.Object),
                Join(0, crossing, Reach, roads), Join(1, fork, Reach, roads), Join(2, turningPlace, 16, roads),
            },
        };
        return traffic;
    }

    /// <param name="points">On the ground, with the heading there in degrees. Between them the road runs straight or in an arc.</param>
    static SplineRoad Road(string name, SplineRoad road, bool closed, params (float X, float Z, float Yaw)[] points)
    {
        road.AssignedSpline = new()
        {
            closed = closed,
            points = [.. points.Select((point, i) => Point(point, points[i > 0 ? i - 1 : ^1], points[(i + 1) % points.Length]))],
        };
        // From now on it is the road's Object.
        _ = new SceneObject(name) { Components = { road.AssignedSpline, road } };
        return road;
    }

    static SplinePoint Point((float X, float Z, float Yaw) at, (float X, float Z, float Yaw) last, (float X, float Z, float Yaw) next)
    {
        var heading = Vector3.Transform(Vector3.UnitZ, Maths.Euler(0, at.Yaw));
        return new(new(at.X, 0, at.Z)) { autoHandles = false, handleIn = heading * -Handle(last), handleOut = heading * Handle(next) };

        // So long that the curve to the other point is a part of a circle.
        float Handle((float X, float Z, float Yaw) other)
        {
            var flatness = MathF.Cos(Maths.DeltaAngle(at.Yaw, other.Yaw) / 4 * Maths.DegreesToRadians);
            return Vector2.Distance(new(at.X, at.Z), new(other.X, other.Z)) / (3 * flatness * flatness);
        }
    }

    /// <summary>Joins whatever begins, ends or passes within reach.</summary>
    static SceneObject Join(int index, Vector3 middle, float reach, SplineRoad[] roads)
    {
        var junction = new SplineJunction();
        var crossing = new SplineCrossRoad { Index = index, SplineConnection = junction, centroid = middle, ReverseConnection = true };
        foreach (var road in roads)
        {
            var ends = road.AssignedSpline!.points.FindAll(point => Vector3.Distance(point.position, middle) <= reach);
            if (ends.Count == 0)
                continue;
            ends.ForEach(junction.Add);
            crossing.ConnectedRoads.Add(road);
            road.ConnectedCrossRoads.Add(new(crossing, junction));
        }
        return new($"Crossing {index}") { Components = { crossing } };
    }
}
