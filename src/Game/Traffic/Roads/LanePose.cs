namespace App.Traffic;

/// <summary>A place on a lane for a car that looks in driving direction.</summary>
public readonly record struct LanePose(RoadSegment? Segment, TrafficRoute? Route, Vector3 Position, Quaternion Rotation);
