namespace App.Traffic;

/// <summary>The last step: each piece becomes a road of the graph on which cars drive.</summary>
public sealed partial class SplineRoad
{
    /// <summary>Makes a road of the graph from each piece, except those that lie within a crossing: they are its own.</summary>
    /// <param name="id">In the name of the first; the others count on.</param>
    /// <param name="optimized">Only with the designer's own points.</param>
    public void FinalizeRoad(Transform parent, int id, bool innerRoad, bool optimized)
    {
        foreach (var piece in SubRoads)
            if (piece.CrossRoadReference?.CrossRoad.Exists() != true)
                piece.TrafficRoad = BuildRoad(piece, parent, $"Road{id++}", innerRoad, optimized);
    }

    Road BuildRoad(SubRoad piece, Transform parent, string name, bool isInner, bool optimized)
    {
        var road = new Road();
        parent.Object.Children.Add(new SceneObject(name) { Components = { road } });
        var points = optimized
            ? piece.CenterPoints.FindAll(static point => point.SplineCP is not null || point.AssociatedCrossroad.Exists())
            : piece.CenterPoints;
        for (var i = 0; i < points.Count - 1; i++)
            if (!points[i].Position.IsAt(points[i + 1].Position))
                road.Extend($"Segment_{i}_{name}", points[i].Position, points[i + 1].Position,
                    isInner ? minSpeed : points[i].SegmentVehicleSpeed, isInner ? 0 : Width);
        if (!road.firstRoadSegment.Exists())
            Log.Warning($"{name} of '{this}' has no length: all its points lie at one place.");
        foreach (var lane in piece.SubSplinePaths)
            lane.TrafficRoute = road.AddLane($"{(lane.Offset >= 0 ? "Positive" : "Opposite")}Route_{name}", lane.Offset);
        return road;
    }

    /// <summary>Metres of both sides, of which the wider one counts. Within a crossing nobody looks for a lane.</summary>
    float Width => 2 * (SubSplines.Max(static lane => MathF.Abs(lane.Offset)) + centerOffset);
}
