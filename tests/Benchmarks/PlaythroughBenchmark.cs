using Bots;

namespace Benchmarks;

/// <summary>The city played at random for twenty minutes of its own time.</summary>
static class PlaythroughBenchmark
{
    const float Half = 600;

    /// <summary>Megabytes that the second half has added, after the first one has seen everything once.</summary>
    [Benchmark("twenty_minutes_of_play_megabytes")]
    static double Growth()
    {
        var play = new Playthrough(seed: 1);
        play.Run(Half);
        var before = play.Memory;
        play.Run(Half);
        foreach (var fault in play.Faults)
            Console.WriteLine($"  {fault}");
        Console.WriteLine($"  {play.Bot.Deaths} deaths; he did {play.Bot.Done}");
        return play.Memory - before;
    }
}
