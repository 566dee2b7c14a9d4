/*
 * Samples the road's spline into CenterPoints and gives each a speed. UpdateCenterPoints replaces
 * the old points: GetCenterPointsOnCurve walks the curve in steps, marks the slow points, adds
 * others around them and measures the gaps, and RecalculateMeansSpeed then smooths the speeds.
 * Each stage reads what the one before it left in the points, so the order is fixed. Roads within
 * a crossing get no added points here, and a road without a spline keeps the points it has.
 */
namespace App.Traffic;

/// <summary>The first step: points along the middle of the road, close together in bends, each with a speed.</summary>
public sealed partial class SplineRoad
{
    public void UpdateCenterPoints()
    {
        if (!AssignedSpline.Exists())
            return;
        foreach (var point in FindAllBelow<CenterPoint>())
            point.Object.DestroyNow();
        CenterPoints = GetCenterPointsOnCurve();
        RecalculateMeansSpeed();
    }

    /// <summary>A point at every control point and wherever the curve turns.</summary>
    public List<CenterPoint> GetCenterPointsOnCurve()
    {
        var (length, controls) = (AssignedSpline!.Length, AssignedSpline.points);
        var last = PlaceAt(controls[0].Distance);
        // The first has none behind it, so it faces the place one step ahead.
        List<CenterPoint> points = [AddPoint(last, PlaceAt(controls[0].Distance + stepSize) - last, controls[0], 0, 1)];
        // None yet, so that the first step always brings a point.
        var heading = Vector3.Zero;
        // Goes up to one step past the end, where PlaceAt stays: with length 10, step 3 and no
        // control point between, 3, 6, 9 and 12 are tried, and 12 is read as 10.
        for (var distance = stepSize; distance <= length + stepSize; distance += stepSize)
        {
            var place = PlaceAt(distance);
            // No way to go means no direction: normalising a zero vector gives NaN.
            if (place.IsAt(last))
                continue;
            // A control point on this stretch takes the place of the step. With step 2 and one at
            // 7, distance becomes 9, the loop makes it 11, and 9 to 11 is searched next.
            if (NextControl(distance - stepSize, distance, last) is { } control)
            {
                place = PlaceAt(control.Distance);
                heading = Vector3.Normalize(place - last);
                points.Add(AddPoint(place, heading, control, control.Distance, points.Count + 1));
                // Right behind a designer's point no other is needed.
                distance = control.Distance + stepSize;
            }
            else
            {
                var way = Vector3.Normalize(place - last);
                // The dot product is 1 straight on and less the sharper the turn: a threshold of
                // 0.01 is reached at about 8 degrees. The step before is the measure, not the last
                // point.
                if (MathF.Abs(1 - Vector3.Dot(way, heading)) >= MathF.Abs(dotProductThreshold))
                    points.Add(AddPoint(place, way, null, distance, points.Count + 1));
                heading = way;
            }
            last = place;
        }
        CalculateSlowDownCenterPoints(points);
        if (!IsInnerCrossRoad)
            points = SubdivideCenterPoints(points, iterations: 1);
        // After the adding, which changes the gaps; the speeds below need them.
        RecalculateSegmentDistances(points);
        foreach (var point in points)
        {
            point.Object.SiblingIndex = int.MaxValue;
            point.CalculateSegmentSpeed();
        }
        return points;
    }

    /// <summary>Marks sharp turns and all that is next to a crossing.</summary>
    public void CalculateSlowDownCenterPoints(List<CenterPoint> points)
    {
        for (var i = 0; i < points.Count - 1; i++)
        {
            var (point, next) = (points[i], points[i + 1]);
            var turn = Maths.Angle(Maths.Flat(point.ForwardDirection), Maths.Flat(next.ForwardDirection));
            // The same angle over a longer distance is a wide bend and not marked.
            var isTurn = turn >= turnDetectionAngleThreshold
                && Vector3.Distance(point.Position, next.Position) < turnDetectionDistanceThreshold;
            point.SlowDownCenterPoint = isTurn || point.IsAtJunction || next.IsAtJunction || i > 0 && points[i - 1].IsAtJunction
                || point.InnerCrossroadCP;
            if (point.SlowDownCenterPoint)
                point.Object.Name = "slowDown_" + point.Object.Name;
        }
    }

