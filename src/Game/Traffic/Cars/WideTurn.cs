namespace App.Traffic;

/// <summary>
/// Long vehicles keep to the left before and in a turn to the right: their rear wheels take a shorter way, which leads over the
/// corner of the pavement.
/// </summary>
sealed class WideTurn(RoadSeeker seeker)
{
    /// <summary>Metres from which a vehicle is long, and metres to the left for each one more.</summary>
    const float Long = 5, Share = 0.35f;

    /// <summary>Metres before the turn, and behind it until the rear wheels are round the corner, too.</summary>
    const float Before = 10, Behind = 6;

    readonly float aside = MathF.Max(0, seeker.length - Long) * Share;
    TrafficRoute? asked, turn;
    bool isTight;

    /// <summary>Metres to the left of the lane, here.</summary>
    /// <param name="remaining">Metres to the end of the lane's last segment.</param>
    public float Aside(float remaining)
    {
        if (aside == 0)
            return 0;
        var route = seeker.Route;
        if (LeadsRight(route))
            turn = route;
        else if (turn.Exists() && (turn.GetNextRoute(0) != route || seeker.GetSeekPosition() > Behind))
            turn = null;
        return turn.Exists() || remaining < Before && seeker.IsOnLastSegment() && LeadsRight(seeker.NextRoute) ? aside : 0;
    }

    bool LeadsRight(TrafficRoute? route)
    {
        if (route == asked || !route.Exists())
            return route.Exists() && isTight;
        asked = route;
        var (from, to) = (route.BeginSegment!.Transform.Forward, route.EndSegment!.Transform.Forward);
        return isTight = route.polarity == TrafficRoutePolarity.Positive && Vector3.Cross(from, to).Y > 0.5f;
    }
}
