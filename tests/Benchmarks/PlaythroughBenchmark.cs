using System.Diagnostics;
using Bots;

namespace Benchmarks;

/// <summary>
/// The city played at random for twenty minutes of its own time. SEEDS names other players than the first, and SECONDS_EACH how long each
/// of them plays.
/// </summary>
static class PlaythroughBenchmark
{
    static readonly int[] seeds = [.. (Environment.GetEnvironmentVariable("SEEDS") ?? "1").Split(' ').Select(int.Parse)];
    static readonly float seconds = float.Parse(Environment.GetEnvironmentVariable("SECONDS_EACH") ?? "1200");

    /// <summary>The share of the play after which memory is to stay as it is.</summary>
    const float Beginning = 0.25f;

    /// <summary>
    /// Megabytes that memory may still gain then and count as flat: for moves, words and dents that are needed for the first time,
    /// each of which is made only once, and for a song on some radio. More than that piles up.
    /// </summary>
    const float FirstTimes = 12;

    /// <summary>Megabytes that all but the first five minutes have added. The worst of all players.</summary>
    [Benchmark("twenty_minutes_of_play_megabytes")]
    static double Growth()
    {
        var growth = seeds.Max(Play);
        return growth <= FirstTimes ? growth
            : throw new InvalidOperationException($"Memory is not flat: all but the first minutes have added {growth:0.0} MB.");
    }

    static double Play(int seed)
    {
        World.Reset();
        Preferences.DeleteAll();
        // All models, sounds and places are known from the start, so that only what piles up is weighed.
        Resources.LoadAll<object>("");
        RoundTripBenchmark.MeetEverything();
        var clock = Stopwatch.StartNew();
        using var play = new Playthrough(seed);
        play.Run(seconds * Beginning);
        var before = play.Memory;
        // In parts of equal length, or the log of their frames would grow.
        for (var part = 1; part < 1 / Beginning; part++)
            play.Run(seconds * Beginning);
        foreach (var fault in play.Faults.Concat(play.Oddities))
            Console.WriteLine($"  {seed}: {fault}");
        Console.WriteLine($"  {seed}: {play.Bot.Deaths} deaths, {play.Bot.Arrests} arrests; he did {play.Bot.Done}; {play.Company}; "
            + $"{before:0} and then {play.Memory:0} MB, {seconds / clock.Elapsed.TotalSeconds:0.0} times as fast as real time");
        return play.Memory - before;
    }
}
