namespace App.Traffic;

/// <summary>A turn that a designer can look at and change.</summary>
public sealed class CrossRoadTurn : Component
{
    public SplineCrossRoad ParentCrossroad { get; init; } = null!;
    public SubsplinePointPairs PairsReference { get; init; } = null!;

    /// <summary>From 1.</summary>
    public int Index { get; init; }

    public void ReverseTurn() => PairsReference.Reverse();
}
