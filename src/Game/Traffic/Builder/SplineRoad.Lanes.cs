namespace App.Traffic;

/// <summary>The second step: lanes beside the centre line.</summary>
public sealed partial class SplineRoad
{
    /// <summary>
    /// The lanes, as many as the road's kind tells. The points of a road, unlike those within a crossing, carry the opposite polarity of
    /// their lane: they tell how the crossing at the road's end sees it. What leads into that is negative there, what leads out positive.
    /// </summary>
    public void UpdateSubSplines()
    {
        foreach (var lane in SubSplines)
            lane.Object.DestroyNow();
        SubSplines.Clear();
        SubsplinesReferences.Clear();
        (Polarity Way, float Offset)[] lanes = roadType switch
        {
            RoadType.OnePositiveOneNegative => [Right(0), Left(0)],
            RoadType.TwoPositiveTwoNegative => [Right(0), Right(1), Left(0), Left(1)],
            RoadType.OnePositive => [Right(0)],
            RoadType.OneNegative => [Left(0)],
            RoadType.TwoPositive => [Right(0), Right(1)],
            _ => [Left(0), Left(1)],
        };
        foreach (var (way, offset) in lanes)
            SubSplines.Add(CreateSubSpline(way, offset, Transform, CenterPoints, SubSplines.Count, addReference: true));
        if (!IsInnerCrossRoad)
            CenterPoints.ForEach(UpdatePolaritySubsplines);

        (Polarity, float) Right(int lane) => (Polarity.Positive, centerOffset + spacingBetweenLines * lane);
        (Polarity, float) Left(int lane) => (Polarity.Negative, -centerOffset - spacingBetweenLines * lane);
    }

    /// <param name="offset">Metres to the right of the centre line.</param>
    /// <param name="addReference">The centre points shall know the lane's points beside them.</param>
    public RoadSubSplinePath CreateSubSpline(
        Polarity polarity, float offset, Transform parent, List<CenterPoint> centerPoints, int index, bool addReference)
    {
        var path = new RoadSubSplinePath { ParentRoad = this };
        parent.Object.Children.Add(new SceneObject($"SubsplinePath{polarity}_{index}") { Components = { path } });
        for (var i = 0; i < centerPoints.Count; i++)
        {
            var center = centerPoints[polarity == Polarity.Positive ? i : centerPoints.Count - 1 - i];
            if (path.CreateSubsplinePoint(center, polarity, offset, path.SubSplinePoints.Count).OrNull() is { } point && addReference)
                AddReference(new(path, point));
        }
        return path;
    }

    /// <summary>Turns the polarity of the lane points beside it into the opposite; the lanes keep theirs.</summary>
    public void UpdatePolaritySubsplines(CenterPoint point)
    {
        if (SubsplinesReferences.TryGetValue(point, out var references))
            foreach (var (_, lanePoint) in references)
                lanePoint.Polarity = lanePoint.Polarity == Polarity.Positive ? Polarity.Negative : Polarity.Positive;
    }

    public void ReversePolarity(CenterPoint point)
    {
        point.ReversedPolarity = !point.ReversedPolarity;
        UpdatePolaritySubsplines(point);
    }

    public void RefreshSubsplineReferences()
    {
        SubsplinesReferences.Clear();
        foreach (var path in SubSplines)
            foreach (var point in path.SubSplinePoints)
                AddReference(new(path, point));
    }

    void AddReference(SubsplinePointReference reference)
    {
        var center = reference.Point.ParentCenterPoint;
        if (!SubsplinesReferences.TryGetValue(center, out var references))
            SubsplinesReferences[center] = references = center.SubsplinePointReferences = [];
        references.Add(reference);
    }
}
