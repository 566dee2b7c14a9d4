namespace App.Traffic;

/// <summary>
/// A crossing in the making: it finds out which roads meet at a junction of splines, and which of their lanes lead into which others.
/// </summary>
public sealed partial class SplineCrossRoad : Component
{
    /// <summary>Metres above and below it that belong to it as well.</summary>
    const float HalfHeight = 50;

    /// <summary>Joins lane points of opposite polarity, not those of the same.</summary>
    public bool ReverseConnection { get; set; }

    /// <summary>Roads with one lane are joined with wider ones only.</summary>
    public bool DontConnectOneLineExists { get; set; } = true;

    /// <summary>A road may be joined with itself.</summary>
    public bool CrossroadFromOneRoad { get; set; }

    public List<ForbiddenConnection> ForbiddenConnections { get; } = [];

    /// <summary>Where the roads begin and end here.</summary>
    public List<CenterPoint> CenterPoints { get; private set; } = [];

    public List<CenterPointPairs> Pairs { get; } = [];

    /// <summary>Every way across.</summary>
    public List<SubsplinePointPairs> SubsplinePairs { get; } = [];

    public List<SplineRoad> ConnectedRoads { get; init; } = [];

    /// <summary>The pieces of road that end here.</summary>
    public List<SubRoad> ConnectedSubRoads { get; } = [];

    /// <summary>Those that lead across.</summary>
    public List<SubRoad> ContainedSubroads { get; } = [];

    /// <summary>The ways across, while the graph is made.</summary>
    public List<SplineRoad> InnerRoads { get; } = [];

    public SplineJunction SplineConnection { get; init; } = null!;

    /// <summary>In its name.</summary>
    public int Index { get; init; }

    /// <summary>Turns bend towards it.</summary>
    public Vector3 centroid;

    /// <summary>Roads within it lead across.</summary>
    public Bounds crossroadBounds = Bounds.Empty;

    readonly List<CrossRoadTurn> turns = [];

    public List<CrossRoadTurn> Turns
    {
        get
        {
            turns.RemoveAll(static turn => !turn.Exists());
            return turns;
        }
    }

    /// <summary>Joins the roads anew, after all of them have their lanes.</summary>
    /// <param name="reloadAll">Off, nothing happens.</param>
    public void UpdateCrossRoad(bool reloadAll)
    {
        if (!reloadAll || !CenterPoints.Exists(static point => point.SubsplinePointReferences.Count > 0))
            return;
        CenterPoints.Clear();
        foreach (var control in SplineConnection.Points)
            if (PointsOn(control).FirstOrDefault().OrNull() is { } point)
            {
                CenterPoints.Add(point);
                point.AssociatedCrossroad = this;
                point.ConnectedCenterPoints = [.. SplineConnection.Points.SelectMany(PointsOn).Where(other => other != point)];
            }
        UpdateCenterPairs();
        LoadSubsplinePointPairs();
        UpdateSubRoadsReferences();
    }

    public void UpdateCenterPairs()
    {
        foreach (var pair in Pairs)
            pair.Object.DestroyNow();
        Pairs.Clear();
        foreach (var point in CenterPoints)
        {
            if (point.ParentRoad.IsOneLineRoad && DontConnectOneLineExists)
                continue;
            foreach (var other in point.ConnectedCenterPoints)
                // The one farther along its road comes first: turns are laid from where a road ends to where another begins.
                if (PlaceOnRoad(point) > PlaceOnRoad(other))
                    TryAddPair(point, other);
                else
                    TryAddPair(other, point);
        }

        static int PlaceOnRoad(CenterPoint point) => point.ParentRoad.CenterPoints.IndexOf(point);
    }

    public void TryAddPair(CenterPoint a, CenterPoint b)
    {
        if (a == b || a.ParentRoad == b.ParentRoad && !CrossroadFromOneRoad)
            return;
        var rule = ForbiddenConnections.Find(rule => rule.Names(a.ParentRoad, b.ParentRoad));
        if (rule is { IsForbidden: true })
            return;
        if (rule is { IsSwitched: true })
            (a, b) = (b, a);
        if (Pairs.Exists(pair => pair.CenterPointA == a && pair.CenterPointB == b || pair.CenterPointA == b && pair.CenterPointB == a))
            return;
        var pair = new CenterPointPairs { CenterPointA = a, CenterPointB = b };
        Object.Children.Add(new SceneObject("CenterPointsPair") { Components = { pair } });
        pair.MainTurnSpline = CreateSubsplineConnection(a.Position, b.Position, pair.Transform);
        Pairs.Add(pair);
    }

    public void UpdateSubRoadsReferences()
    {
        ConnectedSubRoads.Clear();
        ContainedSubroads.Clear();
        foreach (var piece in ConnectedRoads.SelectMany(static road => road.SubRoads))
            if (piece.CrossRoadReference?.CrossRoad == this)
                ContainedSubroads.Add(piece);
            else if (piece.CenterPoints.Exists(CenterPoints.Contains))
                ConnectedSubRoads.Add(piece);
    }

    /// <summary>Finds out how large it is, and puts its object into its middle.</summary>
    public void UpdateCentroid()
    {
        var lanes = CenterPoints.SelectMany(static point => point.SubsplinePointReferences).Select(static lane => lane.Point.Position);
        var bounds = Bounds.Of([.. lanes, .. CenterPoints.Select(static point => point.Position)]);
        centroid = bounds.Center;
        crossroadBounds = bounds.With(centroid + Vector3.UnitY * HalfHeight).With(centroid - Vector3.UnitY * HalfHeight);
        Transform.MoveAlone(centroid);
    }

    /// <summary>The roads have new centre lines.</summary>
    internal void ReloadCenterPoints()
    {
        var found = ConnectedRoads.SelectMany(road => SplineConnection.Points.Select(road.GetAssociatedCenterPoint));
        CenterPoints = [.. found.OfType<CenterPoint>()];
        foreach (var point in CenterPoints)
            point.AssociatedCrossroad = this;
    }

    IEnumerable<CenterPoint> PointsOn(SplinePoint control) =>
        ConnectedRoads.Select(road => road.GetAssociatedCenterPoint(control)).OfType<CenterPoint>();
}
