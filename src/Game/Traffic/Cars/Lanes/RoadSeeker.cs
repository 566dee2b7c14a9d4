namespace App.Traffic;

/// <summary>
/// Knows on which lane a car is and which it will take next, and lets the lanes know of it, so that others give way.
/// </summary>
public sealed class RoadSeeker : AbstractAIScript, IResetable
{
    /// <summary>The point of the car whose place counts.</summary>
    public Transform? referencePoint;

    /// <summary>Metres from that point to the car's tail, which leaves a crossing last.</summary>
    public float length = 4;

    /// <summary>Of the car, in metres.</summary>
    public float width = 1.8f;

    /// <summary>Metres up to which a car ahead counts: a lorry at full speed needs them to stop behind another.</summary>
    const float SightDistance = 45;

    /// <summary>Of the speed limit, in sharp bends.</summary>
    const float CurveShare = 0.75f;

    /// <summary>Metres around a car that has lost its lane in which it looks for another.</summary>
    const float SearchDistance = 60;

    /// <summary>Metres from its place on the lane within which a car that doesn't follow it is still in the way of others.</summary>
    const float LaneWidth = 3;

    /// <summary>Degrees off its lane from which on a car has been turned round.</summary>
    const float TurnedRound = 100;

    /// <summary>Metres from the middle of a car to that of another's way, and seconds within which it would be there.</summary>
    const float Girth = 2.2f, Moment = 1.5f;

    /// <summary>Metres a second of a car that goes on by itself, and by which it may soon be faster.</summary>
    const float Rolling = 1, GatheredSpeed = 2;

    readonly RoadSeekProgress seekProgress = new();
    readonly RightOfWay way;
    Body? body;
    VehicleComponents? hub;
    RoadSegment? nextRoadSegment;
    Vector3? destination;
    bool isElsewhere;

    public RoadSeeker() => way = new(this);

    public Road? Road { get; private set; }
    public RoadSegment? RoadSegment { get; private set; }
    public TrafficRoute? Route { get; private set; }

    /// <summary>Chosen anew with every segment.</summary>
    public TrafficRoute? NextRoute { get; private set; }

    /// <summary>The car takes the turns that lead there; null: any turn.</summary>
    public Vector3? Destination
    {
        get => destination;
        set
        {
            destination = value;
            // Whoever waits at a crossing has been counted there, and goes on as he said.
            if (value is { } place && Route.Exists() && !way.IsWaiting)
                TurnTo(Wayfinder.Choose(Route, place).Turn);
        }
    }

    /// <summary>Off: others need not let this car go first.</summary>
    public bool RouteReservationEnabled
    {
        get => way.IsReserving;
        set => way.IsReserving = value;
    }

    /// <summary>Metres a second.</summary>
    public float Speed => body.Exists() ? body.Velocity.Length() : 0;

    public Vector3 Velocity => body.OrNull()?.Velocity ?? default;

    /// <summary>Others have to reckon with it there, also while it drives around something or
    /// when it has been left in the street.</summary>
    public bool IsOnLane => Object.ActiveInHierarchy && Route.Exists()
        && (Enabled || Vector3.DistanceSquared(Place, Route.GetPosition(seekProgress.Position).Position) < LaneWidth * LaneWidth);

    /// <summary>It drives, but on no lane. What stands without a driver is no more than an obstacle.</summary>
    internal bool IsAstray => !Enabled && Object.ActiveInHierarchy
        && (Speed > Rolling || hub.Exists() && hub.Driver.Exists() && hub.Driver.Object.Tag != Tags.Player);

    /// <summary>Of the reference point.</summary>
    public Vector3 Place => (referencePoint.OrNull() ?? ComponentsRoot).Position;

    /// <summary>Every other car that drives by itself.</summary>
    internal VehiclesManager? Others { get; private set; }

    protected override void OnCreated()
    {
        Others = ServiceLocator.Get<VehiclesManager>(showError: true);
        body = ComponentsRoot.Find<Body>();
        hub = ComponentsRoot.Find<VehicleComponents>();
    }

    protected override void OnFirstFrame()
    {
        RefreshNext();
        Progress();
    }

