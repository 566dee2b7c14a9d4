namespace App.Vehicles;

/// <summary>Tells to which side a vehicle is about to turn: the traffic knows its way, and the player shows his by steering.</summary>
sealed class TurnSignal
{
    /// <summary>Metres before a crossing at which drivers begin to show where they want to go.</summary>
    const float Ahead = 28;

    /// <summary>Degrees; less is no turn.</summary>
    const float LeastTurn = 30;

    /// <summary>Share of the full lock, and the seconds that the player holds it until it counts as
    /// a turn, and lets go until it is over.</summary>
    const float LeastSteering = 0.45f, HoldTime = 0.25f, ReleaseTime = 0.5f;

    VehicleComponents vehicle = null!;
    IDrivenVehicle? controls;
    RoadSeeker? seeker;
    TrafficRoute? known;
    float steeringSince;
    int knownSide, steeredSide, side;

    /// <summary>-1 left, 1 right, 0 for straight on.</summary>
    public int Side => vehicle.vehicleModesHandler.OrNull()?.Mode == VehicleMode.Player ? OfPlayer() : OfTraffic();

    public void Watch(VehicleComponents vehicle, IDrivenVehicle? controls)
    {
        (this.vehicle, this.controls) = (vehicle, controls);
        seeker = vehicle.FindBelow<RoadSeeker>(includeInactive: true);
    }

    int OfTraffic()
    {
        if (!seeker.Exists() || !seeker.IsActiveAndEnabled || seeker.Route.OrNull() is not { } route)
            return 0;
        if (IsAcrossCrossing(route))
            return SideOf(route);
        return route.NextRouteCount > 1 && seeker.NextRoute.OrNull() is { } next
            && seeker.IsOnLastSegment() && seeker.GetSegmentRemainDistance().Z < Ahead ? SideOf(next) : 0;
    }

    /// <summary>Whoever drives there could have taken another way.</summary>
    static bool IsAcrossCrossing(TrafficRoute route) =>
        route.beginConnector.Exists() && route.beginConnector.motherRoute != route && route.beginConnector.childRoutes.Length > 1;

    int SideOf(TrafficRoute route)
    {
        if (known == route)
            return knownSide;
        var turn = Maths.DeltaAngle(YawOf(route, route.BeginSegment!), YawOf(route, route.EndSegment!));
        (known, knownSide) = (route, MathF.Abs(turn) < LeastTurn ? 0 : MathF.Sign(turn));
        return knownSide;
    }

    static float YawOf(TrafficRoute route, RoadSegment segment) =>
        segment.Transform.EulerAngles.Y + (route.polarity == TrafficRoutePolarity.Positive ? 0 : 180);

    int OfPlayer()
    {
        var steering = controls.OrNull()?.SteerInput ?? 0;
        var now = MathF.Abs(steering) < LeastSteering ? 0 : MathF.Sign(steering);
        if (steeredSide != now)
            (steeredSide, steeringSince) = (now, Time.Now);
        if (Time.Now - steeringSince > (now == 0 ? ReleaseTime : HoldTime))
            side = now;
        return side;
    }
}
