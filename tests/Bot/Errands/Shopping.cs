using App.Shop;

namespace Bots;

/// <summary>Stands before a counter, looks at this and that, and buys what he can pay.</summary>
public sealed class Shopping : Errand
{
    const int Choices = 20;

    static readonly Key[] keys = [Key.D, Key.D, Key.A, Key.Enter];

    protected override IEnumerable<float> Steps(Bot bot)
    {
        var counters = World.FindAll<ShoppingZone>();
        bot.Travel(counters[bot.Random.Next(counters.Count)].Transform.Position);
        yield return 0.8f;
        bot.Tap(Key.E);
        yield return 0.5f;
        for (var choice = 0; choice < Choices && Bot.IsInShop; choice++)
        {
            bot.Tap(keys[bot.Random.Next(keys.Length)]);
            yield return 0.4f;
        }
        // Whoever can't pay is offered help first.
        while (!bot.IsAway && (Bot.IsInShop || InputUtils.GetIsGamePaused()))
        {
            if (Bot.IsInShop)
                bot.Tap(Key.Escape);
            else
                bot.LeaveScreens();
            yield return 0.1f;
        }
    }
}
