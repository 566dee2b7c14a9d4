namespace Bots;

/// <summary>Tries his powers on whoever is near, and looks at what comes of it.</summary>
public sealed class Sorcery : Pastime
{
    public override float Longest => 18;

    public override void Play(Bot bot)
    {
        bot.Press(Key.Digit1, every: 3.5f);
        bot.Press(Key.Digit2, every: 5);
        bot.Press(Key.Digit3, every: 9);
        if (bot.NearestPerson().OrNull() is { } victim)
            bot.Look(bot.YawTo(victim.Transform.Position), pitch: 8);
    }
}
