namespace Bots;

/// <summary>Takes the nearest car, flees down the lanes with the police behind him, and gives up
/// when he has shown them what he can.</summary>
public sealed class Getaway : Pastime
{
    /// <summary>Seconds of the flight.</summary>
    public float flight = 14;

    /// <summary>Metres a second on the straight.</summary>
    public float fast = 15;

    /// <summary>Seconds of pushing in vain and of backing out.</summary>
    const float Stuck = 1.5f, Back = 1.6f;

    /// <summary>Metres a second round the corner.</summary>
    const float Slow = 5;

    /// <summary>Metres within which the hero finds the car's door by himself.</summary>
    const float Near = 5;

    readonly NavigationPath path = new();
    LanesAhead? lanes;
    float begin, movedAt, backUntil;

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
        (lanes, begin, movedAt) = (null, bot.Elapsed, bot.Elapsed);
        if (bot.Nearest(Tags.Vehicle, IsWaiting).OrNull() is not { } car)
            return;
        if (bot.Away(car) < Near && !bot.IsAtDoor)
        {
            bot.Press(Key.E, every: 5);
            return;
        }
        bot.GoTo(WayTo(car.Transform.Position, bot.Position));
        bot.Hold(Key.LeftShift);
    }

    static bool IsWaiting(SceneObject vehicle) => vehicle.TryFind(out VehicleComponents? hub) && hub.type == VehicleType.Car
        && vehicle.TryFind(out Health? health) && !health.Dead() && vehicle.TryFind(out Body? body) && body.Velocity.Length() < 1;

    /// <summary>Round the next corner.</summary>
    Vector3 WayTo(Vector3 goal, Vector3 from)
    {
        NavigationMesh.CalculatePath(from, goal, NavigationAreas.All, path);
        foreach (var corner in path.Corners)
            if (Maths.Flat(corner - from).Length() > 0.7f)
                return corner;
        return goal;
    }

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
        // Whoever steers until he looks the right way has steered too far.
        turn -= body.AngularVelocity.Y * Maths.RadiansToDegrees * 0.3f;
        if (speed > 1)
            movedAt = bot.Elapsed;
        else if (bot.Elapsed - movedAt > Stuck)
            movedAt = backUntil = bot.Elapsed + Back;
        var goesBack = bot.Elapsed < backUntil;
        var goal = Maths.Lerp(fast, Slow, bend / 45);
        if (goesBack || speed > goal + 2)
            bot.Hold(Key.S);
        else if (speed < goal)
            bot.Hold(Key.W);
        if (MathF.Abs(turn) > 4)
            bot.Hold(turn > 0 != goesBack ? Key.D : Key.A);
    }
}
