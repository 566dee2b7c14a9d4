namespace App.Traffic;

/// <summary>A chain of segments and the lanes that run along it.</summary>
// Right after all segments.
[CreationOrder(-29)]
public sealed class Road : Component
{
    /// <summary>A chain that leads back into itself would never end.</summary>
    const int MostSegments = 300;

    public RoadSegment? firstRoadSegment;
    public RoadSegment? lastRoadSegment;
    public TrafficRoute[] routes = [];

    public float Length { get; private set; }

    protected override void OnCreated()
    {
        if (!TryMeasure(firstRoadSegment, forwards: true, out var length))
            return;
        Length = length;
        TryMeasure(lastRoadSegment, forwards: false, out _);
    }

    /// <summary>Tells every segment how much road it has behind it.</summary>
    static bool TryMeasure(RoadSegment? segment, bool forwards, out float length)
    {
        length = 0;
        for (var count = 1; segment.Exists(); count++)
        {
            if (count > MostSegments)
            {
                Log.Error($"Limit {MostSegments} segments per road exceeded.");
                return false;
            }
            if (forwards)
                segment.PreviousLength = length;
            else
                segment.NextLength = length;
            length += segment.Length;
            segment = forwards ? segment.nextSegment : segment.previousSegment;
        }
        return true;
    }
}
