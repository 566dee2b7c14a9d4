namespace App.Traffic;

/// <summary>A designer's rule for two roads that meet, whichever is named first.</summary>
public sealed record ForbiddenConnection(SplineRoad RoadA, SplineRoad RoadB)
{
    public bool IsForbidden { get; init; }

    /// <summary>The turns begin at the other road.</summary>
    public bool IsSwitched { get; init; }

    public bool IsOneWay { get; init; }

    internal bool Names(SplineRoad one, SplineRoad other) => RoadA == one && RoadB == other || RoadA == other && RoadB == one;
}
