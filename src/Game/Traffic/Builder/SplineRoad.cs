namespace App.Traffic;

/// <summary>
/// A road as a designer draws it, a spline and its kind. From them it makes a centre line, lanes, and the pieces between crossings, of
/// which the road graph is built. None of this is needed once the graph is there.
/// </summary>
public sealed partial class SplineRoad : Component
{
    public RoadType roadType;

    /// <summary>Metres from the centre line to the first lane on either side, and from one lane to the next.</summary>
    public float centerOffset = 5, spacingBetweenLines = 5;

    /// <summary>Metres from one look at the spline to the next.</summary>
    public float stepSize = 3;

    /// <summary>A bend counts when one direction is so far from the last: 1 less their dot product.</summary>
    public float dotProductThreshold = 0.0005f;

    /// <summary>Cars slow down where the road turns by so many degrees within so many metres.</summary>
    public float turnDetectionAngleThreshold = 4, turnDetectionDistanceThreshold = 3;

    /// <summary>Metres a second.</summary>
    public float minSpeed = 6, maxSpeed = 12;

    /// <summary>Metres a second for every metre from one point of the centre line to the next.</summary>
    public float segmentDistanceToSpeedMultiplier = 1;

    /// <summary>Metres for which cars are slow before and behind a place where they have to be.</summary>
    public float slowDownSegmentOffset = 6;

    public Vector3 centroid;

    /// <summary>The road's centre line.</summary>
    public Spline? AssignedSpline { get; set; }

    public List<SplineCrossRoadReference> ConnectedCrossRoads { get; } = [];

    /// <summary>In order along the spline.</summary>
    public List<CenterPoint> CenterPoints { get; set; } = [];

    /// <summary>The lanes.</summary>
    public List<RoadSubSplinePath> SubSplines { get; } = [];

    /// <summary>The pieces between crossings, and those that lead straight across one.</summary>
    public List<SubRoad> SubRoads { get; } = [];

    /// <summary>It leads across a crossing, which has made it for itself.</summary>
    public bool IsInnerCrossRoad { get; init; }

    /// <summary>It is the part of a longer road that passes through the crossing.</summary>
    public bool IsInnerCrossRoadSubroad { get; init; }

    /// <summary>Raised by whoever has changed the spline.</summary>
    public Signal<Spline> onRefreshEvent { get; } = new();

    public Dictionary<CenterPoint, List<SubsplinePointReference>> SubsplinesReferences { get; } = [];

    /// <summary>Only one of the two roads that it joins has a single lane.</summary>
    public bool StartsFromOneLinerRoad { get; init; }

    /// <inheritdoc cref="StartsFromOneLinerRoad"/>
    public bool EndsInOneLinerRoad { get; init; }

    public bool IsOneLineRoad => roadType is RoadType.OnePositive or RoadType.OneNegative;

    protected override void OnCreated()
    {
        UpdateSubroadSegments();
        RefreshSubsplineReferences();
    }

    /// <summary>Makes those parts anew that it is told to. Each step needs those before it.</summary>
    public void UpdateRoad(bool reloadCrossroads, bool updateCenterPoints, bool updateSubSplines, bool updateSubRoads)
    {
        if (updateCenterPoints)
            UpdateCenterPoints();
        if (updateSubSplines)
            UpdateSubSplines();
        if (updateSubRoads)
            UpdateSubroadSegments();
        if ((reloadCrossroads || updateCenterPoints) && !IsInnerCrossRoad)
            foreach (var reference in ConnectedCrossRoads)
                reference.CrossRoad.ReloadCenterPoints();
    }

    public CenterPoint? GetAssociatedCenterPoint(SplinePoint controlPoint) => CenterPoints.Find(point => point.SplineCP == controlPoint);

    public void FlipDirection() => AssignedSpline!.Reverse();

    public void RegisterOnRefreshEvent() => onRefreshEvent.Add(SplineRefreshed);

    public void SplineRefreshed(Spline spline) => UpdateRoad(true, true, true, true);

    /// <summary>Puts the object into the middle of its road.</summary>
    public void UpdateCentroid()
    {
        centroid = CenterPoints[CenterPoints.Count / 2].Position;
        Transform.MoveAlone(centroid);
    }

    public override string ToString() => AssignedSpline.Exists() ? AssignedSpline.Object.Name : base.ToString();
}
