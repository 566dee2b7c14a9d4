namespace App.Traffic;

/// <summary>A point on a lane.</summary>
public readonly record struct LanePoint(Vector3 Position, TrafficRoute Route, RoadSegment Segment);
