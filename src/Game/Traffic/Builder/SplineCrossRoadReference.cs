namespace App.Traffic;

/// <summary>A crossing that a road joins, and where.</summary>
public sealed record SplineCrossRoadReference(SplineCrossRoad CrossRoad, SplineJunction Connection);
