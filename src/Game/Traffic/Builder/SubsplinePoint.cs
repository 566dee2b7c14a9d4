namespace App.Traffic;

/// <summary>One point of a lane.</summary>
public sealed class SubsplinePoint : Component
{
    public Polarity Polarity { get; set; }

    public RoadSubSplinePath ParentSubSplinePath { get; init; } = null!;

    public CenterPoint ParentCenterPoint { get; init; } = null!;

    /// <summary>Metres to the right of the centre line.</summary>
    public float Offset { get; init; }

    public Vector3 Position => Transform.Position;
}
