namespace App.Traffic;

/// <summary>
/// Long vehicles turn right as their drivers do, late and sharply: their rear axle keeps to the lane. With the bumper on it the
/// rear wheels would take a shorter way, over the corner of the pavement.
/// </summary>
sealed class LongTurn(RoadSeeker seeker)
{
    /// <summary>Metres from which a vehicle is long.</summary>
    const float Long = 5;

    /// <summary>Metres from the bumper to the turn at which it begins, and from the rear axle to the point on the lane that leads it.</summary>
    const float Before = 2, Lookahead = 4, Step = 0.2f;

    /// <summary>Metres behind the turn until the vehicle is straight again.</summary>
    const float Behind = 4;

    /// <summary>
    /// Metres to the right of the lane at the end of the turn, or the bumper would come too far to the left there; from which share
    /// of it on, and within how many metres it gets there and back.
    /// </summary>
    const float Aside = 0.6f, AsideFrom = 0.3f, Way = 4, WayBack = 6;

    readonly Chassis chassis = new(seeker);
    TrafficRoute? turn, asked;
    bool isRight;

    /// <summary>Metres from the turn's begin to the point that leads.</summary>
    float along;

    public void Forget() => turn = null;

    /// <summary>False where the vehicle drives like any other.</summary>
    /// <param name="remaining">Metres to the end of the lane's present segment.</param>
    /// <param name="steering">-1 to 1.</param>
    public bool TrySteer(float remaining, out float steering)
    {
        steering = 0;
        if (seeker.length < Long || !IsTurning(remaining))
            return false;
        var (rear, heading) = chassis.Pose();
        while (!IsOver() && IsReached(Goal(), rear, heading))
            along += Step;
        steering = chassis.SteerTo(Goal(), rear, heading) / Chassis.FullLock;
        return true;
    }

    bool IsTurning(float remaining)
    {
        if (turn.Exists())
        {
            if (!IsOver() && (turn == seeker.Route || turn == seeker.NextRoute || turn.GetNextRoute(0) == seeker.Route))
                return true;
            turn = null;
        }
        if (LeadsRight(seeker.Route) && seeker.GetSeekPosition() < seeker.length)
            Begin(seeker.Route!, seeker.GetSeekPosition());
        else if (remaining < Before && seeker.IsOnLastSegment() && LeadsRight(seeker.NextRoute))
            Begin(seeker.NextRoute!, -remaining);
        return turn.Exists();
    }

    Vector3 Goal()
    {
        var length = turn!.road!.Length;
        var share = Math.Clamp(MathF.Min((along - length * AsideFrom) / Way, (length + Lookahead + Behind - along) / WayBack), 0, 1);
        return turn.GetPosition(along).Position + turn.EndSegment!.Transform.Right * (Aside * share);
    }

    bool IsOver() => along > turn!.road!.Length + Lookahead + Behind;

    void Begin(TrafficRoute route, float bumper) => (turn, along) = (route, bumper - seeker.length);

    static bool IsReached(Vector3 goal, Vector3 rear, Vector3 heading)
    {
        var way = (goal - rear) with { Y = 0 };
        return way.LengthSquared() < Lookahead * Lookahead || Vector3.Dot(way, heading) < 0;
    }

    bool LeadsRight(TrafficRoute? route)
    {
        if (route == asked || !route.Exists())
            return route.Exists() && isRight;
        asked = route;
        var (from, to) = (route.BeginSegment!.Transform.Forward, route.EndSegment!.Transform.Forward);
        return isRight = route.polarity == TrafficRoutePolarity.Positive && Vector3.Cross(from, to).Y > 0.5f;
    }
}
