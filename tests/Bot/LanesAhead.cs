using App.Traffic;

namespace Bots;

/// <summary>The lanes before somebody who drives: to where he wants to go, else straight on for as long as they go.</summary>
public sealed class LanesAhead
{
    /// <summary>Metres that are looked ahead, and that are kept behind.</summary>
    const int Sight = 110, Kept = 200;

    readonly List<Vector3> way = [];
    readonly Vector3? goal;
    TrafficRoute lane;
    int at;

    LanesAhead(TrafficRoute lane, Vector3? goal) => (this.lane, this.goal) = (lane, goal);

    /// <summary>From the lane that leads his way; null far from any street.</summary>
    public static LanesAhead? From(Transform car, Vector3? goal = null)
    {
        if (NearestLane.Find(car.Position, 30, car.Forward) is not var (_, lane))
            return null;
        var lanes = new LanesAhead(lane, goal);
        lanes.Append();
        for (var point = 1; point < lanes.way.Count; point++)
            if (lanes.DistanceTo(point, car) < lanes.DistanceTo(lanes.at, car))
                lanes.at = point;
        return lanes;
    }

    /// <summary>The degrees by which he has to turn, and those of the bend to come.</summary>
    /// <param name="aside">Metres to the right of the lane.</param>
    public (float Turn, float Bend) Follow(Transform car, float speed, float aside = 0)
    {
        while (at < way.Count - 1 && DistanceTo(at + 1, car) <= DistanceTo(at, car))
            at++;
        while (at + Sight > way.Count && lane.NextRouteCount > 0)
        {
            lane = (goal is { } place ? Wayfinder.Choose(lane, place).Turn : null).OrNull()
                ?? Enumerable.Range(0, lane.NextRouteCount).Select(i => lane.GetNextRoute(i)!).MinBy(Bend)!;
            Append();
        }
        return (YawOf(car.InverseTransformPoint(PointBeside(3 + speed * 0.5f, aside))),
            MathF.Abs(Maths.DeltaAngle(car.EulerAngles.Y, YawOf(Ahead(8 + speed * 1.8f) - Ahead(5 + speed * 1.6f)))));
    }

    /// <summary>Metres a second with which he still gets round the bends before him.</summary>
    /// <param name="grip">Metres a second squared that hold him in a bend, and that slow him down before it.</param>
    public float FastestFor(float grip)
    {
        const int Look = 4, Arc = 12;
        var fastest = float.MaxValue;
        for (var metres = 0; metres < Sight - 2 * Arc; metres += Look)
        {
            var bend = MathF.Abs(Maths.DeltaAngle(HeadingAt(metres), HeadingAt(metres + Arc))) * Maths.DegreesToRadians;
            fastest = MathF.Min(fastest, MathF.Sqrt(grip * (Arc / MathF.Max(bend, 0.01f) + 2 * metres)));
        }
        return fastest;
    }

    /// <summary>A point so many metres on, and so many to the right of the lane.</summary>
    public Vector3 PointBeside(float metres, float aside) =>
        Ahead(metres) + Vector3.Transform(Vector3.UnitX * aside, Maths.Euler(0, HeadingAt(metres)));

    public float HeadingAt(float metres) => YawOf(Ahead(metres + 3) - Ahead(metres));

    /// <summary>He is so many metres beside them.</summary>
    public bool IsLost(Transform car, float metres) => DistanceTo(at, car) > metres;

    static float Bend(TrafficRoute lane)
    {
        var (begin, end) = (lane.GetPosition(0).Position, lane.GetPosition(lane.road!.Length).Position);
        return Maths.Angle(lane.GetPosition(1).Position - begin, end - lane.GetPosition(lane.road.Length - 1).Position);
    }

    static float YawOf(Vector3 way) => MathF.Atan2(way.X, way.Z) * Maths.RadiansToDegrees;

    void Append()
    {
        if (way.Count > Kept * 2)
        {
            way.RemoveRange(0, Kept);
            at -= Kept;
        }
        for (var distance = 0f; distance < lane.road!.Length; distance++)
            way.Add(lane.GetPosition(distance).Position);
    }

    /// <summary>Whoever rolls backwards looks behind himself, too.</summary>
    Vector3 Ahead(float metres) => way[Math.Clamp(at + (int)metres, 0, way.Count - 1)];

    float DistanceTo(int point, Transform car) => Maths.Flat(way[point] - car.Position).Length();
}
