namespace Bots;

/// <summary>Stops the game and clicks about in its menus, wherever that leads.</summary>
public sealed class Fiddle : Errand
{
    const int Clicks = 25;

    protected override IEnumerable<float> Steps(Bot bot)
    {
        foreach (var wait in Press(bot, Key.Escape))
            yield return wait;
        for (var click = 0; click < Clicks; click++)
        {
            bot.Click(new(bot.Random.Next(Screen.Width), bot.Random.Next(Screen.Height)));
            yield return 0.3f;
        }
        // He may have come to the main menu, or be on the way.
        while (LoadingScreen.Instance.OrNull()?.IsShown == true)
            yield return 0.5f;
        foreach (var wait in bot.IsAway ? Press(bot, Key.Escape, Key.Escape, Key.Enter).Concat(Arrive(bot, SceneNames.GameScene)) : [])
            yield return wait;
    }
}
