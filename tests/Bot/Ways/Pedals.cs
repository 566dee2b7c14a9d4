namespace Bots;

/// <summary>Four keys that drive a car, and backing out where it doesn't go on.</summary>
public sealed class Pedals
{
    /// <summary>Seconds of pushing in vain, of backing out, and of going round.</summary>
    const float Stuck = 1.5f, Back = 2, Round = 1.6f;

    /// <summary>Degrees to the side of whatever stands in the way.</summary>
    const float Aside = 45;

    /// <summary>Seconds after which he tries the left first again; whoever still hangs there sooner tries the other side.</summary>
    const float Again = 10;

    float movedAt, backUntil = float.MinValue, side = -1;

    public void Begin(Bot bot) => movedAt = bot.Elapsed;

    /// <summary>Doesn't even try to go on, unless he has just backed out.</summary>
    public void BackOut(Bot bot)
    {
        if (bot.Elapsed > backUntil + Round)
            BackFrom(bot);
    }

    /// <param name="turn">Degrees to where he wants to go.</param>
    /// <param name="pace">Metres a second that he would like.</param>
    public void Press(Bot bot, Transform car, Body body, float turn, float pace)
    {
        var speed = Vector3.Dot(body.Velocity, car.Forward);
        // Whoever steers until he looks the right way has steered too far.
        turn -= body.AngularVelocity.Y * Maths.RadiansToDegrees * 0.3f;
        if (speed > 1 || pace < 1)
            movedAt = bot.Elapsed;
        else if (bot.Elapsed - movedAt > Stuck)
            BackFrom(bot);
        var goesBack = bot.Elapsed < backUntil;
        if (!goesBack && bot.Elapsed < backUntil + Round)
            turn = side * (MathF.Max(side * turn, 0) + Aside);
        if (goesBack || speed > pace + 2)
            bot.Hold(Key.S);
        else if (speed < pace)
            bot.Hold(Key.W);
        if (MathF.Abs(turn) > 4)
            bot.Hold(turn > 0 != goesBack ? Key.D : Key.A);
    }

    void BackFrom(Bot bot)
    {
        side = bot.Elapsed - backUntil < Again ? -side : -1;
        movedAt = backUntil = bot.Elapsed + Back;
    }

    /// <summary>Backs up to a place, tail first.</summary>
    public static void Reverse(Bot bot, Transform car, Vector3 place)
    {
        var way = car.InverseTransformPoint(place);
        var turn = MathF.Atan2(way.X, -way.Z) * Maths.RadiansToDegrees;
        bot.Hold(Key.S);
        if (MathF.Abs(turn) > 4)
            bot.Hold(turn > 0 ? Key.D : Key.A);
    }
}
