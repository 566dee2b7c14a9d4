namespace Bots;

/// <summary>Goes up to people and hits them.</summary>
public sealed class Brawl : Pastime
{
    public override float Longest => 10;

    public override void Play(Bot bot)
    {
        if (bot.NearestPerson().OrNull() is not { } victim)
        {
            bot.Hold(Key.W);
            return;
        }
        bot.GoTo(victim.Transform.Position);
        if (bot.Away(victim) > 6)
            bot.Hold(Key.LeftShift);
        if (bot.Away(victim) < 2.5f)
            bot.Press(Key.MouseLeft, every: 0.4f);
    }
}
