/*
 * Walks the centre line in order and cuts it at junctions into pieces, each with lanes of its own.
 * UpdateSubroadSegments gathers points into a run, and Cut turns a finished run into a SubRoad
 * below this road. The lanes follow the polarity and offset of those in SubSplines, so centre
 * points and lanes must be up to date before it runs.
 */
namespace App.Traffic;

/// <summary>The third step: pieces from one crossing to the next.</summary>
public sealed partial class SplineRoad
{
    /// <summary>Cuts the road where others join it. Neighbouring pieces share a point.</summary>
    public void UpdateSubroadSegments()
    {
        foreach (var old in SubRoads)
            old.Object.DestroyNow();
        SubRoads.Clear();
        var isRing = AssignedSpline.Exists() && AssignedSpline.closed;
        var run = new List<CenterPoint>();
        for (var i = 0; i < CenterPoints.Count; i++)
        {
            Visit(CenterPoints[i], isEnd: !isRing && i == CenterPoints.Count - 1);
            if (isRing && i == CenterPoints.Count - 1)
                Visit(CenterPoints[0], isEnd: true);
        }

        void Visit(CenterPoint point, bool isEnd)
        {
            run.Add(point);
            // The very first point only opens a run, even at a junction. With points 0 to 4 and a
            // junction at 2, an open road gives 0-1-2 and 2-3-4, a ring 0-1-2 and 2-3-4-0.
            if (!isEnd && (!point.IsAtJunction || run.Count == 1))
                return;
            SubRoads.Add(Cut(run));
            // A new list, because the piece just made keeps the old one.
            run = [point];
        }
    }

    SubRoad Cut(List<CenterPoint> points)
    {
        var subRoad = new SubRoad { ParentRoad = this, CenterPoints = points, CrossRoadReference = CrossingAround(points) };
        Object.Children.Add(new SceneObject($"SubRoad{SubRoads.Count}") { Components = { subRoad } });
        if (subRoad.CrossRoadReference is not null)
            points.ForEach(static point => point.InnerCrossroadCP = true);
        // Adding references here would list these lanes in SubsplinesReferences beside the road's
        // own.
        foreach (var lane in SubSplines)
            subRoad.SubSplinePaths.Add(CreateSubSpline(
                lane.PathPolarity, lane.Offset, subRoad.Transform, points, subRoad.SubSplinePaths.Count, addReference: false));
        return subRoad;
    }

    /// <summary>The crossing in which the whole piece lies, unless it leads from one to another.</summary>
    SplineCrossRoadReference? CrossingAround(List<CenterPoint> points)
    {
        // Subdivided points count as inside without a look at the bounds.
        var around = ConnectedCrossRoads.Find(reference => reference.CrossRoad.Exists()
            && points.TrueForAll(point => point.SubdividedPoint || reference.CrossRoad.crossroadBounds.Contains(point.Position)));
        return points.Select(static point => point.AssociatedCrossroad).Where(static crossing => crossing.Exists()).Distinct().Count() > 1
            ? null : around;
    }
}
