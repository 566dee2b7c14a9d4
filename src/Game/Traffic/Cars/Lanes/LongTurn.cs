namespace App.Traffic;

/// <summary>
/// Long vehicles turn right as their drivers do, late and sharply: their rear axle keeps to the lane. With the bumper on it the
/// rear wheels would take a shorter way, over the corner of the pavement. To the left there is
/// room for that. Either way somebody may stand there.
/// </summary>
sealed class LongTurn(RoadSeeker seeker)
{
    /// <summary>Metres from which a vehicle is long.</summary>
    const float Long = 5;

    /// <summary>Of a bend from which on it is a turn.</summary>
    const float Sharp = 0.5f;

    /// <summary>Metres from the bumper to the turn at which it begins, and from the rear axle to
    /// the point on the lane that leads it.</summary>
    const float Before = 2, Lookahead = 4, Step = 0.2f;

    /// <summary>Metres behind the turn until the vehicle is straight again.</summary>
    const float Behind = 4;

    /// <summary>
    /// Metres to the right of the lane at the end of the turn, or the bumper would come too far to the left there; from which share
    /// of it on, and within how many metres it gets there and back.
    /// </summary>
    const float Aside = 0.6f, AsideFrom = 0.3f, Way = 4, WayBack = 6;

    /// <summary>Metres left free beside it, and above the road at which it looks.</summary>
    const float Distance = 0.3f, EyeHeight = 0.8f;

    static readonly Collider[] touched = new Collider[24];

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

    /// <summary>Inside its turn, beside it before the rear axle, is something that its side would touch.</summary>
    public bool IsTooClose()
    {
        if (seeker.length < Long || Bend(seeker.Route!) is var bend && MathF.Abs(bend) < Sharp)
            return false;
        var (rear, heading) = chassis.Pose();
        var nose = seeker.Place;
        var inside = new Vector3(heading.Z, 0, -heading.X) * (MathF.Sign(bend) * (seeker.width + Distance) / 2);
        var half = new Vector3(Distance / 2, EyeHeight / 2, Vector3.Distance(rear, nose) / 2);
        var count = PhysicsQuery.OverlapBox((rear + nose) / 2 + inside + Vector3.UnitY * EyeHeight, half,
            Maths.LookRotation(heading), touched,
            AICarBoxSensor.SensedLayers, Triggers.Ignore);
        for (var i = 0; i < count; i++)
            if (!touched[i].Object.IsBelow(seeker.ComponentsRoot.Object))
                return true;
        return false;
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
        // A way that turns at a crossing is always a positive lane. Another one that bends belongs to a street.
        return isRight = route.polarity == TrafficRoutePolarity.Positive && Bend(route) > Sharp;
    }

    /// <summary>-1 left, 1 right.</summary>
    static float Bend(TrafficRoute route) => Vector3.Cross(route.BeginSegment!.Transform.Forward, route.EndSegment!.Transform.Forward).Y;
}
