namespace Bots;

/// <summary>Takes whatever weapons he has, one after the other, and fires at people; now and then a grenade, or the dog.</summary>
public sealed class Shootout : Pastime
{
    public override float Longest => 10;

    public override void Play(Bot bot)
    {
        bot.Press(Key.Tab, every: 3.5f);
        bot.Press(Key.G, every: 6);
        bot.Press(Key.X, every: 4);
        if (bot.NearestPerson().OrNull() is { } victim)
            bot.Look(bot.YawTo(victim.Transform.Position), pitch: 4);
        if (bot.Elapsed % 1 > 0.3f)
            bot.Hold(Key.MouseLeft);
    }
}
