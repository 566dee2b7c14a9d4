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

    /// <summary>Degrees by which a slow hand aims beside, at most, and its share of the time in which it fires at all.</summary>
    const float Unsteadiness = 11, Zeal = 0.6f;

    /// <summary>What he saw when he last looked.</summary>
    Vector3 boss;
    float distance, aimsBeside;
    bool fires;
    float nextLook, fleesUntil;
    bool hasLooked;

    /// <summary>Seconds between two looks. Only whoever takes none aims perfectly and never pauses.</summary>
    public float Slowness { get; init; }

    public override float Longest => 900;

    public override void Play(Bot bot)
    {
        if ((World.Find<BossManager>().OrNull()?.Boss).OrNull() is not { IsAlive: true, Object.Active: true } monster)
            return;
        if (bot.Elapsed >= nextLook)
            Look(bot, monster);
        if (bot.Elapsed < fleesUntil)
            RunAway(bot);
        else
            Fire(bot);
    }

    void Look(Bot bot, Boss monster)
    {
        nextLook = bot.Elapsed + Slowness;
        (boss, distance) = (monster.TargetPosition, bot.Away(monster.Object));
        if (Slowness > 0)
            (aimsBeside, fires) = (Unsteadiness * (bot.Random.NextSingle() * 2 - 1), bot.Random.NextSingle() < Zeal);
        else
            fires = true;
        var isStriking = monster.Find<BossAIController>()!.CannotInterrupAnimation;
        // He decides once for each attack.
        if (isStriking && !hasLooked && distance < Far && bot.Random.Next(4) > 0 || distance < Near)
            fleesUntil = bot.Elapsed + Flight;
        hasLooked = isStriking;
    }

    void RunAway(Bot bot)
    {
        // A little to the side, or a charge would catch him.
        bot.Look(bot.YawTo(boss) + 130);
        bot.Hold(Key.W);
        bot.Hold(Key.LeftShift);
    }

    void Fire(Bot bot)
    {
        var way = boss - bot.Position;
        bot.Look(bot.YawTo(boss) + aimsBeside, MathF.Atan2(1.9f - way.Y, Maths.Flat(way).Length()) * Maths.RadiansToDegrees);
        bot.Hold(bot.Elapsed % (Side * 2) < Side ? Key.A : Key.D);
        bot.Hold(distance > Far ? Key.W : Key.S);
        if (fires)
            bot.Hold(Key.MouseLeft);
    }
}
