namespace App.Traffic;

/// <summary>Knows every car that drives by itself.</summary>
public sealed class VehiclesManager : Component
{
    public void Register(RoadSeeker seeker) { } // open

    public void Unregister(RoadSeeker seeker) { } // open

    /// <summary>The car ahead on this lane or the next.</summary>
    public RoadSeeker? GetNext(RoadSeeker seeker, float maxDistance) => null; // open
}