    protected override void OnEnabled()
    {
        way.Begin();
        if (!isElsewhere)
            return;
        isElsewhere = false;
        RefreshNext();
        Progress();
    }

    protected override void OnDisabled() => way.End();

    /// <summary>The car is used again, on another street.</summary>
    public void ResetStates()
    {
        isElsewhere = true;
        way.Forget();
        (destination, nextRoadSegment, NextRoute) = (null, null, null);
    }

    /// <summary>Puts the car on a lane.</summary>
    public void Connect(RoadSegment segment, TrafficRoute route)
    {
        TakeRoute(route);
        RoadSegment = segment;
        // What would have come after the lane before leads elsewhere.
        NextRoute = null;
        UpdateStates();
    }

    /// <summary>After a way off the lanes: goes on with the one that is nearest and leads ahead.</summary>
    public void Reconnect()
    {
        if (NearestLane.Find(Place, SearchDistance, ComponentsRoot.Forward) is not var (segment, route))
            return;
        Connect(segment, route);
        RefreshNext();
    }

    /// <summary>Whom something has turned round on his lane goes on along the one that leads where he looks now.</summary>
    public void KeepHeading()
    {
        if (MathF.Abs(GetDistanceAngle(ComponentsRoot.Forward)) > TurnedRound)
            Reconnect();
    }

    public void UpdateStates() => UpdateStates(GetSegmentRemainDistance());

    /// <summary>Goes on to the next segment or lane when the end of the present one is passed.</summary>
    /// <param name="remainDistance">As <see cref="GetSegmentRemainDistance"/> tells; so does the answer.</param>
    public Vector3 UpdateStates(Vector3 remainDistance)
    {
        if (!Route.Exists() || !RoadSegment.Exists())
            return remainDistance;
        if (remainDistance.Z < 0)
            remainDistance = GoOn(remainDistance);
        way.Approach(remainDistance.Z);
        Progress();
        if (seekProgress.Position > length)
            way.LeaveBehind();
        return remainDistance;
    }

    /// <summary>X: how far the car is right of its lane. Z: what is left to the end of its segment.</summary>
    public Vector3 GetSegmentRemainDistance() =>
        Route.Exists() && RoadSegment.Exists() ? Route.GetSegmentRemainDistance(RoadSegment, Place) : default;

    /// <summary>Degrees by which a direction points to the right of the lane.</summary>
    public float GetDistanceAngle(Vector3 direction) =>
        Route.Exists() && RoadSegment.Exists() ? Route.GetDistanceAngle(RoadSegment, direction) : 0;

    /// <summary>The speed limit here.</summary>
    public float GetTresholdSpeed(float maxSpeed) =>
        RoadSegment.Exists() ? MathF.Min(maxSpeed, Limit(RoadSegment, Route)) : maxSpeed;

    /// <summary>The speed limit ahead; 0 where one has to stop.</summary>
    public float GetNextTresholdSpeed(float maxSpeed)
    {
        if (!nextRoadSegment.Exists())
            return 0;
        if (!NextRoute.Exists() || !IsOnLastSegment())
            return MathF.Min(maxSpeed, nextRoadSegment.maxSpeed);
        return way.MayGo(NextRoute, GetSegmentRemainDistance().Z) ? MathF.Min(maxSpeed, Limit(nextRoadSegment, NextRoute)) : 0;
    }

    /// <summary>A point further along the lane, or on the next one.</summary>
    public LanePoint GetForwardPosition(float distance)
    {
        var along = seekProgress.Position + distance;
        if (along <= Road!.Length)
            return PointOn(Route!, along);
        return NextRoute.Exists() ? PointOn(NextRoute, along - Road.Length) : new(Route!.EndPosition, Route, Route.EndSegment!);
    }

    /// <param name="distance">Metres from its side.</param>
    internal bool IsAt(Vector3 place, float distance)
    {
        var behind = Math.Clamp(Vector3.Dot(Place - place, ComponentsRoot.Forward), 0, length);
        return Vector3.Distance(Place - ComponentsRoot.Forward * behind, place) < width / 2 + distance;
    }

