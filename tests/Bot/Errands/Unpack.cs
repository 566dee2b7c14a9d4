namespace Bots;

/// <summary>Looks into the treasure room, clicks about there, and goes back to the city.</summary>
public sealed class Unpack : Errand
{
    const int Clicks = 12;

    protected override IEnumerable<float> Steps(Bot bot)
    {
        foreach (var wait in Go(bot, SceneNames.LootScene, () => Press(bot, Key.L)))
            yield return wait;
        for (var click = 0; click < Clicks; click++)
        {
            bot.Click(new(bot.Random.Next(Screen.Width), bot.Random.Next(Screen.Height * 4 / 5)));
            yield return 0.4f;
        }
        foreach (var wait in Press(bot, Key.Escape).Concat(Arrive(bot, SceneNames.GameScene)))
            yield return wait;
    }
}
