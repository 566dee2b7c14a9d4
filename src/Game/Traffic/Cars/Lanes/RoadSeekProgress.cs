namespace App.Traffic;

/// <summary>How far a car has come on its lane.</summary>
public sealed class RoadSeekProgress
{
    /// <summary>Metres from the lane's begin, in driving direction.</summary>
    public float Position { get; private set; }

    public void UpdateStates(RoadSegment segment, TrafficRoute route, Vector3 position)
    {
        var along = segment.GetDistance(position).Z;
        Position = route.polarity == TrafficRoutePolarity.Positive
            ? segment.PreviousLength + along
            : segment.NextLength + segment.Length - along;
    }
}
