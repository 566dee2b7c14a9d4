namespace App.Traffic;

/// <summary>Knows on which lane a car is and which it will take next.</summary>
public sealed class RoadSeeker : AbstractAIScript
{
    /// <summary>The point of the car whose place counts.</summary>
    public Transform? referencePoint;

    public Road? Road { get; set; }
    public RoadSegment? RoadSegment { get; set; }
    public TrafficRoute? Route { get; set; }
    public TrafficRoute? NextRoute { get; private set; }

    /// <summary>Off: others need not let this car go first.</summary>
    public bool RouteReservationEnabled { get; set; } = true; // open

    public void Connect(RoadSegment? segment, TrafficRoute? route) => (RoadSegment, Route) = (segment, route); // open

    public void UpdateStates() { } // open

    public Vector3 UpdateStates(Vector3 remainDistance) => remainDistance; // open

    public Vector3 GetSegmentRemainDistance() => default; // open

    public float GetDistanceAngle(Vector3 direction) => 0; // open

    public float GetTresholdSpeed(float maxSpeed) => maxSpeed; // open

    public float GetNextTresholdSpeed(float maxSpeed) => maxSpeed; // open

    public LanePoint GetForwardPosition(float distance) => default; // open

    public (Transform Root, RoadSeeker Seeker)? GetNextVehicle() => null; // open

    public float GetSeekPosition() => 0; // open

    public bool IsOnLastSegment() => false; // open
}
