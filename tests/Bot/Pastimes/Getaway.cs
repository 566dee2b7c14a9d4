namespace Bots;

/// <summary>Takes the nearest car, flees down the lanes with the police behind him, and gives up
/// when he has shown them what he can.</summary>
public sealed class Getaway : Pastime
{
    /// <summary>Seconds of the flight.</summary>
    public float flight = 14;

    /// <summary>Metres a second on the straight.</summary>
    public float fast = 15;

    /// <summary>Metres a second round the corner.</summary>
    const float Slow = 5;

    /// <summary>Metres within which the hero finds the car's door by himself.</summary>
    const float Near = 5;

    readonly Footpath path = new();
    readonly Pedals pedals = new();
    LanesAhead? lanes;
    float begin;

    public override float Longest => 120;

    public override bool IsOnWheels => true;

    public override void Play(Bot bot)
    {
        if (bot.IsRiding && bot.Hero.PlayerMonitor!.GetVehicle().OrNull() is { } car)
            Drive(bot, car.Transform, car.Find<Body>()!);
        else
            Approach(bot);
    }

    void Approach(Bot bot)
    {
        (lanes, begin) = (null, bot.Elapsed);
        pedals.Begin(bot);
        if (bot.Nearest(Tags.Vehicle, IsWaiting).OrNull() is not { } car)
            return;
        if (bot.Away(car) < Near && !bot.IsAtDoor)
        {
            bot.Press(Key.E, every: 5);
            return;
        }
        bot.GoTo(path.NextCorner(bot.Position, car.Transform.Position));
        bot.Hold(Key.LeftShift);
    }

    static bool IsWaiting(SceneObject vehicle) => vehicle.TryFind(out VehicleComponents? hub) && hub.type == VehicleType.Car
        && vehicle.TryFind(out Health? health) && !health.Dead() && vehicle.TryFind(out Body? body) && body.Velocity.Length() < 1;

    void Drive(Bot bot, Transform car, Body body)
    {
        var speed = Vector3.Dot(body.Velocity, car.Forward);
        lanes ??= LanesAhead.From(car);
        if (lanes is null || bot.Elapsed - begin > flight)
        {
            if (speed > 0.5f)
                bot.Hold(Key.S);
            return;
        }
        var (turn, bend) = lanes.Follow(car, speed);
        pedals.Press(bot, car, body, turn, Maths.Lerp(fast, Slow, bend / 45));
    }
}
