using App.Bosses;

namespace Bots;

/// <summary>
/// Fights a boss with a rifle, as somebody does who has seen two or three of its attacks: he fires from afar, going to and fro, and
/// runs away when it comes too close or something is about to hit him. Now and then he sees it too late.
/// </summary>
public sealed class BossHunt : Pastime
{
    /// <summary>Metres at which he begins to run, and from which on he turns round again.</summary>
    const float Near = 11, Far = 24;

    /// <summary>Seconds for which he goes on to one side, and at least away from the boss.</summary>
    const float Side = 2.2f, Flight = 1.2f;

    float fleesUntil;
    bool hasLooked;

    public override float Longest => 900;

    public override void Play(Bot bot)
    {
        if ((World.Find<BossManager>().OrNull()?.Boss).OrNull() is not { IsAlive: true, Object.Active: true } boss)
            return;
        var distance = bot.Away(boss.Object);
        var isStriking = boss.Find<BossAIController>()!.CannotInterrupAnimation;
        // He decides once for each attack.
        if (isStriking && !hasLooked && distance < Far && bot.Random.Next(4) > 0 || distance < Near)
            fleesUntil = bot.Elapsed + Flight;
        hasLooked = isStriking;
        if (bot.Elapsed < fleesUntil)
            RunAway(bot, boss);
        else
            Fire(bot, boss, distance);
    }

    static void RunAway(Bot bot, Boss boss)
    {
        // A little to the side, or a charge would catch him.
        bot.Look(bot.YawTo(boss.TargetPosition) + 130);
        bot.Hold(Key.W);
        bot.Hold(Key.LeftShift);
    }

    static void Fire(Bot bot, Boss boss, float distance)
    {
        var way = boss.TargetPosition - bot.Position;
        bot.Look(bot.YawTo(boss.TargetPosition), MathF.Atan2(1.9f - way.Y, Maths.Flat(way).Length()) * Maths.RadiansToDegrees);
        bot.Hold(bot.Elapsed % (Side * 2) < Side ? Key.A : Key.D);
        bot.Hold(distance > Far ? Key.W : Key.S);
        bot.Hold(Key.MouseLeft);
    }
}
