namespace Bots;

/// <summary>Dies, and wants everything back for videos, some of which he closes early.</summary>
public sealed class Consolation : Errand
{
    const int Videos = 5;

    /// <summary>Seconds: the longest until he is asked, and more than a video takes.</summary>
    const float LongestDeath = 30, WholeVideo = 7;

    protected override IEnumerable<float> Steps(Bot bot)
    {
        bot.Hero.Health!.Kill(DamageTypes.Explosion, killer: null);
        var screens = World.Find<ViewsManager>()!;
        for (var begin = bot.Elapsed; !screens.CompareActiveViewType(PanelType.Respawn) && bot.Elapsed - begin < LongestDeath;)
            yield return 0.5f;
        yield return 0.5f;
        foreach (var wait in Press(bot, Key.Left, Key.Enter))
            yield return wait;
        for (var video = 0; video < Videos; video++)
        {
            foreach (var wait in Press(bot, Key.Up, Key.Enter))
                yield return wait;
            yield return bot.Random.Next(2) == 0 ? WholeVideo : 1;
            if (World.Find<AdCard>().Exists())
                bot.Tap(Key.Escape);
            yield return 0.5f;
        }
        while (InputUtils.GetIsGamePaused())
        {
            bot.Tap(Key.Escape);
            // The car that he has won may come out of nowhere.
            bot.Travel(bot.Position);
            yield return 0.3f;
        }
    }
}
