namespace App.Traffic;

/// <summary>A point together with the lane on which it lies.</summary>
public sealed record SubsplinePointReference(RoadSubSplinePath AssignedPath, SubsplinePoint Point)
{
    public bool IsStartingPoint => AssignedPath.SubSplinePoints[0] == Point;
}
