namespace Bots;

/// <summary>One step after the other, through menus and doors.</summary>
public abstract class Errand : Pastime
{
    /// <summary>Seconds that a way into another scene may take.</summary>
    const float LongestWay = 120;

    const int Attempts = 4;

    IEnumerator<float>? steps;
    float next;
    bool isOver;

    /// <summary>More than any takes.</summary>
    public override float Longest => 600;

    public override bool IsErrand => true;

    /// <summary>Done in every frame until the next step.</summary>
    protected Pastime? Meanwhile { get; set; }

    public override bool IsOver(Bot bot) => isOver;

    public override void Play(Bot bot)
    {
        steps ??= Steps(bot).Concat(ComeHome(bot)).GetEnumerator();
        while (!isOver && bot.Elapsed >= next)
        {
            isOver = !steps.MoveNext();
            next = bot.Elapsed + steps.Current;
        }
        if (!isOver && Meanwhile is not null)
            bot.PlayMeanwhile(Meanwhile);
    }

    /// <summary>Each answers the seconds until the next.</summary>
    protected abstract IEnumerable<float> Steps(Bot bot);

    /// <summary>Presses keys one after the other, as in a menu.</summary>
    protected static IEnumerable<float> Press(Bot bot, params Key[] keys)
    {
        foreach (var key in keys)
        {
            bot.Tap(key);
            yield return 0.3f;
        }
    }

    /// <summary>Takes a way into another scene, again if something came between: a blow, a death.</summary>
    protected static IEnumerable<float> Go(Bot bot, string scene, Func<IEnumerable<float>> way)
    {
        for (var attempt = 0; attempt < Attempts && !bot.IsAway; attempt++)
        {
            while (!bot.IsAway && (bot.IsDead || InputUtils.GetIsGamePaused()))
            {
                bot.LeaveScreens();
                yield return Time.PhysicsStep;
            }
            foreach (var wait in way())
                yield return wait;
            yield return 1;
        }
        foreach (var wait in Arrive(bot, scene))
            yield return wait;
    }

    /// <summary>Whoever clicks about may have been led into the treasure room.</summary>
    static IEnumerable<float> ComeHome(Bot bot)
    {
        if (!bot.IsAway)
            yield break;
        foreach (var wait in Arrive(bot, SceneNames.LootScene).Concat(Press(bot, Key.Escape)).Concat(Arrive(bot, SceneNames.GameScene)))
            yield return wait;
    }

    /// <summary>Until the loading screen has lifted before another scene.</summary>
    protected static IEnumerable<float> Arrive(Bot bot, string scene)
    {
        for (var begin = bot.Elapsed; SceneLoader.ActiveScene.Name != scene || LoadingScreen.Instance.OrNull()?.IsShown == true;)
        {
            if (bot.Elapsed - begin > LongestWay)
            {
                bot.Complain($"never arrived in {scene}, but is in {SceneLoader.ActiveScene.Name}");
                SceneLoader.Load(scene);
                yield return 1;
                break;
            }
            yield return 0.1f;
        }
        yield return 1;
    }
}
