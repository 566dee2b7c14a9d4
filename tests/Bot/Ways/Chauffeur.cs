namespace Bots;

/// <summary>Drives whatever he sits in to a place, along the lanes, and stops there.</summary>
public sealed class Chauffeur
{
    /// <summary>Metres a second on the straight, round a corner, and the last metres.</summary>
    const float Fast = 17, Slow = 5.5f, Slowest = 2;

    /// <summary>Metres from which he steers for the place itself, and beside the lanes from which he looks for them again.</summary>
    const float Close = 22, Lost = 16;

    readonly Pedals pedals = new();
    LanesAhead? lanes;
    Vector3 goal;

    /// <summary>One frame of the way; answers whether he stands there.</summary>
    public bool DriveTo(Bot bot, Vector3 place, float near)
    {
        var car = bot.Hero.PlayerMonitor!.GetVehicle()!.Transform;
        var body = car.Object.Find<Body>()!;
        var (distance, speed) = (Maths.Flat(place - car.Position).Length(), Vector3.Dot(body.Velocity, car.Forward));
        if (distance < near)
        {
            if (speed > 0.5f)
                bot.Hold(Key.S);
            return speed < 1;
        }
        if (Vector3.Distance(goal, place) > near)
        {
            lanes = null;
            pedals.Begin(bot);
        }
        else if (lanes?.IsLost(car, Lost) == true)
            lanes = null;
        goal = place;
        lanes ??= LanesAhead.From(car, place);
        if (distance < Close || lanes is null)
        {
            var way = car.InverseTransformPoint(place);
            pedals.Press(bot, car, body, MathF.Atan2(way.X, way.Z) * Maths.RadiansToDegrees, Math.Clamp(distance * 0.4f, Slowest, Slow));
            return false;
        }
        var (turn, bend) = lanes.Follow(car, speed);
        pedals.Press(bot, car, body, turn, MathF.Min(Maths.Lerp(Fast, Slow, bend / 45), distance * 0.4f));
        return false;
    }
}
