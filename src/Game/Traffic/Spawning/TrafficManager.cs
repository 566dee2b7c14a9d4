namespace App.Traffic;

/// <summary>Looks for free places on the lanes near the player.</summary>
public sealed class TrafficManager : Component
{
    public SceneObject? trafficTesterPrefab;
    public int maxFindPositionCount = 10;
    public float findPositionInterval = 0.1f;

    public event Action<Vector3, Quaternion, RoadSegment, TrafficRoute>? OnPositionFound { add { } remove { } } // open

    /// <summary>False when there are too few lanes near the player.</summary>
    public bool FindSpawnPosition(int minRouteCount, bool firstCall) => false; // open

    public bool LookingForSpawnPosition() => false; // open
}
