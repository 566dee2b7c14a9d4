namespace App.Traffic;

/// <summary>A way across a crossing, from the end of one lane to the begin of another.</summary>
public sealed class SubsplinePointPairs : Component
{
    /// <summary>The roads to which it belongs; none for a road that leads straight on.</summary>
    public CenterPointPairs? ParentCenterPointPair { get; set; }

    public SubsplinePointReference SubsplinePointA { get; set; } = null!;
    public SubsplinePointReference SubsplinePointB { get; set; } = null!;
    public CenterPoint ParentCenterPointA { get; set; } = null!;
    public CenterPoint ParentCenterPointB { get; set; } = null!;

    public CrossRoadTurn? Turn { get; set; }

    public List<CenterPoint> CenterPoints { get; init; } = [];

    public Spline? TurnSpline { get; set; }

    public void Reverse()
    {
        TurnSpline!.Reverse();
        (SubsplinePointA, SubsplinePointB) = (SubsplinePointB, SubsplinePointA);
        (ParentCenterPointA, ParentCenterPointB) = (ParentCenterPointB, ParentCenterPointA);
    }
}
