namespace Bots;

/// <summary>
/// Leaves for the main menu, becomes anybody there, buys a weapon, asks for a second dog, and comes back to play on.
/// </summary>
public sealed class Intermission : Errand
{
    /// <summary>Enough for whatever he may point at.</summary>
    const int Purse = 50_000;

    protected override IEnumerable<float> Steps(Bot bot)
    {
        Bot.SaveUp(Purse);
        return Go(bot, SceneNames.MenuScene, () => Press(bot, Key.Escape, Key.Down, Key.Down, Key.Down, Key.Down, Key.Down, Key.Enter))
            .Concat(Press(bot, [Key.Down, Key.Enter, .. Some(bot, Key.Right), Key.Enter]))
            .Concat(Press(bot, [Key.Down, Key.Down, Key.Down, Key.Enter, .. Some(bot, Key.D), Key.Enter, Key.Escape]))
            .Concat(Press(bot, Key.Down, Key.Down, Key.Down, Key.Down, Key.Enter))
            .Concat(Press(bot, Key.Right, Key.Enter, Key.Enter, Key.Down, Key.Enter, Key.Escape))
            .Concat(Press(bot, Key.Enter)).Concat(Arrive(bot, SceneNames.GameScene));
    }

    static IEnumerable<Key> Some(Bot bot, Key key) => Enumerable.Repeat(key, bot.Random.Next(5));
}
