namespace Bots;

/// <summary>Has found every weapon there is, and tries one after the other on people, rockets and grenades too.</summary>
public sealed class Arsenal : Pastime
{
    public override float Longest => 16;

    public override void Play(Bot bot)
    {
        if (bot.Elapsed == 0)
            bot.Arm();
        bot.Press(Key.Tab, every: 2.5f);
        bot.Press(Key.G, every: 6);
        bot.Press(Key.H, every: 5);
        bot.Press(Key.R, every: 7);
        bot.Press(Key.T, every: 8);
        if (bot.NearestPerson().OrNull() is { } victim)
            bot.Look(bot.YawTo(victim.Transform.Position), pitch: 4);
        if (bot.Elapsed % 1 > 0.3f)
            bot.Hold(Key.MouseLeft);
    }
}
