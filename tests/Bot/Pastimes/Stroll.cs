namespace Bots;

/// <summary>Runs about, jumps, pulls himself up by the rope and climbs what stands in his way.</summary>
public sealed class Stroll : Pastime
{
    float yaw;

    public override float Longest => 8;

    public override void Play(Bot bot)
    {
        if (bot.Random.Next(100) == 0)
            yaw = bot.Random.Next(360);
        bot.Look(yaw, pitch: -10);
        bot.Hold(Key.W);
        if (bot.Elapsed % 6 > 3)
            bot.Hold(Key.LeftShift);
        bot.Press(Key.Space, every: 2.3f);
        bot.Press(Key.Q, every: 5);
    }
}
