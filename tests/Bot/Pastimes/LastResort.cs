namespace Bots;

/// <summary>Has not got anywhere for long, and tries every direction, then the air.</summary>
public sealed class LastResort : Pastime
{
    /// <summary>Seconds in each direction, degrees to the next, and seconds until he takes off.</summary>
    const float Try = 1.5f, Turn = 135, TakesOffAt = 12;

    Vector3? start;

    public override float Longest => 20;

    public override bool IsOver(Bot bot) => start is { } here && Vector3.Distance(here, bot.Position) > Bot.Somewhere;

    public override void Play(Bot bot)
    {
        start ??= bot.Position;
        bot.Look((int)(bot.Elapsed / Try) * Turn);
        bot.Hold(Key.W);
        if (bot.Elapsed > TakesOffAt)
            bot.Fly(float.MaxValue);
        else
            bot.Press(Key.Space, every: 0.7f);
    }
}
