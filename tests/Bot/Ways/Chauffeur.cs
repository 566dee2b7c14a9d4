namespace Bots;

/// <summary>Drives whatever he sits in to a place, along the lanes, and stops there.</summary>
public sealed class Chauffeur
{
    /// <summary>
    /// Metres a second on the straight, of whoever looks twice, too; those of the last metres, and with which he creeps up to something.
    /// </summary>
    const float Fast = 30, Careful = 17, Last = 7, Slowest = 2;

    /// <summary>Metres a second squared that he trusts the tyres with.</summary>
    const float Grip = 6;

    /// <summary>Metres from which he steers for the place itself, and beside the lanes from which he looks for them again.</summary>
    const float Close = 22, Lost = 16;

    /// <summary>Seconds for which he lets others pass before he turns across their lane.</summary>
    const float Courtesy = 8;

    readonly Pedals pedals = new();
    readonly Lookout lookout = new();
    LanesAhead? lanes;
    Vector3 goal;
    float waited;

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
            waited = 0;
            pedals.Begin(bot);
        }
        else if (lanes?.IsLost(car, Lost) == true)
            lanes = null;
        goal = place;
        lanes ??= LanesAhead.From(car, place);
        var pace = Math.Clamp(MathF.Sqrt(Grip * (distance - near)), Slowest, bot.Slowness > 0 ? Careful : Fast);
        if (distance < Close || lanes is null)
        {
            var way = car.InverseTransformPoint(place);
            if (waited < Courtesy && lookout.IsCrossed(car, place))
            {
                waited += Time.PhysicsStep;
                pace = 0;
            }
            pedals.Press(bot, car, body, MathF.Atan2(way.X, way.Z) * Maths.RadiansToDegrees, MathF.Min(pace, Last));
            return false;
        }
        if (speed < 1 && lookout.IsBoxedIn(car, body))
            pedals.BackOut(bot);
        var (turn, _) = lanes.Follow(car, speed, lookout.Aside);
        pace = MathF.Min(pace, MathF.Min(lanes.FastestFor(Grip), lookout.Look(bot, lanes, car, speed, Grip)));
        pedals.Press(bot, car, body, turn, MathF.Max(Slowest, pace));
        return false;
    }
}
