using Bots;

namespace Game.Tests.Journeys;

/// <summary>Other seeds find other faults: BOT_SEED chooses one, BOT_SECONDS for how long.</summary>
public sealed class BotTests : GameTest
{
    static readonly int seed = int.Parse(Environment.GetEnvironmentVariable("BOT_SEED") ?? "1");
    static readonly float seconds = float.Parse(Environment.GetEnvironmentVariable("BOT_SECONDS") ?? "120");

    /// <summary>Seconds at the end, when most things have been seen, in which few frames may need new memory.</summary>
    const float Steady = 20;

    /// <summary>Seconds that he gets for what an early death kept him from.</summary>
    const float Overtime = 60;

    /// <summary>Megabytes that the end may add: a car or two of a kind that was not seen before.</summary>
    const float NewThings = 10;

    [Fact]
    public void The_city_bears_two_minutes_of_anybody()
    {
        using var play = new Playthrough(seed, pastimes: Bot.TheBest);

        play.Run(seconds - Steady);
        for (var extra = 0f; extra < Overtime && !HasSeenMuch(play.Bot); extra += 5)
            play.Run(5);
        var memory = play.Memory;
        play.Run(Steady);

        Assert.True(play.Faults.Count == 0, string.Join("\n", play.Faults));
        Assert.True(HasSeenMuch(play.Bot), $"All he did was {play.Bot.Done}, and he came back {play.Bot.Returns} times.");
        Assert.True(play.Frames.FrugalShare > 0.9, $"Only {play.Frames.FrugalShare:P0} of the frames did without new memory.");
        Assert.True(play.Memory < memory + NewThings, $"He began with {memory:0.0} MB and ended with {play.Memory:0.0}.");
        Console.WriteLine(
            $"bot: {play.Frames.FrugalShare:P0} {play.Frames.MeanBytes:0} B {play.Bot.Done}, {play.Bot.Deaths} deaths, {memory:0.0} and {play.Memory:0.0} MB");
    }

    static bool HasSeenMuch(Bot bot) => bot.Returns > 0 && bot.Done.HasFlag(CharacterMode.Swim);
}