    /// <summary>Adds points shortly before and behind each at which cars have to be slow, so that they are slow only there.</summary>
    public List<CenterPoint> SubdivideCenterPoints(List<CenterPoint> points, int iterations)
    {
        if (iterations == 0)
            return points;
        var all = new List<CenterPoint>();
        // In the names of the points.
        var number = 0;
        for (var i = 0; i < points.Count; i++)
        {
            var point = points[i];
            number++;
            if (!point.SlowDownCenterPoint)
            {
                all.Add(point);
                continue;
            }
            var at = point.DistanceOnSpline;
            // A point at 50 and an offset of 5 give 45 and 55, kept within the spline.
            var before = MathF.Max(0, at - slowDownSegmentOffset);
            var behind = MathF.Min(AssignedSpline!.Length, at + slowDownSegmentOffset);
            // The road begins here, or there is one already.
            if (i == 0 || IsAnyWithin(before, at))
            {
                point.Object.Name = $"SlowDown_CenterPoint{number}";
            }
            else
            {
                // None within a crossing, and none right behind it.
                if (!LeadsAcross(i - 1))
                    all.Add(Insert("CenterPointAddedBefore", number++, before, point.Position - PlaceAt(before)));
                point.Object.Name = $"CenterPoint{number}";
                // Equal places switch off the point behind, in the test below.
                if (LeadsAcross(i - 1))
                    behind = at;
            }
            all.Add(point);
            // The test for the last point stands before LeadsAcross, which reads the point after
            // it.
            if (behind == at || i == points.Count - 1 || LeadsAcross(i) || IsAnyWithin(at, behind))
                continue;
            all.Add(Insert("CenterPointAddedAfter", ++number, behind, PlaceAt(behind) - point.Position));

            bool IsAnyWithin(float from, float to) =>
                points.Exists(other => other != point && other.DistanceOnSpline >= from && other.DistanceOnSpline <= to);
        }
        // Slow points at 50 and 57 with an offset of 5 do not see each other's added ones and give
        // 45, 50, 55, 52, 57; 52 is not above 55 and drops out.
        var inOrder = all.Where((point, i) => i == 0 || point.DistanceOnSpline > all[i - 1].DistanceOnSpline).ToList();
        // Added points are not marked as slow, so a further pass does not split around them.
        return IsInnerCrossRoad ? inOrder : SubdivideCenterPoints(inOrder, iterations - 1);

        bool LeadsAcross(int index) => points[index].IsAtJunction && points[index + 1].IsAtJunction;

        CenterPoint Insert(string name, int index, float distance, Vector3 forward)
        {
            var point = AddPoint(PlaceAt(distance), forward, null, distance, index);
            point.Object.Name = name + index;
            // Turns do not start or end at it: LanePoints passes over it.
            point.SubdividedPoint = true;
            return point;
        }
    }

    public void RecalculateSegmentDistances(List<CenterPoint> points)
    {
        for (var i = 0; i < points.Count; i++)
        {
            var before = i > 0 ? Vector3.Distance(points[i].Position, points[i - 1].Position) : 0;
            var behind = i < points.Count - 1 ? Vector3.Distance(points[i].Position, points[i + 1].Position) : 0;
            // Gaps of 4 and 6 give 5; the first and the last point take their one gap whole, and a
            // lone point gets 0.
            points[i].CalculatedSegmentDistance = (before + behind) / (i > 0 && i < points.Count - 1 ? 2 : 1);
        }
    }

    /// <summary>Nobody brakes all at once: each point takes half of its speed from the next.</summary>
    public void RecalculateMeansSpeed()
    {
        for (var i = 0; i < CenterPoints.Count - 1; i++)
        {
            var (point, next) = (CenterPoints[i], CenterPoints[i + 1]);
            // Works the speed out afresh, so that the mean of the last round does not count twice:
            // 10, 20, 30 become 15, 25, 25. The last point shares the mean of the one before.
            point.CalculateSegmentSpeed();
            next.CalculateSegmentSpeed();
            point.SegmentVehicleSpeed = next.SegmentVehicleSpeed = (point.SegmentVehicleSpeed + next.SegmentVehicleSpeed) / 2;
        }
    }

    public static CenterPoint AddCenterPoint(Transform parent, SplineRoad road, Vector3 position, Vector3 forward,
        SplinePoint? controlPoint, float distanceOnSpline, int index)
    {
        var point = new CenterPoint { SplineCP = controlPoint, ParentRoad = road, DistanceOnSpline = distanceOnSpline };
        parent.Object.Children.Add(new SceneObject($"CenterPoint{index}") { Components = { point } });
        point.Transform.SetPose(position, Maths.LookRotation(forward));
        return point;
    }

    /// <summary>
    /// The copy keeps control point and distance, so it still counts as being at a junction; marks,
    /// speed and lanes are not copied.
    /// </summary>
    public static CenterPoint CloneCenterPoint(CenterPoint point, Transform parent, SplineRoad road) =>
        AddCenterPoint(parent, road, point.Position, point.ForwardDirection, point.SplineCP, point.DistanceOnSpline, 0);

    CenterPoint AddPoint(Vector3 place, Vector3 forward, SplinePoint? control, float distance, int index) =>
        AddCenterPoint(Transform, this, place, forward, control, distance, index);

    /// <summary>Beyond its end the spline stays there, even if it is closed.</summary>
    Vector3 PlaceAt(float distance) => AssignedSpline!.PositionAt(MathF.Min(distance, AssignedSpline.Length));

    /// <summary>The first control point on this stretch that lies elsewhere than the last point.</summary>
    SplinePoint? NextControl(float from, float to, Vector3 last)
    {
        var controls = AssignedSpline!.points;
        // The first control point has its point from the start.
        for (var i = 1; i < controls.Count; i++)
            if (controls[i].Distance >= from && controls[i].Distance <= to && !PlaceAt(controls[i].Distance).IsAt(last))
                return controls[i];
        return null;
    }
}
