namespace Bots;

/// <summary>Wakes a monster where they are tried out, loses against it, gets up again and goes back to the city.</summary>
public sealed class Arena : Errand
{
    /// <summary>Seconds for which he sees the monster come, that he lasts at most, and until he has to be up again.</summary>
    const float Arrival = 9, Fight = 25, LongestRest = 15;

    /// <summary>Seconds until everybody is out in the city.</summary>
    const float Filling = 3;

    static readonly string[] monsters = ["karcinomorph", "twinsting", "gravelKing"];

    protected override IEnumerable<float> Steps(Bot bot)
    {
        SceneLoader.Load(SceneNames.BossArena);
        foreach (var wait in Arrive(bot, SceneNames.BossArena))
            yield return wait;
        World.Find<BossManager>()!.SpawnBoss(monsters[bot.Random.Next(monsters.Length)]);
        yield return Arrival;
        Meanwhile = bot.Random.Next(2) == 0 ? new BossEscape() : new Whims();
        yield return Fight;
        Meanwhile = null;
        bot.Hero.Health!.Kill(DamageTypes.Explosion, killer: null);
        yield return LongestRest;
        if (bot.IsDead)
            bot.Complain("lies in the arena for ever");
        SceneLoader.Load(SceneNames.GameScene);
        // No loading screen hides how the streets fill.
        for (var begin = bot.Elapsed; bot.Elapsed - begin < Filling;)
        {
            if (!bot.IsAway)
                bot.Travel(bot.Position);
            yield return Time.PhysicsStep;
        }
    }
}
