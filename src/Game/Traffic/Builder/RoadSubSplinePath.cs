namespace App.Traffic;

/// <summary>A lane in the making: one point beside each of the centre line, in driving direction.</summary>
public sealed class RoadSubSplinePath : Component
{
    public List<SubsplinePoint> SubSplinePoints { get; } = [];

    /// <summary>Metres to the right of the centre line, in the spline's direction.</summary>
    public float Offset { get; private set; }

    /// <summary>The turn at a crossing for which it was made, if any.</summary>
    public SubsplinePointPairs? CrossRoadSubsplinePair { get; set; }

    /// <summary>What has been made of it.</summary>
    public TrafficRoute? TrafficRoute { get; set; }

    public SplineRoad ParentRoad { get; init; } = null!;

    public Polarity PathPolarity => Offset >= 0 ? Polarity.Positive : Polarity.Negative;

    internal Vector3 Begin => SubSplinePoints[0].Position;

    internal Vector3 End => SubSplinePoints[^1].Position;

    protected override void OnEnabled()
    {
        SubSplinePoints.Clear();
        FindAllBelow(SubSplinePoints);
    }

    /// <summary>Null where the lane has a point already.</summary>
    public SubsplinePoint? CreateSubsplinePoint(CenterPoint center, Polarity polarity, float offset, int pointIndex)
    {
        var forward = center.ForwardDirection;
        var place = center.Position + new Vector3(forward.Z, 0, -forward.X) * offset;
        if (SubSplinePoints.Exists(point => point.Position.IsAt(place)))
            return null;
        Offset = offset;
        var point = new SubsplinePoint { Polarity = polarity, ParentCenterPoint = center, ParentSubSplinePath = this, Offset = offset };
        Object.Children.Add(new SceneObject($"SubsplinePoint{pointIndex}") { Components = { point } });
        point.Transform.SetPose(place, center.Transform.Rotation);
        SubSplinePoints.Add(point);
        return point;
    }
}
