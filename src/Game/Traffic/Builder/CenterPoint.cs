namespace App.Traffic;

/// <summary>One point of a road's centre line.</summary>
public sealed class CenterPoint : Component
{
    /// <summary>The points of the lanes beside it.</summary>
    public List<SubsplinePointReference> SubsplinePointReferences { get; set; } = [];

    /// <summary>On which it stands, if any.</summary>
    public SplinePoint? SplineCP { get; init; }

    /// <summary>Points of other roads that meet here.</summary>
    public List<CenterPoint> ConnectedCenterPoints { get; set; } = [];

    public SplineRoad ParentRoad { get; init; } = null!;

    public bool SlowDownCenterPoint { get; set; }

    public bool InnerCrossroadCP { get; set; }

    public SplineCrossRoad? AssociatedCrossroad { get; set; }

    /// <summary>Metres from the spline's start.</summary>
    public float DistanceOnSpline { get; init; }

    /// <summary>Metres to its neighbours, on average.</summary>
    public float CalculatedSegmentDistance { get; set; } = 1;

    /// <summary>Metres a second on the piece of road that starts here.</summary>
    public float SegmentVehicleSpeed { get; set; } = 14;

    public bool ReversedPolarity { get; set; }

    /// <summary>It was added before or behind a point where one has to be slow.</summary>
    public bool SubdividedPoint { get; set; }

    public Vector3 Position
    {
        get => Transform.Position;
        set => Transform.Position = value;
    }

    public Vector3 ForwardDirection
    {
        get => Transform.Forward;
        set => Transform.Forward = value;
    }

    internal bool IsAtJunction => SplineCP?.Junction is not null;

    /// <summary>The farther apart the points, the straighter the road.</summary>
    public void CalculateSegmentSpeed() => SegmentVehicleSpeed = SlowDownCenterPoint ? ParentRoad.minSpeed
        : Math.Clamp(CalculatedSegmentDistance * ParentRoad.segmentDistanceToSpeedMultiplier, ParentRoad.minSpeed, ParentRoad.maxSpeed);
}
