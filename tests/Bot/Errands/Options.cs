namespace Bots;

/// <summary>Stops the game for another quality and a look at the map.</summary>
public sealed class Options : Errand
{
    const int Levels = 4;

    protected override IEnumerable<float> Steps(Bot bot)
    {
        var keys = new List<Key> { Key.Escape, Key.Down, Key.Down, Key.Enter };
        // The levels stand in the top row.
        keys.AddRange(Enumerable.Repeat(Key.Up, Levels));
        keys.AddRange(Enumerable.Repeat(Key.Left, Levels));
        keys.AddRange(Enumerable.Repeat(Key.Right, bot.Random.Next(Levels)));
        keys.AddRange([Key.Enter, Key.Escape, Key.Escape, Key.M, Key.Equal, Key.A, Key.M]);
        return Press(bot, [.. keys]);
    }
}