    /// <summary>
    /// Its lanes lead it there within so many seconds, around a corner, too, but not into a
    /// crossing before which it has to wait. Off the lanes
    /// it goes straight on.
    /// </summary>
    /// <param name="distance">Metres from its side.</param>
    internal bool Reaches(Vector3 place, float seconds, float distance)
    {
        var (nose, way, aside) = (Place, (Speed + GatheredSpeed) * seconds, width / 2 + distance);
        if (Vector3.Distance(nose, place) > aside + way)
            return false;
        var followsLane = Enabled && Route.Exists();
        if (followsLane && IsOnLastSegment() && GetNextTresholdSpeed(Speed + GatheredSpeed) == 0)
            way = MathF.Min(way, GetSegmentRemainDistance().Z);
        for (var ahead = aside; ahead < way; ahead++)
            if (Vector3.Distance(followsLane ? GetForwardPosition(ahead).Position : nose + ComponentsRoot.Forward * ahead, place) < aside)
                return true;
        return false;
    }

    /// <summary>The car ahead.</summary>
    public RoadSeeker? GetNextVehicle() => Others.OrNull()?.GetNext(this, SightDistance);

    /// <summary>Metres by the lanes.</summary>
    public float GetWayTo(Vector3 place) => Route.Exists() ? Wayfinder.Choose(Route, place).Way : float.MaxValue;

    /// <summary>Metres from the lane's begin.</summary>
    public float GetSeekPosition() => seekProgress.Position;

    public bool IsOnLastSegment() => Route.Exists() && RoadSegment == Route.EndSegment;

    /// <summary>At a crossing, until the other one is out of it.</summary>
    internal bool WaitsFor(RoadSeeker other) => way.WaitsFor(other.way);

    /// <summary>It stands in that way, or will within a moment, or is on one that has to be empty for it, be it held up there.</summary>
    internal bool Obstructs(TrafficRoute route)
    {
        if (IsOnLane && Array.IndexOf(route.mustBeEmptyRoutes, Route) >= 0)
            return true;
        var (nose, tail) = (Place, Place - ComponentsRoot.Forward * length);
        return Vector3.DistanceSquared(nose, route.BeginPosition) < SearchDistance * SearchDistance
            && (IsOn(route, nose) || IsOn(route, tail) || IsOn(route, (nose + tail) / 2) || IsOn(route, nose + Velocity * Moment));
    }

    static bool IsOn(TrafficRoute route, Vector3 place) =>
        Maths.Flat(route.GetClosestPosition(place).Position - place).LengthSquared() < Girth * Girth;

    static LanePoint PointOn(TrafficRoute route, float distance)
    {
        var (position, segment) = route.GetPosition(distance);
        return new(position, route, segment);
    }

    static float Limit(RoadSegment segment, TrafficRoute? route) =>
        segment.maxSpeed * (route.Exists() && route.sharpCurved ? CurveShare : 1);

    Vector3 GoOn(Vector3 remainDistance)
    {
        var next = Route!.GetNextSegment(RoadSegment!);
        if (!next.Exists() && NextRoute.Exists())
        {
            TakeRoute(NextRoute);
            next = Route.BeginSegment;
        }
        if (next.Exists())
        {
            RoadSegment = next;
            remainDistance = GetSegmentRemainDistance();
        }
        RefreshNext();
        return remainDistance;
    }

    void TakeRoute(TrafficRoute route)
    {
        way.Take(route);
        (Route, Road) = (route, route.road);
    }

    void RefreshNext()
    {
        if (!Route.Exists())
            TurnTo(null);
        else
            TurnTo(destination is { } place
                ? Wayfinder.Choose(Route, place).Turn : Route.GetNextRoute(Chance.Range(0, Route.NextRouteCount)));
    }

    void TurnTo(TrafficRoute? next)
    {
        NextRoute = next;
        nextRoadSegment = Route.Exists() && RoadSegment.Exists() ? Route.GetNextSegment(RoadSegment) : null;
        if (NextRoute.Exists() && !nextRoadSegment.Exists())
            nextRoadSegment = NextRoute.BeginSegment;
    }

    void Progress()
    {
        if (Route.Exists() && RoadSegment.Exists())
            seekProgress.UpdateStates(RoadSegment, Route, Place);
    }
}
