using App.Traffic;

namespace Game.Tests.Vehicles;

/// <summary>Once round a block of the city, always to the right, and how far somebody has got on it.</summary>
sealed class Lap
{
    /// <summary>Metres a second on the straight and round the corner.</summary>
    const float Fast = 11, Slow = 4.5f;

    readonly List<Vector3> way;
    int at;

    Lap(List<Vector3> way) => this.way = way;

    public Vector3 Start => way[0];

    public float StartYaw => YawOf(way[2] - way[0]);

    public bool IsDone => at >= way.Count - 12;

    /// <summary>One for each block whose streets allow it; no two share a lane.</summary>
    public static IEnumerable<Lap> All()
    {
        var used = new HashSet<TrafficRoute>();
        foreach (var lane in World.FindAll<TrafficRoute>())
            if (lane.endConnector.Exists() && lane.endConnector.motherRoute == lane && Round(lane) is { } lanes
                && !lanes.Any(used.Contains))
            {
                used.UnionWith(lanes);
                yield return new([.. lanes.SelectMany(PointsOf)]);
            }
    }

    /// <summary>Notes where the vehicle is, and answers the degrees it has to turn and the speed it should have.</summary>
    public (float Turn, float Speed) Follow(Transform vehicle, float speed)
    {
        while (at < way.Count - 1 && DistanceTo(at + 1, vehicle) <= DistanceTo(at, vehicle))
            at++;
        var goal = vehicle.InverseTransformPoint(Ahead(2.5f + speed * 0.45f));
        var bend = MathF.Abs(Maths.DeltaAngle(vehicle.EulerAngles.Y, YawOf(Ahead(6 + speed * 1.6f) - Ahead(4 + speed * 1.6f))));
        return (YawOf(goal), Maths.Lerp(Fast, Slow, bend / 45));
    }

    /// <summary>Metres beside the lane.</summary>
    public float Off(Transform vehicle) => DistanceTo(at, vehicle);

    static TrafficRoute[]? Round(TrafficRoute start)
    {
        var lanes = new List<TrafficRoute>();
        for (var (lane, turns) = (start, 0); turns < 4; turns++)
        {
            var turn = Enumerable.Range(0, lane.NextRouteCount).Select(i => lane.GetNextRoute(i)!)
                .FirstOrDefault(next => Maths.DeltaAngle(HeadingOf(next, atEnd: false), HeadingOf(next, atEnd: true)) > 45);
            if (!turn.Exists() || turn.GetNextRoute(0).OrNull() is not { } after)
                return null;
            lanes.AddRange([lane, turn]);
            lane = after;
            if (turns == 3 && lane == start)
                return [.. lanes];
        }
        return null;
    }

    static IEnumerable<Vector3> PointsOf(TrafficRoute lane)
    {
        for (var distance = 0f; distance < lane.road!.Length; distance++)
            yield return lane.GetPosition(distance).Position;
    }

    static float HeadingOf(TrafficRoute lane, bool atEnd) =>
        YawOf(lane.GetHeading(atEnd ? lane.EndSegment! : lane.BeginSegment!));

    static float YawOf(Vector3 way) => MathF.Atan2(way.X, way.Z) * Maths.RadiansToDegrees;

    Vector3 Ahead(float metres) => way[Math.Min(way.Count - 1, at + (int)metres)];

    float DistanceTo(int point, Transform vehicle) => Maths.Flat(way[point] - vehicle.Position).Length();
}
