/*
 * Keeps two joined road ends with the curve and the lane ways laid between them, and reads at each
 * call whether either road has a single lane.
 */
namespace App.Traffic;

/// <summary>Two roads that are joined at a crossing.</summary>
public sealed class CenterPointPairs : Component
{
    public CenterPoint CenterPointA { get; init; } = null!;
    public CenterPoint CenterPointB { get; init; } = null!;

    public Spline? MainTurnSpline { get; set; }

    public List<SubsplinePointPairs> SubPairs { get; set; } = [];

    public bool IsOneLinePair => CenterPointA.ParentRoad.IsOneLineRoad || CenterPointB.ParentRoad.IsOneLineRoad;

    /// <summary>
    /// A's road decides if both have one lane.
    /// </summary>
    public RoadType OneLinerType =>
        CenterPointA.ParentRoad.IsOneLineRoad ? CenterPointA.ParentRoad.roadType : CenterPointB.ParentRoad.roadType;

    /// <summary>
    /// Tells something only for a one-lane pair: TwoPositive would give Negative as well.
    /// </summary>
    public Polarity OneLinerPolarity => OneLinerType == RoadType.OnePositive ? Polarity.Positive : Polarity.Negative;
}
