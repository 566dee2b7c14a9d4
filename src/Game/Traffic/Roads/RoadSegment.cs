namespace App.Traffic;

/// <summary>One straight piece of a road's centre line: it begins at its object and runs along its forward axis.</summary>
// Segments measure themselves first, then roads add them up, and then whoever knows all roads collects them.
[CreationOrder(-30)]
public sealed class RoadSegment : Component
{
    /// <summary>Metres a second.</summary>
    public float maxSpeed = 14;

    public RoadSegment? previousSegment;
    public RoadSegment? nextSegment;

    /// <summary>In the segment's own frame; counts only on the last segment of a road.</summary>
    public Vector3 endPoint;

    public Road? road;

    /// <summary>Cut the ends of lanes at a slant: metres along the road for each metre of a lane's offset.</summary>
    public float beginTangent, endTangent;

    public float Length { get; private set; }

    /// <summary>Of all segments before this one on its road.</summary>
    public float PreviousLength { get; internal set; }

    /// <summary>Of all segments after this one on its road.</summary>
    public float NextLength { get; internal set; }

    public Vector3 EndPosition => nextSegment.Exists() ? nextSegment.Transform.Position : Transform.TransformPoint(endPoint);

    protected override void OnCreated()
    {
        if (nextSegment.Exists())
            Transform.LookAt(nextSegment.Transform.Position);
        Length = Vector3.Distance(Transform.Position, EndPosition);
    }

    /// <summary>The position in the segment's own frame.</summary>
    public Vector3 GetDistance(Vector3 position) => Transform.InverseTransformPoint(position);

    public Vector3 GetClosestPosition(Vector3 position) =>
        Transform.Position + Transform.Forward * Math.Clamp(GetDistance(position).Z, 0, Length);
}
