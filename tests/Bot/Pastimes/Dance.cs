using App.Dancing;

namespace Bots;

/// <summary>On the floor of the club: takes the first song and dances to it, and now and then misses a key.</summary>
public sealed class Dance : Pastime
{
    /// <summary>Seconds for fetching a song and for a good part of it.</summary>
    public const float Whole = 60;

    public override float Longest => Whole;

    public override void Play(Bot bot)
    {
        if (World.Find<DancingView>().Exists())
        {
            if (SymbolReader.Due() is { } key && bot.Random.Next(8) > 0)
                bot.Tap(key);
        }
        else
            bot.Press(Key.E, every: 2);
    }
}
