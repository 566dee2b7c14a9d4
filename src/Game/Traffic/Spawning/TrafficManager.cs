namespace App.Traffic;

/// <summary>
/// Looks for a free place on a lane near the player: picks streets at random and tries each with a row of boxes. The answer
/// comes some physics steps later.
/// </summary>
public sealed class TrafficManager : Component
{
    public int maxFindPositionCount = 10;

    /// <summary>Seconds from one try to the next.</summary>
    public float findPositionInterval = 0.1f;

    /// <summary>All the pieces of road around a few crossings.</summary>
    const int MaxSegmentCount = 128;

    /// <summary>How many of the cars come down a street that the player looks at, and metres to the side of its middle.</summary>
    const float SeenShare = 0.7f, HalfStreet = 12;

    static readonly int roadMask = Layers.Mask(Layers.Road);

    readonly Collider[] colliders = new Collider[MaxSegmentCount];
    readonly List<RoadSegment> segments = new(MaxSegmentCount);
    readonly DurationTimer findPositionTimer = new();
    QualitySchemeManager quality = null!;
    TrafficTester trafficTester = null!;
    Transform? player;
    Journey? journey;
    int findPositionCounter;

    /// <summary>Whoever is looked for a place for comes to the player.</summary>
    bool isCalled;

    public event Action<LanePose>? OnPositionFound;

    VehicleSpawnScheme Scheme => quality.GetScheme().vehicleSpawn;

    protected override void OnCreated()
    {
        quality = ServiceLocator.Get<QualitySchemeManager>(showError: true)!;
        player = ServiceLocator.GetGameObject(Tags.Player, showError: true).OrNull()?.Transform;
        journey = ServiceLocator.Get<Journey>();
        trafficTester = new TrafficTester();
        trafficTester.OnPositionFound += Report;
        trafficTester.OnFailed += TryAgainLater;
        World.Place(new SceneObject("TrafficTester") { Components = { trafficTester } });
    }

    protected override void OnDestroyed() => trafficTester.Object.Destroy();

    protected override void OnPhysicsStep()
    {
        if (findPositionTimer.TryFinish())
            FindSpawnPosition(0, firstCall: false, isCalled);
    }

    /// <summary>False when there are too few lanes near the player; else a search is on, unless every street was unfit.</summary>
    /// <param name="isCalled">Down the street in which the player is, rather than one at which he looks.</param>
    public bool FindSpawnPosition(int minRouteCount, bool firstCall, bool isCalled = false)
    {
        this.isCalled = isCalled;
        findPositionTimer.Stop();
        if (!player.Exists() || CollectSegments(player.Position) < minRouteCount)
            return false;
        var isWanted = Chance.Value < SeenShare;
        var goal = player.Position;
        var isAimed = (isCalled || PlayerView.TryPick(out goal)) && isWanted;
        while (segments.Count > 0)
        {
            var (segment, route) = isAimed ? TakeTowards(goal, isCalled ? journey.OrNull()?.Velocity ?? default : default) : default;
            isAimed = route.Exists();
            if (!segment.Exists())
                segment = segments.GetAndRemoveAt(Chance.Range(0, segments.Count))!;
            if (segment.road.OrNull() is not { routes.Length: > 0 } road || !Cut(segment, player.Position, out var from, out var to)
                || !trafficTester.Prepare(segment, route.OrNull() ?? Chance.Of(road.routes), from, to, player.Position))
                continue;
            if (firstCall)
                findPositionCounter = maxFindPositionCount;
            return true;
        }
        findPositionCounter = 0;
        return true;
    }

    public bool LookingForSpawnPosition() => findPositionCounter > 0;

    /// <summary>A piece of the street that passes a place, and a lane on it that leads there; nothing when none is left.</summary>
    /// <param name="course">Of somebody who is there and is to be met; 0 from wherever it may be.</param>
    (RoadSegment? Segment, TrafficRoute? Route) TakeTowards(Vector3 place, Vector3 course)
    {
        var first = Chance.Range(0, segments.Count);
        for (var i = 0; i < segments.Count; i++)
        {
            var index = (first + i) % segments.Count;
            var segment = segments[index];
            var local = segment.GetDistance(place);
            if (MathF.Abs(local.X) > HalfStreet || Vector3.Dot(segment.Transform.Forward, course) * (segment.Length / 2 - local.Z) < 0)
                continue;
            var way = local.Z > segment.Length / 2 ? TrafficRoutePolarity.Positive : TrafficRoutePolarity.Opposite;
            if (LaneOf(segment, way).OrNull() is not { } lane)
                continue;
            segments.RemoveAt(index);
            return (segment, lane);
        }
        return default;
    }

    static TrafficRoute? LaneOf(RoadSegment segment, TrafficRoutePolarity way)
    {
        foreach (var route in segment.road!.routes)
            if (route.polarity == way)
                return route;
        return null;
    }

    /// <summary>Answers how many lanes there are on all their roads.</summary>
    int CollectSegments(Vector3 around)
    {
        segments.Clear();
        var found = PhysicsQuery.OverlapSphere(around, Scheme.maxDistance, colliders, roadMask);
        var routes = 0;
        for (var i = 0; i < found; i++)
            if (colliders[i].TryFind(out RoadSegment? segment) && segment.road.Exists())
            {
                segments.Add(segment);
                routes += segment.road.routes.Length;
            }
        return routes;
    }

    /// <summary>The part of a street within reach, in metres from the segment's start.</summary>
    bool Cut(RoadSegment segment, Vector3 center, out float from, out float to)
    {
        var local = segment.GetDistance(center);
        var reach = Scheme.maxDistance * Scheme.maxDistance - local.X * local.X - local.Y * local.Y;
        var half = MathF.Sqrt(MathF.Max(0, reach));
        (from, to) = (MathF.Max(0, local.Z - half), MathF.Min(segment.Length, local.Z + half));
        return reach > 0 && from < to;
    }

    void Report(LanePose pose)
    {
        findPositionCounter = 0;
        OnPositionFound?.Invoke(pose);
    }

    void TryAgainLater()
    {
        if (--findPositionCounter > 0)
            findPositionTimer.Run(findPositionInterval);
    }
}
