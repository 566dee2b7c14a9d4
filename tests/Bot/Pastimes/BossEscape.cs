using App.Bosses;

namespace Bots;

/// <summary>Has walked up to a boss, tries his fists on it, and runs for his life from the first blow on.</summary>
public sealed class BossEscape : Pastime
{
    bool flees;

    public override float Longest => 900;

    public override void Play(Bot bot)
    {
        if ((World.Find<BossManager>().OrNull()?.Boss).OrNull() is not { IsAlive: true, Object.Active: true } monster)
            return;
        flees |= bot.Hero.Health!.GetCurrentHealth() < 1;
        var away = bot.YawTo(monster.TargetPosition);
        bot.Look(flees ? away + 180 : away);
        bot.Hold(Key.W);
        if (flees)
            bot.Hold(Key.LeftShift);
        else if (bot.Away(monster.Object) < 4)
            bot.Press(Key.MouseLeft, every: 0.4f);
    }
}
