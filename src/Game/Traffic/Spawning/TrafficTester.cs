namespace App.Traffic;

/// <summary>
/// Lays a row of boxes along a lane and waits two physics steps until they know what they touch. A car can be put where there
/// is nothing, with nobody driving right behind it.
/// </summary>
public sealed class TrafficTester : Component
{
    /// <summary>Of one box: half its width, height and length.</summary>
    static readonly Vector3 halfSize = new(3, 2, 6);

    static readonly Vector3 awayPosition = new(999, 999, 999);

    /// <summary>In place of the time at which the boxes were laid out.</summary>
    const float NotPrepared = -1;

    /// <summary>Of the farthest distance at which cars come: from there on nobody notices one that comes before his eyes.</summary>
    const float SightShare = 0.8f;

    TrafficTesterNode[] nodes = [];
    QualitySchemeManager quality = null!;
    RoadSegment? preparedSegment;
    TrafficRoute? preparedRoute;
    float prepareTime = NotPrepared;
    int preparedNodeCount;

    public event Action<LanePose>? OnPositionFound;
    public event Action? OnFailed;

    VehicleSpawnScheme Scheme => quality.GetScheme().vehicleSpawn;

    protected override void OnCreated()
    {
        quality = ServiceLocator.Get<QualitySchemeManager>(showError: true)!;
        // The whole way across the ring around the player.
        nodes = new TrafficTesterNode[(int)MathF.Ceiling(Scheme.maxDistance / halfSize.Z)];
        for (var i = 0; i < nodes.Length; i++)
            Object.Children.Add(Node(i));
        PhysicsRehearsal.Meet(Object);
        GoAway();
    }

    protected override void OnPhysicsStep()
    {
        // Two steps, and a half against rounding.
        if (prepareTime < 0 || Time.PhysicsNow <= prepareTime + Time.PhysicsStep * 2.5f)
            return;
        prepareTime = NotPrepared;
        Evaluate();
    }

    /// <summary>False when less than two boxes find room outside the player's surroundings.</summary>
    /// <param name="from">Metres from the segment's start, as is <paramref name="to"/>.</param>
    public bool Prepare(RoadSegment segment, TrafficRoute route, float from, float to, Vector3 playerPosition)
    {
        // The row begins where the traffic goes, and looks against it.
        var isPositive = route.polarity == TrafficRoutePolarity.Positive;
        var axes = segment.Transform;
        var start = axes.Position + axes.Forward * (isPositive ? to : from) + axes.Right * route.offset;
        Transform.SetPose(start, Maths.LookRotation(isPositive ? -axes.Forward : axes.Forward));

        preparedNodeCount = Math.Min(nodes.Length, (int)MathF.Ceiling((to - from) / (2 * halfSize.Z)));
        var hasRoom = false;
        for (var i = 0; i < nodes.Length; i++)
        {
            nodes[i].Object.Active = i < preparedNodeCount;
            nodes[i].ResetStates();
            if (i < preparedNodeCount && Vector3.Distance(nodes[i].Transform.Position, playerPosition) < Scheme.minDistance)
                nodes[i].FakeMovingVehicleHit();
            hasRoom |= i > 0 && nodes[i].Object.Active && nodes[i - 1].Object.Active;
        }
        if (!hasRoom)
        {
            GoAway();
            return false;
        }
        (prepareTime, preparedSegment, preparedRoute) = (Time.PhysicsNow, segment, route);
        return true;
    }

    public void GoAway()
    {
        Transform.Position = awayPosition;
        foreach (var node in nodes)
            node.Object.Active = false;
    }

    SceneObject Node(int index)
    {
        nodes[index] = new TrafficTesterNode();
        return new("TrafficTesterNode")
        {
            Layer = Layers.IgnoreRaycast,
            Transform = { LocalPosition = new(0, halfSize.Y, halfSize.Z * (2 * index + 1)), LocalScale = halfSize * 2 },
            Components = { new Body { isKinematic = true }, new BoxCollider { isTrigger = true, size = Vector3.One }, nodes[index] },
        };
    }

    void Evaluate()
    {
        for (var i = preparedNodeCount - 2; i >= 0; i--)
        {
            if (nodes[i].HitObstacle || nodes[i + 1].HitMovingVehicle)
                continue;
            var place = nodes[i].Transform.Position;
            if (PlayerView.Sees(place, Scheme.maxDistance * SightShare, PlayerView.Car))
                continue;
            if (PhysicsQuery.Ray(place, -Vector3.UnitY, out var ground, halfSize.Y + 2, Layers.Mask(Layers.Ground), Triggers.Ignore))
                place = ground.Point;
            var pose = new LanePose(preparedSegment, preparedRoute, place, Maths.LookRotation(-Transform.Forward));
            GoAway();
            OnPositionFound?.Invoke(pose);
            return;
        }
        GoAway();
        OnFailed?.Invoke();
    }
}
