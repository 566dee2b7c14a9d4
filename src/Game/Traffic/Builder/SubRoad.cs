namespace App.Traffic;

/// <summary>A piece of a road from one crossing to the next, or across one.</summary>
public sealed class SubRoad : Component
{
    public SplineRoad ParentRoad { get; init; } = null!;

    /// <summary>The road's own.</summary>
    public List<CenterPoint> CenterPoints { get; init; } = [];

    /// <summary>As its road was drawn, whichever way the lanes on it lead.</summary>
    public Polarity Polarity => Polarity.Positive;

    /// <summary>The crossing within which it lies, if any.</summary>
    public SplineCrossRoadReference? CrossRoadReference { get; set; }

    public List<RoadSubSplinePath> SubSplinePaths { get; } = [];

    /// <summary>What has been made of it.</summary>
    public Road? TrafficRoad { get; set; }
}
